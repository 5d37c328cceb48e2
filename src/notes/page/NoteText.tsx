import type { CSSProperties } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor } from '../../ui/model/color.ts'
import { fontFamilyCss } from '../../viewer/page/textStyleForBlockStyle.ts'
import type { NoteLook } from '../model/stickyNote.ts'

/** What a musician has written on a note. */
export function NoteText({ note }: { note: NoteLook }) {
  const t = useMessages()
  return (
    <>
      {note.title && <div style={titleStyle(note)}>{note.title}</div>}
      <div style={contentStyle(note)}>
        {note.content || (!note.title && <span style={{ opacity: 0.5 }}>{t('Note…')}</span>)}
      </div>
    </>
  )
}

// 16 of them are the usual size of text, whatever the scale of the interface.
const sizeCss = (fontSize: number) => `${fontSize / 16}rem`

const titleStyle = (note: NoteLook): CSSProperties => ({
  color: cssColor(note.titleFontColor),
  fontFamily: fontFamilyCss(note.titleFontFamily),
  fontSize: sizeCss(note.titleFontSize),
  fontWeight: note.titleBold ? 700 : 400,
  fontStyle: note.titleItalic ? 'italic' : 'normal',
})

export const contentStyle = (note: NoteLook): CSSProperties => ({
  color: cssColor(note.fontColor),
  fontFamily: fontFamilyCss(note.fontFamily),
  fontSize: sizeCss(note.fontSize),
  fontWeight: note.contentBold ? 700 : 400,
  fontStyle: note.contentItalic ? 'italic' : 'normal',
})
