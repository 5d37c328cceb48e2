import { boolean, integer, orNull, real, text, withDefault } from './columns.ts'

/**
 * Colours are 0xAARRGGBB as a positive number. Place and size are fractions of the area over which the note
 * floats.
 */
export const stickyNoteColumns = {
  content: withDefault(text, ''),
  title: withDefault(text, ''),
  titleFontFamily: orNull(text),
  titleFontSize: withDefault(real, 20),
  titleFontColor: withDefault(integer, 0xff000000),
  titleBold: withDefault(boolean, true),
  titleItalic: withDefault(boolean, false),
  contentBold: withDefault(boolean, false),
  contentItalic: withDefault(boolean, false),
  posDx: withDefault(real, 0.05),
  posDy: withDefault(real, 0.05),
  widthFrac: withDefault(real, 0.3),
  heightFrac: withDefault(real, 0.2),
  fontFamily: orNull(text),
  fontSize: withDefault(real, 16),
  fontColor: withDefault(integer, 0xff000000),
  paperColor: withDefault(integer, 0xfffff59d),
  locked: withDefault(boolean, false),
  hidden: withDefault(boolean, false),
  zIndex: withDefault(integer, 0),
}
