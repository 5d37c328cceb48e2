import { Suspense, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useLookPanel } from '../../look/page/useLookPanel.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { ResizeHandle } from '../../ui/page/ResizeHandle.tsx'
import { focusSong } from '../../viewer/page/focusSong.ts'
import { SongView } from '../../viewer/page/SongView.tsx'
import css from './SongDesk.module.css'
import { useElementWidth } from './useElementWidth.ts'
import { useSongEditor } from './useSongEditor.ts'

const LookPanel = lazyScreen(async () => (await import('../../look/page/LookPanel.tsx')).LookPanel)

/** In pixels: with less, neither the chart nor the text can be read beside the other. */
const roomForBoth = 640
/** The panel for the song's look is as wide as its style sheet says; it grows with the interface. */
const usualLookWidth = 320
/** In pixels; with less it lies below the song. */
const roomForLook = 600

/** The open song, and its text beside it while somebody writes. */
export function SongDesk() {
  const t = useMessages()
  const editor = useSongEditor()
  const EditorPanel = useValue(editor.panel)
  const isShown = useValue(editor.editorShown) && EditorPanel !== undefined
  const editorMaximized = useValue(editor.editorMaximized)
  const front = useValue(editor.front)
  const { setRoomForBoth } = editor
  const { lookPanelShown, setRoomBesideEditor } = useLookPanel()
  const isLookShown = useValue(lookPanelShown)
  const desk = useRef<HTMLDivElement>(null)
  const chart = useRef<HTMLDivElement>(null)
  const width = useElementWidth(desk)
  const lookWidth = usualLookWidth * usePreference('uiScale')
  const roomForAll = roomForBoth + lookWidth
  const [share, setShare] = useState(0.45)

  const songAndText = isLookShown && width >= roomForAll ? width - lookWidth : width
  useLayoutEffect(() => setRoomForBoth(songAndText >= roomForBoth), [songAndText, setRoomForBoth])
  useLayoutEffect(() => setRoomBesideEditor(width >= roomForAll), [width, roomForAll, setRoomBesideEditor])
  // What closes beside the song takes the focus with it; it goes back to the song.
  useEffect(() => {
    if (!isShown && !isLookShown) return
    return () => {
      if (document.activeElement === document.body) focusSong()
    }
  }, [isShown, isLookShown])
  const isSplit = isShown && !editorMaximized && !front
  const hidesChart = isShown && (editorMaximized || front === 'text')
  const hidesText = isShown && !hidesChart && front === 'chart'
  const resize = (pixels: number) => setShare(clamp(pixels / songAndText, 0.1, 0.9))
  return (
    <div ref={desk} className={css.desk} data-stacked={width < roomForLook || undefined}>
      <div ref={chart} className={css.side} hidden={hidesChart} data-written={isShown || undefined}>
        <SongView />
      </div>
      {isSplit && (
        <div className={css.edge}>
          <ResizeHandle
            label={t('Drag to resize')}
            size={share * songAndText}
            smallest={0.1 * songAndText}
            largest={0.9 * songAndText}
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
          style={isSplit ? { flex: 'none', width: share * songAndText } : undefined}
        >
          <EditorPanel chart={chart} isAlone={!isSplit} width={isSplit ? share * songAndText : width} />
        </div>
      )}
      {isLookShown && (
        <aside className={css.look}>
          <Suspense>
            <LookPanel />
          </Suspense>
        </aside>
      )}
    </div>
  )
}
