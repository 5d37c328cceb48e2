import type { CSSProperties } from 'react'
import { textStyleForBlockStyle } from '../../chart/page/textStyleForBlockStyle.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { contentStyle, titleStyle } from '../model/noteTextStyle.ts'
import type { StickyNoteLayout } from '../model/stickyNote.ts'

/** What a musician has written on a note. */
export function NoteText({ note }: { note: StickyNoteLayout }) {
  const t = useMessages()
  return (
    <>
      {note.title && <div style={noteTextCss(titleStyle(note))}>{note.title}</div>}
      <div style={noteTextCss(contentStyle(note))}>
        {note.content || (!note.title && <span style={{ opacity: 0.5 }}>{t('Note…')}</span>)}
      </div>
    </>
  )
}

export const noteTextCss = (style: SongBlockStyle): CSSProperties => ({
  ...textStyleForBlockStyle(style),
  // 16 of them are the usual size of text, whatever the scale of the interface.
  fontSize: `${style.fontSize / 16}rem`,
})
