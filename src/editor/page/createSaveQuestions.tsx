/*
 * Turns the outcome of a save, and the leaving of a song, into what the musician is asked or told.
 * Reports arrive through drafts.onTextSaved: a stored text goes back to the editor, while a
 * conflict ends in a snack bar or a dialog, depending on the reason of the save. An effect on the
 * open song notices when another one takes its place and settles the draft left behind, or selects
 * that song again if nothing was decided. The conflict key and the set of untold fields keep
 * repeated saves from repeating a message.
 */
import { effect, untracked } from '@preact/signals-core'
import type { Song } from '../../db/model/tables/songs.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { HeaderDirectiveKind } from '../../song/model/parseStyleDirectives.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from '../../song/model/readHeaderDirectives.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { withTextKeepingSelection } from '../model/textDifference.ts'
import type { SongWriting } from './createSongWriting.ts'
import { askAboutLostWords } from './offerLostWords.tsx'
import type { SaveConflictChoice } from './SaveConflictDialog.tsx'
import type { UnsavedChangesChoice } from './UnsavedChangesDialog.tsx'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'messages'
  | 'dialogs'
  | 'snackBars'
  | 'perform'
  | 'uiPreferences'
  | 'changePreferences'
  | 'onClose'
> & {
  readonly songScreen: Pick<SongScreen, 'storedSong' | 'selectSong'>
  readonly drafts: SongDrafts
  readonly writing: Pick<SongWriting, 'edit' | 'change' | 'callOffAutosave' | 'takeSaved'>
}

/** In milliseconds. */
const restTime = 1000

