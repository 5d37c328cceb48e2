export type ItemKey = string | number

/** What a long list shows, looked up as it comes into view: nobody makes an array of 50,000 things to show twenty. */
export interface ListItems<Item> {
  readonly length: number
  readonly at: (index: number) => Item | undefined
  /** Tells an item from the others, whatever changes on it. It is the same function while the same items are listed. */
  readonly keyAt: (index: number) => ItemKey
}

export const listItems = <Item extends { readonly id: string }>(items: readonly Item[]): ListItems<Item> => ({
  length: items.length,
  at: (index) => items[index],
  keyAt: (index) => items[index]!.id,
})

export function indexOfKey({ length, keyAt }: ListItems<unknown>, key: ItemKey): number {
  for (let index = 0; index < length; index++) if (keyAt(index) === key) return index
  return -1
}

/** A plain loop: with a callback, a long list would miss a frame after each change. */
export function hasSameKeys(a: ListItems<unknown>, b: ListItems<unknown>): boolean {
  if (a.keyAt === b.keyAt) return true
  if (a.length !== b.length) return false
  for (let index = 0; index < a.length; index++) if (a.keyAt(index) !== b.keyAt(index)) return false
  return true
}
