import type { ListedText } from './listedSong.ts'

/**
 * Finds the songs whose text holds the words. While somebody types, the words only grow: then none but the songs of
 * the last answer are read again.
 */
export function createTextSearch() {
  let last: { texts: readonly ListedText[]; words: string; hits: Uint8Array } | undefined

  return (texts: readonly ListedText[], words: string): ((place: number) => boolean) => {
    const before = last?.texts === texts && words.includes(last.words) ? last.hits : undefined
    const hits = new Uint8Array(texts.length)
    for (let place = 0; place < hits.length; place++)
      if (before?.[place] !== 0 && texts[place]!.text.includes(words)) hits[place] = 1
    last = { texts, words, hits }
    return (place) => hits[place] === 1
  }
}