/** What must be asked or told when a text is saved, and when the musician leaves a song in which something waits. */
export function createSaveQuestions(needs: Needs) {
  const { core, messages, dialogs, snackBars, perform, uiPreferences, changePreferences, onClose } = needs
  const { songScreen, drafts, writing } = needs
  const { flushSongDraft } = drafts

  // The title being typed counts first, as the stored one may be older; the open song serves only
  // if it is the one asked about. An empty string is left when neither knows a title.
  const editorSongTitle = (songId: string, song?: Song | null): string => {
    const text = drafts.songEditDrafts.peek().get(songId)?.chordproText ?? ''
    const title = firstPresentDirectiveValue(readHeaderDirectives(text), ['title', 't'])
    const open = songScreen.storedSong.peek()
    return title ?? (song ?? (open?.id === songId ? open : undefined))?.title ?? ''
  }

  /** Gives up what was written here for the text that the song holds. */
  const replaceEditorText = (songId: string, storedText: string) => {
    const current = writing.edit.peek()
    // A song that has left the editor has only its draft to empty. In the open one the change goes
    // through the editor, which takes the draft along and keeps the selection.
    if (current?.songId !== songId) drafts.updateSongEditDraft(songId, {})
    else writing.change('givenUp', withTextKeepingSelection(current.value, storedText))
  }

  const keepCopy = async (songId: string, title: string, text: string): Promise<string> => {
    const t = messages.peek()
    try {
      await navigator.clipboard.writeText(text)
      return t('Your version is on the clipboard.')
    } catch {
      // A browser may refuse its clipboard; the words must be somewhere all the same.
      const copy = await core.library.keepConflictCopy(songId, text)
      return t(
        '"{title}" was changed elsewhere in the meantime. That version stays; yours is kept as a new song, "{copy}".',
        { title, copy: copy.title },
      )
    }
  }

  /** Returns whether the musician has decided. */
  const resolveSaveConflict = async (songId: string, storedText: string, song?: Song): Promise<boolean> => {
    // Noted before the dialog opens, so that an automatic save that meets the same stored text
    // stays quiet if she decides nothing.
    lastConflictNoticeKey = conflictKey(songId, storedText)
    snackBars.clearAppSnackBars()
    const { SaveConflictDialog } = await import('./SaveConflictDialog.tsx')
    const title = editorSongTitle(songId, song)
    const choice = await dialogs.show<SaveConflictChoice>((answer) => (
      <SaveConflictDialog songTitle={title} onAnswer={answer} />
    ))
    core.app.logBasic('editor', 'save conflict', { choice: choice ?? 'later' }).catch(() => {})
    if (choice === 'keepMine') await flushSongDraft(songId, { force: true })
    if (choice === 'takeNewerCopyMine') {
      const text = drafts.songEditDrafts.peek().get(songId)?.chordproText ?? ''
      // The copy must exist before the editor's text is replaced. If clipboard and library both
      // fail, the error ends this here and the draft is untouched.
      const message = await keepCopy(songId, title, text)
      replaceEditorText(songId, storedText)
      snackBars.showAppSnackBar({ area: 'editor', message })
    }
    if (choice === 'takeNewer') replaceEditorText(songId, storedText)
    return choice !== undefined
  }

  let lastConflictNoticeKey = ''
  // The separator keeps id and text apart: without it, 'a1' with 'b' and 'a' with '1b' would give
  // the same key.
  const conflictKey = (songId: string, storedText: string) => `${songId}\0${storedText}`

  /** Once for each text that came between. */
  const showEditorNoticeOnce = (songId: string, storedText: string) => {
    if (lastConflictNoticeKey === conflictKey(songId, storedText)) return
    lastConflictNoticeKey = conflictKey(songId, storedText)
    const t = messages.peek()
    snackBars.showAppSnackBar({
      area: 'editor',
      milliseconds: 10_000,
      replace: true,
      message: t('Not saved: "{title}" was changed elsewhere while you were editing.', {
        title: editorSongTitle(songId),
      }),
      action: {
        label: t('Choose'),
        run: () => void perform('resolveSaveConflict', () => resolveSaveConflict(songId, storedText)),
      },
    })
  }

  let stopWaiting: (() => void) | undefined
  onClose(() => stopWaiting?.())
  /** A dialog would take the keys of somebody who types on. */
  const untilHandRests = () =>
    new Promise<void>((resolve) => {
      let timer: ReturnType<typeof setTimeout> | undefined
      // The effect runs at once: what it starts must find the way to end it.
      const rest = () => {
        stop()
        resolve()
      }
      // Reading the edit restarts the rest with each change: after changes at 0 and 600 ms, it
      // ends at 1600 ms. While a word is composed, no timer runs.
      const stop = effect(() => {
        const isComposing = writing.edit.value?.value.composing !== undefined
        clearTimeout(timer)
        if (!isComposing) timer = setTimeout(rest, restTime)
      })
      stopWaiting = () => {
        stop()
        clearTimeout(timer)
      }
    })

  const untold = new Set<HeaderDirectiveKind>()
  const showMovedDirectivesNotice = async (moved: readonly HeaderDirectiveKind[]) => {
    // Asked before the new fields are added: a filled set means that an earlier call is waiting
    // and will name these too. A capo moved by one save and a key by the next, within the rest,
    // give one notice.
    const isWaiting = untold.size > 0
    for (const field of moved) untold.add(field)
    if (isWaiting || untold.size === 0) return
    await untilHandRests()
    const fields = [...untold]
    // Emptied even if the notice is suppressed; fields left in the set would make each later call
    // believe that another one is waiting.
    untold.clear()
    if (uiPreferences.peek().autoRemoveNoticeSuppressed) return
    const { MovedDirectivesNotice } = await import('./MovedDirectivesNotice.tsx')
    const answer = await dialogs.show<{ readonly dontShowAgain: boolean }>((answer) => (
      <MovedDirectivesNotice moved={fields} onAnswer={answer} />
    ))
    if (answer?.dontShowAgain) await changePreferences({ autoRemoveNoticeSuppressed: true })
  }

  drafts.onTextSaved((songId, { chordproText = '' }, result, reason) => {
    if (result.outcome === 'saved') {
      lastConflictNoticeKey = ''
      writing.takeSaved(songId, chordproText, result)
      void perform('showMovedDirectivesNotice', () => showMovedDirectivesNotice(result.movedFields))
    }
    // saveBeforeLeaving receives the same result from its own flush and asks there; asking here
    // too would show two dialogs.
    if (result.outcome !== 'conflict' || reason === 'leaving') return
    if (reason === 'automatic') showEditorNoticeOnce(songId, result.storedText)
    else void perform('resolveSaveConflict', () => resolveSaveConflict(songId, result.storedText))
  })

  /** Another device has deleted the song in which she was writing. Undecided, the words are offered at the next start. */
  const offerAsNewSong = async ({ id, title }: Song): Promise<true> => {
    const text = drafts.songEditDrafts.peek().get(id)?.chordproText ?? ''
    // Dropped only once the words are settled; until then the draft keeps them. The fixed result
    // true spares leaveSong from selecting a song that is gone.
    if (await askAboutLostWords(needs, { title, text })) drafts.dropSongDraft(id)
    return true
  }

  /** Returns whether nothing waits any more that the musician would miss. */
  const saveBeforeLeaving = async (song: Song): Promise<boolean> => {
    const result = await flushSongDraft(song.id, { reason: 'leaving' })
    if (result?.outcome === 'gone') return offerAsNewSong(song)
    return result?.outcome !== 'conflict' || resolveSaveConflict(song.id, result.storedText, song)
  }

  const leaveSong = async (song: Song): Promise<void> => {
    if (!drafts.songEditDrafts.peek().has(song.id)) return
    let isSettled = true
    if (uiPreferences.peek().autosaveMode === 'off') {
      const { UnsavedChangesDialog } = await import('./UnsavedChangesDialog.tsx')
      const choice = await dialogs.show<UnsavedChangesChoice>((answer) => (
        <UnsavedChangesDialog of={song.title} onAnswer={answer} />
      ))
      if (choice === 'dontSave') drafts.dropSongDraft(song.id)
      // A dismissed dialog gives undefined: nothing is saved or dropped, and the song is selected
      // again below.
      isSettled = choice === 'dontSave' || (choice === 'save' && (await saveBeforeLeaving(song)))
    } else isSettled = await saveBeforeLeaving(song)
    if (!isSettled) songScreen.selectSong(song.id)
  }

  let open: Song | null | undefined
  onClose(
    effect(() => {
      const left = open
      open = songScreen.storedSong.value
      // A new row of the same song is no leaving, but closing it without opening another is.
      // Untracked, so that signals read on the way do not run this effect again.
      if (left && left.id !== open?.id) untracked(() => void perform('leaveSong', () => leaveSong(left)))
    }),
  )

  return {
    /** When the editor closes, what contradicts another text is settled at once. */
    saveBeforeClosing: async (): Promise<void> => {
      // The timer goes first: otherwise an automatic save could still follow and report the same
      // conflict a second time. With autosave off the draft stays, and the question comes when the
      // song is left.
      writing.callOffAutosave()
      const song = songScreen.storedSong.peek()
      if (song && uiPreferences.peek().autosaveMode !== 'off') await saveBeforeLeaving(song)
    },
  }
}
