/** The tags that a text names for its song, each once, as it is first spelled. */
export function parseTagDirectives(text: string): string[] {
  const names = Array.from(text.matchAll(/^\{tag\s*:\s*([^}]*)\}/gim), ([, value]) => value!.split(/[,;]/))
    .flat()
    .map((name) => name.trim())
    .filter((name) => name !== '')
  const byName = new Map<string, string>()
  for (const name of names) if (!byName.has(name.toLowerCase())) byName.set(name.toLowerCase(), name)
  return [...byName.values()]
}
