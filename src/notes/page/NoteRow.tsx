/*
 * Renders one line of a note list, with an eye that toggles the note's hidden flag, a swatch of
 * its paper, its words and a pencil that opens the editor.
 */
import Eye from 'lucide-react/icons/eye'
import EyeOff from 'lucide-react/icons/eye-off'
import Pencil from 'lucide-react/icons/pencil'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor } from '../../ui/model/color.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { StickyNote } from '../model/stickyNote.ts'
import css from './NoteRow.module.css'
import { useNotes } from './useNotes.ts'

/**
 * Without mayEdit the eye is still there but disabled, while the pencil is left out.
 */
type Props = { note: StickyNote; mayEdit?: boolean }

/** A note in a list, also one that does not show over the song. */
export function NoteRow({ note, mayEdit = true }: Props) {
  const t = useMessages()
  const { changeNote, openStickyNoteEditor } = useNotes()
  // An empty title falls through to the text: '' and 'Capo 2' show 'Capo 2', and two empty strings
  // show the placeholder.
  const { hidden, title, content, paperColor } = note
  // False becomes undefined so that React omits the attribute; data-hidden="false" would still
  // match a [data-hidden] selector.
  return (
    <div className={css.row} data-hidden={hidden || undefined}>
      <IconButton
        icon={hidden ? EyeOff : Eye}
        label={hidden ? t('Show note') : t('Hide note')}
        disabled={!mayEdit}
        onClick={() => changeNote(note, { hidden: !hidden })}
      />
      <span className={css.paper} style={{ backgroundColor: cssColor(paperColor) }} />
      <span className={css.words}>{title || content || <i>{t('Note…')}</i>}</span>
      {mayEdit && (
        <IconButton icon={Pencil} label={t('Edit sticky note')} onClick={() => openStickyNoteEditor(note)} />
      )}
    </div>
  )
}
