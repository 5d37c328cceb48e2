import { useLayoutEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { ResizeHandle } from '../../ui/page/ResizeHandle.tsx'
import { SongView } from '../../viewer/page/SongView.tsx'
import css from './SongDesk.module.css'
import { useElementWidth } from './useElementWidth.ts'
import { useSongEditor } from './useSongEditor.ts'

/** In pixels: with less, neither the chart nor the text can be read beside the other. */
const roomForBoth = 640

/** The open song, and its text beside it while somebody writes. */
export function SongDesk() {
  const t = useMessages()
  const editor = useSongEditor()
  const EditorPanel = useValue(editor.panel)
  const isShown = useValue(editor.editorShown) && EditorPanel !== undefined
  const isMaximized = useValue(editor.isMaximized)
  const front = useValue(editor.front)
  const { setRoomForBoth } = editor
  const desk = useRef<HTMLDivElement>(null)
  const chart = useRef<HTMLDivElement>(null)
  const width = useElementWidth(desk)
  const [share, setShare] = useState(0.45)

  useLayoutEffect(() => setRoomForBoth(width >= roomForBoth), [width, setRoomForBoth])
  const isSplit = isShown && !isMaximized && !front
  const hidesChart = isShown && (isMaximized || front === 'text')
  const hidesText = isShown && !hidesChart && front === 'chart'
  const resize = (pixels: number) => setShare(clamp(pixels / width, 0.1, 0.9))
  return (
    <div ref={desk} className={css.desk}>
      <div ref={chart} className={css.side} hidden={hidesChart} data-written={isShown || undefined}>
        <SongView />
      </div>
      {isSplit && (
        <div className={css.edge}>
          <ResizeHandle
            label={t('Drag to resize')}
            size={share * width}
            smallest={0.1 * width}
            largest={0.9 * width}
            onResize={resize}
            onResizeEnd={resize}
            paneFollows
          />
        </div>
      )}
      {isShown && (
        <div
          className={css.side}
          hidden={hidesText}
          style={isSplit ? { flex: 'none', width: share * width } : undefined}
        >
          <EditorPanel chart={chart} isAlone={!isSplit} width={isSplit ? share * width : width} />
        </div>
      )}
    </div>
  )
}
