import { createRoot } from 'react-dom/client'
import { dialogs, snackBars } from '../../src/app/page/notices.ts'
import { core } from '../../src/bridge/page/core.ts'
import { DialogHost } from '../../src/ui/page/DialogHost.tsx'
import { Look } from '../../src/ui/page/Look.tsx'
import { loadFonts } from '../../src/ui/page/loadFonts.ts'
import { SnackBarHost } from '../../src/ui/page/SnackBarHost.tsx'
import { SongView } from '../../src/viewer/page/SongView.tsx'
import { selectSong } from '../../src/viewer/page/selectedSong.ts'
import { setTheaterMode } from '../../src/viewer/page/theaterMode.ts'
import { setSongTransposeSteps } from '../../src/viewer/page/transposition.ts'
import css from './main.module.css'

await loadFonts()
createRoot(document.getElementById('app')!).render(
  <Look themeMode="system" lightThemeId="vellarioLight" darkThemeId="vellarioDark" uiScale={1}>
    <SnackBarHost snackBars={snackBars}>
      <DialogHost dialogs={dialogs}>
        <div className={css.window}>
          <SongView />
        </div>
      </DialogHost>
    </SnackBarHost>
  </Look>,
)

/** From the start of some work until the chart has changed and the browser has painted it. */
async function untilPainted(work: () => unknown): Promise<number> {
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
    })
  })
  work()
  await changed
  await frame()
  return performance.now() - start
}

/** Answers right after the browser has painted. */
const frame = () =>
  new Promise((resolve) => {
    requestAnimationFrame(() => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = resolve
      port2.postMessage(undefined)
    })
  })

const measures = {
  /** What no song can be faster than: an answer of the core, and a frame with hardly anything new in it. */
  nothing: () =>
    untilPainted(async () => {
      await core.app.about()
      document.body.append('.')
    }),
  open: (id: string) => untilPainted(() => selectSong(id)),
  transpose: (steps: number) => untilPainted(() => setSongTransposeSteps(steps)),
}

export type Measures = typeof measures
Object.assign(globalThis, { measures, setTheaterMode })
