/*
 * Plays written sequences of pedal presses against createKeyGestures and compares what fired, and
 * when, as one string. Fake timers move the clock, so waits of seconds take no time and the
 * moments are exact to the millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type FootswitchTrigger, parseFootswitchBinding } from '../model/footswitchBinding.ts'
import { createKeyGestures } from './createKeyGestures.ts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** "D" and "U" press and release the pedal, "x" another one; numbers let time pass. Tells what was heard, and when. */
function play(triggers: string, steps: string): string {
  const heard: string[] = []
  const start = Date.now()
  const names: Readonly<Record<string, FootswitchTrigger>> = { s: 'single', d: 'doubleTap', h: 'longHold' }
  // Each letter serves as the id of its binding, so the result names the kind of press that fired.
  const bindings = [...triggers].map(
    (letter) =>
      parseFootswitchBinding({ id: letter, physicalKeyId: 1, action: 'stop', trigger: names[letter] })!,
  )
  const gestures = createKeyGestures(({ id }) => heard.push(`${id}${Date.now() - start}`))
  for (const step of steps.split(' ')) {
    if (step === 'D') gestures.press(1, bindings)
    else if (step === 'U') gestures.release(1)
    else if (step === 'x') gestures.press(2, [{ ...bindings[0]!, id: 'x', trigger: 'single' }])
    else vi.advanceTimersByTime(Number(step))
  }
  // Longer than any wait of the gestures, so whatever is still pending fires before the result is
  // read.
  vi.advanceTimersByTime(10_000)
  return heard.join(' ')
}

// In "D 100 U" with s and d bound, the release at 100 starts the 300 ms wait anew, hence s400.
// With h bound the wait is 600: after "D 900 U 10 D 100 U" the hold fires at 600, and the second
// press, released at 1010, at 1610.
test.each([
  [
    'one that only knows single presses answers at once, also when it is held',
    's',
    'D 900 U 400 D 50 U',
    's0 s1300',
  ],
  ['one that pulses while it is held turns one page', 's', 'D 40 U 40 D 40 U 40 D 40 U', 's0'],
  ['a single press waits for the second one', 'sd', 'D 100 U', 's400'],
  ['two in quick order are a double one', 'sd', 'D 100 U 150 D 100 U', 'd650'],
  ['two turns half a second apart are two', 'sd', 'D 100 U 400 D 100 U', 's400 s900'],
  ['a foot that stays is a long press', 'sh', 'D 900 U 10 D 100 U', 'h600 s1610'],
  [
    'and so are three pulses, however many follow',
    'sh',
    'D 50 U 50 D 50 U 50 D 50 U 50 D 50 U 2000 D 50 U',
    'h200',
  ],
  ['another pedal does not wait for the first one', 'sd', 'D 50 U 50 x', 's100 x100'],
  ['one press means nothing where only two do', 'd', 'D 50 U', ''],
])('%s', (_, triggers, steps, heard) => {
  expect(play(triggers, steps)).toBe(heard)
})
