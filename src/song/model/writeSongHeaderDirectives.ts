import { directiveValue } from './fieldDirective.ts'

interface HeaderDirective {
  readonly name: 'title' | 'artist' | 'album'
  readonly spellings: readonly string[]
  /** A new line goes below the first of these that the text holds. */
  readonly below: readonly string[]
}

const headerDirectives: readonly HeaderDirective[] = [
  { name: 'title', spellings: ['title', 't'], below: [] },
  { name: 'artist', spellings: ['artist', 'a'], below: ['title', 't'] },
  { name: 'album', spellings: ['album', 'al'], below: ['artist', 'a', 'title', 't'] },
]

/** An absent value leaves its directive as it is, an empty one removes it. */
export function writeSongHeaderDirectives(
  text: string,
  values: { readonly title?: string; readonly artist?: string; readonly album?: string },
): string {
  return headerDirectives.reduce((written, directive) => {
    const value = values[directive.name]
    return value === undefined ? written : writeHeaderDirective(written, directive, directiveValue(value))
  }, text)
}

function writeHeaderDirective(
  text: string,
  { name, spellings, below }: HeaderDirective,
  value: string,
): string {
  const lines = text.split('\n').flatMap((line) => partDirectives(line, spellings))
  const written = lines.map((line) => /^\{(\w+)\s*:[^}]*\}[ \t]*\r?$/.exec(line)?.[1] ?? '')
  const lineOf = (names: readonly string[]) =>
    names
      .map((spelling) => written.findIndex((found) => found.toLowerCase() === spelling))
      .find((at) => at >= 0) ?? -1

  if (value === '') return lines.filter((_, at) => !spellings.includes(written[at]!.toLowerCase())).join('\n')
  const existing = lineOf(spellings)
  if (existing < 0) lines.splice(lineOf(below) + 1, 0, `{${name}: ${value}}`)
  else lines[existing] = `{${written[existing]}: ${value}}${lines[existing]!.endsWith('\r') ? '\r' : ''}`
  return lines.join('\n')
}

/** A line of several directives gives each its own line, when the one that is written is among them. */
function partDirectives(line: string, spellings: readonly string[]): string[] {
  const directives = /^(?:\{[^{}]*\}[ \t]*){2,}\r?$/.test(line) ? line.match(/\{[^{}]*\}/g)! : []
  const names = directives.map((directive) => /^\{(\w+)\s*:/.exec(directive)?.[1] ?? '')
  return names.some((name) => spellings.includes(name.toLowerCase())) ? directives : [line]
}
