/** What an entry of the outbox says, by column name. One that an earlier version has damaged says nothing. */
export function readPayload(payload: string): Readonly<Record<string, unknown>> {
  try {
    return Object(JSON.parse(payload))
  } catch {
    return {}
  }
}

/** The texts in a list; none in anything else. */
export const textsIn = (list: unknown): string[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'string') : []

/** The names in the column `changed_fields`. */
export const readChangedFields = (changedFields: string | null): string[] =>
  textsIn(readPayload(changedFields ?? ''))
