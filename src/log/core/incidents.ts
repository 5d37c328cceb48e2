import type { PreferencesStore, PreferenceValue } from '../../platform/preferencesStore.ts'
import { redactEmailsInLogLine, redactTextFieldValuesInLogLine } from '../model/logLine.ts'
import type { Log } from './log.ts'
import type { SupportSession } from './supportSession.ts'
import type { CaptureIncident } from './uncaughtErrors.ts'

/** What a later start offers to report. The keys are those of the preferences. */
interface PendingIncident {
  readonly summary: string
  readonly category: string
  readonly serious: boolean
  /** The version that had the incident. */
  readonly build?: string
  /** The log around it. */
  readonly scene?: string
}

interface Needs {
  readonly log: Pick<Log, 'logEvent' | 'logEventUngated' | 'logTail'>
  readonly store: PreferencesStore
  readonly session: Pick<SupportSession, 'mark' | 'unmark'>
  readonly appBuildLabel: string
}

const longestSummary = 200
const longestScene = 30_000

/** Errors that nobody caught, kept until the musician has been asked whether to report them. */
export function createIncidents({ log, store, session, appBuildLabel }: Needs) {
  let currentIncidentCategory: string | undefined

  const set = (values: Readonly<Record<string, PreferenceValue | undefined>>) =>
    void Promise.all(
      Object.entries(values).map(([key, value]) => store.set(`support_pending_${key}`, value)),
    ).catch((error) => log.logEvent('lifecycle', 'pending incident not stored', error))

  const hasPendingIncidentPrompt = () => store.get('support_pending_prompt') === true

  /** The first one stays: what follows is often its consequence. */
  const setPendingIncidentPrompt = (incident: PendingIncident): void => {
    if (!hasPendingIncidentPrompt()) set({ prompt: true, build: undefined, scene: undefined, ...incident })
    else if (incident.serious) set({ serious: true })
  }

  const captureIncident: CaptureIncident = (area, message, error, stack, serious = false, kind = 'crash') => {
    log.logEventUngated(area, message, error, undefined, stack)
    if (currentIncidentCategory === undefined || (kind === 'crash' && currentIncidentCategory !== 'crash')) {
      currentIncidentCategory = kind
      session.mark('incident', currentIncidentCategory)
      session.unmark('clean')
    }
    const line = `${message}: ${error}`.replaceAll('\n', ' ')
    const summary = redactTextFieldValuesInLogLine(redactEmailsInLogLine(line))
    setPendingIncidentPrompt({
      summary: summary.length > longestSummary ? `${summary.slice(0, longestSummary - 3)}…` : summary,
      category: kind,
      serious,
      build: appBuildLabel,
      scene: log.logTail(longestScene),
    })
  }

  return {
    captureIncident,
    hasPendingIncidentPrompt,
    setPendingIncidentPrompt,
    /** A run with an incident can't end well any more. */
    hadIncident: () => currentIncidentCategory !== undefined,

    clearPendingIncidentPrompt: (): void =>
      set({
        prompt: false,
        summary: undefined,
        category: undefined,
        serious: undefined,
        build: undefined,
        scene: undefined,
      }),
  }
}

export type Incidents = ReturnType<typeof createIncidents>
