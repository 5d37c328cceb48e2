// Writes the built-in chord library: what players look for first, filled up with what the search finds.
import { readFileSync, writeFileSync } from 'node:fs'
import { chooseFingers } from '../src/chords/model/chooseFingers.ts'
import { type ChordLibrary, readLibraryFingering } from '../src/chords/model/chordLibrary.ts'
import { chordQualities } from '../src/chords/model/chordQualities.ts'
import { chordPitchClasses, composeChordId } from '../src/chords/model/chordRecord.ts'
import { formatChordSymbol } from '../src/chords/model/chordSymbols.ts'
import { defaultChordTuning } from '../src/chords/model/chordTunings.ts'
import { fretsOf } from '../src/chords/model/fingeringPitches.ts'
import type { Frets } from '../src/chords/model/knownShapes.ts'
import { libraryNoteName, toPitchClass } from '../src/chords/model/noteSpelling.ts'
import { searchChordShapes } from '../src/chords/model/searchChordShapes.ts'
import { sortFingeringsForDisplay } from '../src/chords/model/sortFingeringsForDisplay.ts'
import { type Chord, countFaults, countMissingTones, soundedTones } from './chordShapeFaults.ts'
import { chordsByHand, movableShapes } from './chordsByHand.ts'

/**
 * Limits only what the search adds. Shapes by hand are taken even when the number is reached.
 */
const mostFingerings = { guitar: 6, ukulele: 4, mandolin: 4, banjo: 4 } as const
type FrettedInstrument = keyof typeof mostFingerings

/** Higher up, a shape is an addition, not the first that a player would look for. */
const highestLeadingFret = 10

/**
 * Builds the entries of one instrument, for all twelve roots in every quality. Each is a line of
 * fingerings with spaces between them.
 */
function makeChords(instrument: FrettedInstrument): Record<string, string> {
  const tuning = defaultChordTuning(instrument)
  const chords: Record<string, string> = {}
  for (let root = 0; root < 12; root++) {
    for (const quality of chordQualities.keys()) {
      const shapes = chooseShapes({ root, quality, tuning }, mostFingerings[instrument])
      const id = composeChordId(libraryNoteName(root), quality)
      // Songs refer to every shape that was ever built in.
      const earlier = earlierLibrary[instrument]?.[id]?.split(' ') ?? []
      // New fingerings come first and earlier ones follow. The set keeps the first of two equal
      // texts, and as the fingers are part of the text, the same frets with other fingers stay a
      // second entry.
      chords[id] = [...new Set([...shapes.map(writeFingering), ...earlier])].join(' ')
    }
  }
  return chords
}

/**
 * Checks the shapes by hand, mixes them with those of the search in the order of the app, and cuts
 * the list. The arrays keep their identity all the way, because `includes` compares by it.
 */
function chooseShapes(chord: Chord, most: number): Frets[] {
  const byHand = shapesByHand(chord)
  for (const frets of byHand) refuseWrongNotes(frets, chord)
  const ordered = orderShapes([...byHand, ...searchShapes(chord)], chord)
  // Nothing that was searched may come before what players look for first.
  const leading = ordered.findIndex(
    (frets) => byHand.includes(frets) && !frets.some((fret) => fret > highestLeadingFret),
  )

  const chosen: Frets[] = []
  // Without a leading shape the index is -1, and the list is taken from its start.
  for (const frets of ordered.slice(Math.max(0, leading))) {
    // A shape is repeated when a chosen one has the same frets wherever it sounds: x32010 after
    // 332010 adds nothing. This also catches a searched copy of an earlier shape by hand, which is
    // another array.
    const isRepeated = chosen.some((other) =>
      frets.every((fret, string) => fret < 0 || fret === other[string]),
    )
    if (byHand.includes(frets) || (chosen.length < most && !isRepeated)) chosen.push(frets)
  }
  return chosen
}

function shapesByHand(chord: Chord): Frets[] {
  const { instrument } = chord.tuning
  const symbol = formatChordSymbol(libraryNoteName(chord.root), chord.quality)
  const fixed = chordsByHand[instrument]?.[symbol]?.split(' ').map(readFrets) ?? []
  const movable = instrument === 'guitar' ? (movableShapes[chord.quality] ?? []).map(readFrets) : []
  const shapes = [...fixed, ...movable.flatMap((frets) => moveToRoot(frets, chord))]
  // A moved shape can equal a fixed one. The written frets are the key, so one of them remains.
  return [...new Map(shapes.map((frets) => [writeFrets(frets), frets])).values()]
}

