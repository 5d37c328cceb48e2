/*
 * Keeps the open song's text in one edit signal and passes it both ways between the musician and
 * the stored song. What is typed goes through change and put into the drafts, from where a timer
 * or an action flushes it; takeSaved then puts the edit on the text that was stored. In the other
 * direction an effect watches the stored row and lets follow merge it, unless the edit is busy.
 * Undo histories are kept per song beside the signal, so they survive a change of song.
 */
import { batch, computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { isInterrupted } from '../../bridge/page/connection.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import type { SongSaveResult } from '../core/saveSongText.ts'
import type { EditorValue } from '../model/editorValue.ts'
import { savingDisturbs } from '../model/savingDisturbs.ts'
import {
  changeText,
  isUnsaved,
  openSongEdit,
  rebaseEditorTextOnSaved,
  rebaseUnsavedEditOnNewerRow,
  type SongEdit,
  type TextChange,
  takeRewrittenText,
  textChanges,
  undoChange,
} from '../model/songEdit.ts'
import { withTextKeepingSelection } from '../model/textDifference.ts'
import type { UndoHistory } from '../model/undoHistory.ts'

type Needs = Pick<PageNeeds, 'core' | 'uiPreferences' | 'asActions' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'storedSong'>
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly transposition: Pick<Transposition, 'songBeforeRewriting'>
  readonly drafts: SongDrafts
  /** The musician wants to write in the open song. */
  readonly editorOpen: ReadonlySignal<boolean>
}

type SavedText = Extract<SongSaveResult, { readonly outcome: 'saved' }>

export type SongWriting = ReturnType<typeof createSongWriting>

const propertiesOf = ({ songKey, transposeSteps, capo }: Song) => ({
  songKey,
  transposeSteps,
  capo: capo ?? 0,
})

