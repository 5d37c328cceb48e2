/*
 * Shows and edits what one entry has of its own: its transposition, its notes and whatever details
 * the setlist tools add. The values come from the `entry` passed in, and changes go straight to
 * the functions from `useSetlists`. No copy is kept in state here, so a new value shows once the
 * parent passes a changed entry.
 */
import { useReading } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SetlistNotes } from '../../notes/page/SetlistNotes.tsx'
import { textEntry } from '../../ui/model/textEntry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { TransposeStepper } from '../../viewer/page/TransposeStepper.tsx'
import { effectiveEntryTranspose } from '../model/effectiveEntryTranspose.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import css from './SetlistEntries.module.css'
import { useSetlists } from './useSetlists.ts'
import { useSetlistTools } from './useSetlistTools.ts'

/**
 * `mayEdit` governs the notes field and is passed on to `SetlistNotes` and the added details. The
 * stepper does not look at it and is disabled only while the song is not there.
 */
type Props = {
  entry: SetlistEntry
  setlistId: string
  /** The notes are for all of a band, the key is each member's own. */
  mayEdit: boolean
}

/** What holds for the song in this setlist alone. */
export function EntryDetails({ entry, setlistId, mayEdit }: Props) {
  const t = useMessages()
  const { currentSetlist, setSetlistEntryTranspose, setSetlistEntryNotes } = useSetlists()
  // The loose comparison covers both `null`, a setlist of one's own, and `undefined`, no current
  // setlist; either way the wording for a band is not used.
  const isOfBand = useReading(currentSetlist, (setlist) => setlist?.bandId != null)
  const { id, notes, songState } = entry
  // The total that is shown, not the entry's stored value. `setSetlistEntryTranspose` is given a
  // total as well: at 2 steps, a delta of 1 passes 3, and a reset passes 0, whatever the song's
  // own transposition is.
  const steps = effectiveEntryTranspose(entry)
  return (
    <div className={css.details}>
      <TransposeStepper
        steps={steps}
        holdsFor={isOfBand ? t('only for you') : undefined}
        disabled={songState !== 'there'}
        downLabel={
          isOfBand
            ? t('Transpose down one semitone')
            : t('Transpose this setlist entry one semitone down — only changes the key for this setlist')
        }
        upLabel={
          isOfBand
            ? t('Transpose up one semitone')
            : t('Transpose this setlist entry one semitone up — only changes the key for this setlist')
        }
        onStep={(delta) => setSetlistEntryTranspose(id, steps + delta)}
        onReset={() => setSetlistEntryTranspose(id, 0)}
      />
      <div className={css.notes}>
        <EntryField
          label={t('Notes for this song')}
          labelHidden
          placeholder={t('Notes for this song')}
          multiline
          disabled={!mayEdit}
          value={notes ?? ''}
          rules={textEntry}
          onCommit={(notes) => setSetlistEntryNotes(id, notes)}
        />
        <SetlistNotes setlistId={setlistId} entryId={id} mayEdit={mayEdit} />
      </div>
      {useSetlistTools().entryDetails.map((Detail, index) => (
        <Detail key={String(index)} entry={entry} mayEdit={mayEdit} />
      ))}
    </div>
  )
}
