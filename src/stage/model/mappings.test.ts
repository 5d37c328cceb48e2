/*
 * Runs stored rows and raw messages through the footswitch, MIDI and OSC mappings. Rows are parsed
 * first and then matched against messages, and what is learned from a message is fed back into a
 * row to see that it answers again. The row helpers are tested with entries that no parser
 * accepts, since these must survive every edit.
 */
import { expect, test } from 'vitest'
import { parseFootswitchBinding, pedalKeyText } from './footswitchBinding.ts'
import { answersMidi, learnedMidi, parseMidiMapping } from './midiMapping.ts'
import { type MidiMessage, parseMidiMessage, serializeMidiMessage } from './midiMessage.ts'
import {
  answersOsc,
  formatOscArguments,
  learnedOsc,
  parseOscArguments,
  parseOscMapping,
} from './oscMapping.ts'
import { changeRow, moveRow } from './storedRows.ts'

test('rows that this build does not understand stay, whatever is changed beside them', () => {
  const strange = [5, null, { id: 'later', kind: 'eyes' }]
  const row = (id: string, more = {}) => ({ id, physicalKeyId: 0x7004e, action: 'stop', ...more })
  const rows: unknown[] = [
    strange[0],
    row('a', { glow: 1 }),
    strange[1],
    row('b', { physicalKeyId: '12' }),
    row('c'),
    strange[2],
  ]
  // Row b falls out because its key code is text, not a number.
  expect(rows.flatMap((row) => parseFootswitchBinding(row)?.id ?? [])).toEqual(['a', 'c'])
  const changed = changeRow(rows, 'a', { action: 'nextSong', shift: undefined })
  // The unknown field glow survives the change as well.
  expect(changed).toEqual(rows.with(1, row('a', { glow: 1, action: 'nextSong' })))
  // Position 0 counts among the listed ids only: a and c trade slots 1 and 4, and the rows between
  // and around them keep their places.
  expect(moveRow(changed, ['a', 'c'], 'c', 0)).toEqual(rows.with(1, row('c')).with(4, changed[1]))
})

test('a key has its name, also where an earlier build stored its number', () => {
  // The empty id is enough for the parser, which asks only for text.
  const text = (key: object) => pedalKeyText(parseFootswitchBinding({ id: '', action: 'stop', ...key })!)
  expect(text({ physicalKeyId: 0x7004e, logicalKeyLabel: '0x0007004e', ctrl: true, shift: true })).toBe(
    '⌃⇧ Page Down',
  )
  // A code missing from the key table is shown as eight hex digits.
  expect(text({ physicalKeyId: 0x700ff })).toBe('0x000700ff')
})

test('a pad that was learned answers however hard it is hit, a switch to one position', () => {
  const heard = (...bytes: number[]) => parseMidiMessage(Uint8Array.from(bytes))
  // What was learned is spread last, so its type replaces 'other'.
  const row = (message: MidiMessage) =>
    parseMidiMapping({ id: 'm', direction: 'inbound', messageType: 'other', ...learnedMidi(message) })!
  const pad = row({ ...heard(0x99, 36, 87)!, deviceId: 'Pad' })
  const answers = (mapping: typeof pad, ...bytes: number[]) =>
    answersMidi(mapping, { ...heard(...bytes)!, deviceId: 'Pad' })
  // 0x99 is a note on channel 10. Velocity 1 answers since no velocity was learned, velocity 0 is
  // read as a note off, and 0x90 is the same note on channel 1.
  expect([answers(pad, 0x99, 36, 1), answers(pad, 0x99, 36, 0), answers(pad, 0x90, 36, 87)]).toEqual([
    true,
    false,
    false,
  ])
  // A controller keeps its learned value, so 127 answers and 0 does not.
  const pedal = row(heard(0xb0, 64, 127)!)
  expect([answers(pedal, 0xb0, 64, 127), answers(pedal, 0xb0, 64, 0)]).toEqual([true, false])
  // Pitch bend, a note without its velocity, active sensing and no bytes at all.
  expect([heard(0xe0, 1, 2), heard(0x90, 60), heard(0xfe), heard()]).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ])
  // Channel 16, a two-byte program change and a one-byte start all come back unchanged. A note on
  // with velocity 0 would not, as it is parsed to a note off.
  for (const bytes of [[0x8f, 1, 2], [0xb0, 64, 127], [0xcf, 5], [0xfa]])
    expect(serializeMidiMessage(heard(...bytes)!)).toEqual(bytes)
})

test('an OSC row answers to the argument that it names', () => {
  const answers = (argMatch: string | undefined, ...args: { type: string; value?: string | number }[]) =>
    answersOsc(parseOscMapping({ id: 'o', direction: 'inbound', address: '/a', argMatch })!, {
      address: '/a',
      args,
    })
  // '1e0' is read as the number 1; 1.0005 lies within the tolerance of 0.001, and T counts as 1.
  const one = [{ type: 'i', value: 1 }, { type: 'f', value: 1.0005 }, { type: 'T' }]
  expect(one.map((argument) => answers('1e0', argument))).toEqual([true, true, true])
  // 1.002 is too far off, and the text '1' is never taken for a number.
  const others = [
    { type: 'i', value: 0 },
    { type: 'F' },
    { type: 'f', value: 1.002 },
    { type: 's', value: '1' },
  ]
  expect(others.map((argument) => answers('1', argument))).toEqual([false, false, false, false])
  // Without an argument a row with argMatch stays silent, while one without argMatch answers.
  expect([answers('intro', { type: 's', value: 'intro' }), answers('1'), answers(undefined)]).toEqual([
    true,
    false,
    true,
  ])

  const slot = parseOscMapping({ id: 'o', direction: 'inbound', address: '' })!
  expect(learnedOsc({ address: '/b', args: [{ type: 'f', value: 1 }], source: 'udp:1' }, slot)).toEqual({
    address: '/b',
    deviceId: 'udp:1',
    argMatch: '1',
  })
  // Empty parts vanish. A colon in first place names no type, so ':x' is text, and the space after
  // 's:' belongs to the value.
  expect(formatOscArguments(parseOscArguments(' 1, 0.5,, hello, T, :x, s: a'))).toBe(
    'i:1, f:0.5, s:hello, T, s::x, s: a',
  )
})
