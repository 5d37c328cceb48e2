/*
 * Defines the options for printing a song or a book, and how they are read from JSON, written,
 * copied and compared. The form built with defineJsonRecord is the centre: the option type, the
 * defaults and the exported functions all derive from it. Its field readers fall back to usable
 * values and set aside stored values that they cannot represent. For a song inside a book,
 * overlaySongPrintOptions combines two sets of options, guided by the list of keys that a song may
 * decide.
 */
import { deepJsonEquals, encodeJson, isJsonObject, type JsonObject } from '../../state/model/json.ts'
import {
  integerField,
  nullableTextField,
  realField,
  textField,
  truthField,
} from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import {
  clampWithWarning,
  keepUnreadJsonValue,
  readLenientNum,
  readLenientTyped,
} from '../../state/model/lenientJsonReader.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { clamp } from '../../ui/model/clamp.ts'

// All three are stored by their place in the list.

export const chordDiagramPositions = [
  'off',
  'topOfLine',
  'topOfSong',
  'topOfPage',
  'bottomOfPage',
  'bottomOfSong',
  'leftOfPage',
  'rightOfPage',
  'leftOfFirstPage',
  'rightOfFirstPage',
] as const
export type ChordDiagramPosition = (typeof chordDiagramPositions)[number]

/**
 * New sizes belong at the end: 'letter' is stored as 1, and an entry put before it would turn
 * saved letter pages into another size.
 */
export const paperSizes = ['a4', 'letter', 'legal'] as const
export type PaperSize = (typeof paperSizes)[number]

export const bookOrders = ['setlist', 'alphabeticalByTitle', 'alphabeticalByArtist', 'groupedByKey'] as const
export type BookOrder = (typeof bookOrders)[number]

/**
 * Stores a choice as its index in the list. The fallback stands in both for a value that cannot be
 * read as an integer and for an index outside the list.
 */
export function choiceByIndex<const Member extends string>(
  members: readonly Member[],
  fallback: Member,
): JsonField<Member> {
  return {
    read: (reader, key) => {
      const index = readLenientTyped(reader, key, 'integer')
      const member = index === null ? fallback : members[index]
      // An index without a member, such as 7 among three paper sizes, may come from a longer list,
      // so the stored value is kept while the fallback is used.
      if (member === undefined) keepUnreadJsonValue(reader, key)
      return member ?? fallback
    },
    write: (member) => members.indexOf(member),
  }
}

/** Margins are set in half points, up to 80. */
export const roundToHalfPoint = (value: number): number => Math.round(clamp(value, 0, 80) * 2) / 2

/**
 * A stored 12.3 is read as 12.5 and a stored 100 as 80. Where rounding or clamping changed the
 * number, the stored one is kept too.
 */
const insetField: JsonField<number> = {
  read: (reader, key) => {
    const value = readLenientNum(reader, key) ?? 0
    const rounded = roundToHalfPoint(value)
    if (rounded !== value) keepUnreadJsonValue(reader, key)
    return rounded
  },
  write: (value) => value,
}

/**
 * One range for both scales, so the product worked out for older charts ends within the same
 * limits as a size read directly.
 */
const diagramScales = { minimum: 0.2, maximum: 3 }
const diagramScaleField = realField(1, diagramScales)

/** Before "chartScaleV" was written, the size of the chart counted in that of the diagrams above the lines. */
const chartScaleField: JsonField<number> = {
  read: (reader, key) => {
    const { minimum, maximum } = diagramScales
    const value = readLenientNum(reader, key) ?? 1
    // Looks at the source itself, because the form's own chartScaleV field reads as 2 whatever is
    // stored. Any safe integer marks a size that stands alone and must not be multiplied again.
    if (Number.isSafeInteger(reader.source.get('chartScaleV')))
      return clampWithWarning(value, minimum, maximum, key, reader)
    // In older options a chart of 1.5 with diagrams of 1.2 becomes 1.8, and 2 with 2 is cut from 4
    // to 3. The diagram scale is clamped before the product, as its own field has the same limits.
    const ofDiagrams = clamp(readLenientNum(reader, 'chordDiagramScale') ?? 1, minimum, maximum)
    return clamp(value * ofDiagrams, minimum, maximum)
  },
  write: (value) => value,
}

/**
 * Writing chartScaleV as 2 goes together with chartScaleField: without the mark, the next reading
 * would multiply the chart's size by that of the diagrams once more.
 */
