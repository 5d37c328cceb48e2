import { memo, useEffect, useEffectEvent, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { PageSize } from '../../sheet/model/openedSheet.ts'
import css from './SheetPages.module.css'

type Props = {
  index: number
  size: PageSize
  /** In pixels; 0 while the page is far from the window. */
  width: number
  draw(index: number, width: number): Promise<string | null>
  /** Called when a page cannot be drawn. */
  onUnreadable(): void
}

/** In milliseconds. */
const untilNextAttempt = 2000

/** Keeps its last picture until the next one is ready: a sheet that grows is soft for a moment, but never gone. */
export const SheetPage = memo(function SheetPage(props: Props) {
  const { index, size, width, draw } = props
  const t = useMessages()
  const reportUnreadable = useEffectEvent(props.onUnreadable)
  const [picture, setPicture] = useState<string>()

  useEffect(() => {
    if (width === 0) return
    let isWanted = true
    let waiting: ReturnType<typeof setTimeout> | undefined
    const show = async () => {
      const address = await draw(index, width)
      if (!isWanted) return
      if (address === null) return reportUnreadable()
      const next = new Image()
      next.src = URL.createObjectURL(await (await fetch(address)).blob())
      await next.decode()
      if (isWanted) setPicture(next.src)
      else URL.revokeObjectURL(next.src)
    }
    // The core is away for a moment, as after the sleep of a tablet.
    const tryAgain = () => {
      if (isWanted) waiting = setTimeout(() => show().catch(tryAgain), untilNextAttempt)
    }
    show().catch(tryAgain)
    return () => {
      isWanted = false
      clearTimeout(waiting)
    }
  }, [index, width, draw])

  useEffect(() => () => URL.revokeObjectURL(picture ?? ''), [picture])

  return (
    <div
      className={css.page}
      data-sheet-page={index}
      style={{ aspectRatio: `${size.width} / ${size.height}` }}
    >
      {picture && <img src={picture} alt={t('Page {number}', { number: index + 1 })} draggable={false} />}
    </div>
  )
})
