import type { JsonObject } from '../../state/model/json.ts'
import { nullableTextField, optionalColorField, realField, truthField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { readLenientTyped } from '../../state/model/lenientJsonReader.ts'

interface BlockKind {
  /** In points. */
  readonly fontSize: number
  readonly bold?: boolean
  readonly italic?: boolean
}

function blockStyleForm({ fontSize, bold = false, italic = false }: BlockKind) {
  return defineJsonRecord({
    fontFamily: nullableTextField,
    fontSize: realField(fontSize),
    bold: truthField(bold),
    italic: truthField(italic),
    color: optionalColorField,
    barColor: optionalColorField,
    lineHeight: realField(1, { leftOut: 1 }),
  })
}

const anyBlockStyle = blockStyleForm({ fontSize: 16 })

/** How the text of one kind of block looks. */
export type SongBlockStyle = ReturnType<typeof anyBlockStyle.read>

export const songBlockStyleToJson = anyBlockStyle.write

/** What the JSON does not say comes from the kind, but never the font family: without one the theme decides. */
export function songBlockStyleFromJson(source: JsonObject, kind: SongBlockStyle): SongBlockStyle {
  return blockStyleForm(kind).read(source)
}

export function copySongBlockStyleWith(
  style: SongBlockStyle,
  changes: Partial<Omit<SongBlockStyle, 'extraJsonKeys'>>,
): SongBlockStyle {
  return anyBlockStyle.copy(style, changes)
}

export function blockStyleField(kind: BlockKind, fontFamily?: string): JsonField<SongBlockStyle> {
  const form = blockStyleForm(kind)
  const preset = form.copy(form.read(new Map()), { fontFamily })
  return {
    read: (reader, key) => {
      const source = readLenientTyped(reader, key, 'object')
      return source ? form.read(source) : preset
    },
    write: songBlockStyleToJson,
  }
}
