/*
 * Puts the core's open incident question to the musician. The question counts as open only while
 * this window was last in front and the core holds an incident; askOpenQuestion is given that
 * together with the stage state. The answer goes back to the core or leads to the report sheet.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { askOpenQuestion } from '../../account/page/askOpenQuestion.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { IncidentQuestion } from '../core/incidentQuestion.ts'
import type { SupportActions } from './createSupportActions.tsx'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'dialogs' | 'perform' | 'onClose'> &
  Pick<SupportActions, 'reportIncident'> & { readonly isOnStage: ReadonlySignal<boolean> }

/** Asks about what went wrong before, in the window that the musician looks at, and never over a song on stage. */
export function askAboutIncident(needs: Needs): void {
  const { core, browser, dialogs, perform, reportIncident, isOnStage, onClose } = needs
  const asked = mirrorOf(core.support.question)

  const ask = async (incident: IncidentQuestion, owner: AbortSignal): Promise<void> => {
    const { IncidentDialog } = await import('./IncidentDialog.tsx')
    const answer = await dialogs.showQueuedDialog<'report' | 'dismiss'>(
      (answer) => <IncidentDialog incident={incident} onAnswer={answer} />,
      owner,
    )
    // Both answers are compared by name, so a dialog that ends without one neither forgets nor
    // reports the incident.
    if (answer === 'dismiss') await core.support.forgetIncident()
    else if (answer === 'report') await reportIncident()
  }

  onClose(
    askOpenQuestion({
      question: computed(() => (browser.isLastInFront.value && asked.value ? 'incident' : undefined)),
      isOnStage,
      // The question is defined only while asked holds an incident, hence the assertion. Peek
      // reads it without subscribing to later changes.
      ask: (_, owner) => perform('incident', () => ask(asked.peek()!, owner)),
    }),
  )
}
