import type { SetlistStickyNote } from '../../db/model/tables/setlistStickyNotes.ts'
import type { SongStickyNote } from '../../db/model/tables/songStickyNotes.ts'

/** What a note belongs to: a song, a setlist as a whole, or one entry of a setlist. */
export type NoteOwner =
  | { readonly kind: 'song'; readonly songId: string }
  | { readonly kind: 'setlist'; readonly setlistId: string; readonly entryId: string | null }

/** How a note looks and where it lies, without what the library notes about its row. */
export type StickyNoteLayout = Omit<
  SongStickyNote,
  'id' | 'songId' | 'createdAt' | 'updatedAt' | 'deletedAt' | 'ownerId' | 'syncStatus' | 'version' | 'zIndex'
>

export interface StickyNote extends StickyNoteLayout {
  readonly id: string
  readonly owner: NoteOwner
}

export type StickyNoteEdits = Partial<StickyNoteLayout>

/** Names a note among those of songs and setlists. */
export type NoteName = { readonly id: string; readonly kind: NoteOwner['kind'] }

export const nameOf = ({ id, owner }: StickyNote): NoteName => ({ id, kind: owner.kind })

export function noteOf(row: SongStickyNote | SetlistStickyNote): StickyNote {
  const { id, createdAt, updatedAt, deletedAt, ownerId, syncStatus, version, zIndex, ...rest } = row
  if ('songId' in rest) {
    const { songId, ...look } = rest
    return { id, owner: { kind: 'song', songId }, ...look }
  }
  const { setlistId, setlistEntryId, ...look } = rest
  return { id, owner: { kind: 'setlist', setlistId, entryId: setlistEntryId }, ...look }
}

export const paperColors = [
  0xfffff59d, 0xffffab91, 0xfff8bbd0, 0xffb39ddb, 0xff90caf9, 0xffa5d6a7, 0xffe0e0e0, 0xffffffff,
] as const
