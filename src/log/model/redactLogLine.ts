import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

const email = /[A-Za-z0-9._%+-]+@[A-Za-z0-9-]+(?:\.[A-Za-z0-9-]+)*\.[A-Za-z]{2,}/g
const fieldValue = /TextEditingValue\(text: ┤[\s\S]*?├/g
const addressWithQuery = /\b([a-z][a-z0-9+.-]*:\/*[^\s?#"'()]*)[?#][^\s"')]*/gi
const namedSecret =
  /\b((?:access_?|refresh_?)?token|password|passphrase|secret|api_?key|authorization|ticket)(["']?\s*[:=]\s*["']?(?:Bearer )?)[^\s"',}]{8,}/gi
const homeOfSomebody = /(\/home\/|\/Users\/|[A-Za-z]:\\Users\\)[^/\\\s:"')]+/g
const longWord = /[\w+=-]{24,}(?:\.\w+)*/g
const id = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/gi

/**
 * Support reads the log, and so may others on its way there. Whatever is written, these never stay in it: the addresses
 * of people, what was typed into a field, keys, tokens and codes, and the name by which the computer knows its user.
 */
export function redactLogLine(line: string, homeFolder?: string): string {
  let clean = line
  if (clean.includes('@')) clean = clean.replace(email, emailToken)
  if (clean.includes('TextEditingValue('))
    clean = clean.replace(fieldValue, 'TextEditingValue(text: ┤<redacted>├')
  if (/[?#]/.test(clean)) clean = clean.replace(addressWithQuery, '$1?<redacted>')
  clean = clean.replace(namedSecret, '$1$2<redacted>')
  if (homeFolder && homeFolder.length > 1) clean = clean.replaceAll(homeFolder, '~')
  return clean
    .replace(homeOfSomebody, '~')
    .replace(longWord, (word) => (isSecret(word) ? '<redacted>' : word))
}

/** The same for the same address, whatever its letter case. */
const emailToken = (address: string): string =>
  `<email:${bytesToHex(sha256(utf8ToBytes(address.toLowerCase()))).slice(0, 8)}>`

/** Keys look like chance: long, of all kinds of characters. So do the files that a page is built of. */
function isSecret(word: string): boolean {
  if (/\.(?:m?[jt]sx?|css|html)$/.test(word)) return false
  const rest = word.replace(id, '')
  return (
    /[0-9a-f]{32,}/i.test(rest) ||
    (rest.length >= 24 && /\d/.test(rest) && /[a-z]/.test(rest) && /[A-Z]/.test(rest))
  )
}
