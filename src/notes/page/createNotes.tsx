import { computed, signal } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { freeNotePlace } from '../model/freeNotePlace.ts'
import {
  type NoteOwner,
  nameOf,
  type StickyNote,
  type StickyNoteEdits,
  type StickyNoteLayout,
} from '../model/stickyNote.ts'

type SetlistOwner = Extract<NoteOwner, { kind: 'setlist' }>

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'layers' | 'onClose' | 'preference' | 'dialogs' | 'asActions' | 'offerUndo'
> & {
  readonly songScreen: Pick<SongScreen, 'openSong' | 'currentSetlistEntry'>
  readonly theater: Pick<Theater, 'theaterMode' | 'stickyNotesHiddenInTheater'>
}

export type Notes = ReturnType<typeof createNotes>

const nothing: readonly StickyNote[] = []

const wholeSong = { top: 0, height: 1 }

/** The sticky notes that float over the open song. */
export function createNotes(needs: Needs) {
  const { core, messages, shell, preference, dialogs } = needs
  const { openSong, currentSetlistEntry } = needs.songScreen
  const { theaterMode, stickyNotesHiddenInTheater } = needs.theater
  const isArranging = signal(false)
  needs.onClose(
    needs.layers.follow(isArranging, {
      height: 'stage',
      close: () => {
        isArranging.value = false
      },
    }),
  )
  const playedSetlistId = signal<string | undefined>(undefined)
  /** What "Paste" gives to another note, also to one of another song. */
  const stickyNoteClipboard = signal<Partial<StickyNoteLayout> | undefined>(undefined)
  const newNoteId = signal<string | undefined>(undefined)
  const isEnabled = preference('stickyNotesFeatureEnabled')

  const openSongId = computed(() => (openSong.value?.deletedAt === null ? openSong.value.id : undefined))
  const notesOfSong = computed(() => {
    const id = openSongId.value
    return (isEnabled.value && id && mirrorOf(core.notes.songStickyNotes, id).value) || nothing
  })
  /** Those of the setlist itself, and of the entry that is being played. */
  const notesOfSetlist = computed(() => {
    const entry = currentSetlistEntry.value
    const id = entry && playedSetlistId.value
    const notes = (isEnabled.value && id && mirrorOf(core.notes.setlistStickyNotes, id).value) || nothing
    return notes.filter(
      ({ owner }) => owner.kind === 'setlist' && (owner.entryId === null || owner.entryId === entry?.id),
    )
  })
  const allNotes = computed(() =>
    [...notesOfSong.value, ...notesOfSetlist.value].filter(({ hidden }) => !hidden),
  )

  const areShown = computed(
    () =>
      !stickyNotesHiddenInTheater.value &&
      (isArranging.value ||
        theaterMode.value ||
        preference('showStickyNotesOutsideTheater').value ||
        !shell.sidebarVisible.value),
  )
  const shown = createOptimistic(
    computed(() => (areShown.value ? allNotes.value : nothing)),
    (notes, { id, edits }: { readonly id: string; readonly edits: StickyNoteEdits }) =>
      notes.map((note) => (note.id === id ? { ...note, ...edits } : note)),
  )

  /** Those that can show together with a new note of a setlist. */
  const notesOf = async ({ setlistId, entryId }: SetlistOwner): Promise<readonly StickyNote[]> => {
    const notes = await once(
      mirrorOf(core.notes.setlistStickyNotes, setlistId),
      (notes) => notes !== undefined,
    )
    return notes!.filter(
      ({ owner }) => owner.kind === 'setlist' && (!entryId || !owner.entryId || owner.entryId === entryId),
    )
  }

  const deleteNote = async (note: StickyNote): Promise<void> => {
    await core.notes.deleteNote(nameOf(note))
    needs.offerUndo({
      area: 'sticky_note',
      message: messages.peek()('Sticky note deleted'),
      undo: () => core.notes.restoreNote(nameOf(note)),
    })
  }

  const openStickyNoteEditor = async (note: StickyNote): Promise<void> => {
    const { NoteDialog } = await import('./NoteDialog.tsx')
    await dialogs.show<void>((close) => <NoteDialog note={note} onClose={close} />)
  }

  return {
    /** The later ones lie above the earlier ones. */
    shownNotes: shown.value,
    notesOfSong,
    openSongId,
    /** On stage they can be hidden, as long as there are any. */
    hasNotes: computed(() => allNotes.value.length > 0),
    /** A song is open that can have some. */
    isOffered: computed(() => isEnabled.value && openSongId.value !== undefined),
    /** Their list is open beside the song. */
    isArranging,
    stickyNoteClipboard,
    /** The note that waits for its text. */
    newNoteId,
    /** Whoever plays a setlist keeps it up to date. */
    playedSetlistId,

    ...needs.asActions({
      /** `inSight` is the part of the song that shows, where notes are pinned to the song. */
      addNote: async (owner: NoteOwner, inSight = wholeSong): Promise<void> => {
        const others = owner.kind === 'song' ? shown.value.peek() : await notesOf(owner)
        const { posDx, posDy } = freeNotePlace(
          others.map((note) =>
            note.owner.kind === 'song'
              ? { ...note, posDy: (note.posDy - inSight.top) / inSight.height }
              : note,
          ),
        )
        const id = await core.notes.addNote(owner, { posDx, posDy: inSight.top + posDy * inSight.height })
        if (owner.kind === 'song') {
          newNoteId.value = id
          return
        }
        // It lies over no song yet, so it is written in the dialog.
        const notes = await once(mirrorOf(core.notes.setlistStickyNotes, owner.setlistId), (notes) =>
          Boolean(notes?.some((note) => note.id === id)),
        )
        await openStickyNoteEditor(notes!.find((note) => note.id === id)!)
      },

      /** `onTop`: the musician has taken hold of it. */
      changeNote: (note: StickyNote, edits: StickyNoteEdits, options?: { readonly onTop: boolean }) =>
        shown.change({ id: note.id, edits }, () => core.notes.changeNote(nameOf(note), edits, options)),

      duplicateNote: (note: StickyNote) => core.notes.duplicateNote(nameOf(note)),

      deleteNote,

      openStickyNoteEditor,
    }),
  }
}
