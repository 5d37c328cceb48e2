import {
  chordRootPattern,
  flatNoteNames,
  notePitchClass,
  plainNoteName,
  sharpNoteNames,
  toPitchClass,
} from '../../chords/model/noteSpelling.ts'
import { parenthesizedText } from '../../chords/model/parenthesizedText.ts'
import { spellingContextForKey } from '../../chords/model/transposeChord.ts'
import { isPlainWord } from './transposeWrittenChord.ts'

type TriadKind = 'major' | 'minor' | 'diminished' | 'augmented'

interface ChordSample {
  readonly pitchClass: number
  readonly kind: TriadKind
}

/** The chords that belong to a key, by their distance from its tonic. */
const majorKeyDegrees: readonly [interval: number, TriadKind][] = [
  [0, 'major'],
  [2, 'minor'],
  [4, 'minor'],
  [5, 'major'],
  [7, 'major'],
  [9, 'minor'],
  [11, 'diminished'],
]

/** With both the minor and the major chord on the fifth degree. */
const minorKeyDegrees: readonly [interval: number, TriadKind][] = [
  [0, 'minor'],
  [2, 'diminished'],
  [3, 'major'],
  [5, 'minor'],
  [7, 'minor'],
  [7, 'major'],
  [8, 'major'],
  [10, 'major'],
]

/** The major or minor key that fits a song's chords best, such as "Am"; undefined when none of them is a chord. */
export function estimateKeyFromChords(texts: readonly string[]): string | undefined {
  const chords = texts.filter((text) => !isPlainWord(text))
  const samples = chords.flatMap((chord) => parseChordForKey(chord) ?? [])
  const equalSamples = [...Map.groupBy(samples, ({ pitchClass, kind }) => `${pitchClass} ${kind}`).values()]

  let best = { score: 0, tonic: 0, minor: false }
  for (let tonic = 0; tonic < 12; tonic++) {
    for (const minor of [false, true]) {
      const score = scoreDegrees(equalSamples, tonic, minor) + scorePlaces(samples, tonic, minor)
      // Among equals a major key wins.
      if (score > best.score || (score === best.score && best.minor && !minor)) best = { score, tonic, minor }
    }
  }
  return best.score > 0 ? keyNameFor(best.tonic, best.minor, flatAccidentalsDominate(chords)) : undefined
}

function parseChordForKey(text: string): ChordSample | undefined {
  const chord = (parenthesizedText(text) ?? text).trim().split('/', 1)[0]!
  const [, root, suffix] = chordRootPattern.exec(chord) ?? []
  if (!root) return undefined
  return { pitchClass: notePitchClass(plainNoteName(root)), kind: triadKindOfSuffix(suffix!) }
}

function triadKindOfSuffix(suffix: string): TriadKind {
  if (/^(dim|°|o)/.test(suffix)) return 'diminished'
  if (/^(aug|\+)/.test(suffix)) return 'augmented'
  return /^m(?!aj)/.test(suffix) ? 'minor' : 'major'
}

/** Chords that belong to the key count whole, those with the third of the other mode a little. */
function scoreDegrees(equalSamples: readonly ChordSample[][], tonic: number, minor: boolean): number {
  const degrees = minor ? minorKeyDegrees : majorKeyDegrees
  let score = 0
  for (const equal of equalSamples) {
    const { pitchClass, kind } = equal[0]!
    const weight = 1 + 0.5 * Math.min(equal.length - 1, 6)
    const kinds = degrees
      .filter(([interval]) => toPitchClass(tonic + interval) === pitchClass)
      .map(([, kind]) => kind)
    if (kinds.includes(kind)) score += weight
    else if (kinds.some((expected) => isParallel(expected, kind))) score += 0.3 * weight
  }
  return score
}

/** Songs tend to begin, and even more to end, on the tonic, and to have its dominant. */
function scorePlaces(samples: readonly ChordSample[], tonic: number, minor: boolean): number {
  const isChord = (sample: ChordSample | undefined, pitchClass: number, kind: TriadKind) =>
    sample?.pitchClass === pitchClass && sample.kind === kind
  const mode = minor ? 'minor' : 'major'
  const dominant = toPitchClass(tonic + 7)
  return (
    (isChord(samples[0], tonic, mode) ? 2 : 0) +
    (isChord(samples.at(-1), tonic, mode) ? 3 : 0) +
    (samples.some((sample) => isChord(sample, dominant, 'major')) ? 1 : 0)
  )
}

const isParallel = (one: TriadKind, other: TriadKind) =>
  (one === 'minor' && other === 'major') || (one === 'major' && other === 'minor')

function keyNameFor(tonic: number, minor: boolean, flats: boolean): string {
  const relativeMajor = sharpNoteNames[toPitchClass(minor ? tonic + 3 : tonic)]
  const names = flats || spellingContextForKey(relativeMajor, 0).preferFlats ? flatNoteNames : sharpNoteNames
  return names[tonic]! + (minor ? 'm' : '')
}

function flatAccidentalsDominate(chords: readonly string[]): boolean {
  const accidentals = chords.flatMap((text) => {
    const [chord, bass] = (parenthesizedText(text) ?? text).trim().split('/')
    const notes = [chordRootPattern.exec(chord!)?.[1], /^\s*([A-H][#b♯♭]?)\s*$/.exec(bass ?? '')?.[1]]
    return notes.map((note) => note && plainNoteName(note)[1])
  })
  return accidentals.includes('b') && !accidentals.includes('#')
}
