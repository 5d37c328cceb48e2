import { fieldDirectiveNames, findFieldDirective } from './fieldDirective.ts'

/** Directives, remarks and empty lines; the first other line begins the song itself. */
export const isHeaderLine = (line: string) =>
  line === '' || line.startsWith('#') || (line.startsWith('{') && line.endsWith('}'))

export function isBelowSongBody(text: string, position: number): boolean {
  return !text
    .slice(0, position)
    .split('\n')
    .every((line) => isHeaderLine(line.trim()))
}

/**
 * Takes the lines out of the header that hold nothing but a field directive. One that comes again in the song stays:
 * the first one counts, and a song that changes its key would begin in the second.
 */
export function splitHeaderFieldDirectives(text: string): { directives: string[]; rest: string } {
  const lines = text.split('\n')
  const bodyStart = lines.findIndex((line) => !isHeaderLine(line.trim()))
  const header = bodyStart < 0 ? lines : lines.slice(0, bodyStart)
  const body = lines.slice(header.length).join('\n')
  const movable = fieldDirectiveNames.filter((name) => !findFieldDirective(body, name))

  const directives: string[] = []
  const rest = lines.filter((line, at) => {
    const directive = line.trim()
    const isMoved =
      at < header.length &&
      movable.some((name) => {
        const found = findFieldDirective(directive, name)
        return found?.start === 0 && found.end === directive.length
      })
    if (isMoved) directives.push(directive)
    return !isMoved
  })
  return { directives, rest: rest.join('\n') }
}
