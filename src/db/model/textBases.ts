import { encodeJson, isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import type { SyncChangeLog } from './tables/syncChangeLogs.ts'

/**
 * The texts that the server can hold without anybody else having written: first the one that an edit of a song started
 * from, then those that were sent, as the answer may have got lost. `null` stands for a song without a text.
 */
export type TextBases = readonly [first: string | null, ...sent: (string | null)[]]

const key = '__text_base'

const textOrNull = (value: unknown) => (typeof value === 'string' ? value : null)

/** Undefined when the payload of a change names none. */
export function readTextBases(payload: string): TextBases | undefined {
  const columns = parseJson(payload)
  if (!isJsonObject(columns) || !columns.has(key)) return undefined
  const bases = columns.get(key)
  const [first, ...sent] = Array.isArray(bases) ? bases.map(textOrNull) : [textOrNull(bases)]
  return [first ?? null, ...sent]
}

/** Undefined removes them. A payload that is no object stays as it is. */
export function writeTextBases(payload: string, bases: TextBases | undefined): string {
  const columns = parseJson(payload)
  if (!isJsonObject(columns)) return payload
  const changed = new Map(columns)
  // Earlier versions know a single one.
  if (bases) changed.set(key, bases.length === 1 ? bases[0] : [...bases])
  else changed.delete(key)
  return encodeJson(changed)
}

/** Of several edits of one text, oldest first: what the first one started from, and all that was sent. */
export function mergeTextBases(edits: readonly (TextBases | undefined)[]): TextBases | undefined {
  const [first, ...later] = edits
  return first && [first[0], ...new Set([first, ...later].flatMap((bases) => bases?.slice(1) ?? []))]
}

/** Whether a change in the outbox edits the text of a song, which has to meet the one on the server. */
export const isSongTextEdit = ({
  targetTable,
  operation,
  changedFields,
}: Pick<SyncChangeLog, 'targetTable' | 'operation' | 'changedFields'>): boolean =>
  targetTable === 'songs' && operation === 'update' && Boolean(changedFields?.includes('"chordpro_text"'))
