import { useEffect, useEffectEvent, useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { contentStyle } from '../model/noteTextStyle.ts'
import type { StickyNote } from '../model/stickyNote.ts'
import css from './NoteCard.module.css'
import { noteTextCss } from './NoteText.tsx'
import { useNotes } from './useNotes.ts'

/** The text of a note while somebody writes it. It is stored when they are done, or when the song is gone. */
export function NoteWriting({ note, onDone }: { note: StickyNote; onDone(): void }) {
  const t = useMessages()
  const { changeNote } = useNotes()
  const written = useRef(note.content)
  const store = useEffectEvent(() => {
    if (written.current !== note.content) void changeNote(note, { content: written.current })
  })
  // Another song takes the field away without a word.
  useEffect(() => () => store(), [])
  return (
    <textarea
      className={css.writing}
      style={noteTextCss(contentStyle(note))}
      aria-label={t('Sticky note')}
      placeholder={t('Note…')}
      defaultValue={note.content}
      // biome-ignore lint/a11y/noAutofocus: whoever opens it wants to write
      autoFocus
      onChange={({ target }) => {
        written.current = target.value
      }}
      onKeyDown={(event) => {
        if (event.key !== 'Escape') return
        event.stopPropagation()
        event.currentTarget.blur()
      }}
      onBlur={onDone}
    />
  )
}
