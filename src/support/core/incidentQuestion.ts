/*
 * Decides what becomes of an incident left from before: ask, forget, send or nothing.
 * `settleIncident` waits for the account first, because the route depends on the session, then
 * acts on what `routeIncident` says. Asking fills the `question` signal, and the musician's answer
 * comes back through `forgetIncident` or `postponeIncident`. Postponing leaves the stored incident
 * alone.
 */
import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { type Incidents, uncleanSummary } from '../../log/core/incidents.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { routeIncident } from '../model/incidentRoute.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly account: { readonly offered: Pick<Account['offered'], 'state'> }
  readonly clock: Pick<Clock, 'after'>
  readonly incidents: Pick<Incidents, 'pendingIncident' | 'clearPendingIncidentPrompt'>
  readonly log: Pick<Log, 'logEvent'>
  readonly maySendUnasked: () => boolean
  readonly sendIncident: () => Promise<void>
}

/** Without a summary the app was ended from outside. */
export interface IncidentQuestion {
  readonly summary: string | null
}

/**
 * The longest wait for the account; after it the route is chosen even with a session that is still
 * 'unknown'.
 */
const sessionPatience = 8000

/** Whether the musician is asked about what went wrong before. */
export function createIncidentQuestion(needs: Needs) {
  const { account, clock, incidents, log, maySendUnasked, sendIncident, onClose } = needs
  const question = signal<IncidentQuestion | null>(null)
  const { state } = account.offered

  /** Ends when it is settled who is signed in, or when that takes too long. */
  const sessionSettles = (): Promise<void> =>
    new Promise((resolve) => {
      // The timer, the account and closing can each call this; a second `resolve` has no effect.
      const end = () => {
        stopWaiting()
        stopWatching()
        resolve()
      }
      const stopWaiting = clock.after(sessionPatience, end)
      const stopWatching = effect(() => {
        // An effect runs at once, before `stopWatching` has its value. If the session is known
        // already, calling `end` directly would throw, so it is put off to a microtask.
        if (state.value.session !== 'unknown') queueMicrotask(end)
      })
      // Closing ends the wait too, so that `settleIncident` does not hang.
      onClose(end)
    })

  return {
    question: question as ReadonlySignal<IncidentQuestion | null>,

    settleIncident: async (): Promise<void> => {
      await sessionSettles()
      const incident = incidents.pendingIncident()
      if (!incident) return
      const { session } = state.peek()
      const route = routeIncident({ session, maySend: maySendUnasked(), isSerious: incident.serious })
      log.logEvent('lifecycle', 'incident of an earlier moment', undefined, { route })
      if (route === 'ask')
        question.value = { summary: incident.summary === uncleanSummary ? null : incident.summary }
      else if (route === 'forget') await incidents.clearPendingIncidentPrompt()
      else if (route === 'send') await sendIncident()
    },

    /** It is reported, or the musician does not want to. */
    forgetIncident: async (): Promise<void> => {
      // The question goes first, so the screen need not wait for the clearing.
      question.value = null
      await incidents.clearPendingIncidentPrompt()
    },

    /** The next start asks again. */
    postponeIncident: (): void => {
      question.value = null
    },
  }
}
