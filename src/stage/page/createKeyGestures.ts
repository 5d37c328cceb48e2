import type { FootswitchBinding, FootswitchTrigger } from '../model/footswitchBinding.ts'

/** In milliseconds. A held pedal sends one long press or many short ones, and both need longer to be told apart. */
const pause = 300
const pauseWithHold = 600
const restAfterHold = 3000

interface Gesture {
  readonly key: number
  /** What each kind of press does, as far as something is bound to it. */
  readonly bound: Partial<Record<FootswitchTrigger, FootswitchBinding>>
  presses: number
  isDown: boolean
  /** It has done what it can, and only waits for the pedal to rest. */
  isDone: boolean
  timer?: ReturnType<typeof setTimeout>
}

/** Tells single, double and long presses of a pedal apart. */
export function createKeyGestures(fire: (binding: FootswitchBinding) => void) {
  let gesture: Gesture | undefined

  const wait = (now: Gesture, milliseconds = now.bound.longHold ? pauseWithHold : pause) => {
    clearTimeout(now.timer)
    now.timer = setTimeout(() => end(), milliseconds)
  }

  const hold = (now: Gesture) => {
    now.isDone = true
    fire(now.bound.longHold!)
    wait(now, restAfterHold)
  }

  const end = () => {
    const now = gesture
    if (!now) return
    const { longHold, doubleTap, single } = now.bound
    if (now.isDown && !now.isDone && longHold) {
      hold(now)
      return
    }
    clearTimeout(now.timer)
    gesture = undefined
    const binding = (now.presses > 1 && (doubleTap ?? longHold)) || single
    if (binding && !now.isDone) fire(binding)
  }

  return {
    /** The first binding of a kind counts. */
    press: (key: number, bindings: readonly FootswitchBinding[]): void => {
      if (gesture?.key === key) {
        gesture.presses += 1
        gesture.isDown = true
        if (gesture.isDone) wait(gesture, gesture.bound.longHold && restAfterHold)
        else if (gesture.presses > 2 && gesture.bound.longHold) hold(gesture)
        else wait(gesture)
        return
      }
      // Another foot does not wait.
      if (gesture) {
        gesture.isDown = false
        end()
      }
      const bound: Gesture['bound'] = {}
      for (const binding of bindings) bound[binding.trigger] ??= binding
      const isOnlySingle = !bound.doubleTap && !bound.longHold
      gesture = { key, bound, presses: 1, isDown: true, isDone: isOnlySingle }
      if (isOnlySingle && bound.single) fire(bound.single)
      wait(gesture)
    },

    release: (key: number): void => {
      if (gesture?.key !== key) return
      gesture.isDown = false
      // After one long press the pedal is free again; short ones may go on.
      if (gesture.isDone && gesture.presses === 1 && gesture.bound.longHold) {
        clearTimeout(gesture.timer)
        gesture = undefined
      } else if (!gesture.isDone || !gesture.bound.longHold) wait(gesture)
    },

    close: (): void => {
      clearTimeout(gesture?.timer)
      gesture = undefined
    },
  }
}
