import { type DefaultTreeAdapterTypes, parse } from 'parse5'
import { chordTokenText } from '../../song/model/chordLine.ts'
import { type ImportedSongDraft, normaliseImportedSongText } from './importedSongDraft.ts'
import type { webPageProblems } from './textPreview.ts'

type Node = DefaultTreeAdapterTypes.ChildNode
type Element = DefaultTreeAdapterTypes.Element

/** A part of the page, and what stands in it as lines. */
interface Part {
  readonly element: Element
  readonly text: string
  readonly lineBreaks: number
  readonly hasPre: boolean
}

/** The song of a web page: the part of it that looks most like a chord sheet. */
export function songDraftFromHtml(
  html: string,
  sourceUrl: string,
): ImportedSongDraft | keyof typeof webPageProblems {
  const { parts, named } = readPage(html)
  const body = findSongTextBlock(parts)
  if (body === undefined) return 'noSong'
  const { title, artist } = titleAndArtistFromPage(named)
  if (!title) return 'noTitle'
  return { title, artist, notes: [], body: normaliseImportedSongText(body), sourceUrl }
}

const blocks = new Set(['div', 'section', 'article', 'p', 'td'])
const endLines = new Set(['p', 'div', 'tr', 'li'])
const unseen = new Set(['script', 'style', 'template'])

interface PageNames {
  readonly metas: readonly { readonly property: string; readonly name: string; readonly content: string }[]
  readonly title: string
  readonly heading: string
}

/** Reads the page once; what stands in a part is a piece of the whole text. */
function readPage(html: string): { readonly parts: readonly Part[]; readonly named: PageNames } {
  const found: { element: Element; start: number; end: number; breaks: number; pres: number }[] = []
  const metas: { property: string; name: string; content: string }[] = []
  let text = ''
  let breaks = 0
  let pres = 0
  let title: string | undefined
  let heading: string | undefined
  const read = (node: Node): void => {
    if (node.nodeName === '#text') {
      text += (node as DefaultTreeAdapterTypes.TextNode).value
      return
    }
    if (!('tagName' in node) || unseen.has(node.tagName)) return
    const { tagName } = node
    if (tagName === 'br') {
      text += '\n'
      breaks++
      return
    }
    const attribute = (wanted: string) => node.attrs.find(({ name }) => name === wanted)?.value ?? ''
    if (tagName === 'meta')
      metas.push({
        property: attribute('property'),
        name: attribute('name'),
        content: attribute('content').trim(),
      })
    if (tagName === 'pre') pres++
    const part = { element: node, start: text.length, end: 0, breaks, pres }
    if (blocks.has(tagName) || tagName === 'pre') found.push(part)
    for (const child of node.childNodes) read(child)
    part.end = text.length
    part.breaks = breaks - part.breaks
    part.pres = pres - part.pres
    if (tagName === 'title') title ??= text.slice(part.start).trim()
    if (tagName === 'h1') heading ??= text.slice(part.start).replace(/\s+/g, ' ').trim()
    if (endLines.has(tagName)) text += '\n'
  }
  for (const node of parse(html).childNodes) read(node)
  return {
    parts: found.map(({ element, start, end, breaks, pres }) => ({
      element,
      text: text.slice(start, end),
      lineBreaks: breaks,
      hasPre: pres > 0,
    })),
    named: { metas, title: title ?? '', heading: heading ?? '' },
  }
}

const fewestLetters = 40
const fewestBreaks = 4

function findSongTextBlock(parts: readonly Part[]): string | undefined {
  const pres = parts.filter(({ element }) => element.tagName === 'pre')
  const others = parts.filter(
    ({ element, text, lineBreaks, hasPre }) =>
      element.tagName !== 'pre' && !hasPre && (lineBreaks >= fewestBreaks || text.includes('\n')),
  )
  return mostLikeSong(pres) ?? mostLikeSong(others)
}

function mostLikeSong(parts: readonly Part[]): string | undefined {
  let best: { readonly part: Part; readonly score: number } | undefined
  for (const part of parts) {
    const score = songScore(part.text)
    // Around a song stand its page, its menus and its adverts: of two that hold the same chords, the inner one is it.
    const isCloser = best && score === best.score && isInside(part.element, best.part.element)
    if (score > 0 && (!best || score > best.score || isCloser)) best = { part, score }
  }
  return best?.part.text
}

function isInside(element: Element, outer: Element): boolean {
  for (
    let node: DefaultTreeAdapterTypes.ParentNode | null = element;
    node;
    node = 'parentNode' in node ? node.parentNode : null
  )
    if (node === outer) return true
  return false
}

/** 0 for what is no song. */
function songScore(text: string): number {
  if (text.trim().length < fewestLetters) return 0
  const lines = text.split('\n').flatMap((line) => {
    const words = line.trim().split(/\s+/)
    return words[0] ? { words, isChords: words.every((word) => chordTokenText(word) !== undefined) } : []
  })
  // The letters of an alphabetical menu stand below each other; a chord stands over words, or beside another.
  const chordLines = lines.filter(
    ({ words, isChords }, index) => isChords && (words.length > 1 || !lines[index + 1]?.isChords),
  ).length
  const isMarked = /\[[A-Ga-g][^\]\n]{0,12}\]|^\{[a-zA-Z_]/m.test(text)
  if (isMarked) return chordLines + 5
  return chordLines > 1 ? chordLines : 0
}

function titleAndArtistFromPage({ metas, title, heading }: PageNames): {
  readonly title: string
  readonly artist: string
} {
  const meta = (wanted: string) =>
    (metas.find(({ property }) => property === wanted) ?? metas.find(({ name }) => name === wanted))
      ?.content ?? ''
  for (const candidate of [meta('og:title'), title, heading]) {
    const found = splitPageTitle(candidate)
    if (found.title) return { title: found.title, artist: found.artist || meta('author') }
  }
  return { title: '', artist: '' }
}

/** "Song by Artist | Site", or "Artist - Song". */
function splitPageTitle(text: string): { readonly title: string; readonly artist: string } {
  const name = text.split(' | ')[0]!.trim()
  const [, song, singer] = /^(.*?)\sby\s(.*)$/is.exec(name) ?? []
  if (song !== undefined) return { title: song.trim(), artist: singer!.trim() }
  const dash = name.indexOf(' - ')
  return dash > 0
    ? { title: name.slice(dash + 3).trim(), artist: name.slice(0, dash).trim() }
    : { title: name, artist: '' }
}
