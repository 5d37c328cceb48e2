import type { Db } from '../../db/core/db.ts'

export function createLibrary({ db }: { db: Db }) {
  const songCount = db.live(
    ['songs'],
    () => db.get<{ count: number }>('SELECT count(*) AS count FROM songs WHERE deleted_at IS NULL')!.count,
  )
  return { songCount }
}
