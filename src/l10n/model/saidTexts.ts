import { fillPlaceholders, type TextValues } from './wording.ts'

interface SaidText {
  readonly said: string
  readonly text: string
  readonly values: TextValues
}

/** Enough for what is drawn between the making of a text and the moment when it shows. */
const mostTexts = 1000

/**
 * Remembers what was said lately, so that a log can tell it without names: in English, whatever language the musician
 * speaks, and of the values only the numbers.
 */
export function createSaidTexts() {
  // Written in a circle: screens say thousands of texts at once, and next to none of them is ever logged.
  const known: SaidText[] = []
  let next = 0

  return {
    note: (said: string, text: string, values: TextValues): void => {
      known[next] = { said, text, values }
      next = (next + 1) % mostTexts
    },

    /** "{title} deleted". Of a message that was put together from several texts, those that are known. */
    withoutNames: (message: string): string => {
      let rest = message
      const found: { readonly at: number; readonly source: string }[] = []
      for (const known of longestFirst()) {
        const { said } = known
        const at = said === message || said.length > 3 ? rest.indexOf(said) : -1
        if (at < 0 || !said) continue
        found.push({ at, source: sourceOf(known) })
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

  function longestFirst(): readonly SaidText[] {
    const newestFirst = [...known.slice(next), ...known.slice(0, next)].reverse()
    return newestFirst.sort((a, b) => b.said.length - a.said.length)
  }
}

function sourceOf({ text, values }: SaidText): string {
  const numbers = Object.entries(values).filter(([, value]) => typeof value === 'number')
  return fillPlaceholders(text, Object.fromEntries(numbers))
}
