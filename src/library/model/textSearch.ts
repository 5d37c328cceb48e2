import type { ListedText } from './listedSong.ts'

/**
 * Finds the songs whose text holds the words. While somebody types, the words only grow: then each text is read on
 * from where the shorter words were found, and one without them is not read again.
 */
export function createTextSearch() {
  let last: { texts: readonly ListedText[]; words: string; found: Int32Array } | undefined

  return (texts: readonly ListedText[], words: string): ((place: number) => boolean) => {
    const before = last?.texts === texts && words.startsWith(last.words) ? last.found : undefined
    const found = new Int32Array(texts.length)
    for (let place = 0; place < found.length; place++) {
      const start = before ? before[place]! : 0
      found[place] = start < 0 ? start : texts[place]!.text.indexOf(words, start)
    }
    last = { texts, words, found }
    return (place) => found[place]! >= 0
  }
}
