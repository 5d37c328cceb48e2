/*
 * Checks the built-in chord data by the shapes offered first, the notes they sound, their fingers
 * and their ids. The JSON is read once into fingerings, which are then grouped by instrument and
 * chord. Most tests go through firstShape, which asks chordFingeringsFor without capo or
 * favourites; the test of every chord reads the groups directly. No test changes the shared data,
 * so their order does not matter.
 */
import { expect, test } from 'vitest'
import { chooseFingers } from '../model/chooseFingers.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { chordFingeringsFor } from '../model/chordFingeringsFor.ts'
import { readChordLibrary } from '../model/chordLibrary.ts'
import { chordQualities, namingIntervals } from '../model/chordQualities.ts'
import { chordPitchClasses, composeChordId } from '../model/chordRecord.ts'
import { normalizeChordName } from '../model/chordSymbols.ts'
import { chordTuningById, defaultChordTuning } from '../model/chordTunings.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'
import { fretsOf, soundedPitchClasses } from '../model/fingeringPitches.ts'
import { notePitchClass } from '../model/noteSpelling.ts'
import library from './chordLibrary.json' with { type: 'json' }

const flags = { isFavorite: false, isUserCreated: false, sortOrder: 0 }
/**
 * Adds what a stored fingering needs beyond the library's data: an id computed from the fingering,
 * and neutral flags.
 */
const fingerings: ChordFingering[] = readChordLibrary(library).map((fingering) => ({
  id: composeSeedKey(fingering),
  ...fingering,
  ...flags,
}))
/**
 * Keys look like 'guitar C_major', so the same chord on two instruments stays apart.
 */
const byChord = Map.groupBy(fingerings, ({ instrument, chordId }) => `${instrument} ${chordId}`)

function firstShape(tuningId: string, symbol: string): ChordFingering {
  const tuning = chordTuningById(tuningId)
  const { instrument } = tuning
  return chordFingeringsFor({
    symbol,
    instrument,
    tuning,
    capo: 0,
    // Library shapes are handed out for the instrument's default tuning alone. For guitar_drop_d
    // the list is empty, so chordFingeringsFor has to find shapes without them.
    storedFingerings: (root, quality, tuningId) =>
      tuningId === defaultChordTuning(instrument).id
        ? (byChord.get(`${instrument} ${composeChordId(root, quality)}`) ?? [])
        : [],
    favoriteIds: new Set(),
  })[0]!
}

/**
 * One character for each string: x for a negative fret, otherwise base 36, so that fret 10 is a
 * single 'a'. Frets 3, 2, 0, 0, 0, 3 give 320003.
 */
const written = (shape: ChordFingering): string =>
  fretsOf(shape)
    .map((fret) => (fret < 0 ? 'x' : fret.toString(36)))
    .join('')

// Each row holds a tuning and its chords, with shapes as written() spells them. Half a step down,
// Eb takes the shape of a standard E, 022100.
test.each([
  ['guitar_standard', 'C x32010, D xx0232, E 022100, F 133211, G 320003, A x02220, Bb x13331, B x24442'],
  ['guitar_standard', 'Am x02210, Bm x24432, Cm x35543, Dm xx0231, Em 022000, F#m 244222, Gm 355333'],
  ['guitar_standard', 'A7 x02020, B7 x21202, C7 x32310, D7 xx0212, E7 020100, F7 131211, G7 320001'],
  ['guitar_standard', 'Am7 x02010, Em7 020000, Cmaj7 x32000, Fmaj7 xx3210, Dsus4 xx0233, C9 x32333'],
  ['guitar_standard', 'E5 022xxx, A5 x022xx, F5 133xxx, C/G 332010, D/F# 200232, G/B x20003, Db x46664'],
  ['guitar_standard', 'Csus2 x30033, Fadd9 xx3213, Cdim x3454x, Faug xx3221, Em/D xx0000, Gm/Bb x10033'],
  ['guitar_standard', 'D7/F# 200212, Cmaj7/E 032000, C/Bb x12010, Am/G 302210, E/G# 422100, Cdim7 x3424x'],
  ['guitar_drop_d', 'D 000232, Dm 000231, D7 000212, C x32010, Em 222000, G 520003, C7 x32310, D5 000xxx'],
  ['guitar_half_step_down', 'Eb 022100, B x32010, F# 320003, Ab x02220, E 133211, Abm x02210, C# xx0232'],
  ['guitar_open_g', 'G x00000, A x22222, C x55055, G7 x00003, D 020234'],
  ['ukulele_standard', 'C 0003, D 2220, E 4442, F 2010, G 0232, A 2100, Bb 3211, B 4322, C/C 0003'],
  ['ukulele_standard', 'Am 2000, Bm 4222, Dm 2210, Em 0432, Gm 0231, C7 0001, G7 0212, A7 0100, Am7 0000'],
  ['ukulele_standard', 'G/B 0232, D/F# 2220, Gdim7 0101, Ddim7 1212, Cdim7 2323, G6 0202, D7 2223'],
  ['ukulele_low_g', 'D7 2223, C 0003, G/B 4232, Em 0432'],
  ['ukulele_baritone', 'G 0003, D 0232, C 2010, Em 2000'],
  ['mandolin_standard', 'C 0230, D 2002, E 1220, F 2331, G 0023, A 2245, Am 2235, Em 0220, G7 0021'],
  ['banjo_open_g', 'C 02012, D x0234, F x3213, G 00000, A x2222, Am x2212, Em 02002, G7 00003'],
] as const)('in %s a player finds first: %s', (tuningId, expected) => {
  // The symbols come from the expected text and are joined again with the shapes found, so a
  // failure shows the whole row.
  const found = expected
    .split(', ')
    .map((line) => line.split(' ')[0]!)
    .map((symbol) => `${symbol} ${written(firstShape(tuningId, symbol))}`)
  expect(found.join(', ')).toBe(expected)
})

