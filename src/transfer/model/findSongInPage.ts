import { chordTokenText, readChordLine } from '../../song/model/chordLine.ts'
import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { isBlock, type PageBlock, type PageElement } from './readPageBlocks.ts'

/** The song of a page, and what stands above it. */
export interface SongInPage {
  readonly song: string
  readonly above: string
}

const fewestLetters = 40
const longestLine = 80

/** Menus and adverts stand between the verses too. A sheet in <pre> is surely one, whatever else looks like chords. */
export function findSongInPage(page: readonly PageBlock[]): SongInPage | undefined {
  const blocks = joinSingleLines(page).filter(({ text }) => text)
  const siblings = [...Map.groupBy(blocks, parentOf).values()]
  const inPre = siblings.map((blocks) =>
    blocks.filter((block) => block.isPre && (!block.hasLinks || isPlayed(block))),
  )
  const found = mostLikeSong(inPre) ?? mostLikeSong(siblings)
  if (!found) return undefined
  const [first, last] = endsOfSong(found)
  const start = blocks.indexOf(first)
  const song = blocks
    .slice(start, blocks.indexOf(last) + 1)
    .filter((block) => isPlayed(block) || mayBeSung(block))
  const text = textOf(song, '\n\n')
  return {
    song: last.isPre ? text : withoutProseBelow(text),
    above: textOf(blocks.slice(0, start), '\n'),
  }
}

/** Between a song and what its site says of it, there may be no more than an empty line. */
function withoutProseBelow(song: string): string {
  const lines = song.split('\n')
  const end = lines.findLastIndex((line) => readChordLine(line) || isHeader(line))
  const prose = lines.findIndex(
    (line, at) => at > end + 1 && !lines[at - 1]!.trim() && line.length >= longestLine,
  )
  return prose < 0 ? song : lines.slice(0, prose).join('\n')
}

/** Verses without chords belong to the song as long as nothing else comes between. */
function endsOfSong(blocks: readonly PageBlock[]): readonly [first: PageBlock, last: PageBlock] {
  const tags = new Set(blocks.filter(isPlayed).map(tagOf))
  const isNextVerse = (block: PageBlock | undefined) => block && tags.has(tagOf(block)) && isVerse(block)
  let first = Math.max(0, blocks.findIndex(isPlayed))
  let last = Math.max(first, blocks.findLastIndex(isPlayed))
  // What looks like a verse above a song is a menu, unless it is a paragraph.
  while (isNextVerse(blocks[first - 1]) && /^(?:p|pre)$/.test(tagOf(blocks[first - 1]!))) first--
  while (isNextVerse(blocks[last + 1])) last++
  return [blocks[first]!, blocks[last]!]
}

const tagOf = ({ element, isPre }: PageBlock) => (isPre ? 'pre' : element.tagName)

const textOf = (blocks: readonly PageBlock[], between: string) => blocks.map(({ text }) => text).join(between)

function mostLikeSong(candidates: readonly (readonly PageBlock[])[]): readonly PageBlock[] | undefined {
  let best: { readonly blocks: readonly PageBlock[]; readonly score: number } | undefined
  for (const blocks of candidates) {
    const score = songScore(textOf(blocks, '\n'))
    if (score > (best?.score ?? 0)) best = { blocks, score }
  }
  return best?.blocks
}

/** 0 for what is no song. */
function songScore(text: string): number {
  if (text.trim().length < fewestLetters) return 0
  const chordLines = countChordLines(text)
  if (hasChordMarks.test(text)) return chordLines + 5
  return chordLines > 1 ? chordLines : 0
}

const hasChordMarks = /\[[A-Ga-g][^\]\n]{0,12}\]|^\{[a-zA-Z_]/m

/** The letters of an alphabetical menu stand below each other; a chord stands over words, or beside another. */
function countChordLines(text: string): number {
  const lines = text.split('\n').flatMap((line) => {
    const words = line.trim().split(/\s+/)
    return words[0] ? { words, isChords: words.every((word) => chordTokenText(word) !== undefined) } : []
  })
  return lines.filter(
    ({ words, isChords }, at) =>
      isChords && (words.length > 1 || lines.length === 1 || lines[at + 1]?.isChords === false),
  ).length
}

const linesOf = ({ text }: PageBlock) => text.split('\n').filter((line) => line.trim())

const isPlayed = (block: PageBlock) =>
  countChordLines(block.text) > 0 || hasChordMarks.test(block.text) || linesOf(block).some(isHeader)

const isHeader = (line: string) => readSheetHeader(line) !== undefined

const mayBeSung = (block: PageBlock) => linesOf(block).length > 1 && !block.hasLinks

/** Outside of a song, long lines are what its site says. */
const isVerse = (block: PageBlock) =>
  mayBeSung(block) && (block.isPre || linesOf(block).every((line) => line.length < longestLine))

/** On some pages each line is a block. Beside blocks of several lines, one alone is no verse. */
function joinSingleLines(blocks: readonly PageBlock[]): readonly PageBlock[] {
  const hasVerses = new Set(blocks.filter(({ text }) => text.includes('\n')).map(parentOf))
  const joined: PageBlock[] = []
  for (const block of blocks) {
    const before = joined.at(-1)
    const parent = parentOf(block)
    const isNext =
      before?.element.tagName === block.element.tagName &&
      parentOf(before) === parent &&
      !hasVerses.has(parent)
    if (isNext)
      joined.splice(-1, 1, {
        ...block,
        text: `${before.text}\n${block.text}`,
        hasLinks: before.hasLinks || block.hasLinks,
      })
    else joined.push(block)
  }
  return joined
}

/** Verses are siblings, whatever each of them is wrapped in; lines between two adverts have the same block around them. */
function parentOf({ element }: PageBlock): PageElement {
  if (element.childNodes.some(isBlock)) return element
  let outer = element
  for (;;) {
    const parent = outer.parentNode as PageElement
    const isAlone = isBlock(parent) && parent.childNodes.every((node) => node === outer || !isBlock(node))
    if (!isAlone || parent.tagName === 'body') return parent
    outer = parent
  }
}
