import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Db } from '../../db/core/db.ts'
import { readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlistStickyNotes } from '../../db/model/tables/setlistStickyNotes.ts'
import { songStickyNotes } from '../../db/model/tables/songStickyNotes.ts'
import type { Log } from '../../log/core/log.ts'
import { freeNotePlace } from '../model/freeNotePlace.ts'
import { asHighAsText, besideNote } from '../model/notePlace.ts'
import {
  type NoteName,
  type NoteOwner,
  noteOf,
  type StickyNote,
  type StickyNoteEdits,
} from '../model/stickyNote.ts'

interface Needs extends SyncedWriteNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

const tableOf = { song: songStickyNotes, setlist: setlistStickyNotes } as const

const readNotes = (db: Db, kind: NoteName['kind'], rest: string, id: string): readonly StickyNote[] =>
  kind === 'song'
    ? readRows(db, songStickyNotes, rest, id).map(noteOf)
    : readRows(db, setlistStickyNotes, rest, id).map(noteOf)

/** Sticky notes on songs, setlists and their entries. The order of a list is how they lie on each other. */
export function createNotes(needs: Needs) {
  const { db, log, random, signedInUserId } = needs

  const insertNote = (owner: NoteOwner, look: StickyNoteEdits): string => {
    const id = random.uuid()
    if (owner.kind === 'song') insertSyncedRow(needs, songStickyNotes, { ...look, id, songId: owner.songId })
    else
      insertSyncedRow(needs, setlistStickyNotes, {
        ...look,
        id,
        setlistId: owner.setlistId,
        setlistEntryId: owner.entryId,
        ownerId: signedInUserId.peek() ?? null,
      })
    return id
  }

  /** Above all others of its song or setlist; `undefined` where it lies there already. */
  const topOf = ({ id, kind }: NoteName): number | undefined => {
    const column = kind === 'song' ? 'song_id' : 'setlist_id'
    const { own, top } = db.get<{ own: number; top: number | null }>(
      `SELECT note.z_index AS own, max(other.z_index) AS top FROM ${tableOf[kind].name} note
       LEFT JOIN ${tableOf[kind].name} other
         ON other.${column} = note.${column} AND other.id <> note.id AND other.deleted_at IS NULL
       WHERE note.id = ? GROUP BY note.id`,
      id,
    ) ?? { own: 0, top: null }
    return top === null || own > top ? undefined : top + 1
  }

  return {
    songStickyNotes: new Family((songId: string) => liveNotes(db, 'song', 'song_id', songId)),

    /** Those of the setlist itself and of all its entries. */
    setlistStickyNotes: new Family((setlistId: string) => liveNotes(db, 'setlist', 'setlist_id', setlistId)),

    /** As high as its text, until somebody gives it another height. Returns the note's id. */
    addNote: (owner: NoteOwner, place = freeNotePlace([])): string =>
      insertNote(owner, { ...place, heightFrac: asHighAsText }),

    /** Returns the id of the copy, `undefined` when the note is gone. */
    duplicateNote: (name: NoteName): string | undefined =>
      db.transaction(() => {
        const [note] = readNotes(db, name.kind, 'WHERE id = ?', name.id)
        if (!note) return undefined
        const { id: _, owner, ...look } = note
        return insertNote(owner, { ...look, ...besideNote(look), locked: false, hidden: false })
      }),

    /** A note that was moved also comes to lie on top. */
    changeNote: (name: NoteName, edits: StickyNoteEdits, { onTop = false } = {}): void =>
      db.transaction(() => {
        const zIndex = onTop ? topOf(name) : undefined
        updateSyncedRow(needs, tableOf[name.kind], name.id, { ...edits, ...(zIndex && { zIndex }) })
      }),

    deleteNote: ({ id, kind }: NoteName): void => {
      deleteSyncedRow(needs, tableOf[kind], id)
      log.logBasic('sticky_note', 'delete', { kind })
    },

    restoreNote: ({ id, kind }: NoteName): void =>
      void updateSyncedRow(needs, tableOf[kind], id, { deletedAt: null }),
  }
}

const liveNotes = (
  db: Db,
  kind: NoteName['kind'],
  column: 'song_id' | 'setlist_id',
  id: string,
): ReadonlySignal<readonly StickyNote[]> =>
  db.live([tableOf[kind].name], () =>
    readNotes(db, kind, `WHERE ${column} = ? AND deleted_at IS NULL ORDER BY z_index, created_at, id`, id),
  )
