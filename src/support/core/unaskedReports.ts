/*
 * Builds and submits support reports that nobody was asked about: a pending incident, and the logs
 * of earlier runs. Both take locale, reporter address and the automatic flag from the current
 * preferences at the moment of sending, and leave through the `submitSupportReport` handed in.
 * `maySendUnasked` guards the reading and sending of earlier runs, while `sendIncident` leaves
 * that decision to its caller. An incident or a run is ticked off only after its submission has
 * succeeded, so a failed one stays for a later try.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Incidents } from '../../log/core/incidents.ts'
import type { SupportSession } from '../../log/core/supportSession.ts'
import type { Files } from '../../platform/files.ts'
import type { Random } from '../../platform/random.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { buildDiagnosticReport } from '../model/diagnosticReport.ts'
import { createEarlierRuns } from './earlierRuns.ts'
import { type ReportFactsNeeds, readIncidentFacts, readReportFacts } from './reportFacts.ts'
import type { SupportReport } from './reportRoad.ts'

export interface UnaskedReportsNeeds extends ReportFactsNeeds, Pick<Lifetime, 'onClose'> {
  readonly account: { readonly offered: Pick<Account['offered'], 'state'> }
  readonly appMessages: ReadonlySignal<Messages>
  readonly files: Pick<Files, 'support'>
  readonly incidents: Incidents
  readonly random: Pick<Random, 'uuid'>
  readonly session: Pick<SupportSession, 'id'>
}

/**
 * Less than the 60,000 that a report written by the musician may carry.
 */
const longestLog = 16_000

/** What goes out without a question, where the musician lets it. */
export function createUnaskedReports(
  needs: UnaskedReportsNeeds,
  submitSupportReport: (report: SupportReport) => Promise<void>,
) {
  const { account, appMessages, backend, files, incidents, random, session, uiPreferences, onClose } = needs
  const runs = createEarlierRuns({ blocking: files.support.blocking, currentSession: session.id })

  // All three must hold at the moment of asking; an unknown session counts as no.
  const maySendUnasked = (): boolean =>
    !backend.isLocal &&
    account.offered.state.peek().session === 'active' &&
    uiPreferences.peek().supportAutoSend

  // A function, so that a language or address changed since the start counts for the next report.
  const unasked = () => ({
    locale: languageTag(appMessages.peek().locale),
    reporterEmail: uiPreferences.peek().supportReporterEmail,
    isAutomatic: true,
  })

  let isClosed = false
  onClose(() => {
    isClosed = true
  })

  return {
    maySendUnasked,

    sendIncident: async (screen: string): Promise<void> => {
      // Read once, so that the row and the payload built below name the same locale and address.
      const words = unasked()
      const facts = await readReportFacts(needs, screen, longestLog, readIncidentFacts(incidents))
      const category = incidents.pendingIncident()?.category ?? 'crash'
      const comment = facts.incident?.summary ?? ''
      await submitSupportReport({
        ...words,
        id: await incidents.reportIdOfIncident(random.uuid),
        category,
        comment,
        payload: buildDiagnosticReport(facts, { ...words, category, comment, email: words.reporterEmail }),
      })
      // Comes last: if the submission throws, the incident stays pending and keeps its id.
      await incidents.clearPendingIncidentPrompt()
    },

    /** The logs that `sendEarlierRuns` would send now. */
    readEarlierRuns: (): readonly string[] =>
      maySendUnasked() ? runs.unsentRuns().map(({ payload }) => payload) : [],

    /** What does not arrive goes with the next chance, under the same id. */
    sendEarlierRuns: async (): Promise<void> => {
      if (isClosed || !maySendUnasked()) return
      // One at a time; the first failure leaves the loop, and the runs after it stay unsent.
      // `session` is taken out of the run because it serves only to find the id and to mark it.
      for (const { session, ...run } of runs.unsentRuns()) {
        await submitSupportReport({ ...unasked(), ...run, id: runs.reportIdOf(session, random.uuid) })
        runs.markSent(session)
      }
    },
  }
}
