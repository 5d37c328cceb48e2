import { type Range, useVirtualizer, type VirtualItem } from '@tanstack/react-virtual'
import {
  memo,
  type ReactNode,
  type Ref,
  type SyntheticEvent,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import { hasSameKeys, type ItemKey, indexOfKey, type ListItems, listItems } from '../model/listItems.ts'
import { CollapsingHeader } from './CollapsingHeader.tsx'
import { type Rows, rowAround, useRowKeys } from './useRowKeys.tsx'
import css from './VirtualList.module.css'

export type VirtualListHandle = {
  /** Scrolls until the row can be seen, and no further. */
  readonly reveal: (index: number) => void
  /** Goes to the row that was left last, as the Tab key does. */
  readonly focus: () => void
}

type Props<Item> = {
  /** What is listed, for those who hear the page. */
  label: string
  items: readonly Item[] | ListItems<Item>
  /** The usual height of a row in rem, that of a ListRow with two lines unless given. Others cost a second look. */
  rowHeight?: number
  /** Lists with a name come back where they were left. */
  remember?: string
  ref?: Ref<VirtualListHandle>
  /** Stands above the rows, leaves with them, and is back as soon as one scrolls up. */
  header?: ReactNode
  /** Stands in place of the rows when there are none. */
  empty?: ReactNode
  /** Draws a row. As long as the function and the item stay the same, the row is not drawn again. */
  children(item: Item, index: number): ReactNode
}

/** The rows in view and some more where the list moves to. Behind it, they would only cost time. */
function rowsToDraw({ startIndex, endIndex, count }: Range, direction: Rows['scrollDirection']): number[] {
  const first = Math.max(0, startIndex - (direction === 'forward' ? 0 : 4))
  const last = Math.min(count - 1, endIndex + (direction === 'backward' ? 0 : 4))
  return Array.from({ length: last - first + 1 }, (_, index) => first + index)
}

/** Where the lists of this window were left, by name. */
const places = new Map<string, { readonly offset: number; readonly measured: VirtualItem<ItemKey>[] }>()

/** Draws only the rows that can be seen, so that 10,000 songs scroll like ten. Fills the height of its parent. */
export function VirtualList<Item extends { readonly id: string }>(props: Props<Item>) {
  const { label, rowHeight = 3.675, remember = '', ref, header, empty, children } = props
  const items = useMemo(() => ('keyAt' in props.items ? props.items : listItems(props.items)), [props.items])
  const scroller = useRef<HTMLDivElement>(null)
  const [place] = useState(() => places.get(remember))
  const [rem] = useState(() => Number.parseFloat(getComputedStyle(document.documentElement).fontSize))

  const [headerHeight, setHeaderHeight] = useState(0)

  // A row that has the focus, or is being dragged, must stay on the page when it scrolls out of view.
  const [heldKey, setHeldKey] = useState<ItemKey | null>(null)
  const held = useMemo(() => (heldKey === null ? -1 : indexOfKey(items, heldKey)), [items, heldKey])
  const hold = (event: SyntheticEvent) => {
    const row = rowAround(event.target)
    const index = Number(row?.dataset.index)
    if (index < items.length) setHeldKey(items.keyAt(index))
  }

  const virtualizer: Rows = useVirtualizer<HTMLDivElement, HTMLDivElement, ItemKey>({
    count: items.length,
    getScrollElement: () => scroller.current,
    getItemKey: useKeyAt(items),
    estimateSize: () => Math.round(rowHeight * rem),
    initialOffset: place?.offset ?? 0,
    initialMeasurementsCache: place?.measured ?? [],
    scrollMargin: headerHeight,
    scrollPaddingStart: headerHeight,
    // Holds on to the first row in view when others come and go above it. At the very top, new rows may show.
    anchorTo: (scroller.current?.scrollTop ?? 0) > 0 ? 'end' : 'start',
    rangeExtractor: useCallback(
      (range: Range) => {
        const rows = rowsToDraw(range, virtualizer.scrollDirection)
        return held < 0 || rows.includes(held) ? rows : [...rows, held].sort((a, b) => a - b)
      },
      [held],
    ),
  })

  useLayoutEffect(() => {
    if (remember === '') return
    return () => {
      places.set(remember, { offset: virtualizer.scrollOffset ?? 0, measured: virtualizer.takeSnapshot() })
    }
  }, [remember, virtualizer])

  const { onKeyDown, focusRow, enter, before, after } = useRowKeys(virtualizer, held)
  // React tells nothing of a focus that ends because its row has gone: then the row that took its place has it.
  const hasFocus = useRef(false)
  const lastHeld = useRef(held)
  useLayoutEffect(() => {
    const isGone = held < 0 && lastHeld.current >= 0
    if (isGone && items.length > 0 && hasFocus.current && document.activeElement === document.body)
      focusRow(Math.min(lastHeld.current, items.length - 1))
    lastHeld.current = held
  })
  useImperativeHandle(ref, () => ({ reveal: (index) => virtualizer.scrollToIndex(index), focus: enter }))

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its rows
    <div
      ref={scroller}
      className={css.scroller}
      onKeyDown={onKeyDown}
      onFocus={(event) => {
        hasFocus.current = true
        hold(event)
      }}
      onBlur={() => {
        hasFocus.current = false
      }}
      onPointerDown={hold}
    >
      {header && <CollapsingHeader onResize={setHeaderHeight}>{header}</CollapsingHeader>}
      {items.length === 0 && empty && <div style={{ height: `calc(100% - ${headerHeight}px)` }}>{empty}</div>}
      {before}
      {/* biome-ignore lint/a11y/useSemanticElements: rows are divs, because a <ul> takes only <li> */}
      <div role="list" aria-label={label} className={css.rows} style={{ height: virtualizer.getTotalSize() }}>
        {virtualizer.getVirtualItems().map(({ key, index, start }) => {
          const item = items.at(index)
          return (
            item && (
              <Row
                key={key}
                item={item}
                index={index}
                count={items.length}
                start={start - headerHeight}
                measure={virtualizer.measureElement}
                draw={children}
              />
            )
          )
        })}
      </div>
      {after}
    </div>
  )
}

/** The same function as long as the same items stand in the same order: with another one, all rows are laid out anew. */
function useKeyAt(items: ListItems<unknown>): (index: number) => ItemKey {
  const known = useRef({ items, keyAt: items.keyAt })
  const { items: before, keyAt } = known.current
  if (before !== items) known.current = { items, keyAt: hasSameKeys(before, items) ? keyAt : items.keyAt }
  return known.current.keyAt
}

type ContentProps<Item> = {
  item: Item
  index: number
  draw(item: Item, index: number): ReactNode
}

type RowProps<Item> = ContentProps<Item> & {
  count: number
  start: number
  measure(element: HTMLDivElement | null): void
}

const Row = memo(function Row<Item>({ item, index, count, start, measure, draw }: RowProps<Item>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: see the list above
    <div
      ref={measure}
      role="listitem"
      aria-posinset={index + 1}
      aria-setsize={count}
      data-index={index}
      className={css.row}
      style={{ transform: `translateY(${start}px)` }}
    >
      <Content item={item} index={index} draw={draw} />
    </div>
  )
}) as <Item>(props: RowProps<Item>) => ReactNode

/** Stands for itself, because a row moves, and learns how many there are, more often than it looks different. */
const Content = memo(function Content<Item>({ item, index, draw }: ContentProps<Item>) {
  return draw(item, index)
}) as <Item>(props: ContentProps<Item>) => ReactNode
