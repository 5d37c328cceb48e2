import { directiveValueSource, joinContinuedLines } from './lineContinuation.ts'

/** The directives that state one fact of a song each, in the order in which they are merged. */
export const fieldDirectiveNames = ['key', 'capo', 'tempo', 'time', 'playtime', 'transpose'] as const

/** Spellings that mean the same directive. */
const fieldDirectiveAlias = new Map([
  ['key', 'key|k'],
  ['playtime', 'playtime|duration'],
  ['transpose', 'transpose|transpositionLevel'],
])

/** Matches the directive with the rest of its line, when it is alone there. */
export function fieldDirectivePattern(name: string, flags = ''): RegExp {
  const names = fieldDirectiveAlias.get(name) ?? RegExp.escape(name)
  return new RegExp(
    `^[ \\t]*\\{[ \\t]*(${names})[ \\t]*:(${directiveValueSource})\\}[ \\t]*\\r?\\n?`,
    `im${flags}`,
  )
}

interface FieldDirective {
  /** From the opening brace to after the closing one. */
  readonly start: number
  readonly end: number
  readonly spelling: string
  readonly value: string
}

export function findFieldDirective(text: string, name: string): FieldDirective | null {
  const match = fieldDirectivePattern(name).exec(text)
  if (!match) return null
  const [, spelling = '', value = ''] = match
  const start = text.indexOf('{', match.index)
  return {
    start,
    end: text.indexOf('}', start) + 1,
    spelling,
    value: joinContinuedLines(value).trim(),
  }
}

/** A value is one line and cannot hold the braces that would end it. */
export const directiveValue = (text: string): string =>
  text
    .replace(/[{}]/g, '')
    .split(/[\r\n]+/)
    .map((part) => part.trim())
    .filter((part) => part !== '')
    .join(' ')
