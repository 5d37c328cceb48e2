/*
 * Chooses how a section of a song looks: its block style and its inset, both read from the song's
 * display style. A custom block is first looked up by its label, and what finds nothing there is
 * decided by the section's type alone. The inset goes by type only, so a look of its own does not
 * change it.
 */
import type { ChordProSection, ChordProSectionType } from '../../song/model/chordProDocument.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'

function blockStyleForSectionType(type: ChordProSectionType, style: SongDisplayStyle): SongBlockStyle {
  switch (type) {
    case 'chorus':
      return style.chorusStyle
    case 'preChorus':
      return style.preChorusStyle
    case 'bridge':
      return style.bridgeStyle
    case 'intro':
      return style.introStyle
    case 'outro':
      return style.outroStyle
    case 'lyrics':
      return style.lyricsStyle
    case 'tab':
    case 'grid':
      return style.tabStyle
    case 'comment':
    case 'commentItalic':
    case 'commentBox':
    case 'commentBlock':
      return style.commentStyle
    case 'customBlock':
      return style.customBlockStyle
    // A type without a case above is drawn like a verse.
    default:
      return style.verseStyle
  }
}

/** A custom block may have a look of its own, kept by its name. */
export function blockStyleForSection(
  { type, label }: ChordProSection,
  style: SongDisplayStyle,
): SongBlockStyle {
  // The label is trimmed before the lookup, so " Solo " finds the style kept under "Solo". Without
  // a label, or without an entry for it, the shared custom block style applies.
  const own = type === 'customBlock' && label !== null && style.customBlockStyles.get(label.trim())
  return own || blockStyleForSectionType(type, style)
}

export function sectionInset(type: ChordProSectionType, style: SongDisplayStyle): number {
  switch (type) {
    case 'preChorus':
      return style.preChorusInset
    case 'chorus':
      return style.chorusInset
    case 'bridge':
      return style.bridgeInset
    case 'customBlock':
      return style.customBlockInset
    default:
      return 0
  }
}
