import { type ReadonlySignal, signal } from '@preact/signals-core'

/**
 * Of all windows of the app in this browser, exactly one was in front last: it stays the one while the musician is in
 * another program, and when it closes another one takes its place. Where two would act on the same pedal, "on / off"
 * would undo itself.
 */
export function followLastInFront(isInFront: ReadonlySignal<boolean>): ReadonlySignal<boolean> {
  const { locks } = navigator
  const isLast = signal(!locks)
  if (!locks) return isLast
  let queue = new AbortController()

  const hold = (options: LockOptions) =>
    locks.request('versaloom window in front', options, () => {
      isLast.value = true
      return new Promise<never>(() => {})
    })
  const waitForTurn = () => {
    const { signal: cancelled } = queue
    hold({ signal: cancelled }).catch(() => cancelled.aborted || giveWay())
  }
  const giveWay = () => {
    isLast.value = false
    queue = new AbortController()
    waitForTurn()
  }
  isInFront.subscribe((isFront) => {
    if (!isFront || isLast.peek()) return
    queue.abort()
    hold({ steal: true }).catch(giveWay)
  })
  if (!isInFront.peek()) waitForTurn()
  return isLast
}
