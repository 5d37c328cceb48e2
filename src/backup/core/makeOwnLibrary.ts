import { takeOwnForm } from '../../db/core/takeOwnForm.ts'
import type { MetaKey } from '../../db/model/metaKey.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { purgeTrash } from './purgeTrash.ts'

export interface OwnLibraryJob {
  readonly location: string
  readonly keepDeletedSongs: boolean
  /** It comes from outside, and not from this app on this device. */
  readonly isForeign: boolean
  /** What its `app_meta` says from now on; null removes a key. */
  readonly meta: { readonly [Key in MetaKey]?: string | null }
}

/** Makes a library from a backup this device's own, before it takes its place. */
export function run(job: OwnLibraryJob, { sqlite }: JobMachine): void {
  const { location, keepDeletedSongs, isForeign, meta } = job
  const library = sqlite.open(location)
  try {
    library.exec('PRAGMA synchronous = FULL')
    if (isForeign) takeOwnForm(library)
    if (!keepDeletedSongs) purgeTrash(library)
    library.exec('BEGIN')
    for (const [key, value = null] of Object.entries(meta))
      if (value === null) library.run('DELETE FROM app_meta WHERE key = ?', [key])
      else library.run('INSERT OR REPLACE INTO app_meta (key, value) VALUES (?, ?)', [key, value])
    library.exec('COMMIT')
  } finally {
    library.close()
  }
}
