/*
 * Keeps each content as one file directly in the folder, under a name that the caller chooses and
 * must remember.
 */
import { mkdir, open, readdir, readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'

/** Contents by random names. What somebody calls her file never becomes a path. */
export function createFileStore(folder: string) {
  return {
    read: (name: string): Promise<Buffer<ArrayBuffer>> => readFile(join(folder, name)),

    write: async (name: string, content: Uint8Array): Promise<void> => {
      await mkdir(folder, { recursive: true })
      // 'wx' fails if the name exists, so a write cannot replace content.
      const file = await open(join(folder, name), 'wx', 0o600)
      try {
        await file.writeFile(content)
        // Flushed to disk before the caller goes on to record the name.
        await file.sync()
      } finally {
        await file.close()
      }
    },

    remove: async (names: readonly string[]): Promise<void> => {
      for (const name of names) await rm(join(folder, name), { force: true })
    },

    // Before the first write there is no folder, which counts as empty.
    list: (): Promise<string[]> => readdir(folder).catch(() => []),
  }
}
