/*
 * Keeps the roster of each band: live lists for showing it, and edits that are written as synced
 * rows. Edits of an existing row go through `change`, which finds the band by the row, checks for
 * a manager's role and writes, all in one transaction. Adding starts from the band itself and puts
 * the new row at the end. Reading and moving share one query, so a move counts places in the order
 * that is shown.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { readRow } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { NewRowOf } from '../../db/model/defineTable.ts'
import { artists } from '../../db/model/tables/artists.ts'
import { bandMembers } from '../../db/model/tables/bandMembers.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import { bandRoleOf, isManager } from '../model/bandRole.ts'
import type { BandMemberRow, KnownArtist } from '../model/bandRow.ts'
import type { BandRights } from './bandRights.ts'

export interface RosterNeeds extends SyncedWriteNeeds {
  /**
   * While this is `undefined`, no row is `isMe`, and `artists` lists only rows without an owner,
   * since comparing with NULL in SQL matches nothing.
   */
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly appMessages: ReadonlySignal<Messages>
}

/** What can be said of somebody in the roster. */
export interface MemberDetails {
  readonly name: string
  readonly plays: string
  readonly artistId: string | null
}

/** Who plays in the bands, in the order of each band. */
export function createRoster(needs: RosterNeeds, rights: BandRights) {
  const { db, signedInUserId } = needs

  // Finds removed rows too, as `restoreMember` depends on it.
  const bandOf = (memberId: string): string | undefined =>
    db.get<{ bandId: string }>('SELECT band_id AS bandId FROM band_members WHERE id = ?', memberId)?.bandId
  /** One that has gone meanwhile changes nothing. */
  const change = (memberId: string, operation: string, write: () => void): void =>
    db.transaction(() => {
      const bandId = bandOf(memberId)
      if (!bandId) return
      // Throwing here ends the transaction before `write` has run.
      rights.requireRole(bandId, operation, isManager)
      write()
    })

  return {
    members: new Family((bandId: string) =>
      db.live(['band_members', 'band_account_memberships'], () =>
        db.all<Omit<BandMemberRow, 'role' | 'isMe'> & { role: string | null }>(selectMembers, bandId).map(
          (member): BandMemberRow => ({
            ...member,
            role: member.role === null ? null : bandRoleOf(member.role),
            isMe: member.userId !== null && member.userId === signedInUserId.value,
          }),
        ),
      ),
    ),

    /** Those whom a row of the roster can be linked to. */
    artists: db.live(['artists'], () =>
      db
        .all<KnownArtist>(
          `SELECT id, name, COALESCE(email, '') AS email, user_id AS userId FROM artists
           WHERE deleted_at IS NULL AND (owner_id IS NULL OR owner_id = ?) ORDER BY id`,
          signedInUserId.value ?? null,
        )
        .sort(orderBy('name', needs.appMessages.value)),
    ),

    /** Somebody without an account of her own in this band. Returns the id of the new row. */
    addMember: (bandId: string, { name, plays, artistId }: MemberDetails): string => {
      rights.requireRole(bandId, 'addMember', isManager)
      const id = needs.random.uuid()
      appendMember(needs, { id, bandId, name: name.trim(), role: plays.trim() || null, artistId })
      return id
    },

    /** `contact` is what she alone notes of a connection. */
    editMember: (
      id: string,
      { name, plays, artistId }: MemberDetails,
      contact?: { readonly artistId: string; readonly email: string },
    ): void =>
      change(id, 'updateMember', () => {
        if (contact)
          updateSyncedRow(needs, artists, contact.artistId, { email: contact.email.trim() || null })
        // Surely there: `change` has just found the row in the same transaction.
        const known = readRow(db, bandMembers, 'WHERE id = ?', id)!
        // A blank name keeps the old one, whereas blank `plays` and a null `artistId` clear what
        // was stored.
        const next = { name: name.trim() || known.name, role: plays.trim() || null, artistId }
        // Only fields that differ are passed on, so an edit of the name alone does not write the
        // role again.
        const changed = Object.entries(next).filter(
          ([field, value]) => known[field as keyof typeof next] !== value,
        )
        updateSyncedRow(needs, bandMembers, id, Object.fromEntries(changed))
      }),

    removeMember: (id: string): void =>
      change(id, 'removeMember', () => void deleteSyncedRow(needs, bandMembers, id, ['deleted_at'])),

    restoreMember: (id: string): void =>
      change(id, 'restoreMember', () => void updateSyncedRow(needs, bandMembers, id, { deletedAt: null })),

    /** Places count from 0; one behind the last is the last. */
    moveMember: (id: string, to: number): void =>
      change(id, 'moveBandMember', () => {
        const ids = db.all<{ id: string }>(selectMembers, bandOf(id)!).map((member) => member.id)
        const from = ids.indexOf(id)
        // A removed member still has a band but is not in the list. Without this, `splice(-1, 1)`
        // would take out the last member instead.
        if (from < 0) return
        ids.splice(from, 1)
        // `to` counts in the list without the moved member. Moving a in [a, b, c] to 2 leaves [b,
        // c] and then gives [b, c, a]. A negative `to` becomes 0, as `splice` would otherwise
        // count from the end.
        ids.splice(Math.max(0, to), 0, id)
        // Rows already in their place are not written, so swapping the last two of five touches
        // two rows if the places ran from 0 to 4.
        for (const [position, memberId] of ids.entries())
          if (readPosition(memberId) !== position) updateSyncedRow(needs, bandMembers, memberId, { position })
      }),
  }

  function readPosition(id: string): number {
    return db.get<{ position: number }>('SELECT position FROM band_members WHERE id = ?', id)!.position
  }
}

/** Behind those who are there. */
export function appendMember(
  needs: SyncedWriteNeeds,
  member: Omit<NewRowOf<typeof bandMembers>, 'position'> & { readonly id: string },
): void {
  // Removed rows do not count: three members present give position 3, an empty band gives 0.
  // Rights are not checked here, so a caller does that first, as `addMember` does.
  const { position } = needs.db.get<{ position: number }>(
    'SELECT count(*) AS position FROM band_members WHERE band_id = ? AND deleted_at IS NULL',
    member.bandId,
  )!
  insertSyncedRow(needs, bandMembers, { ...member, position })
}

/**
 * The conditions on the membership belong to the join: in WHERE they would drop everybody without
 * an active account in the band. Such members get a null `membershipId`, and their role falls back
 * to `account_role`. Equal positions are ordered by name, then id.
 */
const selectMembers = `
  SELECT member.id, member.name, COALESCE(member.role, '') AS plays, member.user_id AS userId,
    member.artist_id AS artistId, membership.id AS membershipId, COALESCE(membership.role, member.account_role) AS role
  FROM band_members AS member
  LEFT JOIN band_account_memberships AS membership ON membership.band_id = member.band_id
    AND membership.user_id = member.user_id AND membership.status = 'active' AND membership.deleted_at IS NULL
  WHERE member.band_id = ? AND member.deleted_at IS NULL ORDER BY member.position, member.name, member.id`
