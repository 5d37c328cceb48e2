/** The tags that a text names for its song, each once, as it is first spelled. Other directives may stand before them. */
export function parseTagDirectives(text: string): string[] {
  const names = text
    .matchAll(/^(?:[ \t]*\{[^}\n]*\})+/gm)
    .flatMap(([directives]) => directives.matchAll(/\{[ \t]*tag[ \t]*:([^}]*)\}/gi))
    .flatMap(([, value]) => value!.split(/[,;]/))
    .map((name) => name.trim())
    .filter((name) => name !== '')
  const byName = new Map<string, string>()
  for (const name of names) if (!byName.has(name.toLowerCase())) byName.set(name.toLowerCase(), name)
  return [...byName.values()]
}
