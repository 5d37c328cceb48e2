import type { ReadonlySignal } from '@preact/signals-core'
import { insertSongRow } from '../../db/core/songRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Files } from '../../platform/files.ts'
import { findShownSongAnyState, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import {
  attachmentDescriptorToJsonText,
  copyAttachmentInfoWith,
  parseAttachmentDescriptor,
} from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath, songAttachmentFolder } from '../../song/model/attachmentPath.ts'
import { nameInText } from './renameSong.ts'

interface Needs extends SyncedWriteNeeds, ShownSongNeeds {
  readonly files: Pick<Files, 'support'>
  readonly appMessages: ReadonlySignal<Messages>
}

/** Copies a song with its text, its look and its sheet. Returns the id of the copy, `undefined` when the song is gone. */
export async function duplicateToLibrary(needs: Needs, songId: string): Promise<string | undefined> {
  const { random, files, appMessages } = needs
  const source = findShownSongAnyState(needs, songId)
  if (!source) return undefined
  const id = random.uuid()
  const title = appMessages.peek()('{name} (copy)', { name: source.title }).trim()
  // The copy's file is there before its row: a song whose sheet is missing would look like a lost one.
  const attachmentJson = await copyAttachment(needs, source.attachmentJson, id)
  try {
    insertSongRow(needs, {
      id,
      title,
      attachmentJson,
      artist: source.artist,
      album: source.album,
      songKey: source.songKey,
      tempo: source.tempo,
      capo: source.capo,
      chordproText: nameInText({ ...source, title }),
      notes: source.notes,
      displaySettings: source.displaySettings,
      playbackSettings: source.playbackSettings,
      transposeSteps: source.transposeSteps,
      songContentKind: source.songContentKind,
    })
  } catch (error) {
    const folder = songAttachmentFolder(id)
    if (folder !== null) await files.support.remove(folder)
    throw error
  }
  return id
}

/** Returns what describes the copied file; null for a song without one. */
async function copyAttachment(
  { files }: Needs,
  attachmentJson: string | null,
  id: string,
): Promise<string | null> {
  const attachment = parseAttachmentDescriptor(attachmentJson)
  if (!attachment) return null
  const from = safeAttachmentPath(attachment.localRelativePath)
  const content = from && (await files.support.read(from))
  if (!content) throw new Error('The sheet of this song is not on this device')
  const localRelativePath = `${songAttachmentFolder(id)}/${from.slice(from.lastIndexOf('/') + 1)}`
  await files.support.write(localRelativePath, content)
  // The copy in the cloud belongs to the source: this file goes there by itself.
  return attachmentDescriptorToJsonText({
    ...copyAttachmentInfoWith(attachment, { remote: null }),
    localRelativePath,
  })
}
