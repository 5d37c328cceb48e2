import type { Platform } from '../../platform/platform.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { checkDatabase } from './findDamage.ts'
import { libraryFile } from './libraryFile.ts'

/**
 * Reads the library's whole file on another thread, also while it is open, and returns what is wrong with it, if
 * anything.
 */
export async function checkLibrary({
  files: { documents },
  workers,
}: Pick<Platform, 'files' | 'workers'>): Promise<string | null> {
  if (!documents.blocking.size(libraryFile)) return null
  return workers.run<string, string | null>('db/core/checkLibrary.ts', documents.locate(libraryFile))
}

export const run = (path: string, { sqlite }: JobMachine): string | null =>
  checkDatabase(sqlite, path, 'quick_check') ?? null
