import type { AppActions } from '../../shell/page/pageFeature.ts'
import type { AppAction } from '../model/appAction.ts'

/** Runs what a control is mapped to. The same action then rests for a moment: some devices say everything twice. */
export function createActionRunner(actions: AppActions, restMilliseconds: number) {
  const latest = new Map<AppAction, number>()
  return (action: AppAction): boolean => {
    const now = performance.now()
    if (now - (latest.get(action) ?? -Infinity) < restMilliseconds) return false
    latest.set(action, now)
    actions[action]?.()
    return true
  }
}
