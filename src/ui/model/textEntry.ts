import type { EntryRules } from './entry.ts'

/** Any text, without the spaces around it. */
export const textEntry: EntryRules<string> = {
  write: (text) => text,
  read: (text) => text.trim(),
}

/** A text that must be there: an emptied field takes the old one back. */
export const neededTextEntry: EntryRules<string> = {
  write: (text) => text,
  read: (text) => text.trim() || undefined,
}

/** A text to the last space. */
export const exactTextEntry: EntryRules<string> = {
  write: (text) => text,
  read: (text) => text,
}
