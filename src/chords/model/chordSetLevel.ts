/** How many shapes of a chord a musician wants to choose from. The number is what is stored. */
export const chordSetLevels = { basic: 24, standard: 50, advanced: 200 } as const
export type ChordSetLevel = keyof typeof chordSetLevels

export function chordSetLevelOf(chordCount: number): ChordSetLevel {
  if (chordCount <= chordSetLevels.basic) return 'basic'
  return chordCount >= chordSetLevels.advanced ? 'advanced' : 'standard'
}
