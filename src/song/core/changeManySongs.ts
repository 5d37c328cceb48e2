import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import type { Clock } from '../../platform/clock.ts'
import { type SongEditNeeds, saveSongEdits } from './saveSongEdits.ts'
import { findShownSong } from './shownSongs.ts'

export interface ManySongsNeeds extends SongEditNeeds {
  readonly clock: Clock
}

/** What a change of many songs can look at. The texts of ten thousand songs would take longer to read than all else. */
export type SongFacts = Pick<
  Song,
  'id' | 'rating' | 'displaySettings' | 'archivedAt' | 'deletedAt' | 'capo' | 'transposeSteps'
>

type ChangedFact = 'rating' | 'displaySettings' | 'archivedAt' | 'deletedAt'

interface Change<Fact extends ChangedFact> {
  readonly fact: Fact
  /** `undefined` leaves the song as it is. */
  readonly next: (song: SongFacts) => SongFacts[Fact] | undefined
  /** How the server is told; by default as for a change of chosen songs. */
  readonly operation?: `bulk_${string}`
}

export interface ManySongsChanged {
  readonly ids: readonly string[]
  /** Gives the songs back what they had, except those that have been changed again since. */
  readonly undo: () => Promise<unknown>
}

const selectFacts = `
  SELECT id, rating, display_settings AS displaySettings, archived_at AS archivedAt, deleted_at AS deletedAt, capo,
    transpose_steps AS transposeSteps
  FROM songs WHERE id = ?`

/** Changes one fact of many songs: all of them or none, with one entry for the server that names those that changed. */
export async function changeManySongs<Fact extends ChangedFact>(
  needs: ManySongsNeeds,
  ids: readonly string[],
  { fact, next, operation }: Change<Fact>,
): Promise<ManySongsChanged> {
  const updatedAt = unixSeconds(needs.clock)
  type Step = { readonly before: SongFacts[Fact]; readonly after: SongFacts[Fact] }
  const changed = new Map<string, Step>()
  /** What a musician sets for a band's song is hers alone, and no change of the song. */
  const changedInBands = new Map<string, Step>()
  const isOwnSetting = fact === 'rating' || fact === 'displaySettings'
  const songsOfBands = new Set(
    isOwnSetting ? needs.db.all<{ id: string }>('SELECT id FROM shared_songs').map(({ id }) => id) : [],
  )

  await writeInSlices(
    needs,
    ids,
    (id) => {
      if (songsOfBands.has(id)) {
        const shown = findShownSong(needs, id)
        const after = shown && next(shown)
        if (!shown || after === undefined) return
        saveSongEdits(needs, shown, { [fact]: after })
        changedInBands.set(id, { before: shown[fact], after })
        return
      }
      const song = needs.db.get<SongFacts>(selectFacts, id)
      const after = song && next(song)
      if (!song || after === undefined) return
      updateRow(needs.db, songs, id, { [fact]: after, updatedAt, syncStatus: 'pending' })
      changed.set(id, { before: song[fact], after })
    },
    {
      atEnd: () => {
        for (const [after, ids] of groupIds(fact, changed))
          recordChangeLogEntry(needs, {
            table: 'songs',
            recordId: '__bulk__',
            operation: operation ?? operationFor(fact, after),
            payload: { ids, count: ids.length, ...payloadOf(fact, after) },
            changedFields: Object.keys(toServerRow(songs, { [fact]: null })),
          })
      },
    },
  )

  const changedIds = [...changed.keys(), ...changedInBands.keys()]
  const undo = () => {
    const now = unixSeconds(needs.clock)
    return changeManySongs(needs, changedIds, {
      fact,
      next: (song) => {
        const { before, after } = (changed.get(song.id) ?? changedInBands.get(song.id))!
        if (song[fact] !== after) return undefined
        // Each time of its own would be an entry of its own for the server.
        return isTime(fact) && before !== null ? (now as SongFacts[Fact]) : before
      },
    })
  }
  return { ids: changedIds, undo }
}

const isTime = (fact: ChangedFact) => fact === 'archivedAt' || fact === 'deletedAt'

/** The server hears of a rating or a time with its value, of a look only that there is another one. */
function groupIds<Value>(fact: ChangedFact, changed: ReadonlyMap<string, { readonly after: Value }>) {
  const groups = new Map<Value | null, string[]>()
  for (const [id, { after }] of changed) {
    const value = fact === 'displaySettings' ? null : after
    const ids = groups.get(value)
    if (ids) ids.push(id)
    else groups.set(value, [id])
  }
  return groups
}

const payloadOf = (fact: ChangedFact, value: unknown) =>
  fact === 'rating' || value !== null ? toServerRow(songs, { [fact]: value }) : {}

function operationFor(fact: ChangedFact, value: unknown): `bulk_${string}` {
  if (fact === 'rating') return 'bulk_set_rating_by_ids'
  if (fact === 'displaySettings') return 'bulk_apply_display_settings_by_ids'
  if (fact === 'archivedAt') return value === null ? 'bulk_unarchive_by_ids' : 'bulk_archive_by_ids'
  return value === null ? 'bulk_restore_by_ids' : 'bulk_soft_delete_by_ids'
}