const form = defineJsonRecord({
  showTitle: truthField(true),
  showArtist: truthField(true),
  showKeyCapo: truthField(true),
  showMeta: truthField(true),
  showHeaderSeparator: truthField(true),
  showSectionHeaders: truthField(true),
  showChords: truthField(true),
  showLyrics: truthField(true),
  printMonochrome: truthField(false),
  showChordDiagramFrame: truthField(true),
  chordDiagramPosition: choiceByIndex(chordDiagramPositions, 'off'),
  showHeaderFooter: truthField(false),
  headerText: textField(''),
  footerText: textField(''),
  columnCount: integerField(1, { minimum: 1, maximum: 4 }),
  scale: realField(1, { minimum: 0.2, maximum: 2 }),
  chordDiagramScale: diagramScaleField,
  chordChartScale: chartScaleField,
  chartScaleV: { read: () => 2, write: () => 2 } satisfies JsonField<number>,
  paperSize: choiceByIndex(paperSizes, 'a4'),
  printLandscape: truthField(false),
  borderInsetLeft: insetField,
  borderInsetRight: insetField,
  borderInsetTop: insetField,
  borderInsetBottom: insetField,
  includeCoverPage: truthField(true),
  coverTitle: nullableTextField,
  coverSubtitle: nullableTextField,
  coverIncludeEventInfo: truthField(true),
  includeTableOfContents: truthField(true),
  tocShowArtist: truthField(true),
  tocShowKey: truthField(false),
  tocDottedLeader: truthField(true),
  tocLinked: truthField(true),
  tocColumnCount: integerField(1, { minimum: 1, maximum: 2 }),
  includeAlphabeticalIndex: truthField(false),
  songOrder: choiceByIndex(bookOrders, 'setlist'),
  newPagePerSong: truthField(true),
  evenPageRule: truthField(false),
})

/** How a song or a book is printed. */
export type PrintExportOptions = ReturnType<typeof form.read>

/**
 * Callers can change neither the version mark of the chart scale nor the JSON that is carried
 * along unread.
 */
export type PrintOptionChanges = Partial<
  Omit<PrintExportOptions, 'chartScaleV' | 'extraJsonKeys' | 'preservedJsonFields'>
>

export const printExportOptionsFromJson = form.read
export const printExportOptionsToJson = form.write
/**
 * Reading an empty map makes each field supply its own default, so there is no second list of
 * defaults to keep in step.
 */
export const defaultPrintOptions = form.read(new Map())

export const copyPrintExportOptions = (
  options: PrintExportOptions,
  changes: PrintOptionChanges,
): PrintExportOptions => form.copy(options, changes)

/** Whatever the text is, there are options to print with. */
export function parsePrintExportOptions(text: string): PrintExportOptions {
  // JSON that is not an object, such as a bare number, gives the shared default options.
  const json = parseJson(text)
  return isJsonObject(json) ? form.read(json) : defaultPrintOptions
}

export const encodePrintExportOptions = (options: PrintExportOptions): string =>
  encodeJson(form.write(options))

/**
 * Compares what would be stored, so options that were read separately can still count as the same.
 */
export const samePrintOptions = (one: PrintExportOptions, other: PrintExportOptions): boolean =>
  one === other || deepJsonEquals(form.write(one), form.write(other))

/** What a song in a book may decide for itself. */
const songLevelKeys = [
  'showTitle',
  'showArtist',
  'showKeyCapo',
  'showMeta',
  'showHeaderSeparator',
  'showSectionHeaders',
  'showChords',
  'showLyrics',
  'printMonochrome',
  'showChordDiagramFrame',
  'chordDiagramPosition',
  'columnCount',
  'scale',
  'chordDiagramScale',
  'chordChartScale',
  'borderInsetLeft',
  'borderInsetRight',
  'borderInsetTop',
  'borderInsetBottom',
] as const satisfies readonly (keyof PrintOptionChanges)[]

/** What only a book has. No song looks otherwise for it. */
export const bookLevelKeys = [
  'includeCoverPage',
  'coverTitle',
  'coverSubtitle',
  'coverIncludeEventInfo',
  'includeTableOfContents',
  'tocShowArtist',
  'tocShowKey',
  'tocDottedLeader',
  'tocLinked',
  'tocColumnCount',
  'includeAlphabeticalIndex',
  'songOrder',
  'newPagePerSong',
  'evenPageRule',
] as const satisfies readonly (keyof PrintOptionChanges)[]

/** The options of a song in a book: its own ones where a song may decide, those of the book for the rest. */
export function overlaySongPrintOptions(
  book: PrintExportOptions,
  own: PrintExportOptions | undefined,
): PrintExportOptions {
  if (!own) return book
  // The cast lets any string be looked up; the literal type of the list would accept its own
  // members alone.
  const isOfSong = (key: string) => (songLevelKeys as readonly string[]).includes(key)
  // A value set aside goes with the field it belongs to: that of scale comes from the song, that
  // of paperSize from the book.
  const kept = [
    ...book.preservedJsonFields.entries().filter(([key]) => !isOfSong(key)),
    ...own.preservedJsonFields.entries().filter(([key]) => isOfSong(key)),
  ]
  // Later entries win. With a book of scale 1 on A4 and a song of scale 1.5 on letter, the result
  // is 1.5 on A4. Among the extra keys the song's win over equal ones of the book.
  return {
    ...book,
    ...Object.fromEntries(songLevelKeys.map((key) => [key, own[key]])),
    extraJsonKeys: new Map([...book.extraJsonKeys, ...own.extraJsonKeys]) as JsonObject,
    preservedJsonFields: new Map(kept),
  }
}
