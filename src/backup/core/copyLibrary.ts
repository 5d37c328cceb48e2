/*
 * Copies the library whole, then purges the deleted songs from the copy alone, so that the library
 * in use keeps its trash.
 */
import { copyWhole } from '../../db/core/copyWhole.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { purgeTrash } from './purgeTrash.ts'

export interface CopyJob {
  /** Absolute paths; nothing may stand at the second one. */
  readonly from: string
  readonly to: string
  readonly keepDeletedSongs: boolean
}

export function run({ from, to, keepDeletedSongs }: CopyJob, { sqlite }: JobMachine): void {
  copyWhole(sqlite, from, to)
  if (keepDeletedSongs) return
  const copy = sqlite.open(to)
  try {
    purgeTrash(copy)
  } finally {
    copy.close()
  }
}
