import type { Virtualizer } from '@tanstack/react-virtual'
import type { KeyboardEvent } from 'react'
import { clamp } from '../model/clamp.ts'
import type { ItemKey } from '../model/listItems.ts'
import { focusStops } from './focusStops.ts'
import { useTabGates } from './useTabGates.tsx'

export type Rows = Virtualizer<HTMLDivElement, HTMLDivElement, ItemKey>

export function rowAround(target: EventTarget | null): HTMLElement | null {
  // A list may stand in a tab, and tabs have an index too.
  return target instanceof Element ? target.closest<HTMLElement>('[role=listitem][data-index]') : null
}

const isTextField = (target: EventTarget) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/**
 * Arrow keys, Home, End and the page keys go from row to row. Tab stays within a row and then leaves the list.
 */
export function useRowKeys(rows: Rows, current: number) {
  const gates = useTabGates({
    isInside: (target) => rowAround(target) !== null,
    // To the row that was left last.
    enter: () => focusRow(current < 0 ? (rows.range?.startIndex ?? 0) : current),
  })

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
      if (event.target === edge) gates.leave(event.shiftKey)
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

  return {
    onKeyDown,
    focusRow,
    enter: gates.enter,
    ...(rows.options.count > 0 && { before: gates.before, after: gates.after }),
  }
}
