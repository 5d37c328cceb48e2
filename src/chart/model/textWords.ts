const wide = '\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}ー'
/** Signs that may not begin a line in Japanese and Chinese. */
const closing = '、。，．・：；？！」』）】〉》ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮー々'

const wordPattern = new RegExp(`[${wide}][${closing}]*\\s*|[^\\s${wide}]+\\s*|\\s+`, 'gu')
const widePattern = new RegExp(`[${wide}${closing}]`, 'gu')

/** The places where a text may go on in the next line, each word with the blanks after it. */
export function textWords(text: string): string[] {
  const words: string[] = text.match(wordPattern) ?? []
  return thaiLetter.test(text) ? words.flatMap(thaiWords) : words
}

const thaiLetter = /\p{Script=Thai}/u
let segmenter: Intl.Segmenter | undefined

/** Thai has blanks only between phrases. */
function thaiWords(phrase: string): string[] {
  segmenter ??= new Intl.Segmenter('th', { granularity: 'word' })
  const text = phrase.trimEnd()
  const words = Array.from(segmenter.segment(text), ({ segment }) => segment)
  return [...words.slice(0, -1), (words.at(-1) ?? '') + phrase.slice(text.length)]
}

/** In letters: good enough to decide, before anything is drawn, whether a text is long. */
export function roughTextWidth(text: string): number {
  return text.length + (text.match(widePattern)?.length ?? 0)
}
