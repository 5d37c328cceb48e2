import {
  directiveValue,
  fieldDirectiveNames,
  findFieldDirective,
  findFieldDirectives,
  withoutFieldDirective,
} from './fieldDirective.ts'
import { isBelowSongBody, splitHeaderFieldDirectives } from './songHeader.ts'

interface Options {
  /** A new directive goes below the song, not above it. */
  readonly atEnd?: boolean
  /** A directive that the text holds already stays as it is. */
  readonly keepExisting?: boolean
}

/** Sets a directive that has one value. Null or a blank value removes it. */
export function writeChordProMetaDirective(
  text: string,
  name: string,
  newValue: string | null,
  { atEnd = false, keepExisting = false }: Options = {},
): string {
  const value = directiveValue(newValue ?? '')
  const existing = findFieldDirective(text, name)
  if (existing && value && keepExisting) return text

  // Songs change key, tempo and time on their way: only the first of these speaks for the whole song.
  if (name === 'key' || name === 'tempo' || name === 'time') {
    const removed = existing ? withoutFieldDirective(text, existing) : text
    if (!value) return removed
    const directive = `{${name}: ${value}}`
    if (!existing) return insertMetaDirective(text, directive, atEnd)
    // Below another one it would no longer be the first.
    const movable = atEnd && !isBelowSongBody(text, existing.start) && !findFieldDirective(removed, name)
    if (movable) return insertMetaDirective(removed, directive, atEnd)
    return text.slice(0, existing.start) + directive + text.slice(existing.end)
  }

  const stated = [...findFieldDirectives(text, name)]
  const spellings = new Set(stated.map(({ spelling }) => spelling.toLowerCase()))
  const removed = stated.reduceRight(withoutFieldDirective, text)
  if (!value) return removed
  if (name !== 'playtime' || !existing) return insertMetaDirective(removed, `{${name}: ${value}}`, atEnd)
  const spelling = spellings.size === 1 ? existing.spelling : name
  return insertMetaDirective(removed, `{${spelling}: ${formatPlaytimeLike(value, existing.value)}}`, atEnd)
}

export function removeFieldDirectives(text: string): string {
  return fieldDirectiveNames.reduce((rest, name) => writeChordProMetaDirective(rest, name, null), text)
}

function insertMetaDirective(text: string, directive: string, atEnd: boolean): string {
  if (!atEnd) return `${directive}\n${text}`
  const { directives, rest } = splitHeaderFieldDirectives(text)
  const song = rest === '' || rest.endsWith('\n') ? rest : `${rest}\n`
  return `${song}${[...directives, directive].join('\n')}\n`
}

/** Writes seconds as the song wrote them before: 210, 3:30 or 0:03:30. */
function formatPlaytimeLike(value: string, earlier: string): string {
  if (!/^\d+$/.test(value)) return value
  const seconds = Number(value)
  const twoDigits = (number: number) => String(Math.trunc(number)).padStart(2, '0')
  const colons = earlier.split(':').length - 1
  if (colons === 0) return value
  if (colons === 1) return `${Math.trunc(seconds / 60)}:${twoDigits(seconds % 60)}`
  return `${Math.trunc(seconds / 3600)}:${twoDigits((seconds % 3600) / 60)}:${twoDigits(seconds % 60)}`
}
