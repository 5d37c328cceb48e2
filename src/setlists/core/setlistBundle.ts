import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { readRow } from '../../db/core/readRows.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Files } from '../../platform/files.ts'
import { findShownSong, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import {
  type BundleAttachmentPayload,
  type SharedPayload,
  type SharedSong,
  sharedAttachment,
  sharedEntry,
  sharedSetlist,
  sharedSong,
} from '../model/setlistBundle.ts'
import { selectSetlistSongsOrdered } from './setlistEntries.ts'

interface Needs extends ShownSongNeeds {
  readonly files: Pick<Files, 'support'>
}

/** What goes to another musician: the payload, and the sheets that its songs name by their place. */
export interface SetlistBundle {
  readonly payload: SharedPayload
  readonly files: readonly BundleAttachmentPayload[]
}

/** Entries whose song is missing or in the trash stay behind. `undefined` when there is no such setlist. */
export async function buildSetlistBundle(
  needs: Needs,
  setlistId: string,
): Promise<SetlistBundle | undefined> {
  const { db } = needs
  const setlist = readRow(db, setlists, 'WHERE id = ? AND deleted_at IS NULL', setlistId)
  if (!setlist) return undefined
  // Read at once: what another window changes while the files are read must not come in by halves.
  const places = selectSetlistSongsOrdered(needs, setlistId).map((entry) => ({
    entry,
    song: findShownSong(needs, entry.songId),
  }))
  const files: BundleAttachmentPayload[] = []
  const entries: ReturnType<typeof sharedEntry>[] = []
  for (const { entry, song } of places)
    if (song) entries.push(sharedEntry(entry, await shareSong(needs, song, files)))
  return { payload: { version: 1, kind: 'setlist', setlist: sharedSetlist(setlist, entries) }, files }
}

/** `undefined` when the library has no such song. */
export async function buildSongSharePayload(
  needs: Needs,
  songId: string,
): Promise<SetlistBundle | undefined> {
  const song = findShownSong(needs, songId)
  if (!song) return undefined
  const files: BundleAttachmentPayload[] = []
  return { payload: { version: 1, kind: 'song', song: await shareSong(needs, song, files) }, files }
}

async function shareSong(
  { files: { support } }: Needs,
  song: Song,
  files: BundleAttachmentPayload[],
): Promise<SharedSong> {
  const sheet = song.songContentKind === 'sheet' ? parseAttachmentDescriptor(song.attachmentJson) : null
  const path = sheet && safeAttachmentPath(sheet.localRelativePath)
  const content = path ? await support.read(path) : undefined
  if (!sheet || !content) return sharedSong(song, undefined)
  const file = { content, sha256: bytesToHex(sha256(content)), mime: sheet.mime }
  files.push(file)
  return sharedSong(song, sharedAttachment(sheet, file, files.length - 1))
}
