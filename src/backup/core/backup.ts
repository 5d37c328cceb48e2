import { createAutomaticBackups } from './automaticBackups.ts'
import { createBackupFiles } from './backupFiles.ts'
import { createOneAtATime } from './oneAtATime.ts'
import { createRestore } from './restore.ts'

type Needs = Parameters<typeof createAutomaticBackups>[0] &
  Omit<Parameters<typeof createBackupFiles>[0], 'alone'> &
  Omit<Parameters<typeof createRestore>[0], 'alone'>

/** Takes the whole library away in one file, and brings it back from one. */
export function createBackup(needs: Needs) {
  const alone = createOneAtATime(needs)
  needs.onClose(alone.cancel)
  return {
    /** What runs now, for every window. */
    progress: alone.progress,
    /** The copies that the app made by itself. */
    automatic: createAutomaticBackups(needs),
    ...createBackupFiles({ ...needs, alone }),
    ...createRestore({ ...needs, alone }),
  }
}
