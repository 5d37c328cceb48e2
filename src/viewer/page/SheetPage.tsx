import { memo, useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { PageSize } from '../../sheet/model/openedSheet.ts'
import css from './SheetPages.module.css'

type Props = {
  index: number
  size: PageSize
  /** In pixels; 0 while the page is far from the window. */
  width: number
  draw(index: number, width: number): Promise<string | undefined>
}

/** Keeps its last picture until the next one is ready: a sheet that grows is soft for a moment, but never gone. */
export const SheetPage = memo(function SheetPage({ index, size, width, draw }: Props) {
  const t = useMessages()
  const [picture, setPicture] = useState<string>()

  useEffect(() => {
    if (width === 0) return
    let isWanted = true
    const show = async () => {
      const address = await draw(index, width)
      const answer = address && isWanted ? await fetch(address) : undefined
      if (!answer?.ok) return
      const next = new Image()
      next.src = URL.createObjectURL(await answer.blob())
      await next.decode()
      if (isWanted) setPicture(next.src)
      else URL.revokeObjectURL(next.src)
    }
    // Whoever draws has told it already; the paper stays white.
    show().catch(() => {})
    return () => {
      isWanted = false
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
