import type { Song } from '../../db/model/tables/songs.ts'
import { parseAttachmentDescriptor } from './attachmentDescriptor.ts'

/** Whether there is anything to play and to print: a text, or a sheet. */
export const songHasContent = (
  song: Pick<Song, 'songContentKind' | 'attachmentJson' | 'chordproText'> | null | undefined,
): boolean =>
  song?.songContentKind === 'sheet'
    ? parseAttachmentDescriptor(song.attachmentJson) !== null
    : Boolean(song?.chordproText?.trim())
