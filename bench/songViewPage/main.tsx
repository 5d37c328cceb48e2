import '../../src/app/model/features.ts'

import { createRoot } from 'react-dom/client'
import { WindowParts } from '../../src/app/page/RootApp.tsx'
import { createWindow } from '../../src/app/page/window.ts'
import { openConnection } from '../../src/bridge/page/connection.ts'
import { createConnectToCore } from '../../src/bridge/page/connectToCore.ts'
import { createRemoteCore } from '../../src/bridge/page/core.ts'
import { SongDesk } from '../../src/editor/page/SongDesk.tsx'
import { openBrowser } from '../../src/shell/page/browser.ts'
import { DialogHost } from '../../src/ui/page/DialogHost.tsx'
import { Look } from '../../src/ui/page/Look.tsx'
import { loadFonts } from '../../src/ui/page/loadFonts.ts'
import { SnackBarHost } from '../../src/ui/page/SnackBarHost.tsx'
import css from './main.module.css'

const connection = openConnection(createConnectToCore())
const core = createRemoteCore(connection)
const appWindow = createWindow({ core, connectionState: connection.state, browser: openBrowser() })
const { editor, songScreen, theater, songStyle, transposition } = appWindow
const { selectSong } = songScreen
const { setTheaterMode } = theater
const { previewSongStyle, setSongDisplayScale } = songStyle
const { setSongTransposeSteps } = transposition

await loadFonts()
createRoot(document.getElementById('app')!).render(
  <WindowParts appWindow={appWindow}>
    <Look themeMode="system" lightThemeId="vellarioLight" darkThemeId="vellarioDark" uiScale={1}>
      <SnackBarHost snackBars={appWindow.snackBars}>
        <DialogHost dialogs={appWindow.dialogs}>
          <div className={css.window}>
            <SongDesk />
          </div>
        </DialogHost>
      </SnackBarHost>
    </Look>
  </WindowParts>,
)

/**
 * From the start of some work until the chart has changed and the browser has painted it, without the time in which
 * everything is ready and waits for the screen's next refresh.
 */
async function untilPainted(work: () => unknown, hearsAttributes = false): Promise<number> {
  await frame()
  const start = performance.now()
  const changed = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      observer.disconnect()
      resolve(undefined)
    })
    observer.observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributeFilter: hearsAttributes ? ['style'] : undefined,
    })
  })
  work()
  await changed
  const ready = performance.now()
  const refresh = await frame()
  return ready - start + performance.now() - refresh
}

/** Answers right after the browser has painted, with the time when it began to. */
const frame = () =>
  new Promise<number>((resolve) => {
    requestAnimationFrame(() => {
      const refresh = performance.now()
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = () => resolve(refresh)
      port2.postMessage(undefined)
    })
  })

/** A quick finger stays on a row for this long. */
const tapTime = 50

/** Puts a finger on the row of a song. */
async function touchSong(id: string): Promise<void> {
  const row = document.createElement('div')
  row.dataset.song = id
  document.body.append(row)
  row.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
  row.remove()
  await new Promise((resolve) => setTimeout(resolve, tapTime))
}

const measures = {
  /** What no song can be faster than: an answer of the core, and a frame with hardly anything new in it. */
  nothing: () =>
    untilPainted(async () => {
      await core.app.about()
      document.body.append('.')
    }),
  /** From the moment when the finger leaves the row. */
  open: async (id: string) => {
    await touchSong(id)
    return untilPainted(() => selectSong(id))
  },
  /** One step of a finger on the size slider. */
  preview: (scale: number) => previewSongStyle({ scale }),
  pullSize: (scale: number) => untilPainted(() => previewSongStyle({ scale }), true),
  letGoOfSize: (scale: number) => untilPainted(() => setSongDisplayScale(scale), true),
  transpose: (steps: number) => untilPainted(() => setSongTransposeSteps(steps)),

  /** From the moment when the finger leaves the button until the text can be read. */
  openEditor: async (): Promise<number> => {
    editor.loadEditor()
    await new Promise((resolve) => setTimeout(resolve, tapTime))
    await frame()
    const start = performance.now()
    editor.toggleSongEditor()
    while (!document.querySelector('.cm-line')) await new Promise((resolve) => setTimeout(resolve))
    const ready = performance.now()
    const refresh = await frame()
    return ready - start + performance.now() - refresh
  },
  closeEditor: (): void => editor.toggleSongEditor(),
}

export type Measures = typeof measures
Object.assign(globalThis, { measures, setTheaterMode })
