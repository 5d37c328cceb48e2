import type { Account } from '../../account/core/account.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { RunBackgroundTask } from '../../log/core/backgroundTask.ts'
import type { Log } from '../../log/core/log.ts'
import type { LogPosition, SupportSession } from '../../log/core/supportSession.ts'
import { classifyErrorKind, errorLogFields } from '../../log/model/errorKind.ts'
import { ServiceClosedError } from '../../news/model/serviceGate.ts'
import type { Clock } from '../../platform/clock.ts'
import type { ReportFacts } from '../model/diagnosticReport.ts'
import { createIncidentQuestion } from './incidentQuestion.ts'
import { readIncidentFacts, readReportFacts } from './reportFacts.ts'
import { createReportRoad, type ReportRoadNeeds } from './reportRoad.ts'
import { createUnaskedReports, type UnaskedReportsNeeds } from './unaskedReports.ts'

interface Needs extends UnaskedReportsNeeds, ReportRoadNeeds {
  readonly account: Pick<Account, 'ensureBackendClient' | 'offered'>
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logSettings' | 'logTail' | 'logEvent'>
  readonly runBackgroundTask: RunBackgroundTask
  readonly session: SupportSession
  readonly transfers: Pick<Transfers, 'takeBody'>
}

/** What a report begins with. */
export interface ReportDraft {
  /** Stays the same until the report has arrived: then it arrives once. */
  readonly id: string
  readonly facts: ReportFacts
  /** How far support knows the log once it has this report. */
  readonly position: LogPosition | null
  /** What goes along: the logs of earlier runs that ended badly, where she allows it. */
  readonly earlierRuns: readonly string[]
}

export interface WrittenReport {
  readonly draft: Pick<ReportDraft, 'id' | 'position'>
  readonly isAboutIncident: boolean
  readonly category: string
  readonly payload: string
  readonly locale: string
  readonly comment: string
  readonly reporterEmail: string
  readonly attachments: readonly WrittenAttachment[]
}

export interface WrittenAttachment {
  /** Another try keeps it. */
  readonly number: number
  readonly name: string
  readonly type: string
  /** Where an earlier try has brought it, or else what the page has sent ahead. */
  readonly content: { readonly path: string } | { readonly body: string }
}

export interface ReportOutcome {
  /** `closed`: the makers take no more reports from this version. */
  readonly result: 'sent' | 'closed' | 'failed'
  /** For each attachment where it lies now; `null` where it did not arrive. */
  readonly paths: readonly (string | null)[]
}

const longestLog = 60_000

/** When something goes wrong: what there is to tell, whether to ask, and the way to those who can help. */
export function createSupport(needs: Needs) {
  const { incidents, log, random, session, transfers, runBackgroundTask } = needs
  const { submitSupportReport, uploadAttachment } = createReportRoad(needs)
  const { maySendUnasked, sendIncident, readEarlierRuns, sendEarlierRuns } = createUnaskedReports(
    needs,
    submitSupportReport,
  )
  let firstScreen: string | undefined
  const { question, settleIncident, forgetIncident, postponeIncident } = createIncidentQuestion({
    ...needs,
    maySendUnasked,
    sendIncident: () => sendIncident(firstScreen!),
  })

  const sendAttachment = async (
    report: string,
    { content, ...attachment }: WrittenAttachment,
  ): Promise<{ path: string } | { failure: string }> => {
    if ('path' in content) return content
    try {
      const bytes = await transfers.takeBody(content.body)
      return { path: await uploadAttachment({ ...attachment, report, bytes }) }
    } catch (error) {
      log.logEvent('support_upload', 'attachment upload failed', error, errorLogFields(error))
      return { failure: classifyErrorKind(error) }
    }
  }

  return {
    submitSupportReport,

    offered: {
      /** An incident that the musician has to decide about. */
      question,
      forgetIncident,
      postponeIncident,

      /** What went wrong before is settled once the first window of a run stands. */
      windowStands: (screen: string): void => {
        if (firstScreen !== undefined) return
        firstScreen = screen
        runBackgroundTask(settleIncident().finally(sendEarlierRuns), 'incident', 'support')
      },

      draftReport: async (screen: string, isAboutIncident: boolean): Promise<ReportDraft> => {
        const position = session.position() ?? null
        const incident = isAboutIncident ? readIncidentFacts(incidents) : null
        return {
          id: incident ? await incidents.reportIdOfIncident(random.uuid) : random.uuid(),
          facts: await readReportFacts(needs, screen, longestLog, incident),
          position,
          earlierRuns: readEarlierRuns(),
        }
      },

      sendReport: async (report: WrittenReport): Promise<ReportOutcome> => {
        const { draft, isAboutIncident, attachments, ...words } = report
        const uploads: Awaited<ReturnType<typeof sendAttachment>>[] = []
        for (const attachment of attachments) uploads.push(await sendAttachment(draft.id, attachment))
        const arrived = uploads.flatMap((upload) => ('path' in upload ? upload.path : []))
        const failures = uploads.flatMap((upload) => ('failure' in upload ? upload.failure : []))
        const paths = uploads.map((upload) => ('path' in upload ? upload.path : null))
        try {
          const uploaded = { paths: arrived, failed: failures.length, failure: failures[0] }
          await submitSupportReport({ ...words, id: draft.id, attachments: uploaded })
        } catch (error) {
          log.logEvent('support', 'report insert failed', error, errorLogFields(error))
          return { result: error instanceof ServiceClosedError ? 'closed' : 'failed', paths }
        }
        if (draft.position) session.markReportedUpTo(draft.position, draft.id)
        if (isAboutIncident) await forgetIncident()
        runBackgroundTask(sendEarlierRuns(), 'earlier runs', 'support')
        return { result: 'sent', paths }
      },
    },
  }
}
