import { countBits, letterBits, pairBits } from './pairBits.ts'
import { withoutPunctuation } from './withoutPunctuation.ts'

export interface Search {
  /** Lower-cased, without quotation marks around it; empty when nothing is searched. */
  readonly text: string
  /** How well a field fits that is lower-cased and `withoutPunctuation`, from 0 to 100. What cannot reach `least` may be 0: that is told sooner. */
  readonly searchFieldScore: (field: string, least: number) => number
  /** Whether a field with these `pairBits` can have any score. Most cannot. */
  readonly canScore: (low: number, high: number, length: number) => boolean
  /**
   * The score of a field with these `letterBits`, where one letter from a to z is searched: every search begins with one,
   * and nearly every field has it.
   */
  readonly letterScore: ((letters: number, first: number, length: number) => number) | undefined
}

const scores = { same: 100, start: 85, within: 65, words: 50 }

const leastSimilarity = 0.35
const similarScore = 40
const quotationMarks = '"“”„'

/** Words in quotation marks must stand as they are; others may stand apart, or be spelled nearly so. */
export function readSearch(typed: string): Search {
  const lower = typed.trim().toLowerCase()
  const isExact =
    lower.length >= 2 && quotationMarks.includes(lower.at(0)!) && quotationMarks.includes(lower.at(-1)!)
  const typedText = isExact ? lower.slice(1, -1) : lower
  const text = withoutPunctuation(typedText)
  const words = text.split(' ').filter((word) => word !== '')
  const similarityTo = bigramSimilarity(text)

  const searchFieldScore = (field: string, least: number): number => {
    if (field === '' || text === '') return 0
    if (field.includes(text)) {
      if (field.length === text.length) return scores.same
      return field.startsWith(text) ? scores.start : scores.within
    }
    if (isExact) return 0
    if (words.length >= 2 && words.every((word) => field.includes(word))) return scores.words
    const wanted = Math.max(leastSimilarity, least / similarScore)
    const similarity = similarityTo(field, wanted)
    return similarity >= wanted ? Math.round(similarity * similarScore) : 0
  }

  const [low, high, lows, highs] = pairBits(text)
  const wordBits = (isExact ? [text] : words).map(pairBits)
  const lowOfWords = wordBits.reduce((bits, [low]) => bits | low, 0)
  const highOfWords = wordBits.reduce((bits, [, high]) => bits | high, 0)
  const pairs = text.length - 1
  const canScore = (fieldLow: number, fieldHigh: number, length: number): boolean => {
    if ((fieldLow & lowOfWords) === lowOfWords && (fieldHigh & highOfWords) === highOfWords) return true
    const wanted = (leastSimilarity * (pairs + length - 1)) / 2
    if (Math.min(pairs, length - 1) < wanted) return false
    const missing =
      countBits(low & ~fieldLow) +
      countBits(high & ~fieldHigh) +
      countBits(lows & ~fieldLow) +
      countBits(highs & ~fieldHigh)
    return pairs - missing >= wanted
  }

  const letter = letterBits(text)
  const code = text.charCodeAt(0)
  const letterScore = (letters: number, first: number, length: number): number => {
    if ((letters & letter) === 0) return 0
    if (first !== code) return scores.within
    return length === 1 ? scores.same : scores.start
  }
  return {
    text: typedText,
    searchFieldScore,
    canScore,
    letterScore: text.length === 1 && letter !== 0 ? letterScore : undefined,
  }
}

/**
 * The share of neighbouring letters that two texts have in common. It runs over every title for every key that is
 * pressed, so the pairs of letters of the search stand in a small hash table of plain numbers.
 */
function bigramSimilarity(text: string): (field: string, wanted: number) => number {
  const pairs = text.length - 1
  const size = 2 ** Math.ceil(Math.log2(Math.max(16, pairs) * 4))
  const keys = new Float64Array(size)
  const counts = new Uint16Array(size)
  const left = new Uint16Array(size)

  const placeOf = (first: number, second: number) => {
    const key = first * 65536 + second + 1
    let place = (first * 31 + second) & (size - 1)
    while (keys[place] !== 0 && keys[place] !== key) place = (place + 1) & (size - 1)
    return place
  }
  for (let index = 1; index <= pairs; index++) {
    const [first, second] = [text.charCodeAt(index - 1), text.charCodeAt(index)]
    const place = placeOf(first, second)
    keys[place] = first * 65536 + second + 1
    counts[place]!++
  }

  return (field, wanted) => {
    const fieldPairs = field.length - 1
    const all = pairs + fieldPairs
    if (pairs < 1 || 2 * Math.min(pairs, fieldPairs) < wanted * all) return 0
    let matches = 0
    let first = field.charCodeAt(0)
    for (let index = 1; index <= fieldPairs; index++) {
      const second = field.charCodeAt(index)
      const place = placeOf(first, second)
      first = second
      if (counts[place] === 0) continue
      if (matches === 0) left.set(counts)
      if (left[place] === 0) continue
      left[place]!--
      matches++
    }
    return (2 * matches) / all
  }
}
