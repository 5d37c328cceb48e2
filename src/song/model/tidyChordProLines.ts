/*
 * Works line by line: unknown directives are cut out, then the line is kept or dropped by what
 * remains.
 */
import { braceGroups } from './braceGroups.ts'
import { isKnownDirectiveBody } from './directives.ts'

/** The text without directives that are not ours, and without the lines that held nothing else. */
export function tidyChordProLines(text: string): string {
  const lines = text.split('\n')
  if (lines.at(-1) === '') lines.pop()
  const kept: string[] = []
  for (const line of lines) {
    const tidied = dropUnknownDirectives(line)
    // A line that was blank before stays as an empty one, because it separates parts of the song;
    // one that became blank goes.
    if (tidied.trim() !== '') kept.push(tidied)
    else if (line.trim() === '') kept.push('')
  }
  return kept.join('\n')
}

function dropUnknownDirectives(line: string): string {
  if (!line.includes('{')) return line
  const groups = braceGroups(line)
  let tidied = ''
  let copied = 0
  let at = line.indexOf('{')
  while (at >= 0) {
    const group = groups.get(at)
    // For "Text {foo: 1}" the group runs from 5 to 12, so "Text " is copied and copying resumes at
    // 13.
    if (group && !isKnownDirectiveBody(line.slice(at + 1, group.end))) {
      tidied += line.slice(copied, at)
      copied = group.end + 1
    }
    // Going on from the closing brace skips groups nested in this one, which stay or go with it.
    // An unmatched brace is passed over as plain text.
    at = line.indexOf('{', group ? group.end : at + 1)
  }
  return tidied + line.slice(copied)
}
