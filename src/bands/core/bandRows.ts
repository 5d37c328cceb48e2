import { readRow } from '../../db/core/readRows.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { bands } from '../../db/model/tables/bands.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import type { Log } from '../../log/core/log.ts'
import type { Random } from '../../platform/random.ts'
import type { SetlistRightsNeeds } from '../../setlists/core/setlistRights.ts'
import { bandRoleOf, isManager } from '../model/bandRole.ts'
import type { BandRow } from '../model/bandRow.ts'
import { openBandCopies } from './bandCopies.ts'
import type { BandKeys } from './bandKeys.ts'
import type { BandRights } from './bandRights.ts'
import { ensureOwnArtist, type Musician } from './ownArtist.ts'
import { appendMember, type RosterNeeds } from './roster.ts'

interface Needs extends RosterNeeds, Pick<SetlistRightsNeeds, 'receivesOnly'> {
  readonly random: Random
  readonly keys: Pick<BandKeys, 'getBandKey'>
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly musician: () => Musician | undefined
}

/** The bands that a musician owns or belongs to. */
export function createBandRows(needs: Needs, rights: BandRights) {
  const { db, random, log, signedInUserId, musician } = needs

  /** Whoever owns a band stands in its roster. */
  const addOwner = (bandId: string, owner: Musician): void => {
    const isThere = db.get('SELECT 1 FROM band_members WHERE band_id = ? AND user_id = ?', bandId, owner.id)
    if (isThere) return
    const { id: artistId, name } = ensureOwnArtist(needs, owner)
    const member = { id: random.uuid(), bandId, name, artistId, userId: owner.id, accountRole: 'owner' }
    appendMember(needs, member)
  }

  return {
    bands: db.live(['bands', 'band_account_memberships'], () => {
      const roles = rolesInBands(db, signedInUserId.value)
      const isLocked = needs.receivesOnly.value
      return db
        .all<Pick<BandRow, 'id' | 'name' | 'description'> & { isDeleted: number }>(
          `SELECT id, name, COALESCE(description, '') AS description, deleted_at IS NOT NULL AS isDeleted
           FROM bands ORDER BY id`,
        )
        .sort(orderBy('name', needs.appMessages.value))
        .flatMap((band): BandRow[] => {
          const role = roles.get(band.id)
          // One of somebody else who was signed in on this device.
          if (!role && signedInUserId.value) return []
          const known = role ? bandRoleOf(role) : null
          const isDeleted = band.isDeleted === 1
          return [{ ...band, isDeleted, role: known, isLocked, mayEdit: isManager(known) && !isLocked }]
        })
    }),

    /** Returns the id of the new band. */
    createBand: (name: string): string => {
      rights.requireWriting()
      const id = random.uuid()
      const owner = musician()
      db.transaction(() => {
        insertSyncedRow(needs, bands, { id, name, ownerId: owner?.id ?? null })
        if (owner) addOwner(id, owner)
      })
      log.logBasic('band', 'create', { signed_in: Boolean(owner) })
      return id
    },

    /** What is absent stays; a band without a name keeps its old one. */
    editBand: (id: string, { name, description }: { name?: string; description?: string }): void => {
      rights.requireRole(id, 'updateBand', isManager)
      updateSyncedRow(needs, bands, id, {
        ...(name?.trim() && { name: name.trim() }),
        ...(description !== undefined && { description: description.trim() || null }),
      })
    },

    /**
     * Its setlists go with it. The songs stay with each member until she has said what shall become of them: they are not
     * the owner's alone. With `keepsSongs` she has copies of her own at once.
     */
    deleteBand: async (id: string, keepsSongs: boolean): Promise<void> => {
      rights.requireRole(id, 'softDeleteBand', (role) => role === 'owner')
      const writeSongs = keepsSongs ? await openBandCopies(needs, id, signedInUserId.peek()) : () => {}
      db.transaction(() => {
        deleteSyncedRow(needs, bands, id, ['deleted_at'])
        for (const setlist of setlistsOf(id, 'deleted_at IS NULL'))
          deleteSyncedRow(needs, setlists, setlist, ['deleted_at'])
        writeSongs()
      })
    },

    restoreBand: (id: string): void =>
      db.transaction(() => {
        rights.requireRole(id, 'restoreBand', (role) => role === 'owner')
        const { deletedAt } = readRow(db, bands, 'WHERE id = ?', id) ?? {}
        if (!deletedAt) return
        updateSyncedRow(needs, bands, id, { deletedAt: null })
        // What was deleted before the band stays so. A clock may turn between the band and its setlists.
        for (const setlist of setlistsOf(id, `deleted_at BETWEEN ${deletedAt} AND ${deletedAt + 1}`))
          updateSyncedRow(needs, setlists, setlist, { deletedAt: null })
      }),

    /** Bands that were made without an account belong to the one that signs in first. */
    claimOwnBands: (): void => {
      const owner = musician()
      if (!owner || !db.get('SELECT 1 FROM bands WHERE owner_id IS NULL')) return
      db.transaction(() => {
        const found = db.all<{ id: string }>('SELECT id FROM bands WHERE owner_id IS NULL')
        for (const { id } of found) {
          // Their entries that wait to be sent get the same owner on their way.
          db.write({ bands: [id] }, 'UPDATE bands SET owner_id = ? WHERE id = ?', owner.id, id)
          addOwner(id, owner)
        }
      })
    },
  }

  function setlistsOf(bandId: string, condition: string): string[] {
    const found = db.all<{ id: string }>(`SELECT id FROM setlists WHERE band_id = ? AND ${condition}`, bandId)
    return found.map(({ id }) => id)
  }
}
