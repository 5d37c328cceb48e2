import { copySongBlockStyleWith, type SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'
import { bodyBlocks, headBlocks } from './songBlocks.ts'

export type StyleScope = 'allStyles' | 'bodyOnly'

const textFields = ['fontFamily', 'fontSize', 'bold', 'italic', 'color', 'lineHeight'] as const

/** Several looks as one: what they do not share comes from the verses. */
export function sharedBlockStyle(style: SongDisplayStyle): SongBlockStyle {
  const { verseStyle } = style
  const blocks = [...headBlocks, ...bodyBlocks].map((name) => style[name])
  const all = [...blocks, ...style.customBlockStyles.values()]
  const shared = textFields.filter((field) => all.every((block) => block[field] === all[0]![field]))
  return copySongBlockStyleWith(
    verseStyle,
    Object.fromEntries(shared.map((field) => [field, all[0]![field]])),
  )
}

/**
 * Gives many blocks what was changed in the look that they were shown as. The rest of each block stays its own, and a
 * tab keeps its font, without which its strings would not meet.
 */
export function restyleBlocks(
  opening: SongDisplayStyle,
  before: SongBlockStyle,
  now: SongBlockStyle,
  scope: StyleScope,
): StyleChanges {
  const changed = textFields.filter((field) => now[field] !== before[field])
  const restyle = (block: SongBlockStyle, isTab = false) => {
    const fields = changed.filter((field) => !(isTab && field === 'fontFamily'))
    return copySongBlockStyleWith(block, Object.fromEntries(fields.map((field) => [field, now[field]])))
  }
  // Those out of reach are named too: they may have been changed before the scope was narrowed.
  const heads = headBlocks.map((name) => [
    name,
    scope === 'allStyles' ? restyle(opening[name]) : opening[name],
  ])
  const bodies = bodyBlocks.map((name) => [name, restyle(opening[name], name === 'tabStyle')])
  const custom = opening.customBlockStyles.entries().map(([name, block]) => [name, restyle(block)] as const)
  return { ...Object.fromEntries([...heads, ...bodies]), customBlockStyles: new Map(custom) }
}
