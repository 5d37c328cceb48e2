/*
 * Lets the musician write a new tuning or change an existing one, and hands the result to onAnswer
 * on submit. The name and the open notes are local state, filled from the given tuning when the
 * dialog first renders. Nothing is stored here: the caller saves what it receives.
 */
import { useState } from 'react'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import {
  type ChordInstrument,
  type ChordTuning,
  defaultChordTuning,
} from '../../chords/model/chordTunings.ts'
import { defaultCustomTuningName } from '../../chords/model/customTunings.ts'
import { sharpNoteNames } from '../../chords/model/noteSpelling.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import css from './TuningEditorDialog.module.css'

/**
 * What the dialog hands over: the name as typed, which may be empty, and one note number per
 * string, in the order the strings are listed.
 */
export interface WrittenTuning {
  readonly name: string
  readonly openNotes: readonly number[]
}

type Props = {
  readonly instrument: ChordInstrument
  /** Absent for a new one. */
  readonly tuning?: ChordTuning
  onAnswer(written: WrittenTuning): void
}

/** A name, and a note for each string. */
export function TuningEditorDialog({ instrument, tuning, onAnswer }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  // The usual tuning of the instrument decides how many strings can be edited.
  const usual = defaultChordTuning(instrument).openNotes
  const [name, setName] = useState(tuning?.name ?? '')
  // A string that the given tuning lacks takes the usual note, and notes beyond the usual strings
  // are dropped. The ?? matters because 0 is a valid note, which || would replace.
  const [openNotes, setOpenNotes] = useState(() =>
    usual.map((note, string) => tuning?.openNotes[string] ?? note),
  )
  return (
    <Dialog
      title={tuning ? t('Edit tuning') : t('New tuning')}
      dismissible="escape"
      leaveLabel={t('Cancel')}
      onSubmit={() => onAnswer({ name, openNotes })}
      actions={
        <Button look="primary" type="submit">
          {t('Save')}
        </Button>
      }
    >
      <TextField
        label={t('My tuning')}
        placeholder={tuning?.name ?? defaultCustomTuningName(openNotes)}
        value={name}
        onChange={setName}
      />
      <div className={css.strings}>
        {openNotes.map((open, string) => {
          // Places count from 0 and labels from 1, so place 0 reads "String 1". The visible label
          // is hidden from screen readers because the Select carries the same text.
          const label = t('String {number}', { number: string + 1 })
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a string is its place
            <div key={string}>
              <span aria-hidden className={css.label}>
                {label}
              </span>
              <Select
                label={label}
                options={sharpNoteNames.map((name, value) => ({
                  value,
                  label: noteNameInSystem(name, notation),
                }))}
                value={open}
                onChange={(note) => setOpenNotes(openNotes.with(string, note))}
              />
            </div>
          )
        })}
      </div>
    </Dialog>
  )
}
