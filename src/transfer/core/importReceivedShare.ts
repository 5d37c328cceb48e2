/*
 * Writes a share from another musician into the library, as one song or as a setlist with its
 * songs. The payload is read first, then place() settles an id for each song and stores its sheet
 * file, and at last one transaction inserts the rows. Files are stored outside that transaction,
 * so a failure has to remove them by hand. With matchExisting, songs of a setlist can point to
 * rows that are there already.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import type { Platform } from '../../platform/platform.ts'
import { removeSheetAttachment, storeSheetAttachment } from '../../sheet/core/storeSheetAttachment.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { type ReceivedSetlist, type ReceivedSong, readSharedPayload } from '../model/readSharedPayload.ts'
import type { SharedContent } from '../model/setlistFile.ts'

interface Needs extends SyncedWriteNeeds, Pick<Platform, 'files' | 'workers' | 'locatePackageFile'> {
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

export interface ReceivedShareImport {
  /** In the order of the entries. */
  readonly songIds: readonly string[]
  /** Absent for a single song. */
  readonly setlist?: { readonly id: string; readonly title: string }
}

/**
 * A song that still has to be inserted. Its id is chosen early because the sheet file is stored
 * under it before the row exists.
 */
interface NewSong {
  readonly id: string
  readonly row: ReceivedSong['row'] & { readonly attachmentJson?: string }
}

interface Options {
  /** A song that the library has already is taken as it is. */
  readonly matchExisting?: boolean
  /** Writes along in the same transaction. */
  readonly alsoWrite?: (imported: ReceivedShareImport) => void
}

/** Makes songs, and the setlist that they came with, from what another musician has sent: all of it or nothing. */
export async function importReceivedShare(
  needs: Needs,
  { payload, files }: SharedContent,
  { matchExisting = false, alsoWrite }: Options = {},
): Promise<ReceivedShareImport> {
  const { db, random, signedInUserId } = needs
  const received = readSharedPayload(payload)
  const created: NewSong[] = []
  // Ids by the facts of a song. Songs of this import are not in the database until the end, so
  // without this map a song that stands twice in a setlist would be made twice.
  const known = new Map<string, string>()

  /** Returns the id of a song of the library, or of the one that is to be made. */
  const place = async ({ row, sheet }: ReceivedSong): Promise<string> => {
    // Where the share brings no file for the sheet, the song is made without an attachment.
    const content = sheet && files.get(sheet.index)
    const song: NewSong = { id: random.uuid(), row }
    const attachmentJson =
      sheet && content && (await storeSheetAttachment(needs, song.id, { ...sheet, content }))
    // The digest comes from the stored descriptor, which is why the file is stored before a match
    // is looked for.
    const digest = attachmentJson && parseAttachmentDescriptor(attachmentJson)?.sha256
    // A song that was sent alone is made anew even with matchExisting.
    if (matchExisting && 'setlist' in received) {
      const facts = JSON.stringify([row.title, row.artist, row.chordproText, digest])
      const match = known.get(facts) ?? findMatchingSong(needs, row, digest)
      known.set(facts, match ?? song.id)
      if (match) {
        // The match keeps its own sheet, so the copy just stored under the unused id goes.
        if (attachmentJson) await removeSheetAttachment(needs, song.id)
        return match
      }
    }
    created.push({ id: song.id, row: { ...row, ...(attachmentJson && { attachmentJson }) } })
    return song.id
  }

  try {
    const songs = 'song' in received ? [received.song] : received.setlist.entries.map(({ song }) => song)
    const songIds: string[] = []
    // One after the other, since each song must find in the map what the ones before it have put
    // there. This also keeps the ids in the order of the entries.
    for (const song of songs) songIds.push(await place(song))
    const ownerId = signedInUserId.peek() ?? null
    const setlist = 'setlist' in received ? { id: random.uuid(), title: received.setlist.title } : undefined
    const imported = { songIds, ...(setlist && { setlist }) }
    // The callback does not wait for anything, so the work with files has to be finished by now.
    // An error in alsoWrite ends in the catch below like any other.
    db.transaction(() => {
      for (const { id, row } of created) insertSongRow(needs, { id, ...row, ownerId })
      if ('setlist' in received) insertSetlist(needs, setlist!.id, received.setlist, songIds, ownerId)
      alsoWrite?.(imported)
    })
    return imported
  } catch (error) {
    // Matched songs are not in this list, so the sheets of songs that the library had before are
    // left alone.
    for (const { id } of created) await removeSheetAttachment(needs, id)
    throw error
  }
}

function insertSetlist(
  needs: Needs,
  id: string,
  { entries, ...setlist }: ReceivedSetlist,
  songIds: readonly string[],
  ownerId: string | null,
): void {
  insertSyncedRow(needs, setlists, { id, ...setlist, ownerId })
  // Entries and songIds run in step, one id for each entry, so a song that comes twice gets two
  // rows with the same songId. The nested song is taken out because it is no column of this table.
  for (const [at, { song: _, ...entry }] of entries.entries())
    insertSyncedRow(needs, setlistSongs, {
      id: needs.random.uuid(),
      setlistId: id,
      songId: songIds[at]!,
      ...entry,
      ownerId,
    })
}

/** Two sheets may have one name, and no text that tells them apart: then their files do. */
function findMatchingSong(
  { db }: Needs,
  { title, artist, chordproText }: ReceivedSong['row'],
  digest: string | undefined,
): string | undefined {
  // IS also matches when both texts are null, as with a song that is only a sheet, where = would
  // find nothing.
  const found = db.all<{ id: string; sheet: string | null }>(
    `SELECT id, attachment_json AS sheet FROM songs
      WHERE title = ? AND artist = ? AND chordpro_text IS ? AND deleted_at IS NULL`,
    title,
    artist,
    chordproText,
  )
  // Without a digest the first row found is taken. With one, the sheet of the row must have the
  // same digest.
  return found.find(({ sheet }) => !digest || parseAttachmentDescriptor(sheet)?.sha256 === digest)?.id
}
