import { chordQualities } from './chordQualities.ts'

const intervalNames: Readonly<Record<number, string>> = {
  0: 'R',
  2: '2',
  3: 'm3',
  4: 'M3',
  5: 'P4',
  6: 'b5',
  7: 'P5',
  8: '#5',
  9: '6',
  10: 'm7',
  11: 'M7',
  13: 'b9',
  14: '9',
  15: '#9',
  17: '11',
  18: '#11',
  20: 'b13',
  21: '13',
}

/** The intervals of a quality as musicians read them: 'R · M3 · P5 · M7'. Empty for an unknown quality. */
export function formulaText(quality: string): string {
  const intervals = chordQualities.get(quality)?.intervals ?? []
  return intervals.map((interval) => intervalNames[interval] ?? interval).join(' · ')
}
