/** How many shapes of a chord a musician wants to choose from. The number is what is stored. */
export const chordLibraryLevels = { basic: 24, standard: 50, advanced: 200 } as const
export type ChordLibraryLevel = keyof typeof chordLibraryLevels

export function chordLibraryLevelOf(chordCount: number): ChordLibraryLevel {
  if (chordCount <= chordLibraryLevels.basic) return 'basic'
  return chordCount >= chordLibraryLevels.advanced ? 'advanced' : 'standard'
}
