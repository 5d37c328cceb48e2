import { joinContinuedLines } from './lineContinuation.ts'

/** The directives with which lines begin, by name in lower case. The first one of a name counts. */
export function readHeaderDirectives(text: string): ReadonlyMap<string, string> {
  const directives = new Map<string, string>()
  for (const [run] of joinContinuedLines(text).matchAll(/^(?:[ \t]*\{[^}\n]*\})+/gm)) {
    for (const [, name = '', value = ''] of run.matchAll(/\{[ \t]*([a-z_]\w*)[ \t]*(?::([^}]*))?\}/gi)) {
      const key = name.toLowerCase()
      if (!directives.has(key)) directives.set(key, value.trim())
    }
  }
  return directives
}

/** The value of the first name that has one. */
export function firstPresentDirectiveValue(
  directives: ReadonlyMap<string, string>,
  names: readonly string[],
): string | undefined {
  return names.map((name) => directives.get(name)).find(Boolean)
}
