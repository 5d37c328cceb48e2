import type { PreferencesStore, PreferenceValue } from '../../platform/preferencesStore.ts'
import { errorText } from '../model/errorText.ts'
import type { Log } from './log.ts'
import type { SupportSession } from './supportSession.ts'
import type { CaptureIncident } from './uncaughtErrors.ts'

/** What a later start offers to report. The keys are those of the preferences. */
export interface PendingIncident {
  readonly summary: string
  readonly category: string
  readonly serious: boolean
  /** The version that had the incident. */
  readonly build?: string
  /** The log around it. */
  readonly scene?: string
}

interface Needs {
  readonly log: Pick<Log, 'logEvent' | 'logEventUngated' | 'logTail' | 'redact'>
  readonly store: PreferencesStore
  readonly session: Pick<SupportSession, 'mark' | 'unmark'>
  readonly appBuildLabel: string
}

/** The summary of a run that was ended from outside. It stands for a text in the musician's language. */
export const uncleanSummary = '__UNCLEAN__'

const longestSummary = 200
/** In characters. */
export const longestScene = 30_000

/** Errors that nobody caught, kept until the musician has been asked whether to report them. */
export function createIncidents({ log, store, session, appBuildLabel }: Needs) {
  let currentIncidentCategory: string | undefined

  const set = async (values: Readonly<Record<string, PreferenceValue | undefined>>): Promise<void> => {
    try {
      await Promise.all(
        Object.entries(values).map(([key, value]) => store.set(`support_pending_${key}`, value)),
      )
    } catch (error) {
      log.logEvent('lifecycle', 'pending incident not stored', error)
    }
  }

  const textOf = (key: string): string | undefined => {
    const value = store.get(`support_pending_${key}`)
    return typeof value === 'string' && value ? value : undefined
  }

  const pendingIncident = (): PendingIncident | undefined => {
    if (store.get('support_pending_prompt') !== true) return undefined
    const [build, scene] = [textOf('build'), textOf('scene')]
    return {
      summary: textOf('summary') ?? uncleanSummary,
      category: textOf('category') ?? 'crash',
      serious: store.get('support_pending_serious') === true,
      ...(build && { build }),
      ...(scene && { scene }),
    }
  }

  /** The first one stays: what follows is often its consequence. */
  const setPendingIncidentPrompt = (incident: PendingIncident): void => {
    if (!pendingIncident())
      void set({ prompt: true, build: undefined, scene: undefined, report: undefined, ...incident })
    else if (incident.serious) void set({ serious: true })
  }

  const captureIncident: CaptureIncident = (area, message, error, stack, serious = false, kind = 'crash') => {
    log.logEventUngated(area, message, error, undefined, stack)
    if (currentIncidentCategory === undefined || (kind === 'crash' && currentIncidentCategory !== 'crash')) {
      currentIncidentCategory = kind
      session.mark('incident', currentIncidentCategory)
      session.unmark('clean')
    }
    const summary = log.redact(`${message}: ${errorText(error)}`)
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
    pendingIncident,

    /** Of the report about it, however often it has to be sent: support has it once. */
    reportIdOfIncident: async (newId: () => string): Promise<string> => {
      const reserved = textOf('report')
      if (reserved) return reserved
      const id = newId()
      await set({ report: id })
      return id
    },

    setPendingIncidentPrompt,
    /** A run with an incident can't end well any more. */
    hadIncident: () => currentIncidentCategory !== undefined,

    /** For good: the musician has answered, or support has it. */
    clearPendingIncidentPrompt: (): Promise<void> =>
      set({
        prompt: false,
        summary: undefined,
        category: undefined,
        serious: undefined,
        build: undefined,
        scene: undefined,
        report: undefined,
      }),
  }
}

export type Incidents = ReturnType<typeof createIncidents>
