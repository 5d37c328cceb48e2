import { strictRecord } from './strictRecord.ts'

const readParts = strictRecord({
  entries: (value) => (Array.isArray(value) ? value : []),
  declined: (value) => value,
})

/** What an index holds, without the entries that cannot be read. Of a damaged one nothing is left. */
export function readIndex<Entry>(text: string | undefined, readEntry: (value: unknown) => Entry) {
  const entries: Entry[] = []
  try {
    const parts = readParts(JSON.parse(text ?? '{}'))
    for (const entry of parts.entries) {
      try {
        entries.push(readEntry(entry))
      } catch {
        // The others are good without it.
      }
    }
    return { entries, declined: parts.declined }
  } catch {
    return { entries, declined: undefined }
  }
}