/** None when the root lies so low that the shape would reach below the open strings. */
function moveToRoot(frets: Frets, { root, tuning }: Chord): Frets[] {
  // The first string that sounds must carry the root in every movable shape. To make 133211 a G,
  // the root belongs on fret 3 of the E string: 3 - 1 = 2, which gives 355433.
  const rootString = frets.findIndex((fret) => fret >= 0)
  const distance = toPitchClass(root - tuning.openNotes[rootString]!) - frets[rootString]!
  // Moving x32010 to B gives 2 - 3 = -1, and its open strings would land below 0.
  if (frets.some((fret) => fret >= 0 && fret + distance < 0)) return []
  return [frets.map((fret) => (fret < 0 ? fret : fret + distance))]
}

/**
 * Every tone must belong to the chord, none may be missing, and fingers must be found for it. The
 * error ends the script before the file is written.
 */
function refuseWrongNotes(frets: Frets, chord: Chord): void {
  const tones = chordPitchClasses(libraryNoteName(chord.root), chord.quality)
  const isRight = soundedTones(frets, chord.tuning).every((tone) => tones.includes(tone))
  if (isRight && countMissingTones(frets, chord) === 0 && chooseFingers(frets)) return
  const symbol = formatChordSymbol(libraryNoteName(chord.root), chord.quality)
  throw new Error(`${writeFrets(frets)} is no ${symbol}`)
}

/** The best shapes of a chord: what has more faults is taken only when there would be fewer than three. */
function searchShapes(chord: Chord): Frets[] {
  const pitchClasses = chordPitchClasses(libraryNoteName(chord.root), chord.quality)
  // A chord of two tones can't be asked for three.
  const leastTones = Math.min(3, pitchClasses.length)
  const search = { pitchClasses, root: chord.root, openNotes: chord.tuning.openNotes, leastTones }
  const shapes = [...searchChordShapes(search)]
    .flat()
    .map(fretsOf)
    .filter((frets) => chord.tuning.instrument !== 'banjo' || keepsDrone(frets, pitchClasses, chord))
    .map((frets) => ({ frets, faults: countFaults(frets, chord) }))
    .sort((a, b) => a.faults - b.faults)
    .filter(({ frets }) => chooseFingers(frets))
  // The third-best shape sets the limit, and equals stay: faults of 0, 1, 1, 1, 2 leave four
  // shapes. Shapes without fingers have to be gone by now, or they could set it. At least one
  // shape must be left.
  const mostFaults = shapes[Math.min(2, shapes.length - 1)]!.faults
  return shapes.filter(({ faults }) => faults <= mostFaults).map(({ frets }) => frets)
}

/** The short string of a banjo is never fretted: it rings along or it is left out. */
function keepsDrone([drone]: Frets, pitchClasses: readonly number[], { tuning }: Chord): boolean {
  return drone === (pitchClasses.includes(tuning.openNotes[0]!) ? 0 : -1)
}

/** In the order in which the app will list them. */
function orderShapes(shapes: readonly Frets[], { root, quality, tuning }: Chord): Frets[] {
  const { id: tuningId, instrument } = tuning
  const rootName = libraryNoteName(root)
  const shared = { chordId: composeChordId(rootName, quality), instrument, tuningId }
  // The index serves as id, so that the sorted list leads back to the same arrays. Favourites,
  // origin and sort order are alike for all and can't decide anything.
  const fingerings = shapes.map((frets, index) => ({
    ...shared,
    id: String(index),
    isFavorite: false,
    isUserCreated: false,
    sortOrder: 0,
    ...readLibraryFingering(writeFingering(frets)),
  }))
  const pitchClasses = chordPitchClasses(rootName, quality)
  const chord = { root: rootName, quality, bass: rootName, pitchClasses, instrument, tuning }
  const ordered = sortFingeringsForDisplay(fingerings, chord)
  return ordered.map(({ id }) => shapes[Number(id)]!)
}

/**
 * One sign for each string, so a shape written by hand reaches fret 9 at most.
 */
function readFrets(text: string): Frets {
  return [...text].map((sign) => (sign === 'x' ? -1 : Number(sign)))
}

/**
 * Base 36 keeps one sign for each string: fret 12 becomes c.
 */
function writeFrets(frets: Frets): string {
  return frets.map((fret) => (fret < 0 ? 'x' : fret.toString(36))).join('')
}

/**
 * Needs a shape for which fingers exist. refuseWrongNotes and the filter in searchShapes see to
 * that beforehand.
 */
function writeFingering(frets: Frets): string {
  return `${writeFrets(frets)}/${chooseFingers(frets)!.join('')}`
}

const file = new URL('../src/chords/core/chordLibrary.json', import.meta.url)
/**
 * Must be read before makeChords runs, which adds the earlier fingerings to the new ones.
 */
const earlierLibrary: ChordLibrary = JSON.parse(readFileSync(file, 'utf8'))
const instruments = Object.keys(mostFingerings) as FrettedInstrument[]
const library: ChordLibrary = Object.fromEntries(
  instruments.map((instrument) => [instrument, makeChords(instrument)]),
)
// Comes after all chords are made, so an error on the way leaves the old file as it was.
writeFileSync(file, `${JSON.stringify(library, null, 2)}\n`)
