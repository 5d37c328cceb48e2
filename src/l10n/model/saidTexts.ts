import { fillPlaceholders, type TextValues } from './wording.ts'

/** Enough for what is drawn between the making of a text and the moment when it shows. */
const mostTexts = 1000

/**
 * Remembers what was said lately, so that a log can tell it without names: in English, whatever language the musician
 * speaks, and of the values only the numbers.
 */
export function createSaidTexts() {
  const sources = new Map<string, string>()

  return {
    note: (said: string, text: string, values: TextValues): void => {
      const numbers = Object.fromEntries(
        Object.entries(values).filter(([, value]) => typeof value === 'number'),
      )
      sources.delete(said)
      sources.set(said, fillPlaceholders(text, numbers))
      if (sources.size > mostTexts) sources.delete(sources.keys().next().value!)
    },

    /** "{title} deleted". Of a message that was put together from several texts, those that are known. */
    withoutNames: (message: string): string => {
      const whole = sources.get(message)
      if (whole !== undefined) return whole
      let rest = message
      const found: { at: number; source: string }[] = []
      for (const said of [...sources.keys()].sort((a, b) => b.length - a.length)) {
        const at = said.length > 3 ? rest.indexOf(said) : -1
        if (at < 0) continue
        found.push({ at, source: sources.get(said)! })
        // As long as before, so that the places stay.
        rest = rest.slice(0, at) + '\n'.repeat(said.length) + rest.slice(at + said.length)
      }
      if (!found.length) return '(not a text of the app)'
      return found
        .sort((a, b) => a.at - b.at)
        .map(({ source }) => source)
        .join(' ')
    },
  }
}
