import { isJsonObject, type JsonObject } from '../../state/model/json.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { keepUnreadJsonValue, readLenientTyped } from '../../state/model/lenientJsonReader.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import {
  defaultPrintOptions,
  type PrintExportOptions,
  printExportOptionsFromJson,
  printExportOptionsToJson,
} from './printExportOptions.ts'

/** Whether a saved layout is for single songs or for the books of setlists. */
export const printLayoutKinds = ['song', 'setlist'] as const
export type PrintLayoutKind = (typeof printLayoutKinds)[number]

const kindField: JsonField<PrintLayoutKind> = {
  read: (reader, key) => {
    const name = readLenientTyped(reader, key, 'text')
    const kind = printLayoutKinds.find((kind) => kind === name)
    if (!kind && name !== null) keepUnreadJsonValue(reader, key)
    return kind ?? 'song'
  },
  write: (kind) => kind,
}

export const printOptionsField: JsonField<PrintExportOptions> = {
  read: (reader, key) => {
    const source = readLenientTyped(reader, key, 'object')
    return source ? printExportOptionsFromJson(source) : defaultPrintOptions
  },
  write: printExportOptionsToJson,
}

const form = defineJsonRecord({ kind: kindField, settings: printOptionsField })

/** What a saved layout keeps beside its name. */
type PrintLayoutSettings = ReturnType<typeof form.read>

export const printLayoutSettingsToJson = form.write

export function parsePrintLayoutSettings(text: string): PrintLayoutSettings {
  const json = parseJson(text)
  const source: JsonObject = isJsonObject(json) ? json : new Map()
  // Older layouts are nothing but options, for songs.
  return form.read(source.has('kind') ? source : new Map([['settings', source]]))
}

/** Other options in the same layout. What this build does not know of either stays. */
export const withPrintOptions = (
  layout: PrintLayoutSettings,
  kind: PrintLayoutKind,
  settings: PrintExportOptions,
): PrintLayoutSettings =>
  form.copy(layout, {
    kind,
    settings: {
      ...settings,
      extraJsonKeys: new Map([...layout.settings.extraJsonKeys, ...settings.extraJsonKeys]),
    },
  })
