/*
 * Checks which lines, facts and credits a song's header gets from the metadata of its text and
 * from what is stored with the song. Most cases look at the facts alone, through a helper that
 * lays the known values over a song without key, capo or transposition.
 */
import { expect, test } from 'vitest'
import { unusualTuning } from '../../chords/model/chordTunings.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { type HeaderFact, songMetadataHeader } from './songMetadataHeader.ts'

const song = { songKey: null, capo: null, transposeSteps: 0 }
/**
 * Gives undefined when there is no header at all, which differs from a header with an empty list
 * of facts.
 */
const factsOf = (metadata: Record<string, string>, known = {}, notation: 'western' | 'german' = 'western') =>
  songMetadataHeader(
    new Map(Object.entries(metadata)),
    defaultSongDisplayStyle,
    { ...song, ...known },
    notation,
  )?.facts

const key = (key: string, originalKey?: string): HeaderFact => ({ type: 'key', key, originalKey })

// The title in the second row matters: with empty metadata and no capo, the stored key would not
// be shown. A stored capo of 0 is an answer too, and keeps the 3 of the text from showing.
test.each([
  ['the key of the text', { key: 'G' }, { songKey: 'G' }, [key('G')]],
  ['the stored key, moved', { title: 'x' }, { songKey: 'G', transposeSteps: 2 }, [key('A', 'G')]],
  [
    'the key of a moved text beside the stored one',
    { key: 'A' },
    { songKey: 'G', transposeSteps: 2 },
    [key('A', 'G')],
  ],
  ['the capo of the song before that of the text', { capo: '3' }, { capo: 0 }, []],
  ['the capo of a text without a song', { capo: '2' }, {}, [{ type: 'capo', number: 2, name: undefined }]],
  ['the key once, beside a capo', { key: 'D' }, { capo: 2 }, [{ type: 'capo', number: 2, name: 'D' }]],
  ['no capo that is no number', { capo: 'two' }, {}, []],
  [
    'the rest as written',
    { tempo: '84', time: '3/4', year: ' ' },
    {},
    [
      { type: 'plain', text: '84 BPM' },
      { type: 'plain', text: '3/4' },
    ],
  ],
])('shows %s', (_, metadata, known, expected) => {
  // Rows that expect nothing may have no header, so undefined counts as an empty list here.
  expect(factsOf(metadata, known) ?? []).toEqual(expected)
})

test('names keys in the chosen notation', () => {
  expect(factsOf({ key: 'Bb' }, {}, 'german')).toEqual([key('B')])
})

test('shows nothing for a text that says nothing of itself, or when all is hidden', () => {
  expect(factsOf({}, { songKey: 'G' })).toBeUndefined()
  // A stored capo is enough to bring up the header. The key then stands only as the name in the
  // capo's fact.
  expect(factsOf({}, { songKey: 'G', capo: 2 })).toEqual([{ type: 'capo', number: 2, name: 'G' }])
  const hidden = copySongDisplayStyle(defaultSongDisplayStyle, { showKeyBlock: false })
  expect(songMetadataHeader(new Map([['copyright', '2020 A']]), hidden, song, 'western')).toBeUndefined()
})

test('names an unusual tuning, also where the text says nothing', () => {
  const tuning = unusualTuning({ instrument: 'guitar', tuningId: 'guitar_dadgad' }, [])!
  // The stored key stays out, for a tuning alone does not make the header show the other facts.
  expect(factsOf({}, { songKey: 'G', tuning })).toEqual([{ type: 'tuning', tuning }])
  for (const [instrument, tuningId] of [
    ['guitar', 'guitar_standard'],
    ['guitar', 'custom_gone'],
    ['ukulele', 'guitar_dadgad'],
    ['piano', 'piano'],
  ] as const)
    expect(unusualTuning({ instrument, tuningId }, [])).toBeUndefined()
})

test('names a song whose text does not, and leaves the name of one that does', () => {
  const titleOf = (metadata: ReadonlyMap<string, string>) =>
    songMetadataHeader(metadata, defaultSongDisplayStyle, song, 'western', 'Amber Road')?.lines[0]?.text
  // The known title also makes a header where the metadata is empty.
  expect(titleOf(new Map())).toBe('Amber Road')
  expect(titleOf(new Map([['title', 'Amber Road (live)']]))).toBe('Amber Road (live)')
})

test('signs a copyright once', () => {
  const credits = (copyright: string) =>
    songMetadataHeader(new Map([['copyright', copyright]]), defaultSongDisplayStyle, song, 'western')!.credits
  // The sign is put before a bare text and not doubled where the text has it, so both spellings
  // end up the same.
  expect(credits('2020 A')[0]!.text).toBe('© 2020 A')
  expect(credits('© 2020 A')[0]!.text).toBe('© 2020 A')
})
