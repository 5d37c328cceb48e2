import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { readPastedText } from '../../song/model/chordProFromSheet.ts'
import { simpleSong } from '../../song/model/simpleSong.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import type { SongEditing } from '../../viewer/page/useSongEditing.ts'
import type { Insertion } from '../model/buildInsertMenuEntries.ts'
import { cursorLineIndex, type EditorValue, hasSelection, withCaretAt } from '../model/editorValue.ts'
import { findUnrecognisedDirectives } from '../model/findUnrecognisedDirectives.ts'
import {
  applyPaletteItem,
  chordNamesInText,
  insertChord,
  moveSelectedText,
} from '../model/insertEditorSnippet.ts'
import { createChartChords } from './createChartChords.ts'
import { createEditorPlace } from './createEditorPlace.ts'
import { createFindBar } from './createFindBar.ts'
import { createSaveQuestions } from './createSaveQuestions.tsx'
import { createSongWriting } from './createSongWriting.ts'
import type { EditorPanel } from './EditorPanel.tsx'

export type Needs = PageNeeds & {
  readonly songScreen: SongScreen
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly transport: Pick<Transport, 'transportIsRunning' | 'applyTransportCommand'>
  readonly transposition: Pick<Transposition, 'effectiveTranspose' | 'songBeforeRewriting'>
  readonly drafts: SongDrafts
}

export type SongEditor = ReturnType<typeof createSongEditor>

/** Where the text is drawn. */
interface TextSurface {
  readonly element: HTMLElement
  focus(): void
  /** Nothing had the focus since, but what was pressed just now. */
  hadFocus(): boolean
}

/** Writes in the open song. */
export function createSongEditor(needs: Needs) {
  const { core, songScreen, uiPreferences, browser, shell } = needs
  const place = createEditorPlace(needs)
  const writing = createSongWriting({ ...needs, ...place })
  const questions = createSaveQuestions({ ...needs, writing })
  const finding = createFindBar({ ...needs, writing })
  const chartChords = createChartChords({ ...needs, writing })

  const written = <Result>(read: (value: EditorValue) => Result, without: Result) => {
    const keep = createKeeper<Result>()
    return computed(() => keep(writing.edit.value ? read(writing.edit.value.value) : without))
  }

  let surface: TextSurface | undefined
  let isFocusWanted = false
  const focusText = (): void => {
    place.bringToFront('text')
    isFocusWanted = !surface
    // What was out of sight cannot take the focus before it is drawn.
    queueMicrotask(() => surface?.focus())
  }

  // The song comes first: the editor loads when somebody wants to write. It is no lazy screen, because React shows
  // those a third of a second later than they are there.
  const panel = signal<typeof EditorPanel | undefined>(undefined)
  const loadPanel = async (): Promise<void> => {
    if (panel.peek()) return
    const fontLoaded = browser.loadFont('Source Code Pro')
    const { EditorPanel } = await import('./EditorPanel.tsx')
    await fontLoaded
    panel.value = EditorPanel
  }
  needs.onClose(
    effect(() => {
      if (place.editorShown.value) untracked(() => void needs.perform('openEditor', loadPanel))
    }),
  )

  const isTouched = () => browser.matches('(pointer: coarse)')
  const openEditor = ({ takesFocus = true } = {}): boolean => {
    if (!needs.maySend('editSong')) return false
    if (!place.openEditor()) return false
    // Under a thumb, the keyboard would cover what somebody may only want to look at.
    if (takesFocus && !isTouched()) focusText()
    return true
  }

  const closeEditor = (): void => {
    finding.closeFindBar()
    place.closeEditor()
    void needs.perform('closeEditor', questions.saveBeforeClosing)
  }
  needs.onClose(
    needs.layers.follow(place.editorShown, { height: 'panel', ignoresEscape: true, close: closeEditor }),
  )

  const editing: SongEditing = {
    songScreen,
    isWritable: place.isWritable,
    editorShown: place.editorShown,
    loadEditor: () => void loadPanel().catch(() => {}),
    toggleSongEditor: () => {
      const isOutOfSight = place.front.peek() === 'chart'
      if (!place.editorShown.peek() || isOutOfSight) return void openEditor()
      closeEditor()
    },
    selectChordOccurrenceInEditor: (chord, segmentId) => {
      const taken = chartChords.takeChord(segmentId)
      if (!taken?.from || taken.chord !== chord) return
      const { from } = taken
      // Without its brackets: another name can be typed at once.
      writing.change('typed', { text: from.text, anchor: from.from + 1, head: from.to - 1 })
      focusText()
    },
  }

  return {
    ...place,
    ...writing,
    ...finding,
    ...editing,
    openEditor,
    closeEditor,
    focusText,
    chartChords,
    /** What the editor draws; undefined until it has arrived. */
    panel: panel as ReadonlySignal<typeof EditorPanel | undefined>,
    saveSongDraft: needs.drafts.saveSongDraft,
    saveSongDrafts: needs.drafts.saveSongDrafts,
    songEditDrafts: needs.drafts.songEditDrafts,
    songsBeingSaved: needs.drafts.songsBeingSaved,

    // Each of these changes rarely, though the text changes with every key.
    /** Directives that go when the song is saved. */
    unrecognisedDirectives: written(
      (value) => findUnrecognisedDirectives(value.text, cursorLineIndex(value)),
      [],
    ),
    /** In the order of their first appearance, as they are written. */
    songChords: written(({ text }) => chordNamesInText(text), []),
    isTextSelected: written(hasSelection, false),

    /** Whatever draws the text tells so; the returned function ends it. */
    attachText: (attached: TextSurface): (() => void) => {
      surface = attached
      // Once all of the screen stands: until then, each focus lays out what changes again.
      if (isFocusWanted) queueMicrotask(() => surface === attached && attached.focus())
      isFocusWanted = false
      return () => {
        // Whoever comes back from another area goes on writing.
        isFocusWanted = shell.activeMainTab.peek() !== 'songs' && attached.hadFocus() && !isTouched()
        surface = undefined
      }
    },
    textElement: (): HTMLElement | null => surface?.element ?? null,

    /** The one way in which menus, panels and keys write into the text. */
    insert: (insertion: Insertion): void => {
      const value = writing.edit.peek()?.value
      if (!value) return
      const style = uiPreferences.peek().chordProDirectiveStyle
      writing.change(
        'edited',
        'chord' in insertion
          ? insertChord(value, insertion.chord)
          : applyPaletteItem(value, insertion.item, style),
      )
      focusText()
    },

    ...needs.asActions({
      /**
       * What a new song begins with is there to be written over. A song that was copied elsewhere takes its place, and
       * brings its name along: on a phone, to select all of the example is work.
       */
      writeOverExample: async (copied: string): Promise<void> => {
        const title = songScreen.openSong.peek()?.title ?? ''
        const text = await core.textImport
          .readCopiedSong(copied, title)
          .catch(() => readPastedText(copied, ''))
        if (writing.edit.peek()?.value.text === simpleSong)
          writing.change('edited', withCaretAt(text, text.length))
      },
    }),

    moveSelection: (target: number): void => {
      const value = writing.edit.peek()?.value
      const moved = value && moveSelectedText(value, target)
      if (moved) writing.change('edited', moved)
      focusText()
    },
  }
}
