/*
 * Checks which command a key press finds, depending on the focus and on `onStage`. `press` turns a
 * text such as "Ctrl+l" into an event, and `named` reduces the answer to one word to compare. Each
 * row of the table gets a fresh key map, while the last test keeps one, because the moment of the
 * first press lives inside it.
 */
import { expect, test } from 'vitest'
import { type Command, createKeyMap, type FocusKind, type KeyPress } from './keyMap.ts'

const run = () => {}
/**
 * The order counts: "turn" stands before "play" and takes Space while `onStage` is true; otherwise
 * "play" has its turn.
 */
const commands: Command[] = [
  { name: 'turn', keys: [{ key: ' ' }], when: () => onStage, run, twice: { name: 'rewind', run } },
  {
    name: 'play',
    keys: [{ key: ' ' }, { key: ' ', control: true, shift: true }],
    run,
    twice: { name: 'stop', run },
  },
  { name: 'leave', keys: [{ key: 'Escape' }], when: () => onStage, run },
  { name: 'sidebar', keys: [{ key: 'l', control: true }], run },
  { name: 'zoom', keys: [{ key: '+', control: true }], run },
  { name: 'up', keys: [{ key: 'ArrowUp', control: true }], notWhileTyping: true, repeats: true, run },
  { name: 'export', keys: [{ key: 'e', control: true, shift: true }], run },
  { name: 'reset', keys: [{ key: '0', control: true }], run },
  { name: 'help', keys: [{ key: 'F1' }], run },
  { name: 'close', keys: [{ key: 'w', control: true }], overPopups: true, run },
]
/**
 * The `when` functions read this at each press, so a test that sets it must set it back.
 */
let onStage = false

/** "Ctrl+Shift+e" */
function press(keys: string, more: Partial<KeyPress> = {}): KeyPress {
  // Splits only at a plus that something follows, so "Ctrl++" gives "Ctrl" and "+".
  const held = keys.split(/\+(?=.)/)
  const key = held.pop()!
  return {
    key,
    code: '',
    repeat: false,
    timeStamp: 0,
    ctrlKey: held.includes('Ctrl'),
    metaKey: held.includes('Meta'),
    altKey: held.includes('Alt'),
    shiftKey: held.includes('Shift'),
    ...more,
  }
}

const named = (found: ReturnType<ReturnType<typeof createKeyMap>>) =>
  typeof found === 'string' ? found : found.name

test.each<[keys: string, focus: FocusKind, found: string, more?: Partial<KeyPress>]>([
  ['Ctrl+l', 'none', 'sidebar'],
  ['Meta+L', 'none', 'sidebar'],
  ['Ctrl+Shift+L', 'none', 'free'],
  ['Ctrl+Alt+l', 'none', 'free'],
  ['Ctrl+д', 'none', 'sidebar', { code: 'KeyL' }],
  ['Ctrl+à', 'none', 'reset', { code: 'Digit0' }],
  ['Ctrl+Shift++', 'none', 'zoom'],
  ['Ctrl++', 'none', 'zoom'],
  ['Ctrl+Shift+E', 'text', 'export'],
  ['l', 'none', 'free'],
  ['Escape', 'none', 'free'],
  [' ', 'none', 'play'],
  ['Shift+ ', 'none', 'play'],
  ['Alt+ ', 'none', 'free'],
  [' ', 'control', 'free'],
  [' ', 'text', 'free'],
  ['Ctrl+Shift+ ', 'text', 'play'],
  ['F1', 'text', 'help'],
  ['Ctrl+ArrowUp', 'none', 'up', { repeat: true }],
  ['Ctrl+ArrowUp', 'text', 'free'],
  ['Ctrl+l', 'none', 'nothing', { repeat: true }],
  ['Ctrl+l', 'popup', 'nothing'],
  ['Ctrl+w', 'popup', 'close'],
  [' ', 'popup', 'free'],
])('%s with focus on %s: %s', (keys, focus, found, more) => {
  expect(named(createKeyMap(commands)(press(keys, more), focus))).toBe(found)
})

test('a second Space at once means something else, and both gestures share one moment', () => {
  const find = createKeyMap(commands)
  const space = (timeStamp: number) => named(find(press(' ', { timeStamp }), 'none'))
  // 399 is within 400 ms of 0 and ends that pair, so 500 starts anew. 900 comes exactly 400 later,
  // which is too late, and becomes a first press itself; 1299 follows it by 399.
  expect([0, 399, 500, 900, 1299].map(space)).toEqual(['play', 'stop', 'play', 'play', 'stop'])

  // This first press counts for "turn" as well: at 2100 the stage is on, and the answer is already
  // its second meaning.
  expect(space(2000)).toBe('play')
  onStage = true
  expect([2100, 2200].map(space)).toEqual(['rewind', 'turn'])
  expect(named(find(press('Escape'), 'text'))).toBe('leave')
  onStage = false
})
