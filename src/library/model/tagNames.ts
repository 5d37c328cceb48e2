/** Letter case does not count, in any script, and neither does how an accent was typed. */
export const tagKey = (name: string): string => name.trim().normalize().toLowerCase()

/** Each name once, as it is spelled first. */
export function distinctTagNames(names: Iterable<string>): string[] {
  const byKey = new Map<string, string>()
  for (const name of names) {
    const key = tagKey(name)
    if (key !== '' && !byKey.has(key)) byKey.set(key, name.trim())
  }
  return [...byKey.values()]
}

/** What somebody types to name several tags at once. */
export const parseTagNames = (text: string): string[] => distinctTagNames(text.split(/[,;]/))
