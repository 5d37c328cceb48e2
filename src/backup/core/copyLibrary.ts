import { takeBackUnfinishedWrite } from '../../db/core/takeBackUnfinishedWrite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { purgeTrash } from './purgeTrash.ts'

export interface CopyJob {
  /** Absolute paths; nothing may stand at the second one. */
  readonly from: string
  readonly to: string
  readonly keepDeletedSongs: boolean
}

/** Copies the library as it is at one moment, while it goes on being used. */
export function run({ from, to, keepDeletedSongs }: CopyJob, { sqlite }: JobMachine): void {
  const library = sqlite.open(from)
  try {
    library.copyTo(to)
  } finally {
    library.close()
  }
  const copy = sqlite.open(to)
  try {
    // Half of an import that is under way belongs into no backup.
    takeBackUnfinishedWrite(copy, { logEvent: () => {} })
    if (!keepDeletedSongs) purgeTrash(copy)
  } finally {
    copy.close()
  }
}
