/*
 * Defines what a printed run sheet shows and at which scale, as a JSON record with a default for
 * each field. Parsing, encoding and copying all go through the same form, so a new option needs no
 * more than a new entry there.
 */
import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import { realField, truthField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord } from '../../state/model/jsonRecord.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { choiceByIndex } from './printExportOptions.ts'

/** How the songs are counted. Stored by their place in the list. */
const positionStyles = ['number', 'bullet'] as const

export const runSheetScales = { minimum: 0.5, maximum: 2 }

/**
 * positionStyle is stored as an index: 0 for 'number', 1 for 'bullet'. Reordering that list would
 * change saved sheets.
 */
const form = defineJsonRecord({
  scale: realField(1, runSheetScales),
  positionStyle: choiceByIndex(positionStyles, 'number'),
  showDescription: truthField(true),
  showBandName: truthField(true),
  showEventDate: truthField(true),
  showEventLocation: truthField(true),
  showStickyNotes: truthField(true),
  showElementNotes: truthField(true),
  showPlaytime: truthField(true),
  showKey: truthField(true),
  showArtist: truthField(true),
  artistOnSecondLine: truthField(true),
})

/** What stands on a run sheet. */
export type SetlistPrintOptions = ReturnType<typeof form.read>

export function parseSetlistPrintOptions(text: string): SetlistPrintOptions {
  const json = parseJson(text)
  // Text that holds no JSON object is read as an empty map, which leaves every field at its
  // default.
  return form.read(isJsonObject(json) ? json : new Map())
}

export const encodeSetlistPrintOptions = (options: SetlistPrintOptions): string =>
  encodeJson(form.write(options))

export const copySetlistPrintOptions = form.copy
