import { chordIntervals } from './chordQualities.ts'
import { formatChordSymbol } from './chordSymbols.ts'
import { chordToneNames } from './chordTones.ts'
import { enharmonicSpellings, notePitchClass, toPitchClass } from './noteSpelling.ts'

export type ChordRecord = {
  /** 'C#_min7': what fingerings refer to. */
  readonly id: string
  readonly root: string
  readonly quality: string
  readonly tones: readonly string[]
}

export function composeChordId(root: string, quality: string): string {
  return `${root}_${quality}`
}

/** 'C#m7' for 'C#_min7'. */
export function chordNameOfId(id: string): string {
  const end = id.indexOf('_')
  return end < 1 ? id : formatChordSymbol(id.slice(0, end), id.slice(end + 1))
}

export function createChordRecord(root: string, quality: string): ChordRecord {
  return { id: composeChordId(root, quality), root, quality, tones: chordToneNames(root, quality) }
}

/** What the chord library stores. */
export function chordRowInsertValues({ id, root, quality, tones }: ChordRecord) {
  return { id, root, quality, name: formatChordSymbol(root, quality), notes: JSON.stringify(tones) }
}

/** In the order of the quality's intervals; empty for an unknown root. */
export function chordPitchClasses(root: string, quality: string): number[] {
  const rootPitchClass = notePitchClass(root)
  if (rootPitchClass < 0) return []
  return chordIntervals(quality).map((interval) => toPitchClass(rootPitchClass + interval))
}

/** The id itself, then the same chord under the other names of its root: C#_minor and Db_minor. */
export function chordIdAliases(id: string): string[] {
  const end = id.indexOf('_')
  if (end < 1) return [id]
  const names = enharmonicSpellings(id.slice(0, end))
  return [...new Set([id, ...names.map((name) => name + id.slice(end))])]
}
