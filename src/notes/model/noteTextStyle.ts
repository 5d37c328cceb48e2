/*
 * Translates between the flat style fields of a sticky note and the `SongBlockStyle` of song text.
 * Title and content each have a pair of functions: one reads a style from the note, the other
 * turns a style into edits. Reading starts from the default verse style, which supplies what a
 * note does not store; writing keeps just the five fields a note has.
 */
import { copySongBlockStyleWith, type SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { StickyNoteEdits, StickyNoteLayout } from './stickyNote.ts'

const plain = defaultSongDisplayStyle.verseStyle
/**
 * Stored when a style names no color.
 */
const black = 0xff000000

export const titleStyle = (note: StickyNoteLayout): SongBlockStyle =>
  copySongBlockStyleWith(plain, {
    fontFamily: note.titleFontFamily,
    fontSize: note.titleFontSize,
    color: note.titleFontColor,
    bold: note.titleBold,
    italic: note.titleItalic,
  })

export const contentStyle = (note: StickyNoteLayout): SongBlockStyle =>
  copySongBlockStyleWith(plain, {
    fontFamily: note.fontFamily,
    fontSize: note.fontSize,
    color: note.fontColor,
    bold: note.contentBold,
    italic: note.contentItalic,
  })

export const withTitleStyle = ({
  fontFamily,
  fontSize,
  color,
  bold,
  italic,
}: SongBlockStyle): StickyNoteEdits => ({
  titleFontFamily: fontFamily,
  titleFontSize: fontSize,
  titleFontColor: color ?? black,
  titleBold: bold,
  titleItalic: italic,
})

export const withContentStyle = ({
  fontFamily,
  fontSize,
  color,
  bold,
  italic,
}: SongBlockStyle): StickyNoteEdits => ({
  fontFamily,
  fontSize,
  fontColor: color ?? black,
  contentBold: bold,
  contentItalic: italic,
})