/**
 * Thirteen suffixes on eight roots make 104 symbols; toSpliced(100) drops the last four, aug on G,
 * A, Bb and B.
 */
const everydayChords = ['', 'm', '7', 'm7', 'maj7', 'sus4', 'sus2', 'add9', '6', 'dim7', '9', 'm7b5', 'aug']
  .flatMap((suffix) => ['C', 'D', 'E', 'F', 'G', 'A', 'Bb', 'B'].map((root) => root + suffix))
  .toSpliced(100)

test.each([
  'guitar_standard',
  'guitar_drop_d',
  'guitar_half_step_down',
  'guitar_dadgad',
  'guitar_open_g',
  'ukulele_standard',
  'ukulele_low_g',
  'mandolin_standard',
  'banjo_open_g',
])('in %s the first shapes name their chords and can be held', (tuningId) => {
  const tuning = chordTuningById(tuningId)
  const poor = everydayChords.flatMap((symbol) => {
    const { root, quality } = normalizeChordName(symbol)!
    const shape = firstShape(tuningId, symbol)
    const frets = fretsOf(shape)
    const fretted = frets.filter((fret) => fret > 0)
    // Open and muted strings do not count. 133211 gives 3 - 1 = 2; a shape without fretted strings
    // gives 0 - 99 = -99 and passes too.
    const stretch = Math.max(0, ...fretted) - Math.min(99, ...fretted)
    const sounded = soundedPitchClasses(shape, tuning)
    // Intervals are semitones above the root, wrapped at 12: 7 above G, itself 7, is 14 and so 2,
    // which is D. Notes that namingIntervals leaves out may be missing from the shape.
    const isNamed = namingIntervals(quality).every((interval) =>
      sounded.includes((notePitchClass(root) + interval) % 12),
    )
    // A span of four frets is the widest that passes, and chooseFingers must find a way to hold
    // the shape.
    return isNamed && stretch < 5 && chooseFingers(frets) ? [] : `${symbol} ${written(shape)}`
  })
  expect(poor).toEqual([])
})

test('every chord can be played on every instrument, with its own notes only', () => {
  expect(new Set(fingerings.map(({ id }) => id)).size).toBe(fingerings.length)
  for (const instrument of ['guitar', 'ukulele', 'mandolin', 'banjo'] as const) {
    for (const root of ['C', 'C#', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'Ab', 'A', 'Bb', 'B']) {
      for (const quality of chordQualities.keys()) {
        const chord = `${instrument} ${composeChordId(root, quality)}`
        // Lets -1, which is no pitch class, pass beside the chord's own notes.
        const tones = [-1, ...chordPitchClasses(root, quality)]
        const wrong = (byChord.get(chord) ?? []).filter(
          (fingering) =>
            !soundedPitchClasses(fingering, defaultChordTuning(instrument)).every((tone) =>
              tones.includes(tone),
            ),
        )
        // The second argument names the chord when one of these many rounds fails. A chord without
        // a group gives undefined, which fails as well.
        expect(byChord.get(chord)?.length, chord).toBeGreaterThan(0)
        expect(wrong.map(written), chord).toEqual([])
      }
    }
  }
})

test('the fingers are those of a teacher', () => {
  const held = ['C', 'G', 'D', 'Am', 'F', 'Bm', 'B7'].map((symbol) => firstShape('guitar_standard', symbol))
  expect(held.map(({ fingers }) => fingers.join(''))).toEqual([
    '032010',
    '210003',
    '000132',
    '002310',
    '134211',
    '013421',
    '021304',
  ])
  // F is at index 4. In its fingers, 134211, the 1 stands at indexes 0, 4 and 5, which are the
  // barre strings.
  expect(held[4]).toMatchObject({ barreStrings: [0, 4, 5], barreFret: 1, baseFret: 1 })
})

// Songs and favourites on every device refer to these. When one changes, they lose their shapes.
test('the ids of known shapes stay the same for ever', () => {
  const guitar = ['C', 'G', 'D', 'A', 'E', 'Am', 'Em', 'Dm', 'F'].map(
    (symbol) => firstShape('guitar_standard', symbol).id,
  )
  const ukulele = ['C', 'F', 'G7'].map((symbol) => firstShape('ukulele_standard', symbol).id)
  expect([...guitar, ...ukulele]).toEqual([
    '05e0eb77-4510-8d43-4640-6bb03fe2da3e',
    '94370381-b033-a8af-72bb-52bc162dd3b8',
    'fa1d1514-7ce6-05ca-fffb-26a1f7929a88',
    '3ef3373e-8801-7ae1-3c51-a31bd63d6ea0',
    '47eb3b36-1b6f-a481-7b0b-87b0814a4d29',
    'e0efb028-4ca4-0fc3-ca52-19f41a5cab39',
    '7f46c5ab-7f96-37af-f806-62862e2c4191',
    '4d85670d-ba63-18d7-c52d-6062c02dc20c',
    'c59db63e-eb56-6952-d24d-08ed5ba1e09f',
    '513c1271-4453-ebf1-764e-d5e5c8b9004d',
    'b5eef758-01bc-773a-8da3-506376b69fdc',
    '96989372-373d-22c0-d40d-aa89166bb2f8',
  ])
})
