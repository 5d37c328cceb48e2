import { type ReactNode, useEffect, useMemo, useState } from 'react'
import type { Song } from '../../db/model/tables/songs.ts'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { sheetWay } from '../model/sheetWay.ts'
import type { ShownSheet } from './createSheetScreen.ts'
import { SheetPages } from './SheetPages.tsx'
import { SheetPlaceholder } from './SheetPlaceholder.tsx'
import { SongPane } from './SongPane.tsx'
import css from './SongView.module.css'
import { useSongScreen } from './useSongScreen.ts'

type Props = { song: Song; isTheater: boolean; controls: ReactNode }

/** A song whose content is a PDF file or an image. It plays as one with a text does. */
export function SheetView({ song, isTheater, controls }: Props) {
  const { openSheet } = useSongScreen()
  const [sheet, setSheet] = useState<ShownSheet>()
  const [attempt, setAttempt] = useState(0)
  const [zoom, setZoom] = useState(1)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new file of the same song, or another attempt, opens it again
  useEffect(() => {
    let isWanted = true
    void openSheet(song.id).then((opened) => isWanted && setSheet(opened))
    return () => {
      isWanted = false
    }
  }, [openSheet, song.id, song.attachmentJson, attempt])

  const pages = sheet && 'pages' in sheet ? sheet.pages : undefined
  const way = useMemo(() => sheetWay(pages ? pageTopsOf(pages) : [0]), [pages])

  return (
    <div className={css.stage}>
      {sheet && 'pages' in sheet ? (
        <SongPane
          isTheater={isTheater}
          leftMargin={0}
          controls={controls}
          sheet={{ way, zoom, onZoom: setZoom }}
        >
          <SheetPages title={song.title} zoom={zoom} {...sheet} />
        </SongPane>
      ) : sheet ? (
        <SheetPlaceholder problem={sheet.problem} onRetry={() => setAttempt(attempt + 1)} />
      ) : (
        <Spinner />
      )}
    </div>
  )
}

/** Where each page begins, as a part of the whole height: all are equally wide. */
function pageTopsOf(pages: NonNullable<Extract<ShownSheet, { pages: unknown }>['pages']>): number[] {
  const heights = pages.map(({ width, height }) => height / width)
  const whole = heights.reduce((sum, height) => sum + height, 0)
  let top = 0
  return heights.map((height) => {
    const start = top / whole
    top += height
    return start
  })
}
