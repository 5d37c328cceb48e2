const rows = [
  ['major', '', [0, 4, 7], 'Major'],
  ['minor', 'm', [0, 3, 7], 'Minor'],
  ['5', '5', [0, 7], 'Power (5)'],
  ['6', '6', [0, 4, 7, 9], '6th'],
  ['min6', 'm6', [0, 3, 7, 9], 'Minor 6th'],
  ['69', '69', [0, 4, 7, 9, 14], '6/9'],
  ['min69', 'm69', [0, 3, 7, 9, 14], 'Minor 6/9'],
  ['7', '7', [0, 4, 7, 10], 'Dominant 7th'],
  ['maj7', 'maj7', [0, 4, 7, 11], 'Major 7th'],
  ['min7', 'm7', [0, 3, 7, 10], 'Minor 7th'],
  ['minMaj7', 'mM7', [0, 3, 7, 11], 'Minor/Major 7th'],
  ['aug', 'aug', [0, 4, 8], 'Augmented'],
  ['aug7', 'aug7', [0, 4, 8, 10], 'Augmented 7th'],
  ['dim', 'dim', [0, 3, 6], 'Diminished'],
  ['dim7', 'dim7', [0, 3, 6, 9], 'Diminished 7th'],
  ['halfDim7', 'ø7', [0, 3, 6, 10], 'Half-Dim 7th (ø)'],
  ['min7#5', 'm7#5', [0, 3, 8, 10], 'Minor 7 ♯5'],
  ['sus2', 'sus2', [0, 2, 7], 'Sus 2'],
  ['sus4', 'sus4', [0, 5, 7], 'Sus 4'],
  ['7sus4', '7sus4', [0, 5, 7, 10], '7sus4'],
  ['7sus2', '7sus2', [0, 2, 7, 10], '7sus2'],
  ['9sus4', '9sus4', [0, 5, 7, 10, 14], '9sus4'],
  ['13sus4', '13sus4', [0, 5, 7, 10, 14, 21], '13sus4'],
  ['add9', 'add9', [0, 4, 7, 14], 'Add 9'],
  ['madd9', 'madd9', [0, 3, 7, 14], 'Minor Add 9'],
  ['7b5', '7b5', [0, 4, 6, 10], '7♭5'],
  ['7b9', '7b9', [0, 4, 7, 10, 13], '7♭9'],
  ['7#9', '7#9', [0, 4, 7, 10, 15], '7♯9'],
  ['7#11', '7#11', [0, 4, 7, 10, 18], '7♯11'],
  ['7b13', '7b13', [0, 4, 7, 10, 20], '7♭13'],
  ['7b5b9', '7b5b9', [0, 4, 6, 10, 13], '7♭5♭9'],
  ['7b5#9', '7b5#9', [0, 4, 6, 10, 15], '7♭5♯9'],
  ['7b9#11', '7b9#11', [0, 4, 7, 10, 13, 18], '7♭9♯11'],
  ['7#9#11', '7#9#11', [0, 4, 7, 10, 15, 18], '7♯9♯11'],
  ['7b9b13', '7b9b13', [0, 4, 7, 10, 13, 20], '7♭9♭13'],
  ['7#9b13', '7#9b13', [0, 4, 7, 10, 15, 20], '7♯9♭13'],
  ['9', '9', [0, 4, 7, 10, 14], '9th'],
  ['9b5', '9b5', [0, 4, 6, 10, 14], '9♭5'],
  ['9#5', '9#5', [0, 4, 8, 10, 14], '9♯5'],
  ['maj9', 'maj9', [0, 4, 7, 11, 14], 'Major 9th'],
  ['min9', 'm9', [0, 3, 7, 10, 14], 'Minor 9th'],
  ['maj7#11', 'maj7#11', [0, 4, 7, 11, 18], 'Major 7 ♯11'],
  ['maj7b5', 'maj7b5', [0, 4, 6, 11], 'Major 7 ♭5'],
  ['maj7#5', 'maj7#5', [0, 4, 8, 11], 'Major 7 ♯5'],
  ['9#11', '9#11', [0, 4, 7, 10, 14, 18], '9 ♯11'],
  ['add11', 'add11', [0, 4, 7, 17], 'Add 11'],
  ['add#11', 'add#11', [0, 4, 7, 18], 'Add ♯11'],
  ['11', '11', [0, 4, 7, 10, 14, 17], '11th'],
  ['min11', 'm11', [0, 3, 7, 10, 14, 17], 'Minor 11th'],
  ['min11b5', 'm11b5', [0, 3, 6, 10, 14, 17], 'Minor 11 ♭5'],
  ['maj11', 'maj11', [0, 4, 7, 11, 14, 17], 'Major 11th'],
  ['maj13', 'maj13', [0, 4, 7, 11, 14, 17, 21], 'Major 13th'],
  ['minMaj9', 'mM9', [0, 3, 7, 11, 14], 'Minor/Major 9th'],
  ['minMaj11', 'mM11', [0, 3, 7, 11, 14, 17], 'Minor/Major 11th'],
  ['minMaj13', 'mM13', [0, 3, 7, 11, 14, 17, 21], 'Minor/Major 13th'],
  ['13', '13', [0, 4, 7, 10, 14, 17, 21], '13th'],
  ['13b9', '13b9', [0, 4, 7, 10, 13, 17, 21], '13♭9'],
  ['13#9', '13#9', [0, 4, 7, 10, 15, 17, 21], '13♯9'],
  ['13#11', '13#11', [0, 4, 7, 10, 14, 18, 21], '13♯11'],
  ['min13', 'm13', [0, 3, 7, 10, 14, 17, 21], 'Minor 13th'],
  ['min13b5', 'm13b5', [0, 3, 6, 10, 14, 17, 21], 'Minor 13 ♭5'],
] as const

/** What the database stores for a quality. */
export type ChordQualityKey = (typeof rows)[number][0]

type ChordQuality = {
  readonly key: ChordQualityKey
  /** What a musician writes after the root. */
  readonly suffix: string
  /** Semitones above the root, ascending; 13 and more are ninths, elevenths and thirteenths. */
  readonly intervals: readonly number[]
  readonly name: string
}

/** Every chord quality that the app knows, in the order in which a player chooses from them. */
export const chordQualities: ReadonlyMap<string, ChordQuality> = new Map(
  rows.map(([key, suffix, intervals, name]) => [key, { key, suffix, intervals, name }]),
)

const majorTriad = [0, 4, 7]

/** A quality that is not in the table sounds as a major triad. */
export function chordIntervals(quality: string): readonly number[] {
  return chordQualities.get(quality)?.intervals ?? majorTriad
}

/**
 * What a shape must sound. A fifth tells nothing about a chord of four notes or more, nor does a ninth or eleventh below
 * a thirteenth.
 */
export function namingIntervals(quality: string): readonly number[] {
  const intervals = chordIntervals(quality)
  const highest = intervals.at(-1)!
  return intervals.filter(
    (interval) =>
      !(interval === 7 && intervals.length > 3) &&
      !(interval === 14 && highest > 15) &&
      !(interval === 17 && highest > 18),
  )
}
