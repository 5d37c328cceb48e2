import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import type { SyncChangeLog } from './tables/syncChangeLogs.ts'

/**
 * The key in the payload of a change under which the text stands that the edit started from: the push needs it to
 * merge what another device wrote meanwhile.
 */
const markerKey = '__text_base'

/** Undefined when the payload has no marker; null when the song had no text. */
export function readTextBaseMarker(payload: string): string | null | undefined {
  const columns = parseJson(payload)
  if (!isJsonObject(columns) || !columns.has(markerKey)) return undefined
  const text = columns.get(markerKey)
  return typeof text === 'string' ? text : null
}

/** Undefined removes the marker. A payload that is no object stays as it is. */
export function setTextBaseMarker(payload: string, baseText: string | null | undefined): string {
  const columns = parseJson(payload)
  if (!isJsonObject(columns)) return payload
  const marked = new Map(columns)
  if (baseText === undefined) marked.delete(markerKey)
  else marked.set(markerKey, baseText)
  return encodeJson(marked)
}

/** Whether a change in the outbox edits a song's text in a way that can be merged with what another device wrote. */
export const isSongChordProTextUpdate = ({
  targetTable,
  operation,
  changedFields,
  payload,
}: Pick<SyncChangeLog, 'targetTable' | 'operation' | 'changedFields' | 'payload'>): boolean =>
  targetTable === 'songs' &&
  operation === 'update' &&
  Boolean(changedFields?.includes('"chordpro_text"')) &&
  readTextBaseMarker(payload) !== undefined
