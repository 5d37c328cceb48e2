/*
 * Offers the bands a setlist can go to, tells which songs their members would not get, and carries
 * out the move. The list and the move both take their answer from the setlist rights, so what is
 * shown as editable and what is accepted follow the same rule. A move checks first, then writes
 * the band, then records the songs owed to it, all in one transaction.
 */
import { readRow } from '../../db/core/readRows.ts'
import { rolesInBands } from '../../db/core/rolesInBands.ts'
import { updateSyncedRow } from '../../db/core/syncedRows.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import { bandsOfSong, oweSongs } from '../../song/core/owedBandSongs.ts'
import type { BandChoice, LeftBehind } from '../model/bandChoice.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import { resolveSetlist } from './resolveSetlist.ts'
import { selectSetlistSongsOrdered } from './setlistEntries.ts'
import type { SetlistRights } from './setlistRights.ts'
import type { SetlistNeeds } from './setlists.ts'

/** Setlists go to a band and come back. */
export function createSetlistBands(needs: SetlistNeeds, rights: SetlistRights) {
  const { db, log, signedInUserId, appMessages } = needs
  return {
    /** By name. */
    setlistBands: db.live(['bands', 'band_account_memberships'], (): readonly BandChoice[] => {
      const roles = rolesInBands(db, signedInUserId.value)
      // A plain member keeps the band in the list, with mayEdit false.
      const mayEdit = rights.readSetlistRights()
      return db
        .all<{ id: string; name: string }>('SELECT id, name FROM bands WHERE deleted_at IS NULL ORDER BY id')
        .sort(orderBy('name', appMessages.value))
        .filter(({ id }) => roles.has(id))
        .map((band) => ({ ...band, mayEdit: mayEdit({ bandId: band.id }) }))
    }),

    /** What the members of a band would miss in a setlist, each song once. */
    findLeftBehind: (id: string, bandId: string): readonly LeftBehind[] => {
      // A copy is no loss when the receiving band has that song too.
      const isOfOther = ({ isCopy, songId }: SetlistEntry) =>
        isCopy && !bandsOfSong(db, songId).includes(bandId)
      const left = resolveSetlist(needs, id).flatMap((entry) => {
        const { songId, title, songState } = entry
        const reason = isOfOther(entry) ? 'otherBand' : entry.isSheet ? 'sheet' : undefined
        // Songs in the trash or missing are not reported. The pair is a key and a value for the
        // Map below, which keeps one item per song id.
        return reason && songState === 'there' ? [[songId, { songId, title, reason }] as const] : []
      })
      return [...new Map(left).values()]
    },

    /** `null` makes it one's own again, or that of whoever made it. The songs stay with the band. */
    assignSetlistToBand: (id: string, bandId: string | null): void =>
      db.transaction(() => {
        const setlist = readRow(db, setlists, 'WHERE id = ?', id)
        // Nothing to do returns before the rights are asked, so it neither throws nor logs.
        if (!setlist || setlist.bandId === bandId) return
        // Both sides are asked: the band that loses the setlist and the one that gets it. Null
        // passes, as a setlist without a band is open to its holder.
        rights.ensureCanEditSetlistsOf(setlist.bandId)
        rights.ensureCanEditSetlistsOf(bandId)
        updateSyncedRow(needs, setlists, id, { bandId })
        if (bandId)
          oweSongs(
            needs,
            bandId,
            selectSetlistSongsOrdered(needs, id).map(({ songId }) => songId),
          )
        log.logBasic('setlist', 'assign_to_band', { is_shared: bandId !== null })
      }),
  }
}
