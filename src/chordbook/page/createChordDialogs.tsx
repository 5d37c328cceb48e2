/*
 * Opens the dialogs of the chords area and applies their answers to the chord book. Each action
 * imports its dialog when called, shows it, and waits until it closes; a dialog closed without an
 * answer changes nothing. The progression builder is the one piece of state kept between openings.
 */
import { type ChordTuning, defaultChordTuning } from '../../chords/model/chordTunings.ts'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { LookedUpChord } from '../model/chordHistory.ts'
import type { ChordBook } from './createChordBook.tsx'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import { createTuningActions } from './createTuningActions.tsx'

type Needs = PageNeeds & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
  readonly editor: Pick<SongEditor, 'openEditor'>
  /**
   * Just the members used here, so the dialogs do not depend on the rest of the chord book.
   */
  readonly chordBook: Pick<ChordBook, 'chordTuning' | 'selectLibraryChord' | 'setChordTuningForInstrument'>
}

/** What the chords area opens above itself. */
export function createChordDialogs(needs: Needs) {
  const { dialogs, asActions, chordBook } = needs
  const { chordTuning, selectLibraryChord, setChordTuningForInstrument } = chordBook
  const tuningActions = createTuningActions(needs)
  let builder: ProgressionBuilder | undefined

  return asActions({
    openChordFinder: async (): Promise<void> => {
      const { FindChordDialog } = await import('./FindChordDialog.tsx')
      // The finder gets the tuning as it is at this moment; peek reads it without subscribing.
      const chord = await dialogs.show<LookedUpChord>((answer) => (
        <FindChordDialog tuning={chordTuning.peek()} onAnswer={answer} />
      ))
      if (chord) selectLibraryChord(chord)
    },

    openCustomTuningDialog: async (): Promise<void> => {
      const { CustomTuningsDialog } = await import('./CustomTuningsDialog.tsx')
      const { instrument } = chordTuning.peek()
      const chosen = await dialogs.show<ChordTuning>((answer) => (
        <CustomTuningsDialog instrument={instrument} {...tuningActions} onAnswer={answer} />
      ))
      // The id is stored for the instrument that is current when the answer comes.
      if (chosen) setChordTuningForInstrument(chosen.id)
    },

    confirmAndImportChordShapes: async (): Promise<void> => {
      // The import shadows the action of the same name, so the next call runs the imported
      // function and does not recurse.
      const { confirmAndImportChordShapes } = await import('./confirmAndImportChordShapes.tsx')
      await confirmAndImportChordShapes(needs)
    },

    openProgressionBuilder: async (): Promise<void> => {
      const { ProgressionDialog } = await import('./ProgressionDialog.tsx')
      const { createProgressionBuilder } = await import('./createProgressionBuilder.tsx')
      // It keeps its chords until the window closes.
      builder ??= createProgressionBuilder(needs)
      // The builder is made after both imports have finished, with no await between check and
      // assignment, so two quick openings share one.
      const { stopProgressionPlayback } = builder
      await dialogs.show<void>((close) => <ProgressionDialog builder={builder!} onClose={close} />)
      // The builder outlives the dialog, so without this the remaining chords would go on sounding
      // after it closes.
      stopProgressionPlayback()
    },

    /** On the instrument of the chords area; the piano has no shapes to ask for. */
    openChordFlashcards: async (): Promise<void> => {
      const { FlashcardsDialog } = await import('./FlashcardsDialog.tsx')
      const shown = chordTuning.peek()
      const tuning = shown.instrument === 'piano' ? defaultChordTuning('guitar') : shown
      await dialogs.show<void>(() => <FlashcardsDialog tuning={tuning} />)
    },
  })
}
