import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'

/** What stands above a song and its lines. */
export const headBlocks = [
  'titleStyle',
  'metadataStyle',
  'keyCapoStyle',
  'chordSymbolStyle',
  'sectionLabelStyle',
] as const

export const bodyBlocks = [
  'verseStyle',
  'chorusStyle',
  'preChorusStyle',
  'bridgeStyle',
  'introStyle',
  'outroStyle',
  'lyricsStyle',
  'tabStyle',
  'commentStyle',
  'customBlockStyle',
] as const

export type BlockName = (typeof headBlocks)[number] | (typeof bodyBlocks)[number]

/** The names that a song gives to blocks of its own. */
export function songCustomBlockNames({ sections }: ChordProDocument): string[] {
  const names = sections.map(({ type, label }) => (type === 'customBlock' ? (label?.trim() ?? '') : ''))
  return [...new Set(names)].filter((name) => name !== '').sort()
}

/** The look of one named block; until it has its own, that of all custom blocks. */
export const customBlockStyle = (style: SongDisplayStyle, name: string): SongBlockStyle =>
  style.customBlockStyles.get(name) ?? style.customBlockStyle

export const setCustomBlockStyle = (
  { customBlockStyles }: SongDisplayStyle,
  name: string,
  style: SongBlockStyle,
): StyleChanges => ({ customBlockStyles: new Map([...customBlockStyles, [name, style]]) })
