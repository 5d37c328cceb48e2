/*
 * Names a set of held notes by trying each known quality on all twelve roots. Each pairing gets a
 * base score from how its tones overlap the played ones, adjusted for the bass, for common
 * qualities and for the number of intervals. Weak candidates are dropped, and the best eight
 * remain in a stable order.
 */
import { type ChordQualityKey, chordQualities } from './chordQualities.ts'
import { chordSymbolWithBass } from './chordSymbols.ts'
import { libraryNoteName, toPitchClass } from './noteSpelling.ts'

export type ChordCandidate = {
  readonly root: string
  readonly quality: ChordQualityKey
  /** The slash bass, when a tone other than the root is the lowest. */
  readonly bass?: string
  readonly kind: 'exact' | 'partial' | 'extraTones' | 'missingTones'
  readonly score: number
}

const lowestScore = 250
const mostCandidates = 8

const commonQualities: ReadonlySet<ChordQualityKey> = new Set<ChordQualityKey>([
  ...(['major', 'minor', '5', '7', 'maj7', 'min7', '6', 'min6'] as const),
  ...(['sus2', 'sus4', 'dim', 'aug', 'add9', '9', 'dim7', 'halfDim7'] as const),
])

/** What the held notes may be called, best first. Notes and bass are pitch classes or MIDI notes. */
export function recognizeChords(notes: Iterable<number>, bass?: number): ChordCandidate[] {
  // Octaves and doubled notes fall together here, so 60, 67 and 72 count as two tones.
  const played = new Set([...notes].map(toPitchClass))
  if (played.size < 2) return []
  const bassPitchClass = bass === undefined ? undefined : toPitchClass(bass)

  const candidates: ChordCandidate[] = []
  for (let root = 0; root < 12; root++) {
    for (const { key, intervals } of chordQualities.values()) {
      const tones = new Set(intervals.map((interval) => toPitchClass(root + interval)))
      const match = matchTones(tones, played)
      if (!match) continue
      // A bass outside the chord's tones is not named; it only lowers the score.
      const isSlashChord =
        bassPitchClass !== root && bassPitchClass !== undefined && tones.has(bassPitchClass)
      // C, E and G over C: 997 for the exact match, + 60 for the root in the bass, + 12 for a
      // common quality, - 3 intervals = 1066. C6 lacks its A: 605 + 60 + 12 - 4 = 673.
      const score =
        match.score +
        scoreBass(tones, root, bassPitchClass) +
        (commonQualities.has(key) ? 12 : 0) -
        intervals.length
      if (score < lowestScore) continue
      candidates.push({
        root: libraryNoteName(root),
        quality: key,
        ...(isSlashChord && { bass: libraryNoteName(bassPitchClass) }),
        kind: match.kind,
        score,
      })
    }
  }
  return candidates.sort(compareCandidates).slice(0, mostCandidates)
}

function matchTones(
  tones: ReadonlySet<number>,
  played: ReadonlySet<number>,
): Pick<ChordCandidate, 'kind' | 'score'> | undefined {
  // One shared tone says too little about a chord, so at least two are required.
  const shared = tones.intersection(played).size
  if (shared < 2) return undefined
  const missing = tones.size - shared
  const extra = played.size - shared
  // Starting near 1000 keeps an exact match above the other kinds, whatever the bass adds or
  // takes.
  if (missing === 0 && extra === 0) return { kind: 'exact', score: 1000 - tones.size }
  if (extra === 0) return { kind: 'missingTones', score: 650 - missing * 45 }
  if (missing === 0) return { kind: 'extraTones', score: 520 - extra * 45 }
  return { kind: 'partial', score: 300 + shared * 20 - missing * 30 - extra * 30 }
}

function scoreBass(tones: ReadonlySet<number>, root: number, bass: number | undefined): number {
  if (bass === undefined) return 0
  if (bass === root) return 60
  return tones.has(bass) ? 8 : -25
}

/** Equal scores: the shorter name first, then the alphabet, so that the list never jumps. */
function compareCandidates(a: ChordCandidate, b: ChordCandidate): number {
  if (a.score !== b.score) return b.score - a.score
  const [left, right] = [chordSymbolWithBass(a), chordSymbolWithBass(b)]
  return left.length - right.length || (left < right ? -1 : 1)
}
