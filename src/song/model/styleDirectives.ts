import { clamp } from '../../ui/model/clamp.ts'
import { parseRealNumber } from './numberText.ts'
import { copySongBlockStyleWith, type SongBlockStyle } from './songBlockStyle.ts'
import type { copySongDisplayStyle, SongDisplayStyle } from './songDisplayStyle.ts'

export type StyleChanges = Parameters<typeof copySongDisplayStyle>[1]

const switches = {
  print_chords: 'showChords',
  print_major: 'showMajorSymbol',
  print_minor: 'showMinorSymbol',
  print_seventh: 'showSeventhSuffix',
  print_bemol: 'useFlatNotation',
  print_bass_not_root: 'showBassNote',
} as const

const paperDirective = /^(?:(?:left|right|top|bott?o[nm])_margin|print_orientation)$/

/**
 * Reads a directive with which other programs say how a song is printed. Empty changes for one that has no
 * meaning here, null for any other directive. The name is in lower case.
 */
export function readStyleDirective(name: string, value: string): StyleChanges | null {
  if (Object.hasOwn(switches, name)) {
    if (!/^(?:yes|no)$/i.test(value)) return null
    return { [switches[name as keyof typeof switches]]: value.toLowerCase() === 'yes' }
  }
  if (name === 'linespace') {
    const space = parseRealNumber(value)
    return space === null ? {} : { lineSpacing: clamp(1 + 0.05 * space, 1, 3) }
  }
  if (name === 'color') return /^\w+(?:,[^,]*){3},/.test(value) ? {} : null
  if (name === 'chordchartsize') return value === '' ? null : {}
  return paperDirective.test(name) && /^\d+$/.test(value) ? {} : null
}

/** Which blocks each target of a font directive means. */
const fontTargets = {
  title: ['titleStyle'],
  subtitle: ['metadataStyle'],
  lyric: ['verseStyle', 'preChorusStyle', 'bridgeStyle'],
  chorus: ['chorusStyle'],
  comment: ['commentStyle'],
  tablature: ['tabStyle'],
} as const

/**
 * Reads a line that holds nothing but {font:target,family,size,…,bold,italic}. Empty changes for a target that
 * this app does not print, null for any other line.
 */
export function readFontDirective(line: string, style: SongDisplayStyle): StyleChanges | null {
  const values = /^\{font:(\s*\w+(?:,[^,]*){4},[^,}]*)\}$/i.exec(line.trim())?.[1]?.split(',')
  if (!values) return null
  const [target = '', family = '', size = '', , bold = '', italic = ''] = values.map((value) => value.trim())
  const blocks = Object.entries(fontTargets).find(([name]) => name === target.toLowerCase())?.[1] ?? []
  const font = {
    fontFamily: family === '' || family.toLowerCase() === 'system' ? undefined : family,
    fontSize: parseRealNumber(size) ?? undefined,
    bold: bold.toLowerCase() === 'true',
    italic: italic.toLowerCase() === 'true',
  }
  return Object.fromEntries(
    blocks.map((block): [string, SongBlockStyle] => [block, copySongBlockStyleWith(style[block], font)]),
  )
}
