/*
 * Holds the scrolling view of a song and ties to it the hooks that scroll, turn pages, zoom, swipe
 * and take taps. They work on one `view` element, and several share the scroller that the first
 * layout effect makes and puts into a ref. The preference for advancing, theater mode and the
 * transport together decide whether the song is paged or scrolls. A sheet brings its own page
 * tops, way and zoom, and a song without one uses the even way and the chart zoom.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { evenWay } from '../../chart/model/sheetWay.ts'
import type { SheetSpace } from '../../chart/page/SheetPages.tsx'
import { createSheetPlace } from '../../chart/page/sheetPlace.ts'
import { createSongScroller, type SongScroller } from '../../chart/page/songScroller.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { PercentBadge } from '../../ui/page/PercentBadge.tsx'
import { TheaterPlayPauseFlash } from '../../ui/page/TheaterPlayPauseFlash.tsx'
import { songViewZoomPercent } from '../model/songViewZoom.ts'
import css from './SongPane.module.css'
import { useSetlistSwipe } from './useSetlistSwipe.ts'
import { useSheetZoom } from './useSheetZoom.ts'
import { useSongLayers } from './useSongLayers.ts'
import { useSongPages } from './useSongPages.ts'
import { useSongScreen } from './useSongScreen.ts'
import { useSongViewZoom } from './useSongViewZoom.ts'
import { useStageTaps } from './useStageTaps.ts'
import { useTransport } from './useTransport.ts'
import { useTransportScroll } from './useTransportScroll.ts'

type Props = {
  songId: string
  isTheater: boolean
  /** In pixels; only in theater mode. */
  leftMargin: number
  /** What floats over the song. */
  controls: ReactNode
  /** Set for a song whose content is a sheet. */
  sheet?: SheetSpace | undefined
  children: ReactNode
}

/** The room in which a song scrolls, turns its pages and grows between two fingers. */
export function SongPane({ songId, isTheater, leftMargin, controls, sheet, children }: Props) {
  const view = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)
  const scroller = useRef<SongScroller>(undefined)
  const advanceMode = usePreference('theaterAdvanceMode')
  const isUnderWay = useValue(useTransport().songIsUnderWay)
  const turnsByItself = advanceMode === 'autoPageTurn'
  // In theater mode every way of advancing except autoscroll is paged. Outside it, pages turn only
  // with 'autoPageTurn' and only while the song is under way; 'manualHalfPageTurn', for example,
  // leaves the song scrolling there.
  const isPaged = isTheater ? advanceMode !== 'autoscroll' : turnsByItself && isUnderWay
  // The effect below depends on this boolean and not on `sheet`, which SheetView builds anew with
  // each render. With the object itself, each render would close the scroller and make another.
  const isSheet = sheet !== undefined
  const { readingMark } = useSongScreen()

  // This must stand before the next layout effect: React runs them in the order of their
  // declaration, and that one reads `scroller.current` without a check. The cleanup closes the
  // scroller that this run made.
  useLayoutEffect(() => {
    const created = createSongScroller(
      view.current!,
      content.current!,
      isSheet ? createSheetPlace(content.current!) : undefined,
    )
    scroller.current = created
    readingMark.tell = created.mark
    return created.close
  }, [isSheet, readingMark])
  // Another song in the same pane keeps the scroller and only starts it anew, from the mark taken
  // for that song.
  useLayoutEffect(() => scroller.current!.startAnew(readingMark.take(songId)), [songId, readingMark])

  const pageMode = advanceMode === 'manualHalfPageTurn' ? 'half' : 'full'
  const { endPadding, mask } = useSongPages(
    songId,
    view,
    content,
    scroller,
    isPaged ? pageMode : undefined,
    turnsByItself,
    sheet?.pageTops,
  )
  // Scrolling with the transport gets the opposite of `isPaged`, so it is not asked for while
  // pages turn.
  useTransportScroll(view, scroller, !isPaged, sheet?.way ?? evenWay)
  // Both zoom hooks run on each render, because hooks may not be called conditionally. The chart
  // zoom is switched off for a sheet, and a zoom from the sheet hook goes first.
  const chartZoom = useSongViewZoom(view, !isSheet)
  const zoom = useSheetZoom(view, scroller, sheet) ?? chartZoom
  // A sheet that is wider than the window moves sideways under the finger.
  useSetlistSwipe(view, isTheater && (sheet?.zoom ?? 1) === 1)
  // `OnSong` is drawn inside the content, so it scrolls and scales with the song; `OverSong`
  // stands outside the view and stays in place.
  const { OnSong, OverSong } = useSongLayers()
  const flash = useStageTaps(view, isTheater, isPaged)

  return (
    <div className={css.pane} data-song-pane="">
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: with the focus here, the arrow keys scroll the song */}
      <div ref={view} className={css.view} data-sheet={isSheet || undefined} tabIndex={0}>
        <div
          ref={content}
          className={css.content}
          style={{
            marginInlineStart: isTheater ? leftMargin : undefined,
            scale: zoom?.factor,
            transformOrigin: zoom && `${zoom.centre.x}px ${zoom.centre.y}px`,
          }}
        >
          {children}
          <OnSong />
        </div>
        <div style={{ height: endPadding }} />
      </div>
      {mask && <div className={css.mask} data-page-edge="top" style={{ height: mask.topMaskHeight }} />}
      {mask && mask.bottomMaskTop !== Infinity && (
        <div className={css.mask} data-page-edge="bottom" style={{ top: mask.bottomMaskTop }} />
      )}
      {controls}
      <OverSong />
      {flash && (
        <div className={css.flash}>
          <TheaterPlayPauseFlash icon={flash} />
        </div>
      )}
      {zoom && (
        <div className={css.badge}>
          <PercentBadge percent={songViewZoomPercent(zoom)} />
        </div>
      )}
    </div>
  )
}
