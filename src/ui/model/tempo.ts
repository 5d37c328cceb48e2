import { clamp } from './clamp.ts'
import type { EntryRules } from './entry.ts'
import { readNumber } from './readNumber.ts'
import { readWholeNumber } from './wholeNumber.ts'

const slowest = 30
const fastest = 300

/** The tempo of a song, which may be unknown: an emptied field forgets it. */
export const songTempoEntry: EntryRules<number | null> = {
  write: (tempo) => (tempo === null ? '' : String(Math.round(tempo))),
  read: (text) => {
    if (text.trim() === '') return null
    const tempo = readNumber(text)
    return tempo === undefined ? undefined : clampTempo(tempo)
  },
}

/** The tempo of the metronome, which always has one. */
export const metronomeTempoEntry: EntryRules<number> = {
  write: String,
  rejects: /\D/g,
  read: (text) => {
    const tempo = readWholeNumber(text)
    return tempo !== undefined && tempo > 0 ? clampTempo(tempo) : undefined
  },
}

export function clampTempo(tempo: number): number {
  return clamp(Math.round(tempo), slowest, fastest)
}
