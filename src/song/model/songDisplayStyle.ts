import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import {
  integerField,
  nullableTextField,
  optionalColorField,
  optionalTextField,
  realField,
  textField,
  truthField,
} from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import {
  keepUnreadJsonValue,
  keepUnreadNestedJsonValue,
  readLenientTyped,
} from '../../state/model/lenientJsonReader.ts'
import {
  blockStyleField,
  type SongBlockStyle,
  songBlockStyleFromJson,
  songBlockStyleToJson,
} from './songBlockStyle.ts'

/** Where the chord diagrams of a song stand. */
const chordChartPositions = ['off', 'topOfEachLine', 'top', 'rightSide', 'leftSide'] as const
type ChordChartPosition = (typeof chordChartPositions)[number]

const chordChartPositionField: JsonField<ChordChartPosition> = {
  read: (reader, key) => {
    const name = readLenientTyped(reader, key, 'text')
    const position = chordChartPositions.find((position) => position === name)
    if (position) return position
    if (name !== null) keepUnreadJsonValue(reader, key)
    return reader.source.get('showChordCharts') === true ? 'topOfEachLine' : 'off'
  },
  write: (position) => position,
}

const customBlockStyle = blockStyleField({ fontSize: 16 })

const customBlockStylesField: JsonField<ReadonlyMap<string, SongBlockStyle>> = {
  read: (reader, key) => {
    const styles = new Map<string, SongBlockStyle>()
    const kind = customBlockStyle.read(reader, 'customBlockStyle')
    for (const [name, style] of readLenientTyped(reader, key, 'object') ?? []) {
      if (isJsonObject(style)) styles.set(name, songBlockStyleFromJson(style, kind))
      else keepUnreadNestedJsonValue(reader, key, name, style)
    }
    return styles
  },
  write: (styles) =>
    styles.size > 0
      ? new Map(styles.entries().map(([name, style]) => [name, songBlockStyleToJson(style)]))
      : undefined,
}

const fingeringAssignmentsField: JsonField<ReadonlyMap<string, string>> = {
  read: (reader, key) => {
    const assignments = new Map<string, string>()
    for (const [chord, fingering] of readLenientTyped(reader, key, 'object') ?? []) {
      if (typeof fingering === 'string') assignments.set(chord, fingering)
      else keepUnreadNestedJsonValue(reader, key, chord, fingering)
    }
    return assignments
  },
  write: (assignments) => assignments,
}

const fingeringAssignmentsScopedField: JsonField<boolean> = {
  read: (reader, key) => readLenientTyped(reader, key, 'truth') ?? (reader.source.get(key) ?? null) !== null,
  write: (scoped) => scoped,
}

const form = defineJsonRecord(
  {
    scale: realField(1),
    lineSpacing: realField(1.4),
    chordSpacing: realField(1.4),
    chordSymbolStyle: blockStyleField({ fontSize: 15, bold: true }),
    verseStyle: blockStyleField({ fontSize: 16 }),
    chorusStyle: blockStyleField({ fontSize: 16, italic: true }),
    preChorusStyle: blockStyleField({ fontSize: 15, italic: true }),
    bridgeStyle: blockStyleField({ fontSize: 16 }),
    tabStyle: blockStyleField({ fontSize: 13 }, 'Source Code Pro'),
    commentStyle: blockStyleField({ fontSize: 14, italic: true }),
    customBlockStyle,
    introStyle: blockStyleField({ fontSize: 16 }),
    outroStyle: blockStyleField({ fontSize: 16 }),
    lyricsStyle: blockStyleField({ fontSize: 16 }),
    /** By the name of the custom block. */
    customBlockStyles: customBlockStylesField,
    titleStyle: blockStyleField({ fontSize: 22, bold: true }),
    metadataStyle: blockStyleField({ fontSize: 14, italic: true }),
    keyCapoStyle: blockStyleField({ fontSize: 12 }),
    showTitleBlock: truthField(true),
    showAuthorBlock: truthField(true),
    showKeyBlock: truthField(true),
    showSectionBars: truthField(true),
    showSectionLabels: truthField(true),
    showChords: truthField(true),
    showComments: truthField(true),
    showLyrics: truthField(true),
    showTabs: truthField(true),
    showGrid: truthField(true),
    preChorusInset: realField(0),
    chorusInset: realField(0),
    bridgeInset: realField(0),
    customBlockInset: realField(0),
    chordSymbolScale: realField(1),
    chordDiagramScale: realField(1),
    chordGridScale: realField(1),
    inlineChordDirectiveScale: realField(1),
    chordDiagramFontScale: realField(0),
    chordDiagramNameStyle: blockStyleField({ fontSize: 14, bold: true }),
    sectionLabelStyle: blockStyleField({ fontSize: 11, bold: true }),
    // A colour ending in Dark is used under a dark theme.
    chordDiagramLineColor: optionalColorField,
    chordDiagramLineColorDark: optionalColorField,
    chordDiagramBackgroundColor: optionalColorField,
    chordDiagramBackgroundColorDark: optionalColorField,
    chordDiagramDotColor: optionalColorField,
    chordDiagramDotColorDark: optionalColorField,
    chordDiagramDotsMatchLines: truthField(false, { leftOut: false }),
    chordDiagramRootColor: optionalColorField,
    chordDiagramRootColorDark: optionalColorField,
    chordDiagramBassColor: optionalColorField,
    chordDiagramBassColorDark: optionalColorField,
    chordDiagramShowFrame: truthField(true),
    instrument: textField('guitar'),
    tuningId: textField('guitar_standard'),
    showMajorSymbol: truthField(true),
    showMinorSymbol: truthField(true),
    showSeventhSuffix: truthField(true),
    useFlatNotation: truthField(false),
    showBassNote: truthField(true),
    capo: integerField(0),
    /** The id of the fingering chosen for an occurrence of a chord. */
    chordFingeringAssignments: fingeringAssignmentsField,
    chordFingeringAssignmentsScoped: fingeringAssignmentsScopedField,
    chordChartPosition: chordChartPositionField,
    chordSymbolFontFamily: nullableTextField,
    theaterLeftMargin: realField(0, { leftOut: 0 }),
    theaterLayoutId: optionalTextField,
    /** For a saved layout: its instrument and tuning are applied with it. */
    layoutIncludesMusical: truthField(false, { leftOut: false }),
  },
  ['showChordCharts'],
)

/** How one song looks. Songs and display layouts store it as JSON; it crosses to the page in that form too. */
export type SongDisplayStyle = ReturnType<typeof form.read>

export const songDisplayStyleFromJson = form.read

export const defaultSongDisplayStyle = form.copy(form.read(new Map()), {
  chordSpacing: 0.7,
  chordFingeringAssignmentsScoped: true,
})

export function encodeSongStyleJson(style: SongDisplayStyle): string {
  return encodeJson(form.write(style))
}

/** Null clears a colour or the theater layout. */
export function copySongDisplayStyle(
  style: SongDisplayStyle,
  changes: Partial<Omit<SongDisplayStyle, 'chordSymbolScale' | 'chordGridScale' | 'chordSymbolFontFamily'>>,
): SongDisplayStyle {
  return form.copy(style, changes)
}
