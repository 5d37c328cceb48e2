/*
 * Shows the laid-out pages in a scrolling list that can be zoomed, with thumbnails beside it and
 * warnings above it. usePreview turns the document signal into pages, a problem or a busy state.
 * Zoom is React state, but the scroll position and the marked thumbnail live in the DOM and are
 * reached through refs. Both lists hold their pages in the same order, because moving between them
 * relies on child indexes.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import MoveHorizontal from 'lucide-react/icons/move-horizontal'
import RectangleVertical from 'lucide-react/icons/rectangle-vertical'
import ZoomIn from 'lucide-react/icons/zoom-in'
import ZoomOut from 'lucide-react/icons/zoom-out'
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import type { PrintedPage } from '../model/figure.ts'
import { MissingFonts } from './MissingFonts.tsx'
import { PrintedPageView } from './PrintedPageView.tsx'
import css from './PrintPreviewPane.module.css'
import type { PrintableDocument } from './printableDocument.ts'
import { usePreview } from './usePreview.ts'

type Props = {
  document: ReadonlySignal<PrintableDocument | undefined>
  /** The song of a book to show, by its entry. */
  wanted?: string | undefined
}

/** As shares of the pane's width, which is that of a hand on a tablet. */
const [smallest, largest] = [0.3, 3]
/**
 * A factor, not an amount, so each click changes the size by the same proportion: from 1 to 1.2,
 * then to 1.44.
 */
const zoomStep = 1.2

