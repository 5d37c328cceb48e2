import { parseWholeNumber } from './numberText.ts'

/** The diagram of a chord, as a song's text defines it. */
export type ChordDefinition = {
  readonly name: string
  readonly display?: string
  /** One per string: 0 open, -1 muted, otherwise counted from the base fret. */
  readonly frets?: readonly number[]
  /** 0 where no finger is given. */
  readonly fingers?: readonly number[]
  readonly baseFret: number
  readonly keys?: readonly number[]
}

const keywords = new Set(['base-fret', 'base_fret', 'frets', 'fingers', 'keys', 'display'])

/** Reads "Am base-fret 1 frets x 0 2 2 1 0", "[Am] frets …" or "Am 1 x 0 2 2 1 0"; undefined when there is no name. */
export function parseChordDefinition(value: string): ChordDefinition | undefined {
  const [, bracketed, plain, rest] = /^\s*(?:\[([^\]]*)\]|([^\s[]\S*))(.*)$/s.exec(value) ?? []
  const name = bracketed?.trim() || plain
  if (!name) return undefined

  // Old songs give the base fret and then the strings, without a word between them.
  const words = (rest!.match(/\S+/g) ?? []).flatMap((word, at) =>
    at === 0 && /^\d+$/.test(word) ? ['base-fret', word, 'frets'] : word,
  )
  const { display, frets, fingers, keys, baseFret } = readShape(words)
  if (!frets?.length && !keys?.length) return { name, display, baseFret: 1 }
  return {
    name,
    display,
    frets: frets?.length ? frets : undefined,
    fingers,
    baseFret: Math.max(baseFret, 1),
    keys: keys?.length ? keys : undefined,
  }
}

function readShape(words: readonly string[]) {
  let display: string | undefined
  let baseFret = 1
  const lists: { frets?: number[]; fingers?: number[]; keys?: number[] } = {}

  let at = 0
  while (at < words.length) {
    const keyword = words[at++]!.toLowerCase()
    if (keyword === 'base-fret' || keyword === 'base_fret') {
      baseFret = parseWholeNumber(words[at++] ?? '') ?? baseFret
    } else if (keyword === 'frets' || keyword === 'fingers' || keyword === 'keys') {
      const start = at
      while (at < words.length && !isKeyword(words[at]!)) at++
      const missing = keyword === 'frets' ? -1 : 0
      lists[keyword] = words.slice(start, at).map((word) => parseWholeNumber(word) ?? missing)
    } else if (keyword === 'display' && at < words.length && !isKeyword(words[at]!)) {
      display = words[at++]
    }
  }
  return { display, baseFret, ...lists }
}

const isKeyword = (word: string) => keywords.has(word.toLowerCase())
