import { directiveValueSource, joinContinuedLines } from './lineContinuation.ts'

/** The directives that state one fact of a song each, in the order in which they are merged. */
export const fieldDirectiveNames = ['key', 'capo', 'tempo', 'time', 'playtime', 'transpose'] as const

/** Spellings that mean the same directive, in lower case. */
const fieldDirectiveAliases = new Map([
  ['key', ['key', 'k']],
  ['playtime', ['playtime', 'duration']],
  ['transpose', ['transpose', 'transpositionlevel']],
])

interface FieldDirective {
  /** From the opening brace to after the closing one. */
  readonly start: number
  readonly end: number
  readonly spelling: string
  readonly value: string
}

/** What a line begins with: one directive, or several, as in {title: Two}{artist: Pair}. */
const leadingDirectives = new RegExp(`^(?:[ \\t]*\\{${directiveValueSource}\\})+`, 'gm')
const directivePattern = new RegExp(`\\{[ \\t]*(\\w+)[ \\t]*:(${directiveValueSource})\\}`, 'g')

/** All directives of a name that stand at the beginning of a line, other directives before them aside. */
export function findFieldDirectives(text: string, name: string): IteratorObject<FieldDirective> {
  const spellings = fieldDirectiveAliases.get(name) ?? [name]
  return text.matchAll(leadingDirectives).flatMap(({ 0: run, index: runStart }) =>
    run
      .matchAll(directivePattern)
      .filter(([, spelling]) => spellings.includes(spelling!.toLowerCase()))
      .map(({ 0: { length }, 1: spelling, 2: value, index }) => ({
        start: runStart + index,
        end: runStart + index + length,
        spelling: spelling!,
        value: joinContinuedLines(value!).trim(),
      })),
  )
}

export const findFieldDirective = (text: string, name: string): FieldDirective | null =>
  findFieldDirectives(text, name).find(() => true) ?? null

/** Takes a directive out of the text, and its line when it was alone there. */
export function withoutFieldDirective(text: string, { start, end }: FieldDirective): string {
  const lineStart = text.lastIndexOf('\n', start - 1) + 1
  if (start > 0 && text.slice(lineStart, start).trim() !== '') return text.slice(0, start) + text.slice(end)
  return text.slice(0, start && lineStart) + text.slice(end).replace(/^[ \t]*\r?\n?/, '')
}

/** A value is one line and cannot hold the braces that would end it. */
export const directiveValue = (text: string): string =>
  text
    .replace(/[{}]/g, '')
    .split(/[\r\n]+/)
    .map((part) => part.trim())
    .filter((part) => part !== '')
    .join(' ')
