import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SupportActions } from './createSupportActions.tsx'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'dialogs' | 'perform' | 'onClose'> &
  Pick<SupportActions, 'reportIncident'> & { readonly isOnStage: ReadonlySignal<boolean> }

/** Asks about what went wrong before, in the window that the musician looks at, and never over a song on stage. */
export function askAboutIncident(needs: Needs): void {
  const { core, browser, dialogs, perform, reportIncident, isOnStage, onClose } = needs
  const asked = mirrorOf(core.support.question)

  const ask = async (incident: NonNullable<typeof asked.value>, owner: AbortSignal): Promise<void> => {
    const { IncidentDialog } = await import('./IncidentDialog.tsx')
    const answer = await dialogs.showQueuedDialog<'report' | 'dismiss'>(
      (answer) => <IncidentDialog incident={incident} onAnswer={answer} />,
      owner,
    )
    if (answer === 'dismiss') await core.support.forgetIncident()
    else if (answer === 'report') await reportIncident()
  }

  const question = computed(() =>
    browser.isLastInFront.value && !isOnStage.value ? (asked.value ?? undefined) : undefined,
  )
  onClose(
    effect(() => {
      const incident = question.value
      if (!incident) return
      const owner = new AbortController()
      void perform('incident', () => ask(incident, owner.signal))
      return () => owner.abort()
    }),
  )
}
