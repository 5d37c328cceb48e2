/*
 * Opens the stored sheet of a song and draws one of three states: a spinner until the first
 * answer, the pages inside the scrolling pane, or a placeholder that names the problem and can ask
 * again. An effect fills `sheet`, and pages that turn out unreadable replace it with a problem.
 * The page sizes also give the place where each page begins, which the pane gets together with the
 * zoom.
 */
import { useCallback, useEffect, useMemo, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { sheetWay } from '../../chart/model/sheetWay.ts'
import sheetCss from '../../chart/page/SheetPages.module.css'
import { SheetPages } from '../../chart/page/SheetPages.tsx'
import type { Song } from '../../db/model/tables/songs.ts'
import { Spinner } from '../../ui/page/Spinner.tsx'
import type { ShownSheet } from './createSheetScreen.ts'
import { LeadInSign } from './LeadInSign.tsx'
import { NoPages } from './NoPages.tsx'
import { SheetPlaceholder } from './SheetPlaceholder.tsx'
import { SongPane } from './SongPane.tsx'
import css from './SongView.module.css'
import { useSheetScreen } from './useSheetScreen.ts'

/** A song whose content is a PDF file or an image. It plays as one with a text does. */
export function SheetView({ song, isTheater }: { song: Song; isTheater: boolean }) {
  const { openSheetDocument, arrivedSheet, sheetZoom, sheetViewerSetZoom } = useSheetScreen()
  const zoom = useValue(sheetZoom)
  const [sheet, setSheet] = useState<ShownSheet>()
  const [attempt, setAttempt] = useState(0)

  const arrived = useValue(arrivedSheet)
  // An arrival that belongs to another song counts as 0, so it does not open this sheet again.
  const arrival = arrived?.songId === song.id ? arrived.serial : 0

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new file of the same song, or another attempt, opens it again
  useEffect(() => {
    // The answer can come twice, through the callback and when the promise ends. After a cleanup
    // both are ignored, so a slow earlier opening cannot replace a later one. The old sheet stays
    // in view until the new answer.
    let isWanted = true
    const show = (opened: ShownSheet | undefined) => isWanted && setSheet(opened)
    void openSheetDocument(song.id, show).then(show)
    return () => {
      isWanted = false
    }
  }, [openSheetDocument, song.id, song.attachmentJson, arrival, attempt])

  const showUnreadable = useCallback(() => setSheet({ problem: 'fileUnreadable' }), [])

  const pages = sheet && 'pages' in sheet ? sheet.pages : undefined
  // Until there are pages, one page that begins at 0 stands in. The memo keeps these values the
  // same while only the zoom changes.
  const place = useMemo(() => {
    const pageTops = pages ? pageTopsOf(pages) : [0]
    return { pageTops, way: sheetWay(pageTops) }
  }, [pages])

  return (
    <div className={css.stage}>
      {sheet && 'pages' in sheet ? (
        <SongPane
          songId={song.id}
          isTheater={isTheater}
          leftMargin={0}
          controls={<LeadInSign />}
          sheet={{ ...place, zoom, onZoom: sheetViewerSetZoom }}
        >
          <SheetPages zoom={zoom} {...sheet} title={song.title} onUnreadable={showUnreadable} />
        </SongPane>
      ) : sheet ? (
        <NoPages>
          <SheetPlaceholder
            songId={song.id}
            problem={sheet.problem}
            onRetry={() => setAttempt((attempt) => attempt + 1)}
          />
        </NoPages>
      ) : (
        <div className={sheetCss.opening}>
          <Spinner />
        </div>
      )}
    </div>
  )
}

/** Where each page begins, as a part of the whole height: all are equally wide. */
function pageTopsOf(pages: NonNullable<Extract<ShownSheet, { pages: unknown }>['pages']>): number[] {
  // Dividing by the width gives heights in one common unit. Pages of 100×150 and 200×100 become
  // 1.5 and 0.5, the whole is 2, and the tops are 0 and 0.75.
  const heights = pages.map(({ width, height }) => height / width)
  const whole = heights.reduce((sum, height) => sum + height, 0)
  let top = 0
  return heights.map((height) => {
    const start = top / whole
    top += height
    return start
  })
}
