/** A chord as a musician looks it up. */
export interface LookedUpChord {
  readonly root: string
  readonly quality: string
  /** The slash bass; null without one. */
  readonly bass: string | null
}

/** The chords that were looked up, and which of them shows. */
export interface ChordBrowserHistory {
  readonly entries: readonly LookedUpChord[]
  readonly index: number
}

const mostEntries = 100

/** A new chord follows the one that shows; what was ahead of that is forgotten. */
export function visitChord(history: ChordBrowserHistory, chord: LookedUpChord): ChordBrowserHistory {
  const shown = history.entries[history.index]
  if (shown && isSameChord(shown, chord)) return history
  const entries = [...history.entries.slice(0, history.index + 1), chord].slice(-mostEntries)
  return { entries, index: entries.length - 1 }
}

const isSameChord = (a: LookedUpChord, b: LookedUpChord): boolean => isSameName(a, b) && a.bass === b.bass

/** Whatever the bass is. */
export const isSameName = (
  a: Pick<LookedUpChord, 'root' | 'quality'>,
  b: Pick<LookedUpChord, 'root' | 'quality'>,
): boolean => a.root === b.root && a.quality === b.quality
