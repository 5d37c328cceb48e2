import { expect, test } from 'vitest'
import type { ChordFingering } from '../model/chordFingering.ts'
import { chordFingeringsFor } from '../model/chordFingeringsFor.ts'
import { readChordLibrary } from '../model/chordLibrary.ts'
import { chordQualities } from '../model/chordQualities.ts'
import { chordPitchClasses, composeChordId } from '../model/chordRecord.ts'
import { type ChordInstrument, defaultChordTuning } from '../model/chordTunings.ts'
import { composeSeedKey } from '../model/composeSeedKey.ts'
import { fretOf, soundedPitchClasses } from '../model/fingeringPitches.ts'
import library from './chordLibrary.json' with { type: 'json' }

const flags = { isFavorite: false, isUserCreated: false, sortOrder: 0 }
const fingerings: ChordFingering[] = readChordLibrary(library).map((fingering) => ({
  id: composeSeedKey(fingering),
  ...fingering,
  ...flags,
}))
const byChord = Map.groupBy(fingerings, ({ instrument, chordId }) => `${instrument} ${chordId}`)

function firstShape(instrument: ChordInstrument, symbol: string): ChordFingering {
  return chordFingeringsFor({
    symbol,
    instrument,
    tuning: defaultChordTuning(instrument),
    capo: 0,
    storedFingerings: (root, quality) => byChord.get(`${instrument} ${composeChordId(root, quality)}`) ?? [],
    favoriteIds: new Set(),
  })[0]!
}

function written({ positions, baseFret }: ChordFingering): string {
  return positions.map((position) => (position < 0 ? 'x' : fretOf(position, baseFret).toString(36))).join('')
}

test.each([
  ['guitar', 'C x32010, D xx0232, E 022100, F 133211, G 320003, A x02220, Bb x13331, B x24442'],
  ['guitar', 'Am x02210, Bm x24432, Cm x35543, Dm xx0231, Em 022000, F#m 244222, Gm 355333'],
  ['guitar', 'A7 x02020, B7 x21202, C7 x32310, D7 xx0212, E7 020100, F7 131211, G7 320001'],
  ['guitar', 'Am7 x02010, Em7 020000, Cmaj7 x32000, Fmaj7 xx3210, Dsus4 xx0233, C9 x32333, Cdim7 x3424x'],
  ['guitar', 'E5 022xxx, A5 x022xx, F5 133xxx, C/G 332010, D/F# 200232, G/B x20003, Db x46664'],
  ['guitar', 'Csus2 x30033, Fadd9 xx3213, Cdim x3454x, Faug xx3221, Em/D xx0000, Gm/Bb x10033, D7/F# 200212'],
  ['ukulele', 'C 0003, D 2220, E 4442, F 2010, G 0232, A 2100, Bb 3211, B 4322, C/C 0003'],
  ['ukulele', 'Am 2000, Bm 4222, Dm 2210, Em 0432, Gm 0231, C7 0001, G7 0212, A7 0100, Am7 0000'],
  ['mandolin', 'C 0230, D 2002, E 1220, F 5301, G 0023, A 2245, Am 2235, Em 0220, G7 0021'],
  ['banjo', 'C 02012, D x0234, F x3213, G 00000, A x2222, Am x2212, Em 02002, G7 00003'],
] as const)('a %s player finds first: %s', (instrument, expected) => {
  const found = expected
    .split(', ')
    .map((line) => line.split(' ')[0]!)
    .map((symbol) => `${symbol} ${written(firstShape(instrument, symbol))}`)
  expect(found.join(', ')).toBe(expected)
})

test('every chord can be played on every instrument, with its own notes only', () => {
  expect(new Set(fingerings.map(({ id }) => id)).size).toBe(fingerings.length)
  for (const instrument of ['guitar', 'ukulele', 'mandolin', 'banjo'] as const) {
    for (const root of ['C', 'C#', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'Ab', 'A', 'Bb', 'B']) {
      for (const quality of chordQualities.keys()) {
        const chord = `${instrument} ${composeChordId(root, quality)}`
        const tones = [-1, ...chordPitchClasses(root, quality)]
        const wrong = (byChord.get(chord) ?? []).filter(
          (fingering) =>
            !soundedPitchClasses(fingering, defaultChordTuning(instrument)).every((tone) =>
              tones.includes(tone),
            ),
        )
        expect(byChord.get(chord)?.length, chord).toBeGreaterThan(0)
        expect(wrong.map(written), chord).toEqual([])
      }
    }
  }
})

test('the fingers are those of a teacher', () => {
  const held = ['C', 'G', 'D', 'Am', 'F', 'Bm', 'B7'].map((symbol) => firstShape('guitar', symbol))
  expect(held.map(({ fingers }) => fingers.join(''))).toEqual([
    ...['032010', '210003', '000132', '002310', '134211', '013421', '021304'],
  ])
  expect(held[4]).toMatchObject({ barreStrings: [0, 4, 5], barreFret: 1, baseFret: 1 })
})

// Songs and favourites on every device refer to these. When one changes, they lose their shapes.
test('the ids of known shapes stay the same for ever', () => {
  const guitar = ['C', 'G', 'D', 'A', 'E', 'Am', 'Em', 'Dm', 'F'].map(
    (symbol) => firstShape('guitar', symbol).id,
  )
  const ukulele = ['C', 'F', 'G7'].map((symbol) => firstShape('ukulele', symbol).id)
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
