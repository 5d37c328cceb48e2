import type { DefaultTreeAdapterTypes } from 'parse5'
import { isText, type PageElement } from './readPageBlocks.ts'

/** What a page says of itself. */
export interface PageNames {
  /** The surest first; some may be empty. */
  readonly titles: readonly string[]
  readonly author: string
}

export function readPageNames(page: DefaultTreeAdapterTypes.Document): PageNames {
  const elements = elementsIn(page)
  const textOf = (tag: string) => {
    const element = elements.find(({ tagName }) => tagName === tag)
    return element ? textIn(element).replace(/\s+/g, ' ').trim() : ''
  }
  const meta = (wanted: string) => {
    const metas = elements
      .filter(({ tagName }) => tagName === 'meta')
      .map(({ attrs }) => new Map(attrs.map(({ name, value }) => [name, value])))
    const found =
      metas.find((attributes) => attributes.get('property') === wanted) ??
      metas.find((attributes) => attributes.get('name') === wanted)
    return found?.get('content')?.trim() ?? ''
  }
  return { titles: [meta('og:title'), textOf('title'), textOf('h1')], author: meta('author') }
}

const elementsIn = (page: DefaultTreeAdapterTypes.ParentNode): readonly PageElement[] =>
  nodesIn(page).filter((node) => 'tagName' in node)

const textIn = (element: PageElement): string =>
  nodesIn(element)
    .flatMap((node) => (isText(node) ? node.value : []))
    .join('')

/** In the order of the page. Each stands in a list and not in a call of its own: a page can be of any depth. */
function nodesIn(parent: DefaultTreeAdapterTypes.ParentNode): readonly DefaultTreeAdapterTypes.Node[] {
  const found: DefaultTreeAdapterTypes.Node[] = []
  const waiting = parent.childNodes.toReversed()
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    found.push(node)
    if ('childNodes' in node) for (const child of node.childNodes.toReversed()) waiting.push(child)
  }
  return found
}
