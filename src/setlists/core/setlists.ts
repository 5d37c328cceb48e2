/*
 * Builds the reading and writing of setlists on the local database: live queries for what is
 * shown, and writes that go through the synced-row functions. Edit, delete, restore, archive and
 * unarchive share one path: open a transaction, read the row, check the right to edit, write, log.
 * One rights object is made up front and shared with the entry and band operations, whose
 * functions are spread into the same result. Creating asks for no right, and duplicating has a
 * transaction of its own, because a setlist and its entries are written together.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { readRow } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { type Setlist, setlists } from '../../db/model/tables/setlists.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Log } from '../../log/core/log.ts'
import { changedDetails, type SetlistDetails } from '../model/changedDetails.ts'
import type { SetlistRow } from '../model/setlistRow.ts'
import { createEntryTransposition } from './entryTransposition.ts'
import { resolveSetlist } from './resolveSetlist.ts'
import { createSetlistBands } from './setlistBands.ts'
import { createSetlistEntries, selectSetlistSongsOrdered } from './setlistEntries.ts'
import { createSetlistRights } from './setlistRights.ts'

export interface SetlistNeeds extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic' | 'logAdvanced'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly appMessages: ReadonlySignal<Messages>
  /** This device only mirrors the server. */
  readonly receivesOnly: ReadonlySignal<boolean>
}

/** Setlists and what stands in them. What may not be changed is refused with an error that says why. */
export function createSetlists(needs: SetlistNeeds) {
  const { db, log, random, clock } = needs
  const rights = createSetlistRights(needs)
  const { writeTransposeStepsToTarget, setSetlistEntryTranspose } = createEntryTransposition(needs)

  /** The setlist's own row alone: its entries stay with it, also in the trash. */
  const change = (id: string, event: string, write: (setlist: Setlist) => void): void =>
    db.transaction(() => {
      // An unknown id ends the change quietly: nothing is written or logged, and the caller gets
      // no error. The row is read inside the transaction, so `write` compares with what is stored
      // at that moment.
      const setlist = readRow(db, setlists, 'WHERE id = ?', id)
      if (!setlist) return
      // Has to stand before the write. A refusal leaves by an error, so neither the write nor the
      // log line is reached.
      rights.ensureCanEditBandSetlist(id)
      write(setlist)
      log.logBasic('setlist', event)
    })

  // For changes that do not depend on the stored row. Where they do, as in an edit or a deletion,
  // `change` is called directly and hands the row over.
  const update = (id: string, event: string, changes: Partial<Setlist>) =>
    change(id, event, () => void updateSyncedRow(needs, setlists, id, changes))

  return {
    writeTransposeStepsToTarget,

    offered: {
      /** All of them, also archived and deleted ones, in no useful order. */
      setlists: db.live(['setlists', 'bands', 'band_account_memberships'], () => {
        // Read once for each run of the query and then applied to every row. The SQL does not join
        // the memberships; they are named as a source because `mayEdit` is worked out here as
        // well.
        const mayEdit = rights.readSetlistRights()
        return db
          .all<Omit<SetlistRow, 'mayEdit'>>(selectSetlists)
          .map((setlist): SetlistRow => ({ ...setlist, mayEdit: mayEdit(setlist) }))
      }),

      entries: new Family((setlistId: string) =>
        db.live(['setlist_songs', 'songs', 'shared_songs', 'band_songs', 'setlists', 'band_song_prefs'], () =>
          resolveSetlist(needs, setlistId),
        ),
      ),

      ...createSetlistEntries(needs, rights),
      ...createSetlistBands(needs, rights),
      setSetlistEntryTranspose,

      /** Returns the id of the new setlist. */
      createSetlist: (title: string): string => {
        // The id is made here, so it can be returned without reading the row back. The title is
        // stored as given, without the trimming that an edit applies.
        const id = random.uuid()
        insertSyncedRow(needs, setlists, { id, title })
        log.logBasic('setlist', 'create', { ok: true })
        return id
      },

      /** What is absent, unchanged or an empty title stays; an empty text clears the others. */
      editSetlistDetails: (id: string, details: Partial<SetlistDetails>): void =>
        change(
          id,
          'edit',
          (setlist) => void updateSyncedRow(needs, setlists, id, changedDetails(setlist, details)),
        ),

      // The row's band decides the last argument: a band's setlist passes the column list, one's
      // own passes `undefined`, as if the argument were left out.
      deleteSetlist: (id: string): void =>
        change(id, 'soft_delete', ({ bandId }) => {
          deleteSyncedRow(needs, setlists, id, bandId ? ['deleted_at'] : undefined)
        }),

      // Clears `deletedAt` alone. If `archivedAt` is set, the CASE in `selectSetlists` then falls
      // through to 'archive'.
      restoreSetlistFromTrash: (id: string): void => update(id, 'restore', { deletedAt: null }),

      // The time is also the mark: `selectSetlists` only asks whether it is null. Archiving again
      // writes a newer time.
      archiveSetlist: (id: string): void => update(id, 'archive', { archivedAt: unixSeconds(clock) }),

      unarchiveSetlist: (id: string): void => update(id, 'unarchive', { archivedAt: null }),

      /** Returns the id of the copy, a current setlist; `null` when there is nothing to copy. */
      duplicateSetlist: (id: string): string | null =>
        db.transaction(() => {
          // A setlist in the trash counts as absent here. `change` reads by id alone, because
          // restoring has to find deleted rows.
          const source = readRow(db, setlists, 'WHERE id = ? AND deleted_at IS NULL', id)
          if (!source) return null
          // The copy of a band's setlist is the band's as well.
          rights.ensureCanEditBandSetlist(id)
          const setlistId = random.uuid()
          // `archivedAt` is not among the copied fields, which is why the copy of an archived
          // setlist is a current one.
          const { title, bandId, description, eventDate, eventLocation } = source
          const copy = { id: setlistId, title, bandId, description, eventDate, eventLocation }
          insertSyncedRow(needs, setlists, copy)
          // Each entry gets a new id but keeps its `songId`, so both setlists point at the same
          // songs. The inserts share the transaction with the setlist's row, so a failure halfway
          // leaves no partly filled copy.
          for (const entry of selectSetlistSongsOrdered(needs, id)) {
            const { songId, position, keyOverride, transposeSteps, notes } = entry
            insertSyncedRow(needs, setlistSongs, {
              id: random.uuid(),
              setlistId,
              songId,
              position,
              keyOverride,
              transposeSteps,
              notes,
            })
          }
          log.logBasic('setlist', 'duplicate', { ok: true })
          return setlistId
        }),
    },
  }
}

/**
 * The order of the cases matters: a setlist that was archived and then deleted has both times set
 * and must count as 'trash'. The LEFT JOIN keeps setlists without a band; their `bandName` becomes
 * an empty text while `bandId` stays null.
 */
const selectSetlists = `
  SELECT setlists.id, setlists.title, COALESCE(setlists.description, '') AS description,
    setlists.event_date AS eventDate, COALESCE(setlists.event_location, '') AS eventLocation,
    setlists.band_id AS bandId, COALESCE(bands.name, '') AS bandName,
    CASE WHEN setlists.deleted_at IS NOT NULL THEN 'trash' WHEN setlists.archived_at IS NOT NULL THEN 'archive'
      ELSE 'current' END AS shelf,
    setlists.updated_at AS modifiedAt
  FROM setlists LEFT JOIN bands ON bands.id = setlists.band_id`
