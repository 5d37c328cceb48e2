import { useEffect, useRef, useState } from 'react'
import type { PageSize } from '../../sheet/model/openedSheet.ts'
import type { SongWay } from '../model/sheetWay.ts'
import { SheetPage } from './SheetPage.tsx'
import css from './SheetPages.module.css'

/** How a sheet lies in the pane of a song. */
export interface SheetSpace {
  readonly way: SongWay
  /** Where each page begins, as a part of the whole height. */
  readonly pageTops: readonly number[]
  /** 1 is as wide as the window. */
  readonly zoom: number
  onZoom(zoom: number): void
}

type Props = {
  title: string
  zoom: number
  pages: readonly PageSize[]
  draw(index: number, width: number): Promise<string | null>
  /** Called when a page cannot be drawn. */
  onUnreadable(): void
}

/** Widths that differ by less look the same, and a page is not drawn again for them. */
const widthStep = 200

/** A sheet is drawn again once its size rests for so long. */
const rest = 300

/** The pages of a sheet below each other. Each has its room from the start and is drawn when it comes near. */
export function SheetPages({ title, zoom, pages, draw, onUnreadable }: Props) {
  const sheet = useRef<HTMLElement>(null)
  const [near, setNear] = useState<ReadonlySet<number>>(new Set())
  const [width, setWidth] = useState(0)

  useEffect(() => {
    const element = sheet.current!
    let waiting: ReturnType<typeof setTimeout> | undefined
    const measure = () =>
      setWidth(Math.ceil((element.clientWidth * devicePixelRatio) / widthStep) * widthStep)
    const sizes = new ResizeObserver(() => {
      clearTimeout(waiting)
      waiting = setTimeout(measure, rest)
    })
    measure()
    sizes.observe(element)
    return () => {
      clearTimeout(waiting)
      sizes.disconnect()
    }
  }, [])

  useEffect(() => {
    const seen = new Set<number>()
    const watcher = new IntersectionObserver(
      (entries) => {
        for (const { target, isIntersecting } of entries) {
          const index = Number((target as HTMLElement).dataset.sheetPage)
          if (isIntersecting) seen.add(index)
          else seen.delete(index)
        }
        setNear(new Set(seen))
      },
      // The next page is there before it is turned to.
      { root: sheet.current!.closest('[tabindex]'), rootMargin: '100% 0px 150%' },
    )
    for (const page of sheet.current!.children) watcher.observe(page)
    return () => watcher.disconnect()
  }, [])

  return (
    <article ref={sheet} className={css.sheet} aria-label={title} style={{ width: `${100 * zoom}%` }}>
      {pages.map((size, index) => (
        <SheetPage
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is nothing but its place
          key={index}
          index={index}
          size={size}
          width={near.has(index) ? width : 0}
          draw={draw}
          onUnreadable={onUnreadable}
        />
      ))}
    </article>
  )
}
