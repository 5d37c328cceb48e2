import { type ChordTuning, defaultChordTuning } from '../../chords/model/chordTunings.ts'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import type { LookedUpChord } from '../model/chordHistory.ts'
import type { ChordBook } from './createChordBook.tsx'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import { createTuningActions } from './createTuningActions.tsx'

type Needs = PageNeeds & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
  readonly editor: Pick<SongEditor, 'openEditor'>
  readonly chordBook: Pick<ChordBook, 'chordTuning' | 'selectLibraryChord' | 'setChordTuning'>
}

/** What the chords area opens above itself. */
export function createChordDialogs(needs: Needs) {
  const { dialogs, asActions, chordBook } = needs
  const { chordTuning, selectLibraryChord, setChordTuning } = chordBook
  const tuningActions = createTuningActions(needs)
  let builder: ProgressionBuilder | undefined

  return asActions({
    findChord: async (): Promise<void> => {
      const { FindChordDialog } = await import('./FindChordDialog.tsx')
      const chord = await dialogs.show<LookedUpChord>((answer) => (
        <FindChordDialog tuning={chordTuning.peek()} onAnswer={answer} />
      ))
      if (chord) selectLibraryChord(chord)
    },

    editTunings: async (): Promise<void> => {
      const { CustomTuningsDialog } = await import('./CustomTuningsDialog.tsx')
      const { instrument } = chordTuning.peek()
      const chosen = await dialogs.show<ChordTuning>((answer) => (
        <CustomTuningsDialog instrument={instrument} {...tuningActions} onAnswer={answer} />
      ))
      if (chosen) setChordTuning(chosen.id)
    },

    importShapes: async (): Promise<void> => {
      const { importShapes } = await import('./importShapes.tsx')
      await importShapes(needs)
    },

    buildProgression: async (): Promise<void> => {
      const { ProgressionDialog } = await import('./ProgressionDialog.tsx')
      const { createProgressionBuilder } = await import('./createProgressionBuilder.tsx')
      // It keeps its chords until the window closes.
      builder ??= createProgressionBuilder(needs)
      const { stopPlaying } = builder
      await dialogs.show<void>((close) => <ProgressionDialog builder={builder!} onClose={close} />)
      stopPlaying()
    },

    /** On the instrument of the chords area; the piano has no shapes to ask for. */
    practiseChords: async (): Promise<void> => {
      const { FlashcardsDialog } = await import('./FlashcardsDialog.tsx')
      const shown = chordTuning.peek()
      const tuning = shown.instrument === 'piano' ? defaultChordTuning('guitar') : shown
      await dialogs.show<void>(() => <FlashcardsDialog tuning={tuning} />)
    },
  })
}
