import type { EntryRules } from './entry.ts'

const keyPattern = /^[A-G][#b]?(m|min|maj|minor|major)?$/

/** "c♯m " becomes "C#m"; `null` when the text is not a key. */
export function normalizeKeyText(text: string): string | null {
  const trimmed = text.trim()
  // Musicians write a lone capital M for major: small, it would turn the key into its minor.
  const written = trimmed.slice(1).replace(/^([#♯bB♭]?)M$/, '$1')
  const rest = written.toLowerCase().replaceAll('♯', '#').replaceAll('♭', 'b')
  const key = trimmed.charAt(0).toUpperCase() + rest
  return keyPattern.test(key) ? key : null
}

/** An emptied field says that the song has no key. A text that is not a key stays, so that it can be mended. */
export const musicalKeyEntry: EntryRules<string | null> = {
  write: (key) => key ?? '',
  read: (text) => (text.trim() === '' ? null : (normalizeKeyText(text) ?? undefined)),
  keepsUnreadable: true,
}