/** The pages one below the other, as they will be printed. */
export function PrintPreviewPane({ document, wanted }: Props) {
  const t = useMessages()
  const { shown, problem, isBusy } = usePreview(document)
  // The defaults cover both a missing preview and a preview without these fields. pages has no
  // default, because undefined means still waiting while an empty array means nothing to print.
  const { pages, missingLetters, missingFamilies = [], unreadableSheets = [], firstPages = {} } = shown ?? {}
  const [zoom, setZoom] = useState(1)
  const list = useRef<HTMLDivElement>(null)
  const thumbnails = useRef<HTMLDivElement>(null)
  // The large pages come first.
  const [smallPages, setSmallPages] = useState(pages ?? [])
  // Thumbnails are replaced only after the large pages have been painted, so until then they still
  // show the previous pages. What afterPaint returns serves as the effect's cleanup.
  useEffect(() => afterPaint(() => setSmallPages(pages ?? [])), [pages])
  // The scroll position as shares of the scrollable size, because pixel offsets lose their meaning
  // when the pages change size.
  const corner = useRef({ x: 0, y: 0 })
  // Must measure before setZoom, while the list still has its old size. With scrollTop 600 of 2000
  // it keeps 0.3; if the list then grows to 4000, the layout effect scrolls to 1200.
  const show = (next: number) => {
    const { scrollLeft, scrollTop, scrollWidth, scrollHeight } = list.current!
    corner.current = { x: scrollLeft / scrollWidth, y: scrollTop / scrollHeight }
    setZoom(next)
  }
  // Rounds to whole percents and then keeps the result within the limits: 1 / 1.2 becomes 0.83,
  // and 2.8 * 1.2 = 3.36 becomes 3.
  const change = (next: number) => show(clamp(Math.round(next * 100) / 100, smallest, largest))
  // The lines that somebody reads grow where they stand.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it follows the size of the pages
  useLayoutEffect(() => {
    // Read after the new widths are in the DOM but before the browser paints, so the list is not
    // seen jumping. On the first run the corner is 0, 0, which is the top.
    const { scrollWidth = 0, scrollHeight = 0 } = list.current ?? {}
    list.current?.scrollTo(corner.current.x * scrollWidth, corner.current.y * scrollHeight)
  }, [zoom])
  const showPage = (index: number) =>
    list.current?.children[index]?.scrollIntoView({ behavior: 'smooth', block: 'start' })

  // An index into the list of pages. Page 0 is a valid target, hence the comparisons with
  // undefined rather than a test for truth.
  const wantedPage = wanted === undefined ? undefined : firstPages[wanted]
  // Runs when the index changes, not with every new preview, so altering an option does not pull
  // the reader back unless the wanted song now starts on another page.
  useEffect(() => {
    if (wantedPage !== undefined) list.current?.children[wantedPage]?.scrollIntoView({ block: 'start' })
  }, [wantedPage])

  /** Without React: a book has hundreds of pages, and scrolling passes many of them. */
  const markShownPage = () => {
    const { scrollTop, clientHeight, scrollHeight } = list.current!
    const { children } = thumbnails.current ?? {}
    // Finds the page at the middle of the visible part by its share of the whole height, which
    // presumes pages of about equal height. With scrollTop 1100, clientHeight 800, scrollHeight
    // 6000 and 10 thumbnails, 1500 / 6000 * 10 = 2.5 gives index 2, the third page. Without
    // thumbnails the result is undefined.
    const shown = children?.[Math.floor(((scrollTop + clientHeight / 2) / scrollHeight) * children.length)]
    // Scroll events come in quick succession, so nothing is touched while the same page stays in
    // the middle.
    if (!shown || shown.ariaCurrent) return
    for (const thumbnail of children) thumbnail.ariaCurrent = null
    shown.ariaCurrent = 'page'
    shown.scrollIntoView({ block: 'nearest' })
  }

  // Computes the zoom at which the first page is as high as the pane, less 0.02 to leave a little
  // room. A page of 600 by 800 in a pane 1000 wide and 800 high gives 800 * 600 / (1000 * 800) -
  // 0.02 = 0.58. The result still passes through change, so a very low pane ends at the smallest
  // zoom.
  const fitPage = () => {
    const { clientHeight = 0, clientWidth = 0 } = list.current ?? {}
    const page = pages?.[0]
    if (page) change((clientHeight * page.width) / (clientWidth * page.height) - 0.02)
  }

  // Tested before the pages, so a problem replaces the preview even if earlier pages are still at
  // hand.
  if (problem) return <EmptyStatePanel title={t('Preview failed: {error}', { error: problem })} />
  if (!pages) return <div className={css.waiting}>{isBusy && <Spinner />}</div>
  if (pages.length === 0) return <EmptyStatePanel title={t('No pages to preview')} />
  return (
    <div className={css.preview}>
      <div className={css.zoom}>
        <IconButton
          icon={ZoomOut}
          label={t('Zoom out')}
          disabled={zoom <= smallest}
          onClick={() => change(zoom / zoomStep)}
        />
        <div className={css.slider}>
          <Slider
            label={t('Zoom')}
            value={zoom}
            minimum={smallest}
            maximum={largest}
            step={0.01}
            wording={(value) => `${Math.round(value * 100)} %`}
            onDrag={show}
            onChange={change}
          />
        </div>
        <IconButton
          icon={ZoomIn}
          label={t('Zoom in')}
          disabled={zoom >= largest}
          onClick={() => change(zoom * zoomStep)}
        />
        <IconButton icon={RectangleVertical} label={t('Fit whole page')} onClick={fitPage} />
        <IconButton icon={MoveHorizontal} label={t('Fit width')} onClick={() => change(1)} />
      </div>
      {missingFamilies.length > 0 && <MissingFonts families={missingFamilies} />}
      {missingLetters && (
        <Banner tone="warning">
          {t('No font has these characters, so they will be missing on paper: {letters}', {
            letters: missingLetters,
          })}
        </Banner>
      )}
      {unreadableSheets.length > 0 && (
        <Banner tone="warning">
          {t('These sheets cannot be read, so only their titles are printed: {titles}', {
            titles: unreadableSheets.join(', '),
          })}
        </Banner>
      )}
      <div className={css.columns}>
        <div
          ref={list}
          className={css.pages}
          role="document"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: with the focus here, the arrow keys turn the pages
          tabIndex={0}
          aria-label={t('Preview', 'run sheet')}
          onScroll={markShownPage}
        >
          {pages.map((page, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its number
            <div key={index} className={css.page} style={{ width: `${zoom * 100}%` }}>
              <PageWhenSeen page={page} />
            </div>
          ))}
        </div>
        {isBusy && (
          <div className={css.busy}>
            <Spinner />
          </div>
        )}
        {pages.length > 1 && (
          <div ref={thumbnails} className={css.thumbnails}>
            {smallPages.map((page, index) => (
              <button
                // biome-ignore lint/suspicious/noArrayIndexKey: a page is its number
                key={index}
                type="button"
                className={css.thumbnail}
                aria-label={t('Go to page {page}', { page: index + 1 })}
                onClick={() => showPage(index)}
              >
                <PageWhenSeen page={page} />
                {index + 1}
              </button>
            ))}
          </div>
        )}
      </div>
    </div>
  )
}

/** A book has hundreds of pages: only those near the visible part are drawn. */
const PageWhenSeen = memo(function PageWhenSeen({ page }: { page: PrintedPage }) {
  // The wrapper stays mounted and keeps the page's proportions whether or not the page is drawn.
  // Scroll heights therefore do not change as drawings come and go, and jumping to a page not yet
  // drawn lands in the right place. Zooming alters only the parent's width while the page object
  // stays the same, so memo spares these components a render.
  const [isNear, setNear] = useState(false)
  const place = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const observer = new IntersectionObserver(([entry]) => setNear(entry!.isIntersecting), {
      rootMargin: '50%',
    })
    observer.observe(place.current!)
    // Without this the observer would go on watching an element that has left the document.
    return () => observer.disconnect()
  }, [])
  return (
    <div ref={place} className={css.paper} style={{ aspectRatio: page.width / page.height }}>
      {isNear && <PrintedPageView page={page} />}
    </div>
  )
})
