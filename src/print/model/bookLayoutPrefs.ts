import { deepJsonEquals, encodeJson, isJsonObject, type JsonValue } from '../../state/model/json.ts'
import { optionalTextField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { keepUnreadNestedJsonValue, readLenientTyped } from '../../state/model/lenientJsonReader.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import {
  overlaySongPrintOptions,
  type PrintExportOptions,
  printExportOptionsFromJson,
  printExportOptionsToJson,
  samePrintOptions,
} from './printExportOptions.ts'
import { printOptionsField } from './printLayout.ts'

const optionalOptionsField: JsonField<PrintExportOptions | null> = {
  read: (reader, key) => {
    const source = readLenientTyped(reader, key, 'object')
    return source && printExportOptionsFromJson(source)
  },
  write: (options) => (options ? printExportOptionsToJson(options) : undefined),
}

/** Values by the id of the setlist's entry. */
function byEntry<Value>(
  readValue: (value: JsonValue) => Value | undefined,
  writeValue: (value: Value) => JsonValue,
  isAlwaysWritten: boolean,
): JsonField<ReadonlyMap<string, Value>> {
  return {
    read: (reader, key) => {
      const values = new Map<string, Value>()
      for (const [id, entry] of readLenientTyped(reader, key, 'object') ?? []) {
        const value = readValue(entry)
        if (value === undefined) keepUnreadNestedJsonValue(reader, key, id, entry)
        else values.set(id, value)
      }
      return values
    },
    write: (values) =>
      values.size > 0 || isAlwaysWritten
        ? new Map(values.entries().map(([id, value]) => [id, writeValue(value)]))
        : undefined,
  }
}

/** A saved layout as it was when it was chosen: its name shows only while the options are still the same. */
const chosenForm = defineJsonRecord({ name: optionalTextField, settings: optionalOptionsField })

const form = defineJsonRecord({
  book: printOptionsField,
  perSong: byEntry(
    (value) => (isJsonObject(value) ? printExportOptionsFromJson(value) : undefined),
    printExportOptionsToJson,
    true,
  ),
  activeBookLayoutName: optionalTextField,
  activeBookLayoutSettings: optionalOptionsField,
  perSongActiveLayout: byEntry(
    (value) => {
      const chosen = isJsonObject(value) ? chosenForm.read(value) : undefined
      return chosen?.name && chosen.settings ? chosen : undefined
    },
    chosenForm.write,
    false,
  ),
})

/** How a setlist is printed as a book: the book's own options, and those of songs that want others. */
export type BookLayoutPrefs = ReturnType<typeof form.read>

export const newBookLayoutPrefs = (book: PrintExportOptions): BookLayoutPrefs => ({
  ...form.read(new Map()),
  book,
})

export function parseBookLayoutPrefs(text: string): BookLayoutPrefs {
  const json = parseJson(text)
  return form.read(isJsonObject(json) ? json : new Map())
}

export const encodeBookLayoutPrefs = (layout: BookLayoutPrefs): string => encodeJson(form.write(layout))

export const sameBookLayoutPrefs = (one: BookLayoutPrefs, other: BookLayoutPrefs): boolean =>
  deepJsonEquals(form.write(one), form.write(other))

/** The options that a song of the book is printed with. */
export const effectiveSongPrintOptions = (
  { book, perSong }: BookLayoutPrefs,
  entryId: string,
): PrintExportOptions => overlaySongPrintOptions(book, perSong.get(entryId))

/** Null takes the song's own options away: it follows the book again. */
export const setPerSongOptions = (
  layout: BookLayoutPrefs,
  entryId: string,
  options: PrintExportOptions | null,
): BookLayoutPrefs => withEntry(layout, 'perSong', entryId, options)

/** The song's own options come from a saved layout, or what it has is now that layout. */
export function setPerSongActiveLayout(
  layout: BookLayoutPrefs,
  entryId: string,
  name: string | null,
  options?: PrintExportOptions,
): BookLayoutPrefs {
  const next = options ? setPerSongOptions(layout, entryId, options) : layout
  const settings = effectiveSongPrintOptions(next, entryId)
  const chosen = name === null ? null : { ...chosenForm.read(new Map()), name, settings }
  return withEntry(next, 'perSongActiveLayout', entryId, chosen)
}

export function setBookLayoutPreset(
  layout: BookLayoutPrefs,
  name: string | null,
  book: PrintExportOptions = layout.book,
): BookLayoutPrefs {
  const settings = name === null ? null : book
  return form.copy(layout, { book, activeBookLayoutName: name, activeBookLayoutSettings: settings })
}

export const setBookPrintOptions = (layout: BookLayoutPrefs, book: PrintExportOptions): BookLayoutPrefs =>
  form.copy(layout, { book })

export const clearAllPerSongOptions = (layout: BookLayoutPrefs): BookLayoutPrefs => ({
  ...layout,
  perSong: new Map(),
  preservedJsonFields: new Map(layout.preservedJsonFields.entries().filter(([key]) => key !== 'perSong')),
})

/** The name to show for the book, or for one of its songs: none after the first change by hand. */
export function chosenLayoutName(layout: BookLayoutPrefs, entryId?: string): string | null {
  if (entryId === undefined) {
    const { activeBookLayoutName: name, activeBookLayoutSettings: settings, book } = layout
    return name !== null && settings && samePrintOptions(settings, book) ? name : null
  }
  const chosen = layout.perSongActiveLayout.get(entryId)
  const isSame =
    chosen?.settings && samePrintOptions(chosen.settings, effectiveSongPrintOptions(layout, entryId))
  return isSame ? chosen.name : null
}

/** What could not be read of an entry goes with its value, or it would come back. */
function withEntry<Name extends 'perSong' | 'perSongActiveLayout'>(
  layout: BookLayoutPrefs,
  name: Name,
  id: string,
  value: BookLayoutPrefs[Name] extends ReadonlyMap<string, infer Value> ? Value | null : never,
): BookLayoutPrefs {
  const entries = new Map<string, unknown>(layout[name])
  if (value === null) entries.delete(id)
  else entries.set(id, value)
  const preserved = new Map(layout.preservedJsonFields)
  const unread = preserved.get(name)
  if (unread?.kind === 'entries' && unread.raw.has(id)) {
    preserved.set(name, { ...unread, raw: new Map(unread.raw.entries().filter(([key]) => key !== id)) })
  }
  return { ...layout, [name]: entries, preservedJsonFields: preserved }
}
