import { type SyncedTableName, syncedTable } from './allTables.ts'
import type { Reference } from './defineSyncedTable.ts'

/** True for the rows that an account would send again when it sends all that is its own. Binds the account. */
export function ownRowsCondition(name: SyncedTableName): string {
  const { ownership, sentRows } = syncedTable(name)!
  // Rows of a band carry the account that made them; they belong to it only when it is named.
  const owner = ownership === 'band' ? 'owner_id = ?' : '(owner_id = ? OR owner_id IS NULL)'
  return sentRows ? `${sentRows} AND ${owner}` : owner
}

/** True for the setlists of the user's bands. Binds the user twice. */
export const bandVisibilityCondition = `(setlists.band_id IS NOT NULL AND (
  EXISTS (SELECT 1 FROM band_account_memberships AS membership WHERE membership.band_id = setlists.band_id
    AND membership.user_id = ? AND membership.status = 'active' AND membership.deleted_at IS NULL)
  OR EXISTS (SELECT 1 FROM bands WHERE bands.id = setlists.band_id AND (bands.owner_id IS NULL OR bands.owner_id = ?))))`

/** True for the rows that point to something that is not there. */
export function orphanReferenceCondition(table: SyncedTableName): string {
  const isMissing = ({ column, parent, orElse }: Reference) => {
    const missing = `NOT EXISTS (SELECT 1 FROM ${parent} WHERE ${parent}.id = ${table}.${column})`
    return orElse
      ? `(${missing} AND NOT EXISTS (SELECT 1 FROM ${orElse} WHERE ${orElse}.${column} = ${table}.${column} AND ${orElse}.deleted_at IS NULL))`
      : missing
  }
  return `(${syncedTable(table)!.references?.map(isMissing).join(' OR ') ?? 'FALSE'})`
}
