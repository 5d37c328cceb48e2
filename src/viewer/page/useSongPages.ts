import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { useValue } from '../../bridge/page/useValue.ts'
import type { LineBox } from '../../chart/model/pageStarts.ts'
import { layOutSheetPages } from '../../chart/model/sheetWay.ts'
import {
  layOutPages,
  type PageMask,
  pageAtOffset,
  pageAtPosition,
  pageMask,
  pageTop,
  pageWithLine,
  type SongPages,
} from '../../chart/model/songPages.ts'
import type { SongScroller } from '../../chart/page/songScroller.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { scrollByScreen } from './scrollByScreen.ts'
import { useSongStyle } from './useSongStyle.ts'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

interface Place {
  readonly pages: SongPages
  readonly page: number
  /** A page that turns shows parts of two, and a hand may stop anywhere between them. */
  readonly state: 'still' | 'turning' | 'inHand'
}

/** In milliseconds. */
const pageTurn = 350

/** Shows the song page by page, as its laid-out lines allow; without a mode it scrolls freely. */
export function useSongPages(
  songId: string,
  view: RefObject<HTMLElement | null>,
  content: RefObject<HTMLElement | null>,
  scroller: RefObject<SongScroller | undefined>,
  mode: 'full' | 'half' | undefined,
  turnsByItself: boolean,
  /** Where the pages of a sheet begin; a chart has lines in their place. */
  sheetTops: readonly number[] | undefined,
): { readonly endPadding: number; readonly mask: PageMask | undefined } {
  const { showPages, theaterPagePosition } = useTheater()
  const { isPreviewingStyle } = useSongStyle()
  const { playbackTransport, commandTransport, syncTransportFromScroll } = useTransport()
  const isPulled = useValue(isPreviewingStyle)
  const [place, setPlace] = useState<Place>()
  /** A foot can be faster than the next drawing: each step begins where the one before has led. */
  const latest = useRef<Place>(undefined)
  const changePlace = useCallback((change: (before: Place | undefined) => Place | undefined) => {
    latest.current = change(latest.current)
    setPlace(latest.current)
  }, [])

  /** Otherwise the next tick of the clock would turn to where the page was before. */
  const syncTransport = useCallback(
    (pages: SongPages, page: number) => {
      if (pageAtPosition(pages, playbackTransport.peek().position) !== page)
        syncTransportFromScroll(page / pages.starts.length)
    },
    [playbackTransport, syncTransportFromScroll],
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: each song has pages of its own
  useLayoutEffect(() => {
    if (mode) return () => changePlace(() => undefined)
  }, [mode, songId])

  useLayoutEffect(() => {
    if (!mode) return
    // While a finger changes the size, most lines have no height of their own: pages are cut when it has lifted.
    if (isPulled) return changePlace((before) => before && { ...before, state: 'inHand' })
    const screen = view.current!
    const chart = content.current!
    const stopMeasuring = scroller.current!.onLayout(({ lineTop }) => {
      const space = { viewportHeight: screen.clientHeight, contentHeight: chart.offsetHeight }
      const isHalf = mode === 'half'
      const pages = sheetTops
        ? layOutSheetPages(space, sheetTops, isHalf)
        : layOutPages(lineBoxes(chart), space, isHalf)
      const page = pageWithLine(pages, lineTop)
      syncTransport(pages, page)
      // In the same frame: a line that the page cuts off must not flash at its edge.
      flushSync(() => changePlace(() => ({ pages, page, state: 'still' })))
    })
    const stopListening = scroller.current!.onHandScroll(() =>
      changePlace((before) => before && inHand(before, scroller.current!.place())),
    )
    return () => {
      stopMeasuring()
      stopListening()
    }
  }, [mode, isPulled, sheetTops, view, content, scroller, syncTransport, changePlace])

  useLayoutEffect(
    () =>
      showPages((command) => {
        const distance = { next: 1, previous: -1, rewind: -Infinity, end: Infinity }[command]
        const before = latest.current
        if (mode && !before) return true
        if (command === 'rewind') commandTransport({ type: 'stop' })
        else if (!mode && scrollByScreen(view.current!, distance)) return true
        changePlace((now) => now && turned(now, now.page + distance))
        const isAtItsEnd = latest.current?.page === before?.page
        // The rest of a long song is still on its way.
        return !isAtItsEnd || content.current!.querySelector('[aria-busy]') !== null
      }),
    [showPages, commandTransport, changePlace, mode, view, content],
  )

  useEffect(() => {
    if (!mode) return
    let before = playbackTransport.peek()
    return playbackTransport.subscribe((now) => {
      const { position, phase, pendingSeek } = now
      const hasStopped = phase === 'stopped' && before.phase !== 'stopped' && !now.reachedEnd
      before = now
      if (pendingSeek !== undefined) commandTransport({ type: 'seekDone' })
      else if (!hasStopped && !(turnsByItself && phase === 'playing')) return
      changePlace((place) => place && atPosition(place, pendingSeek ?? position))
    })
  }, [mode, turnsByItself, playbackTransport, commandTransport, changePlace])

  // The room after the song must be there before its last page can stand at the top.
  useLayoutEffect(() => {
    if (!place) return
    const { pages, page, state } = place
    theaterPagePosition.value = { page, pageCount: pages.starts.length }
    const top = pageTop(pages.starts, page)
    if (state === 'still') {
      scroller.current!.settle(top)
      return
    }
    syncTransport(pages, page)
    if (state === 'inHand') return
    scroller.current!.glide(top, pageTurn, () =>
      changePlace((now) => (now === place ? { ...now, state: 'still' } : now)),
    )
  }, [place, scroller, theaterPagePosition, syncTransport, changePlace])

  return {
    endPadding: place?.pages.endPadding ?? 0,
    mask: !sheetTops && place?.state === 'still' ? pageMask(place.pages, place.page) : undefined,
  }
}

function turned(place: Place, wanted: number): Place {
  const page = clamp(wanted, 0, place.pages.starts.length - 1)
  return { ...place, page, state: 'turning' }
}

/** Where a song that plays, or a slider, has arrived. */
function atPosition(place: Place, position: number): Place {
  const page = pageAtPosition(place.pages, position)
  return page === place.page ? place : turned(place, page)
}

function inHand(place: Place, offset: number): Place {
  const page = pageAtOffset(place.pages, offset)
  return page === place.page && place.state === 'inHand' ? place : { ...place, page, state: 'inHand' }
}

/** Read all at once, so that the browser lays the chart out no more than once. */
function lineBoxes(chart: HTMLElement): LineBox[] {
  const origin = chart.getBoundingClientRect().top
  let section: Element | undefined
  let isApart = true
  return Array.from(chart.querySelectorAll('[data-line], [data-blank]')).flatMap((element) => {
    const kind = element.getAttribute('data-line')
    if (kind === null) {
      isApart = true
      return []
    }
    const before = section
    section = element.closest('[data-section], header') ?? element
    // Many songs name a verse with a comment above it.
    const isNamed = !isApart && before?.getAttribute('data-section')?.startsWith('comment')
    const begins = section !== before && !isNamed ? 'section' : isApart ? 'paragraph' : undefined
    isApart = false
    const { top, bottom } = element.getBoundingClientRect()
    return {
      top: top - origin,
      bottom: bottom - origin,
      breakBefore: kind === 'break',
      keepWithNext: kind === 'label',
      begins,
    }
  })
}
