/*
 * Provides the tools around chord shapes: the filter that decides which ones show, the editor for
 * drawing one, favourites, and deleting with undo. The filter lives in a signal here, while the
 * shapes themselves are written through the core. Tunings made by the musician are mirrored so
 * that the editor can look one up at once.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { chordEditorStateFromFingering, newChordEditorState } from '../../chords/model/chordEditorState.ts'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { chordLibraryLevels } from '../../chords/model/chordLibraryLevel.ts'
import { chordNameOfId } from '../../chords/model/chordRecord.ts'
import { allShapes, type ChordShapeFilter } from '../../chords/model/chordShapeFilter.ts'
import { normalizeChordName } from '../../chords/model/chordSymbols.ts'
import { chordTuningById } from '../../chords/model/chordTunings.ts'
import { transposeNoteDown } from '../../chords/model/noteSpelling.ts'
import type { ShapeToDraw } from '../../chords/page/useShapeTools.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'dialogs' | 'changePreferences' | 'asActions' | 'offerUndo' | 'onClose'
>

/** Own shapes, and which ones show. Songs and the chords area share them. */
export function createShapeTools(needs: Needs) {
  const { core, messages, dialogs, changePreferences, asActions, offerUndo, onClose } = needs
  const chordShapeFilter = signal<ChordShapeFilter>(allShapes)
  const customTunings = mirrorOf(core.chords.customChordTunings)
  // The subscription keeps the mirror live until the window closes; the editor below merely peeks
  // at it, which would not keep it up to date.
  onClose(customTunings.subscribe(() => {}))
  // Wrapped separately from the actions below because saving has its own failure message. The
  // dialog receives this wrapped version.
  const { saveDrawnShape } = asActions({ saveDrawnShape: core.chords.saveDrawnShape }, (t) =>
    t("This diagram couldn't be saved. Please try again."),
  )

  return {
    chordShapeFilter: chordShapeFilter as ReadonlySignal<ChordShapeFilter>,
    // Merges the given fields into the filter and leaves the others as they were.
    changeShapeFilter: (change: Partial<ChordShapeFilter>): void => {
      chordShapeFilter.value = { ...chordShapeFilter.peek(), ...change }
    },
    // Resets the filter and also raises the library level to advanced, since the level limits the
    // shapes too.
    showAllShapes: (): void => {
      chordShapeFilter.value = allShapes
      void changePreferences({ chordCount: chordLibraryLevels.advanced })
    },

    ...asActions({
      // Resolves to the string the dialog answers with, or to undefined for the piano or a chord
      // name that cannot be read. With capo 3, a written G is recorded as E, three semitones
      // lower, while the dialog still starts from the written name.
      openChordEditor: async ({ chord, instrument, tuningId, capo, source, isChange }: ShapeToDraw) => {
        const parts = normalizeChordName(chord)
        if (!parts || instrument === 'piano') return undefined
        // The hand plays the chord of the shape, which lies below the written one by the capo.
        const { id } = await core.chords.ensureChordRecord(transposeNoteDown(parts.root, capo), parts.quality)
        const tuning = chordTuningById(tuningId, customTunings.peek())
        // An existing shape is opened for change or as a copy; without one the editor starts empty
        // on the recorded chord.
        const initial = source
          ? chordEditorStateFromFingering(source, isChange ? 'edit' : 'copy', chord)
          : newChordEditorState(id, chord, tuning)
        const { ShapeEditorDialog } = await import('./ShapeEditorDialog.tsx')
        return dialogs.show<string>((answer) => (
          <ShapeEditorDialog
            initial={initial}
            tuning={tuning}
            capo={capo}
            save={saveDrawnShape}
            onAnswer={answer}
          />
        ))
      },

      setFingeringFavorite: core.chords.setFingeringFavorite,

      deleteCustomFingering: async (shape: ChordFingering): Promise<void> => {
        // Shapes that came with the library are not deleted.
        if (!shape.isUserCreated) return
        await core.chords.softDeleteFingering(shape.id)
        offerUndo({
          area: 'chord',
          message: messages.peek()('{name} deleted', { name: chordNameOfId(shape.chordId) }),
          // The closure still holds the whole shape, so undo can insert it again.
          undo: () => core.chords.insertCustomFingering(shape),
        })
      },
    }),
  }
}
