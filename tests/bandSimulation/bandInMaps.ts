/*
 * Keeps a band's song copies and its musicians' roles in memory, and answers each musician through
 * a server object of her own. The objects from `serverOf` share the same copies, roles and
 * revision counter. Rights are looked up in `roles` at each call, so a change of that map counts
 * from the next request on. Accepted writes go through `store`, and the revision it gives is the
 * one that the next change of that copy has to name.
 */
import type { ServerRow } from '../../src/db/model/serverRow.ts'
import type { RemoteRow, SyncServer, WriteOutcome } from '../../src/sync/core/syncServer.ts'

export type Role = 'owner' | 'admin' | 'member' | 'viewer'

export const bandId = 'band'

/** What the server tells a musician of the band. Whoever is no member hears of that, and of nothing else. */
export interface BandNews {
  readonly memberships: readonly RemoteRow[]
  readonly copies: readonly RemoteRow[]
}

export interface BandServer extends Pick<SyncServer, 'readRows' | 'insertRows' | 'changeRows'> {
  readBand(): Promise<BandNews>
}

/** A band on the server in plain maps, by the row rules of `backend/supabase/migrations`. */
export function createBandInMaps(now: () => number, roles: Map<string, Role>) {
  const copies = new Map<string, RemoteRow>()
  let revision = 0
  const time = () => new Date(now()).toISOString()

  const manages = (userId: string) => ['owner', 'admin'].includes(roles.get(userId) ?? '')
  const writes = (userId: string) => roles.has(userId) && roles.get(userId) !== 'viewer'
  // A song has at most one copy that is not deleted. The row's own id is left out, or a stored
  // copy would stand in the way of its own change.
  const isTaken = ({ id, song_id }: RemoteRow | ServerRow) =>
    [...copies.values()].some(
      (copy) => copy.id !== id && copy.song_id === song_id && copy.deleted_at === null,
    )
  const store = (row: ServerRow): number => {
    revision++
    copies.set(String(row.id), { ...row, id: String(row.id), updated_at: time(), sync_rev: revision })
    return revision
  }
  const refused = (id: string, code: string): WriteOutcome => ({ id, outcome: 'refused', code })

  const serverOf = (userId: string): BandServer => ({
    readBand: async () => ({
      memberships: [...roles]
        .filter(([member]) => roles.has(userId) || member === userId)
        .map(([member, role]) => membership(member, role)),
      copies: roles.has(userId) ? [...copies.values()] : [],
    }),

    readRows: async (_, column, values) =>
      roles.has(userId) ? [...copies.values()].filter((copy) => values.includes(String(copy[column]))) : [],

    insertRows: async (_, rows) =>
      rows.map((row): WriteOutcome => {
        const id = String(row.id)
        if (!writes(userId) || row.owner_id !== userId) return refused(id, '42501')
        // Rows are taken one after another: of two new rows for one song in the same call, the
        // first is stored and the second refused with 23505, PostgreSQL's unique violation.
        if (isTaken(row)) return refused(id, '23505')
        return { id, outcome: 'inserted', revision: store({ deleted_at: null, ...row }) }
      }),

    changeRows: async (_, changes) =>
      changes.map(({ id, fields, expectedRevision }): WriteOutcome => {
        const copy = copies.get(id)
        if (!copy || !roles.has(userId)) return { id, outcome: 'missing' }
        // Revisions are compared before rights. If a copy is at revision 5 and the change expects
        // 4, the answer is `newer` with 5, even for a viewer.
        if (copy.sync_rev !== expectedRevision) return { id, outcome: 'newer', revision: copy.sync_rev }
        if (!manages(userId) && !(writes(userId) && copy.owner_id === userId)) return refused(id, '42501')
        const next = { ...copy, ...fields }
        if (next.deleted_at === null && isTaken(next)) return refused(id, '23505')
        return { id, outcome: 'written', revision: store(next) }
      }),
  })

  return { roles, serverOf, copies: () => [...copies.values()] }
}

export type BandInMaps = ReturnType<typeof createBandInMaps>

const membership = (userId: string, role: Role): RemoteRow => ({
  id: `membership of ${userId}`,
  band_id: bandId,
  user_id: userId,
  role,
  status: 'active',
  deleted_at: null,
  sync_rev: 0,
})
