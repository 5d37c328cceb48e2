/*
 * Turns style, print options and fonts into a short block of text for a diagnostic report. The
 * print line is there in every case; styles and display options show up only where they differ
 * from the defaults. Fonts are gathered from all blocks, changed or not, and looked up among the
 * known ones, so that a missing font stands out.
 */
import type { FontChoice } from '../../fonts/model/fontFamily.ts'
import type { PrintExportOptions } from '../../print/model/printExportOptions.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { defaultSongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'

interface Looks {
  readonly style: SongDisplayStyle
  readonly print: PrintExportOptions
  readonly fonts: readonly Pick<FontChoice, 'name' | 'faces'>[]
  /** The families that did not come with the app. */
  readonly downloaded: readonly string[]
}

/** In the order of a report, which calls them so. */
const blocks = {
  title: 'titleStyle',
  metadata: 'metadataStyle',
  keyCapo: 'keyCapoStyle',
  chordSymbol: 'chordSymbolStyle',
  verse: 'verseStyle',
  chorus: 'chorusStyle',
  preChorus: 'preChorusStyle',
  bridge: 'bridgeStyle',
  intro: 'introStyle',
  outro: 'outroStyle',
  lyrics: 'lyricsStyle',
  customBlock: 'customBlockStyle',
  comment: 'commentStyle',
  tab: 'tabStyle',
  chordDiagramName: 'chordDiagramNameStyle',
} as const satisfies Readonly<Record<string, keyof SongDisplayStyle>>

/**
 * Mentioned only when off, as each is on by default.
 */
const switches = [
  'showTitleBlock',
  'showAuthorBlock',
  'showKeyBlock',
  'showSectionBars',
  'showSectionLabels',
  'showChords',
  'showComments',
  'showLyrics',
  'showTabs',
  'showGrid',
] as const satisfies readonly (keyof SongDisplayStyle)[]

/**
 * In characters, without the note that marks the cut.
 */
const longest = 1800

/** How songs look and print, so that a complaint about it can be seen again: what differs from a new device. */
export function describeDisplayAndPrint({ style, print, fonts, downloaded }: Looks): string {
  // Compares the descriptions, not the styles: a size of 16.54 reads as 16.5 and so equals it, and
  // a difference in a field that the description leaves out goes unmentioned.
  const changedBlocks = Object.entries(blocks).flatMap(([name, key]) => {
    const look = describeBlockStyle(style[key])
    return look === describeBlockStyle(defaultSongDisplayStyle[key]) ? [] : [`${name}: ${look}`]
  })
  // Any scale other than exactly 1 is listed, so 1.001 appears as `scale=1.00`.
  const display = [
    ...switches.filter((name) => !style[name]).map((name) => `${name}=false`),
    ...(style.scale === 1 ? [] : [`scale=${style.scale.toFixed(2)}`]),
  ]
  // A block without a family, or with a blank one, adds nothing here.
  const families = Object.values(blocks).flatMap((key) => style[key].fontFamily?.trim() || [])
  // The set keeps the order of first use: a title font comes before one that only the chorus has.
  const inUse = [...new Set(families)].map((name) => {
    const font = fonts.find((font) => font.name === name)
    // Such a name stays in the list, since a font that a style asks for and the app doesn't know
    // may explain a wrong look.
    if (!font) return `${name} (not in registry, unknown)`
    const source = downloaded.includes(name) ? 'downloaded' : 'bundled'
    return `${name} (${source}, ${Object.keys(font.faces).join('+')})`
  })
  // The line about defaults appears only if both lists are empty; a changed block or a single
  // switch removes it.
  const text = [
    '--- Display/Print ---',
    `Print: ${print.paperSize} ${print.printLandscape ? 'landscape' : 'portrait'} scale=${Math.round(print.scale * 100)}% columns=${print.columnCount} mono=${print.printMonochrome} diagrams=${print.chordDiagramPosition}`,
    ...(changedBlocks.length || display.length ? [] : ['Song styles and display options: all at defaults.']),
    ...(changedBlocks.length ? [`Song styles (non-default): ${changedBlocks.join('; ')}`] : []),
    ...(display.length ? [`Display (non-default): ${display.join(', ')}`] : []),
    ...(inUse.length ? [`Fonts in use: ${inUse.join('; ')}`] : []),
  ].join('\n')
  // The cut may fall inside a line. The note adds 14 characters, so the result has at most 1814.
  return text.length > longest ? `${text.slice(0, longest)}\n… (truncated)` : text
}

/** "Lato/16.5/bold/italic" */
const describeBlockStyle = ({ fontFamily, fontSize, bold, italic }: SongBlockStyle): string =>
  [
    fontFamily ?? 'theme',
    Number.isInteger(fontSize) ? fontSize : fontSize.toFixed(1),
    ...(bold ? ['bold'] : []),
    ...(italic ? ['italic'] : []),
  ].join('/')
