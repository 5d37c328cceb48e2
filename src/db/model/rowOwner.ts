import { syncedTable } from './allTables.ts'

type Row = Readonly<Record<string, unknown>>

const isOfAccount = (table: string) => syncedTable(table)?.ownership === 'account'

const otherThan = (userId: string, owner: unknown): string | undefined =>
  typeof owner === 'string' && owner !== '' && owner !== userId ? owner : undefined

/** The other account that a row belongs to, where rows always belong to one. */
export const foreignOwnerOfUserOwnedRow = (table: string, row: Row, userId: string): string | undefined =>
  isOfAccount(table) ? otherThan(userId, row.owner_id) : undefined

/** The other account that a change must wait for. `recordedOwner` is who was signed in when it was made. */
export function foreignOwnerOfChange(
  table: string,
  payload: unknown,
  userId: string,
  recordedOwner?: string,
): string | undefined {
  const recorded = otherThan(userId, recordedOwner)
  if (recorded || typeof payload !== 'object' || payload === null) return recorded
  const row = payload as Row
  const isOfBand = table === 'bands' || (table === 'setlists' && typeof row.band_id === 'string')
  return isOfBand ? undefined : otherThan(userId, row.owner_id)
}

/** The row as the account sends it. Chords belong to nobody; a row of a band keeps who made it. */
export function stampRowOwnerId<T extends Row>(table: string, row: T, userId: string): T {
  const isTaken = table === 'chords' || (!isOfAccount(table) && Boolean(row.owner_id))
  return isTaken ? row : { ...row, owner_id: userId }
}
