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

const elementsIn = ({ childNodes }: DefaultTreeAdapterTypes.ParentNode): readonly PageElement[] =>
  childNodes.flatMap((node) => ('tagName' in node ? [node, ...elementsIn(node)] : []))

const textIn = (node: DefaultTreeAdapterTypes.Node): string =>
  isText(node) ? node.value : 'childNodes' in node ? node.childNodes.map(textIn).join('') : ''
