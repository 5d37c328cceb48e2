/*
 * Checks which fingerings `chordFingeringsFor` returns and in what order. Cases build a request,
 * some with a small library callback whose shapes carry their frets as ids. Generated shapes are
 * mixed into the results, so several cases first keep only the ids with a space in them and
 * compare the relative order of the library's shapes, not their exact places.
 */
import { expect, test } from 'vitest'
import type { ChordFingering } from './chordFingering.ts'
import { type ChordFingeringsRequest, chordFingeringsFor } from './chordFingeringsFor.ts'
import { chordTuningById } from './chordTunings.ts'
import { lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'

/**
 * The instrument follows the tuning, so a case that changes only `tuning` stays consistent. The
 * default library is empty, which leaves all shapes to be generated.
 */
function request(symbol: string, changes: Partial<ChordFingeringsRequest> = {}): ChordFingeringsRequest {
  const tuning = changes.tuning ?? chordTuningById('guitar_standard')
  return {
    symbol,
    instrument: tuning.instrument,
    tuning,
    capo: 0,
    storedFingerings: () => [],
    favoriteIds: new Set(),
    ...changes,
  }
}

function fingering(positions: string, changes: Partial<ChordFingering> = {}): ChordFingering {
  return {
    id: positions,
    chordId: 'C_major',
    instrument: 'guitar',
    tuningId: 'guitar_standard',
    positions: positions.split(' ').map(Number),
    fingers: [],
    baseFret: 1,
    isFavorite: false,
    isUserCreated: false,
    sortOrder: 0,
    ...changes,
  }
}

const openC = fingering('-1 3 2 0 1 0')
const overG = fingering('3 3 2 0 1 0')
/**
 * Positions count from `baseFret`: here 1 is fret 3 and 3 is fret 5.
 */
const barreC = fingering('-1 1 3 3 3 1', { baseFret: 3, barreStrings: [1, 5], barreFret: 3 })
/**
 * The open second string sounds a B, which C major lacks, so this shape ranks last among the four.
 */
const wrongNote = fingering('-1 3 2 0 0 0')
const ids = (fingerings: readonly ChordFingering[]) => fingerings.map(({ id }) => id)

/** The shapes of the library in the order in which a player finds them; others stand between them. */
const known = (fingerings: readonly ChordFingering[]) => ids(fingerings).filter((id) => id.includes(' '))

test('favourites lead, then true notes, the root in the bass and easy grips', () => {
  const storedFingerings = () => [wrongNote, overG, barreC, openC]
  expect(known(chordFingeringsFor(request('C', { storedFingerings })))).toEqual(
    ids([openC, barreC, overG, wrongNote]),
  )
  const favorite = { ...wrongNote, isFavorite: true }
  const withFavorite = request('C', { storedFingerings: () => [openC, favorite] })
  expect(known(chordFingeringsFor(withFavorite))).toEqual(ids([wrongNote, openC]))
})

test('a capo asks for the shape of the lower root, under the name that the library has for it', () => {
  const asked = new Set<string>()
  const storedFingerings = (root: string, quality: string) => {
    asked.add(`${root} ${quality}`)
    return [openC, overG]
  }
  // The bass sounds with the capo: an Ab over a C# chord is a G over the C shape.
  expect(known(chordFingeringsFor(request('Db/Ab', { capo: 1, storedFingerings })))).toEqual([overG.id])
  chordFingeringsFor(request('Db', { storedFingerings }))
  // Capo 1 turns Db into C; without a capo the same Db is looked up as C#. The set folds repeated
  // lookups of one chord.
  expect([...asked]).toEqual(['C major', 'C# major'])
})

test("the musician's own shape leads where the library has none, and hides no other", () => {
  const tuning = chordTuningById('guitar_drop_d')
  const own = fingering('0 3 2 0 1 0', { isUserCreated: true, tuningId: tuning.id })
  // Only the drop D lookup finds the shape; the one for the usual tuning stays empty, so the two
  // lists differ by `own` alone.
  const storedFingerings = (_root: string, _quality: string, tuningId: string) =>
    tuningId === tuning.id ? [own] : []
  const offered = ids(chordFingeringsFor(request('C', { tuning, storedFingerings })))
  const others = ids(chordFingeringsFor(request('C', { tuning })))
  expect(offered).toEqual([own.id, ...others])
})

test('a slash bass that the library lacks is generated; one that nobody can play is left out', () => {
  const storedFingerings = () => [openC]
  const tuning = chordTuningById('guitar_standard')
  // With capo 1 the hand plays C/F. The open C has C as its lowest note, so these shapes have to
  // be generated.
  const overF = chordFingeringsFor(request('Db/F#', { capo: 1, storedFingerings }))
  expect(overF.length).toBeGreaterThan(0)
  for (const each of overF) {
    expect(soundedPitchClasses(each, tuning, 1)[lowestSoundingString(each, tuning)!]).toBe(6)
  }

  // With only two strings of the same open note, no shape is found over F#, and the plain chord
  // remains as the answer.
  const tooFewStrings = { ...tuning, openNotes: [0, 0] }
  const unplayable = request('C/F#', { tuning: tooFewStrings, storedFingerings: () => [fingering('0 0')] })
  expect(known(chordFingeringsFor(unplayable))).toEqual(['0 0'])
})

test('the high first string of a ukulele is not its bass', () => {
  const tuning = chordTuningById('ukulele_standard')
  // These frets sound G C E C. The first string lies above the second, so the lowest note is C; on
  // the low G tuning the same frets have G in the bass.
  const overC = chordFingeringsFor(request('C/C', { tuning, storedFingerings: () => [fingering('0 0 0 3')] }))
  expect(overC[0]?.id).toBe('0 0 0 3')
  const lowG = request('C/G', {
    tuning: chordTuningById('ukulele_low_g'),
    storedFingerings: () => [fingering('0 0 0 3')],
  })
  expect(chordFingeringsFor(lowG)[0]?.id).toBe('0 0 0 3')
})

test('a favourite among generated fingerings is known by its id, with a slash bass too', () => {
  for (const symbol of ['F#m7b5', 'C/F#']) {
    const generated = chordFingeringsFor(request(symbol))
    // The last one is taken so that its move to the front shows.
    const favorite = generated.at(-1)!.id
    const again = chordFingeringsFor(request(symbol, { favoriteIds: new Set([favorite]) }))
    expect(again[0]).toMatchObject({ id: favorite, isFavorite: true })
    expect(again).toHaveLength(generated.length)
  }
})

test('the piano has voicings', () => {
  const tuning = chordTuningById('piano')
  // The capo changes nothing here: 48, 64 and 71 are still the C, E and B of Cmaj7.
  const voicings = chordFingeringsFor(request('Cmaj7', { tuning, capo: 2 }))
  expect(ids(voicings)).toEqual(['piano_Cmaj7_0', 'piano_Cmaj7_1', 'piano_Cmaj7_2'])
  expect(voicings[1]!.positions).toEqual([48, 64, 71])
})

test('a text that is no chord has no fingerings', () => {
  expect(chordFingeringsFor(request('N.C.'))).toEqual([])
})