/** The text of the open song while somebody writes in it: it follows the song, and the song follows it. */
export function createSongWriting(needs: Needs) {
  const { core, uiPreferences, drafts, editorOpen, onClose } = needs
  const { storedSong } = needs.songScreen
  const { theaterMode } = needs.theater
  const { songBeforeRewriting } = needs.transposition
  const edit = signal<SongEdit | undefined>(undefined)
  const histories = new Map<string, UndoHistory>()
  const stripsFields = () => uiPreferences.peek().autoRemoveFieldDirectives

  let autosaveTimer: ReturnType<typeof setTimeout> | undefined
  /** Saving would disturb the musician. It is tried again with her next key. */
  let isPutOff = false
  const callOffAutosave = () => clearTimeout(autosaveTimer)
  onClose(callOffAutosave)
  const saveSoon = () => {
    // Each call starts the delay anew: with autoSaveSeconds at 5, the save comes 5000 ms after the
    // last call. With autosave off, a waiting timer is cancelled and none is set.
    callOffAutosave()
    isPutOff = false
    const { autosaveMode, autoSaveSeconds } = uiPreferences.peek()
    if (autosaveMode === 'off') return
    const delay = autosaveMode === 'immediate' ? 0 : autoSaveSeconds * 1000
    autosaveTimer = setTimeout(() => {
      // Read when the timer fires, as the caret may have moved since. The actions are defined
      // further down, but even a delay of 0 ends after they exist.
      const value = edit.peek()?.value
      isPutOff = value !== undefined && savingDisturbs(value, stripsFields())
      if (!isPutOff) void actions.saveSongFromEditor()
    }, delay)
  }

  /** The chart shows the new text at once, and the core keeps it. */
  const put = (next: SongEdit) => {
    const before = edit.peek()
    histories.set(next.songId, next.history)
    const { songId, value, baseText } = next
    const isWaiting = isUnsaved(next)
    batch(() => {
      edit.value = next
      // A moved caret alone leaves the draft as it is. Otherwise the draft is written in the same
      // batch as the edit, so that the subscription to the drafts finds equal texts and does not
      // take this write for typing.
      if (value.text === before?.value.text && baseText === before.baseText && songId === before.songId)
        return
      drafts.updateSongEditDraft(songId, isWaiting ? { chordproText: value.text, baseText } : {})
    })
  }

  const change = (how: TextChange, value: EditorValue): void => {
    const before = edit.peek()
    if (!before) return
    put(changeText(before, how, value, performance.now()))
    // After a save was put off, any change tries it again, even one that only moves the caret;
    // otherwise the text must differ and its kind must be one that saves.
    if (isPutOff || (value.text !== before.value.text && textChanges[how].saves)) saveSoon()
  }

  const loadSongIntoEditor = (song: Song) => {
    const unsaved = drafts.songEditDrafts.peek().get(song.id)
    // The base of the draft wins over the row: with a draft 'La la' based on 'La' and a row that
    // now says 'Lo', the edit still starts from 'La', so the difference can be noticed.
    const storedText = unsaved?.baseText ?? song.chordproText ?? ''
    put(openSongEdit(song.id, storedText, unsaved?.chordproText, histories.get(song.id)))
    if (unsaved?.chordproText !== undefined) saveSoon()
  }

  const follow = (song: Song) => {
    const text = song.chordproText ?? ''
    const before = songBeforeRewriting.peek()
    const current = edit.peek()
    if (before?.id === song.id) {
      const properties = { before: propertiesOf(before), after: propertiesOf(song) }
      // With no edit open, one is made from the text before the rewriting, so that undoing has
      // something to go back to.
      const rewritten =
        current ?? openSongEdit(song.id, before.chordproText ?? '', undefined, histories.get(song.id))
      if (text !== rewritten.value.text) put(takeRewrittenText(rewritten, text, properties))
    } else if (current) {
      const merged = rebaseUnsavedEditOnNewerRow(current, text, stripsFields())
      if (merged && merged !== current) put(merged)
    }
  }

  // The song may also be written elsewhere in the window, as in a songbook.
  onClose(
    drafts.songEditDrafts.subscribe((waiting) => {
      const current = edit.peek()
      const text = current && waiting.get(current.songId)?.chordproText
      if (text !== undefined && text !== current!.value.text)
        change('typed', withTextKeepingSelection(current!.value, text))
    }),
  )

  let known: Song | null | undefined
  // While an input method composes a word, and while the song is being saved, other changes wait.
  const isBusy = computed(
    () =>
      edit.value?.value.composing !== undefined ||
      (edit.value !== undefined && drafts.songsBeingSaved.value.has(edit.value.songId)),
  )
  const hasUnsavedText = computed(() => {
    const id = storedSong.value?.id
    return id !== undefined && drafts.songEditDrafts.value.get(id)?.chordproText !== undefined
  })
  onClose(
    effect(() => {
      const song = storedSong.value
      const canBeUndone = (histories.get(song?.id ?? '')?.entries.length ?? 0) > 1
      const isNeeded = editorOpen.value || hasUnsavedText.value || canBeUndone
      // known is left untouched here: once the edit is no longer busy, the effect runs again and
      // still sees that the row differs. A change to another song does not wait.
      if (isBusy.value && song?.id === known?.id) return
      untracked(() => {
        // The old edit goes first, or follow and the loading below would meet the text of another
        // song.
        if (edit.peek() && edit.peek()?.songId !== song?.id) {
          callOffAutosave()
          edit.value = undefined
        }
        if (song && song.id === known?.id && song.chordproText !== known.chordproText) follow(song)
        if (song && !edit.peek() && isNeeded && song.songContentKind !== 'sheet') loadSongIntoEditor(song)
        known = song
      })
    }),
  )

  const step = async (direction: -1 | 1): Promise<void> => {
    const moved = edit.peek() && undoChange(edit.peek()!, direction)
    if (!moved) return
    put(moved.edit)
    if (!moved.properties) return saveSoon()
    callOffAutosave()
    const { songId } = moved.edit
    // The text is stored before the properties that belong to it, and by this call instead of the
    // timer.
    await drafts.flushSongDraft(songId)
    await core.songs.applySongProperties(songId, moved.properties)
  }

  const actions = needs.asActions({
    /** What a lost core cannot store now is stored when it is back. */
    saveSongFromEditor: async (): Promise<void> => {
      const songId = edit.peek()?.songId
      if (!songId) return
      await drafts.flushSongDraft(songId).catch((error) => {
        if (!isInterrupted(error)) throw error
      })
    },
    undoEditor: () => step(-1),
    redoEditor: () => step(1),
  })

  // Nothing is left to be asked on stage.
  onClose(
    effect(() => {
      // The preference is only peeked at, so changing it on stage does not run this effect. Unlike
      // the timer, this save does not ask whether it disturbs.
      if (!theaterMode.value || uiPreferences.peek().autosaveMode === 'off') return
      callOffAutosave()
      untracked(() => void actions.saveSongFromEditor())
    }),
  )

  return {
    ...actions,
    /** Undefined as long as nobody writes in the open song. */
    edit: edit as ReadonlySignal<SongEdit | undefined>,
    canUndo: computed(() => edit.value !== undefined && edit.value.history.index > 0),
    canRedo: computed(() => {
      // With three entries, index 1 can go on to 2, and index 2 cannot. Without an edit the answer
      // is false, as 0 is not below -1.
      const { entries = [], index = 0 } = edit.value?.history ?? {}
      return index < entries.length - 1
    }),
    isUnsaved: computed(() => edit.value !== undefined && isUnsaved(edit.value)),
    change,
    callOffAutosave,

    /** The song holds what was written; another one may be open by now. */
    takeSaved: (songId: string, sentText: string, { text, merged, movedFields }: SavedText): void => {
      const current = edit.peek()
      if (current?.songId !== songId) return
      // Moved fields change the text itself, so the stored one counts; else the merged one, or
      // what was sent if nothing was merged. After sending '{capo: 3}\nLa la' the base becomes 'La
      // la', and a word typed meanwhile stays.
      const saved = movedFields.length > 0 ? text : (merged ?? sentText)
      put(rebaseEditorTextOnSaved(current, sentText, saved, stripsFields()))
    },
  }
}
