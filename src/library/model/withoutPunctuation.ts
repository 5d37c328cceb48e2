const punctuation = /\p{P}/u

/**
 * As somebody types a title who only remembers how it sounds: "holy holy holy", "dont stop". A text of nothing else
 * stays as it is, or nobody could find it.
 */
export function withoutPunctuation(text: string): string {
  if (!punctuation.test(text)) return text
  const words = text.replace(/[\p{Pd}/]/gu, ' ').replace(/(?![#&%@*])\p{P}/gu, '')
  return words.replace(/\s+/g, ' ').trim() || text
}
