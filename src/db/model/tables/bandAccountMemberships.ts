/*
 * Links accounts to bands, each with a role. A row alone does not prove that the user still
 * belongs to the band: `status` must be looked at too.
 */
import { orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const bandAccountMemberships = defineSyncedTable('band_account_memberships', 'band', {
  bandId: text,
  userId: text,
  role: text,
  /** "active", or "removed" once the membership has ended. */
  status: withDefault(text, 'active'),
  invitedBy: orNull(text),
})

export interface BandAccountMembership extends RowOf<typeof bandAccountMemberships> {}
