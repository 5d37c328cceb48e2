import type { AppFolder } from '../../platform/files.ts'
import { describeExit } from '../model/describeExit.ts'
import { findExitOfSession, readExitRecords } from './exitRecords.ts'
import { type Incidents, longestScene, uncleanSummary } from './incidents.ts'
import type { Log } from './log.ts'
import { sessionFile } from './sessionFolder.ts'
import type { SupportSession } from './supportSession.ts'

interface Needs {
  readonly folder: AppFolder
  readonly log: Pick<Log, 'logEvent'>
  readonly session: SupportSession
  readonly incidents: Pick<Incidents, 'pendingIncident' | 'setPendingIncidentPrompt' | 'hadIncident'>
  readonly appBuildLabel: string
}

type RunEnding = 'well' | 'killed' | 'killedWhileClosing'

/** Stands there as long as a musician has the app before them. */
export const runningMarker = '.session_running'

/**
 * Finds out how the run before ended, and leaves the marks by which the next one will know about this one. With no
 * window open a core may be killed at any time: nobody lost anything.
 */
export function followRunEnding({ folder: { blocking }, log, session, incidents, appBuildLabel }: Needs) {
  const attempt = (step: string, action: () => void) => {
    try {
      action()
    } catch (error) {
      log.logEvent('lifecycle', `session marker ${step} failed`, error)
    }
  }

  const priorSessionQuitUnfinished = (): boolean => {
    const previous = session.previousId()
    return previous !== undefined && blocking.has(sessionFile(previous, 'quitting'))
  }

  const readPreviousEnding = (): RunEnding => {
    if (!blocking.has(runningMarker)) return 'well'
    return priorSessionQuitUnfinished() ? 'killedWhileClosing' : 'killed'
  }

  /** The last words of the run before, and how it came down, if anybody was left to tell of it. */
  const readPreviousEnd = () => {
    const previous = session.previousId()
    if (!previous) return { scene: '', exit: undefined }
    const exit = findExitOfSession(readExitRecords(blocking), previous, Number.POSITIVE_INFINITY)
    const log = new TextDecoder().decode(blocking.read(sessionFile(previous, 'log'))).slice(-longestScene)
    return { scene: exit ? `${log}\n${describeExit(exit)}` : log, exit }
  }

  const recordPreviousEnding = (ending: RunEnding) => {
    if (ending === 'well') return
    if (incidents.pendingIncident()) {
      log.logEvent('lifecycle', 'Session marker set but incident prompt already pending (keeping summary)')
      return
    }
    const marked = new TextDecoder().decode(blocking.read(runningMarker)).trim()
    const wasClosing = ending === 'killedWhileClosing'
    const { scene, exit } = readPreviousEnd()
    incidents.setPendingIncidentPrompt({
      summary: uncleanSummary,
      category: wasClosing ? 'shutdown' : 'crash',
      // Where the machine itself has stopped, the app did nothing wrong.
      serious: exit !== undefined,
      ...(scene && { scene }),
      ...(marked && { build: marked }),
    })
    log.logEvent('lifecycle', 'Unclean shutdown detected (session marker)', undefined, {
      incident_build: marked || 'unknown',
      ...(wasClosing && { quit_unfinished: true }),
      ...(exit && { exit: exit.reason }),
    })
  }

  const armSessionMarker = () => {
    attempt('arm', () => blocking.write(runningMarker, appBuildLabel))
    session.unmark('clean')
  }

  const endSupportSessionCleanly = () => {
    attempt('clear', () => blocking.remove(runningMarker))
    if (!incidents.hadIncident()) session.mark('clean')
  }

  let windows = 0
  let isClosing = false
  let previousEnding: RunEnding = 'well'
  attempt('check', () => {
    previousEnding = readPreviousEnding()
    recordPreviousEnding(previousEnding)
  })
  armSessionMarker()

  return {
    previousEnding,
    windowOpened: () => {
      if (++windows === 1) armSessionMarker()
    },
    /** Windows that close because the core does say nothing yet about how that ends. */
    windowClosed: () => {
      if (--windows === 0 && !isClosing) endSupportSessionCleanly()
    },
    startClosing: () => {
      isClosing = true
      session.mark('quitting', 'app')
    },
    closed: () => {
      session.unmark('quitting')
      endSupportSessionCleanly()
    },
  }
}
