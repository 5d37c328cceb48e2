import { computed, type ReadonlySignal } from '@preact/signals-core'
import { askOpenQuestion } from '../../account/page/askOpenQuestion.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'browser' | 'dialogs' | 'changePreferences' | 'preferencesArrived' | 'perform' | 'onClose'
> & { readonly isOnStage: ReadonlySignal<boolean> }

/** Asks once, when a musician has come back, whether the makers may know how much the app is used. */
export function askForUsage(needs: Needs): void {
  const { core, browser, dialogs, changePreferences, preferencesArrived, perform, isOnStage, onClose } = needs

  const ask = async (owner: AbortSignal): Promise<void> => {
    if (!(await core.usage.mayAskForConsent().catch(() => false)) || owner.aborted) return
    const { UsageDialog } = await import('./UsageDialog.tsx')
    const consents = await dialogs.showQueuedDialog<boolean>((answer) => {
      // However the dialog ends, nobody is asked twice.
      void changePreferences({ usageStatsConsentAsked: true })
      return <UsageDialog onAnswer={answer} />
    }, owner)
    if (consents) await changePreferences({ usageStatsConsent: true })
  }

  onClose(
    askOpenQuestion({
      question: computed(() =>
        preferencesArrived.value && browser.isLastInFront.value ? 'usage' : undefined,
      ),
      isOnStage,
      ask: (_, owner) => perform('usage', () => ask(owner)),
    }),
  )
}
