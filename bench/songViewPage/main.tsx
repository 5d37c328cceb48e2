import '../../src/app/model/features.ts'

import { createRoot } from 'react-dom/client'
import { WindowParts } from '../../src/app/page/RootApp.tsx'
import { createWindow } from '../../src/app/page/window.ts'
import type { MetronomeBar } from '../../src/audio/model/metronomeBar.ts'
import { createBarLoop } from '../../src/audio/page/createBarLoop.ts'
import { openConnection } from '../../src/bridge/page/connection.ts'
import { createConnectToCore } from '../../src/bridge/page/connectToCore.ts'
import { createRemoteCore } from '../../src/bridge/page/core.ts'
import { SongDesk } from '../../src/editor/page/SongDesk.tsx'
import { openBrowser } from '../../src/shell/page/browser.ts'
import { playDuration } from '../../src/song/model/playbackSettings.ts'
import { DialogHost } from '../../src/ui/page/DialogHost.tsx'
import { Look } from '../../src/ui/page/Look.tsx'
import { loadFonts } from '../../src/ui/page/loadFonts.ts'
import { SnackBarHost } from '../../src/ui/page/SnackBarHost.tsx'
import type { LocalTransportCommand } from '../../src/viewer/model/transport.ts'
import css from './main.module.css'

const connection = openConnection(createConnectToCore())
const core = createRemoteCore(connection)
const appWindow = createWindow({ core, connectionState: connection.state, browser: openBrowser() })
const { editor, songScreen, theater, songStyle, transposition, transport, recordingPlayer } = appWindow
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

  command: (type: LocalTransportCommand): number => {
    transport.applyTransportCommand(type)
    return performance.now()
  },
  seek: (position: number): void => transport.commandTransport({ type: 'seek', position }),
  loop: recordingPlayer.loop,
  /** Where the text is, in milliseconds of the song, and the time of the page then. */
  songTime: () => {
    const now = performance.now()
    return {
      now,
      song: transport.positionAt(now) * playDuration(transport.playbackTransport.peek().settings),
    }
  },
  /** What has to be added to times of the page for those of the machine. */
  clockOffset: async (): Promise<number> => {
    let best = { took: Number.POSITIVE_INFINITY, offset: 0 }
    for (let ask = 0; ask < 50; ask++) {
      const before = performance.now()
      const there = await core.audio.steadyTime()
      const took = performance.now() - before
      if (took < best.took) best = { took, offset: there - before - took / 2 }
    }
    return best.offset
  },

  /** How far the last click of an hour is from its time, in milliseconds. */
  metronomeDrift: async (bar: MetronomeBar): Promise<number> => {
    const [sampleRate, seconds] = [8000, 3600]
    const context = new OfflineAudioContext(1, sampleRate * seconds, sampleRate)
    createBarLoop(context, context.destination).start(bar, 0)
    const samples = (await context.startRendering()).getChannelData(0)
    const beat = 60 / bar.tempo
    const due = Math.floor(seconds / beat - 1) * beat
    const from = Math.round((due - beat / 2) * sampleRate)
    const heard = samples.subarray(from).findIndex((sample) => Math.abs(sample) > 0.05) + from
    const first = samples.findIndex((sample) => Math.abs(sample) > 0.05)
    return Math.abs((heard - first) / sampleRate - due) * 1000
  },
}

export type Measures = typeof measures
Object.assign(globalThis, { measures, setTheaterMode })
