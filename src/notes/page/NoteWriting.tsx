/*
 * Lets a note's text be typed in place, in the style it will have when read. The typed text lives
 * in an entry that stores it through changeNote, while onDone just reports that the field has lost
 * focus.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { useEntry } from '../../ui/page/useEntry.ts'
import { useKeepingAtRest } from '../../ui/page/useKeepingAtRest.ts'
import { contentStyle } from '../model/noteTextStyle.ts'
import type { StickyNote } from '../model/stickyNote.ts'
import css from './NoteCard.module.css'
import { noteTextCss } from './NoteText.tsx'
import { useNotes } from './useNotes.ts'

/** The text of a note while somebody writes it. */
export function NoteWriting({ note, onDone }: { note: StickyNote; onDone(): void }) {
  const t = useMessages()
  const { changeNote } = useNotes()
  const entry = useEntry(note.content, exactTextEntry, (content) => changeNote(note, { content }))
  // Keeps the text during pauses in typing too, without waiting for the field to be left.
  useKeepingAtRest(entry.text, entry.keep)
  return (
    <textarea
      className={css.writing}
      style={noteTextCss(contentStyle(note))}
      aria-label={t('Sticky note')}
      placeholder={t('Note…')}
      value={entry.text}
      // biome-ignore lint/a11y/noAutofocus: whoever opens it wants to write
      autoFocus
      onChange={({ target }) => entry.type(target.value)}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return
        // Handlers further up must not also act on this Escape, which is meant to end the writing
        // alone.
        event.stopPropagation()
        // Leaving by keyboard takes the same path as clicking elsewhere: the blur triggers onBlur,
        // and that calls onDone.
        event.currentTarget.blur()
      }}
      onBlur={onDone}
    />
  )
}
