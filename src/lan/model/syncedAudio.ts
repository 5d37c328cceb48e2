import { integer, sha256Text, strictRecord, text, timeText } from './strictRecord.ts'

const readEntry = strictRecord({
  songId: text,
  hash: sha256Text,
  /** The name of the file in the folder of received recordings. */
  relativePath: text,
  /** Its name on the device that it comes from, by which the song's link knows it. */
  sourceFilename: text,
  size: integer,
  syncedAt: timeText,
})

/** A recording that came from another device. */
export type SyncedAudioEntry = ReturnType<typeof readEntry>

/** The index can come with a backup from anywhere: one that names any other file than its own throws. */
export function readSyncedAudioEntry(value: unknown): SyncedAudioEntry {
  const entry = readEntry(value)
  const ending = entry.relativePath.slice(entry.hash.length)
  if (!entry.relativePath.startsWith(entry.hash) || !/^(\.[^./\\:\0]+)?$/.test(ending))
    throw new TypeError('Not the name of a received recording')
  return entry
}

/** Two songs with the same recording share its file. */
export const syncedAudioFileName = (hash: string, sourceFilename: string): string =>
  hash + fileEnding(sourceFilename)

/** With its dot. The name comes from outside: what is more than an ending is none. */
export const fileEnding = (name: string): string => /\.[a-z\d]{1,10}$/i.exec(name)?.[0] ?? ''

export interface SyncedAudioStats {
  readonly totalBytes: number
  readonly fileCount: number
}

/** Why no recording can be kept: something else lies in the place of their folder, or the disk refuses it. */
export type LanSyncStorageProblem = 'rootOccupied' | 'rootUnusable'
