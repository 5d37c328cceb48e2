import type { SyncedTableName } from './syncedTables.ts'

/** Rows of a band carry the account that made them; they belong to it only when it is named. */
export const bandTables: ReadonlySet<string> = new Set<SyncedTableName>([
  'bands',
  'band_members',
  'band_account_memberships',
  'band_keys',
  'band_songs',
])

/** True for the rows that an account would send again when it sends all that is its own. Binds the account. */
export function ownRowsCondition(table: SyncedTableName): string {
  const owner = bandTables.has(table) ? 'owner_id = ?' : '(owner_id = ? OR owner_id IS NULL)'
  if (table === 'chords') return `deleted_at IS NULL AND ${owner}`
  if (table === 'chord_fingerings') return `is_user_created = 1 AND ${owner}`
  if (table === 'display_layouts') return `id <> '__default__' AND ${owner}`
  return owner
}

/** True for the setlists of the user's bands. Binds the user twice. */
export const bandVisibilityCondition = `(setlists.band_id IS NOT NULL AND (
  EXISTS (SELECT 1 FROM band_account_memberships AS membership WHERE membership.band_id = setlists.band_id
    AND membership.user_id = ? AND membership.status = 'active' AND membership.deleted_at IS NULL)
  OR EXISTS (SELECT 1 FROM bands WHERE bands.id = setlists.band_id AND (bands.owner_id IS NULL OR bands.owner_id = ?))))`

const references = {
  setlist_songs: [
    // A song that lives here only as a band's copy is no missing one.
    { column: 'song_id', parent: 'songs', orElse: 'band_songs' },
    { column: 'setlist_id', parent: 'setlists' },
  ],
  song_tags: [
    { column: 'song_id', parent: 'songs' },
    { column: 'tag_id', parent: 'tags' },
  ],
}

/** True for the rows that point to something that is not there. */
export function orphanReferenceCondition(table: keyof typeof references): string {
  const isMissing = ({ column, parent, orElse }: { column: string; parent: string; orElse?: string }) => {
    const missing = `NOT EXISTS (SELECT 1 FROM ${parent} WHERE ${parent}.id = ${table}.${column})`
    return orElse
      ? `(${missing} AND NOT EXISTS (SELECT 1 FROM ${orElse} WHERE ${orElse}.${column} = ${table}.${column} AND ${orElse}.deleted_at IS NULL))`
      : missing
  }
  return `(${references[table].map(isMissing).join(' OR ')})`
}
