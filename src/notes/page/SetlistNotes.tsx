/*
 * Lists the notes of a setlist, or of one of its entries, with a button to add another for those
 * who may edit.
 */
import Plus from 'lucide-react/icons/plus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { NoteRow } from './NoteRow.tsx'
import { useNotes } from './useNotes.ts'

type Props = {
  setlistId: string
  /** `null` for the notes that show during the whole setlist. */
  entryId: string | null
  mayEdit: boolean
}

/** The notes that float over the songs while a setlist is played. */
export function SetlistNotes({ setlistId, entryId, mayEdit }: Props) {
  const t = useMessages()
  const { addNote } = useNotes()
  const isEnabled = usePreference('stickyNotesFeatureEnabled')
  // Undefined counts as an empty list, so the filter below can run before there is a value.
  const notes = useValue(useCore().notes.setlistStickyNotes, setlistId) ?? []
  // An exact match: null picks the notes of the setlist itself and leaves out those of its
  // entries, so the same note does not turn up in both lists.
  const own = notes.filter(({ owner }) => owner.kind === 'setlist' && owner.entryId === entryId)
  // A reader with nothing to read gets no empty frame, while an editor still needs the button to
  // add the first note.
  if (!isEnabled || (own.length === 0 && !mayEdit)) return null
  return (
    <fieldset aria-label={entryId === null ? t('Setlist sticky notes') : t('Sticky notes', 'general')}>
      {own.map((note) => (
        <NoteRow key={note.id} note={note} mayEdit={mayEdit} />
      ))}
      {mayEdit && (
        <Button look="quiet" icon={Plus} onClick={() => addNote({ kind: 'setlist', setlistId, entryId })}>
          {t('Add sticky note')}
        </Button>
      )}
    </fieldset>
  )
}
