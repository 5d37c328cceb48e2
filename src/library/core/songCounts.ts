import type { Db } from '../../db/core/db.ts'

/** How many songs there are to tidy; those in the trash are left out. */
export const createSongCounts = (db: Db) =>
  db.live(['songs'], () => {
    const counted = db.get<{ songs: number; archived: number; dressed: number }>(
      `SELECT count(*) AS songs, count(archived_at) AS archived, count(nullif(display_settings, '')) AS dressed
       FROM songs WHERE deleted_at IS NULL`,
    )
    return counted!
  })
