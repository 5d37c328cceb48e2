/*
 * Lets the musician add, change and delete tunings, with the writing itself done by the core. The
 * editor dialog only collects a name and notes; whether they become a new tuning or replace one is
 * decided here.
 */
import type { ChordInstrument, ChordTuning } from '../../chords/model/chordTunings.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { WrittenTuning } from './TuningEditorDialog.tsx'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'asActions' | 'offerUndo'>

export type TuningActions = ReturnType<typeof createTuningActions>

/** The musician's own tunings. */
export function createTuningActions({ core, messages, dialogs, asActions, offerUndo }: Needs) {
  const { addCustomTuning, updateCustomTuning, removeCustomTuning, restoreCustomTuning } = core.chords
  return asActions({
    /** Writes a new tuning, or changes this one. */
    openCustomTuningEditor: async (instrument: ChordInstrument, tuning?: ChordTuning): Promise<void> => {
      const { TuningEditorDialog } = await import('./TuningEditorDialog.tsx')
      const written = await dialogs.show<WrittenTuning>((answer) => (
        <TuningEditorDialog instrument={instrument} tuning={tuning} onAnswer={answer} />
      ))
      // Cancelled: nothing is written.
      if (!written) return
      const { name, openNotes } = written
      // An existing tuning keeps its id and is not given an instrument again; a new one needs the
      // instrument.
      if (tuning) await updateCustomTuning(tuning.id, name, openNotes)
      else await addCustomTuning(instrument, name, openNotes)
    },

    deleteCustomTuning: async (tuning: ChordTuning): Promise<void> => {
      // Undo is offered after the removal has succeeded, and it hands back the complete tuning
      // that was passed in.
      await removeCustomTuning(tuning.id)
      offerUndo({
        area: 'chord',
        message: messages.peek()('{name} deleted', { name: tuning.name }),
        undo: () => restoreCustomTuning(tuning),
      })
    },
  })
}
