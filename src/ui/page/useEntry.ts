import { useRef, useState } from 'react'
import {
  commitEntry,
  type Entry,
  type EntryRules,
  followEntry,
  keepEntry,
  startEntry,
  typeEntry,
} from '../model/entry.ts'

/**
 * A text that becomes a value when the person is done with it. A form that goes on to another record gives its
 * fields another `key`, so that nothing typed for the old one reaches the new one.
 */
export function useEntry<Value>(value: Value, rules: EntryRules<Value>, onCommit: (value: Value) => void) {
  const settled = rules.write(value)
  const [entry, setEntry] = useState(() => startEntry(settled))
  const [followed, setFollowed] = useState(settled)
  // Enter may take the focus away: both commit before the field is drawn again, and must see the same entry.
  const latest = useRef(entry)
  latest.current = entry

  const change = (next: Entry) => {
    latest.current = next
    setEntry(next)
  }

  if (followed !== settled) {
    setFollowed(settled)
    change(followEntry(entry, settled))
  }

  const finish = (ending: typeof commitEntry) => {
    const { entry, value } = ending(latest.current, rules)
    change(entry)
    if (value !== undefined) onCommit(value)
  }

  return {
    text: entry.text,
    refused: entry.refused,
    type: (text: string) =>
      change(typeEntry(latest.current, rules.rejects ? text.replace(rules.rejects, '') : text)),
    commit: () => finish(commitEntry),
    /** Reports what was typed so far and leaves the text to whoever types on. */
    keep: () => finish(keepEntry),
  }
}
