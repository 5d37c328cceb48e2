import { createElement, Fragment, type ReactNode } from 'react'

/** Draws things that are told apart by their place alone, as the lines of a song are: they need no keys. */
export function inOrder<Item>(items: readonly Item[], draw: (item: Item, index: number) => ReactNode) {
  return createElement(Fragment, null, ...items.map(draw))
}
