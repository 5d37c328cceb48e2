import type { Virtualizer } from '@tanstack/react-virtual'
import { type KeyboardEvent, type Ref, useRef } from 'react'
import { clamp } from '../model/clamp.ts'
import { focusStops } from './focusStops.ts'

export type Rows = Virtualizer<HTMLDivElement, HTMLDivElement, string>

export function rowAround(target: EventTarget | null): HTMLElement | null {
  // A list may stand in a tab, and tabs have an index too.
  return target instanceof Element ? target.closest<HTMLElement>('[role=listitem][data-index]') : null
}

const isTextField = (target: EventTarget) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/**
 * Arrow keys, Home, End and the page keys go from row to row. Tab stays within a row and then leaves the list:
 * otherwise a keyboard would have to walk through every song to get past them.
 */
export function useRowKeys(rows: Rows, current: number) {
  const before = useRef<HTMLDivElement>(null)
  const after = useRef<HTMLDivElement>(null)

  function focusRow(index: number) {
    const focus = () => {
      const row = rows.scrollElement?.querySelector(`[data-index="${index}"]`)
      // The browser would put the row in the middle; the list moves no further than it must.
      if (row) focusStops(row)[0]?.focus({ preventScroll: true })
      return row
    }
    const shown = focus()
    rows.scrollToIndex(index, { onSettled: () => shown ?? requestAnimationFrame(focus) })
  }

  function onKeyDown(event: KeyboardEvent) {
    const row = rowAround(event.target)
    if (!row || event.defaultPrevented) return
    if (event.key === 'Tab') {
      const edge = focusStops(row).at(event.shiftKey ? 0 : -1)
      // From there the browser goes on to whatever follows the list.
      if (event.target === edge) (event.shiftKey ? before : after).current?.focus()
      return
    }
    if (event.altKey || event.ctrlKey || event.metaKey || isTextField(event.target)) return
    const { startIndex, endIndex } = rows.range ?? { startIndex: 0, endIndex: 0 }
    const last = rows.options.count - 1
    const index = Number(row.dataset.index)
    const next = {
      ArrowUp: index - 1,
      ArrowDown: index + 1,
      PageUp: index - (endIndex - startIndex),
      PageDown: index + (endIndex - startIndex),
      Home: 0,
      End: last,
    }[event.key]
    if (next === undefined) return
    event.preventDefault()
    focusRow(clamp(next, 0, last))
  }

  // From outside they lead to the row that was left last, from inside they only mark where Tab goes on.
  const gate = (ref: Ref<HTMLDivElement>) =>
    rows.options.count > 0 && (
      // biome-ignore-start lint/a11y: nobody stays here
      <div
        ref={ref}
        tabIndex={0}
        onFocus={({ relatedTarget }) => {
          if (rowAround(relatedTarget)) return
          focusRow(current < 0 ? (rows.range?.startIndex ?? 0) : current)
        }}
      />
      // biome-ignore-end lint/a11y: nobody stays here
    )

  return {
    onKeyDown,
    focusRow,
    enter: () => before.current?.focus(),
    before: gate(before),
    after: gate(after),
  }
}
