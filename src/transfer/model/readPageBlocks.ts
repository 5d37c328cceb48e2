import type { DefaultTreeAdapterTypes } from 'parse5'

type Parent = DefaultTreeAdapterTypes.ParentNode
export type PageElement = DefaultTreeAdapterTypes.Element

/** What a browser shows without a border in it: a paragraph, a table cell, or the lines between two adverts. */
export interface PageBlock {
  readonly element: PageElement
  readonly text: string
  /** Old pages have paragraphs in their <pre>. */
  readonly isPre: boolean
  readonly hasLinks: boolean
}

const blockTags = new Set(
  (
    'address article aside blockquote body center dd details div dl dt fieldset figcaption figure footer form ' +
    'h1 h2 h3 h4 h5 h6 header hr li main nav ol p pre section table tbody td th thead tr ul'
  ).split(' '),
)
const unseen = new Set(['head', 'script', 'style', 'template', 'noscript', 'select'])

/** Browsers nest no deeper either. Without an end, a page of a few bytes would break down whoever reads it. */
const deepestNesting = 512

export const isBlock = (node: DefaultTreeAdapterTypes.Node): boolean =>
  'tagName' in node && blockTags.has(node.tagName)

/** The text of a page as a browser shows it, from top to bottom. */
export function readPageBlocks(page: DefaultTreeAdapterTypes.Document): readonly PageBlock[] {
  const blocks: PageBlock[] = []
  let text = ''
  let isAfterSpace = true
  let openPres = 0
  let hasBreaks = false
  let hasLinks = false
  let depth = 0

  const endBlock = (element: PageElement) => {
    // A block with nothing but a hard space or a line break is an empty line.
    if (hasBreaks || /[^ \t\r\n\f]/.test(text)) {
      const written = text.replace(/^(?:[ \t\r\f]*\n)+/, '').trimEnd()
      blocks.push({ element, text: written, isPre: openPres > 0, hasLinks })
    }
    text = ''
    isAfterSpace = true
    hasBreaks = false
    hasLinks = false
  }
  /** Where lines end with a tag, the line ends of the source are spaces. */
  const addText = (written: string, isWrapped: boolean) => {
    const flowing = isWrapped ? written.replace(/[ \t\r\n\f]+/g, ' ') : written
    text += isWrapped && isAfterSpace ? flowing.replace(/^ /, '') : flowing
    isAfterSpace = /[\n ]$/.test(flowing)
  }
  const readBlock = (block: PageElement, around: PageElement) => {
    endBlock(around)
    const pres = isPre(block) ? 1 : 0
    openPres += pres
    read(block, block, openPres === 0 && hasLineBreak(block))
    endBlock(block)
    openPres -= pres
  }
  const read = ({ childNodes }: Parent, around: PageElement, isWrapped: boolean) => {
    if (depth === deepestNesting) return
    depth++
    for (const node of childNodes) {
      if (isText(node)) addText(node.value, isWrapped)
      else if (!('tagName' in node) || unseen.has(node.tagName)) continue
      else if (isBlock(node)) readBlock(node, around)
      else {
        if (node.tagName === 'br') {
          text += '\n'
          isAfterSpace = hasBreaks = true
        }
        hasLinks ||= node.tagName === 'a'
        read(node, around, isWrapped)
      }
    }
    depth--
  }
  for (const root of page.childNodes) if ('tagName' in root) read(root, root, false)
  return blocks
}

/** What is copied from a page has its looks written out. */
const isPre = ({ tagName, attrs }: PageElement): boolean =>
  tagName === 'pre' ||
  attrs.some(
    ({ name, value }) =>
      name === 'style' &&
      /white-space[a-z-]*:\s*(?:pre\b(?!-line)|preserve\b(?!-breaks)|break-spaces)/.test(value),
  )

export const isText = (node: DefaultTreeAdapterTypes.Node): node is DefaultTreeAdapterTypes.TextNode =>
  node.nodeName === '#text'

const hasLineBreak = ({ childNodes }: Parent, depth = 0): boolean =>
  depth < deepestNesting &&
  childNodes.some(
    (node) =>
      'tagName' in node && (node.tagName === 'br' || (!isBlock(node) && hasLineBreak(node, depth + 1))),
  )
