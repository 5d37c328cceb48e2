/*
 * Lets a musician draw a chord shape, hear it and save it. One ChordEditorState holds the whole
 * drawing; the fretboard, the base fret stepper and the tools each produce a next state and pass
 * it to change, and nothing leaves the dialog until it is submitted. Saving turns the state into a
 * fingering and hands it to the saver, whose answer decides whether the dialog reports an id,
 * shows a problem or simply becomes usable again.
 */
import Delete from 'lucide-react/icons/delete'
import { useState } from 'react'
import type { RemoteCore } from '../../bridge/page/core.ts'
import {
  type ChordEditorState,
  clearChordShape,
  fingeringFromEditorState,
  hasAnyPosition,
  selectEditorFinger,
} from '../../chords/model/chordEditorState.ts'
import { chordInstrumentLabel } from '../../chords/model/chordInstrumentLabel.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { fingeringNotes } from '../../chords/model/fingeringNotes.ts'
import { localizedTuningName } from '../../chords/model/tuningNames.ts'
import { PlayNotesButton } from '../../chords/page/PlayNotesButton.tsx'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { Actions } from '../../ui/page/notices.ts'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { BaseFretStepper } from './BaseFretStepper.tsx'
import { FretboardPad } from './FretboardPad.tsx'
import css from './ShapeEditorDialog.module.css'

/** Says itself when it fails, and returns nothing then. */
export type ShapeSaver = Actions<Pick<RemoteCore['chords'], 'saveDrawnShape'>>['saveDrawnShape']

/**
 * The capo is used for the fretboard and for the sound of the play button; it isn't passed to the
 * saver.
 */
type Props = {
  readonly initial: ChordEditorState
  readonly tuning: ChordTuning
  readonly capo: number
  readonly save: ShapeSaver
  /** Hears the id of the shape that was saved. */
  onAnswer(id: string): void
}

/** Draws a shape of the musician's own. */
export function ShapeEditorDialog({ initial, tuning, capo, save: saveShape, onAnswer }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  // useState reads initial on mount alone, so a later change of that prop doesn't overwrite a
  // drawing in progress. Reset goes back to it by hand. An automatic finger is undefined in this
  // state, but the choice below needs a value to select, so it shows 0 and turns 0 back into
  // undefined on the way in.
  const [state, setState] = useState(initial)
  const [problem, setProblem] = useState<string>()
  const [busy, setBusy] = useState(false)
  const isEmpty = !hasAnyPosition(state)
  // Edits from the controls pass through here and not straight to setState, so that a message
  // about the previous drawing disappears as soon as the drawing changes.
  const change = (next: ChordEditorState) => {
    setState(next)
    setProblem(undefined)
  }

  // Runs on submit, from the Save button or the keyboard. It has three ends: an empty drawing is
  // turned down at once, a saved one is reported to the owner, and anything else gives the form
  // back.
  async function saveFingeringEditor() {
    // Save isn't disabled for an empty drawing; pressing it explains what is needed instead. This
    // comes before busy is set, so there is nothing to undo.
    if (isEmpty) return setProblem(t('Add at least one note before saving.'))
    setBusy(true)
    const isChange = state.mode === 'edit'
    // An edit keeps the id of the shape it began from, so it replaces that shape, while create and
    // copy get a fresh one. The assertion relies on every state in edit mode having a fingeringId.
    const id = isChange ? state.fingeringId! : crypto.randomUUID()
    const saved = await saveShape(fingeringFromEditorState(state, id), isChange)
    // Passes on the id from the answer and not the one sent. Busy is left on, so the form can't be
    // submitted again while the owner takes the dialog away.
    if (saved?.outcome === 'saved') return onAnswer(saved.id)
    // Without an answer the saver has already reported the failure, so nothing is added here. An
    // answer other than 'saved' is taken to mean a duplicate.
    if (saved) setProblem(t('An identical diagram already exists.'))
    // Reached after a duplicate or a failure; the drawing is still there and can be changed and
    // saved again.
    setBusy(false)
  }

  return (
    <Dialog
      title={titles[state.mode](t, chordNameInNamingSystem(state.chordName, notation))}
      dismissible={state.edited ? 'escape' : true}
      onSubmit={saveFingeringEditor}
      leaveLabel={t('Cancel')}
      actions={
        <>
          <Button look="quiet" disabled={busy || !state.edited} onClick={() => change(initial)}>
            {t('Reset', 'general')}
          </Button>
          <Button look="primary" type="submit" busy={busy}>
            {t('Save')}
          </Button>
        </>
      }
    >
      <p className={css.about}>
        {chordInstrumentLabel(t, state.instrument)} · {localizedTuningName(t, tuning)}
      </p>
      <FretboardPad state={state} tuning={tuning} capo={capo} onChange={change} />
      <div className={css.tools}>
        <BaseFretStepper state={state} onChange={change} />
        <IconButton
          icon={Delete}
          label={t('Clear diagram')}
          disabled={isEmpty}
          onClick={() => change(clearChordShape(state))}
        />
        <PlayNotesButton
          label={t('Play chord', 'chord diagram')}
          disabled={isEmpty}
          notes={fingeringNotes(fingeringFromEditorState(state, ''), tuning, capo)}
          instrument={state.instrument}
        />
      </div>
      <div className={css.tools}>
        <span aria-hidden>{t('Finger')}</span>
        <SegmentedChoice
          label={t('Finger')}
          options={[
            { value: 0, label: t('Auto', 'chord diagram') },
            ...[1, 2, 3, 4].map((finger) => ({ value: finger, label: String(finger) })),
          ]}
          value={state.selectedFinger ?? 0}
          onChange={(finger) => change(selectEditorFinger(state, finger || undefined))}
        />
      </div>
      {problem ? (
        <p role="alert" className={css.problem}>
          {problem}
        </p>
      ) : (
        <p className={css.hint}>
          {t('Tap a fret to place a note; top row toggles open/mute.')}{' '}
          {t('Drag across strings at the same fret for a barre.')}
        </p>
      )}
    </Dialog>
  )
}

/**
 * One title for each mode of the editor state. They are functions because the language and the
 * chord's name are known only while rendering, and each mode keeps a whole sentence so that
 * translators can order the words freely.
 */
const titles = {
  create: (t: Messages, chord: string) => t('New {chord} diagram', { chord }),
  edit: (t: Messages, chord: string) => t('Edit {chord} diagram', { chord }),
  copy: (t: Messages, chord: string) => t('Duplicate {chord} diagram', { chord }),
}
