/*
 * Finds the artist row that stands for a signed-in musician, or inserts one and reads it back. Of
 * several matching rows the oldest wins, so repeated calls agree.
 */
import { readRow } from '../../db/core/readRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { type Artist, artists } from '../../db/model/tables/artists.ts'

export interface Musician {
  readonly id: string
  readonly email: string
  readonly displayName: string | null
}

/**
 * A display name of only spaces counts as none. Then the part of the email before the `@` serves,
 * and 'Me' where that is missing too.
 */
const nameOf = ({ displayName, email }: Musician): string =>
  displayName?.trim() || /^(.+?)@/.exec(email.trim())?.[1] || 'Me'

/** By it the rosters of bands know an account. It is made when the account has none. */
export function ensureOwnArtist(needs: SyncedWriteNeeds, musician: Musician): Artist {
  const { db, random } = needs
  const find = () =>
    readRow(db, artists, 'WHERE user_id = ? AND deleted_at IS NULL ORDER BY created_at, id', musician.id)
  const known = find()
  if (known) return known
  const { id: userId, email } = musician
  insertSyncedRow(needs, artists, {
    id: random.uuid(),
    ownerId: userId,
    userId,
    name: nameOf(musician),
    email: email || null,
  })
  return find()!
}
