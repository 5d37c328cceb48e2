/** How a text field writes a value, and how it reads what a person typed. */
export type EntryRules<Value> = {
  readonly write: (value: Value) => string
  /** `undefined` when the text says nothing that the field understands. */
  readonly read: (text: string) => Value | undefined
  /** Leave a text that cannot be read in the field, marked as wrong, instead of putting the old one back. */
  readonly keepsUnreadable?: boolean
  /** Characters that cannot be typed here at all. */
  readonly rejects?: RegExp
}

/**
 * A text being edited. As long as it equals `settled`, nobody has changed it: it follows its value and has
 * nothing to commit. That is why Enter, the loss of focus and a tap outside together commit only once, and
 * why a rounded text that was merely looked at never overwrites the exact value behind it.
 */
export type Entry = { readonly text: string; readonly settled: string; readonly refused: boolean }

export function startEntry(text: string): Entry {
  return { text, settled: text, refused: false }
}

export function typeEntry(entry: Entry, text: string): Entry {
  return { ...entry, text, refused: false }
}

/** The value behind the field changed elsewhere: a text that is being typed survives that. */
export function followEntry(entry: Entry, settled: string): Entry {
  return entry.text === entry.settled ? startEntry(settled) : { ...entry, settled }
}

type CommittedEntry<Value> = { readonly entry: Entry; readonly value: Value | undefined }

/** `value` is `undefined` when there is nothing new to report. */
export function commitEntry<Value>(entry: Entry, rules: EntryRules<Value>): CommittedEntry<Value> {
  const unchanged = { entry: startEntry(entry.settled), value: undefined }
  if (entry.text === entry.settled) return unchanged
  const value = rules.read(entry.text)
  if (value === undefined)
    return rules.keepsUnreadable ? { entry: { ...entry, refused: true }, value } : unchanged
  const text = rules.write(value)
  // "11.5" is news though it shows as the "12" that stood there before.
  const isNews = text !== entry.settled || value !== rules.read(entry.settled)
  return isNews ? { entry: startEntry(text), value } : unchanged
}

/** What was typed so far, while somebody types on: their text stays as it is. */
export function keepEntry<Value>(entry: Entry, rules: EntryRules<Value>): CommittedEntry<Value> {
  const { entry: committed, value } = commitEntry(entry, rules)
  return { entry: value === undefined ? entry : { ...entry, settled: committed.settled }, value }
}
