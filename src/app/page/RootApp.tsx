import type { ReadonlySignal } from '@preact/signals-core'
import { type ReactNode, useEffect } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import { MessagesContext } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { cssColor } from '../../ui/model/color.ts'
import { activeColorPalette, type ThemeChoice } from '../../ui/model/colorPalettes.ts'
import { DialogHost } from '../../ui/page/DialogHost.tsx'
import { Look } from '../../ui/page/Look.tsx'
import { SnackBarHost } from '../../ui/page/SnackBarHost.tsx'
import type { StartProblem } from '../core/startProblem.ts'
import { HomeShellPage } from './HomeShellPage.tsx'
import { ScreenFallback } from './ScreenFallback.tsx'
import { StartProblemScreen } from './StartProblemScreen.tsx'
import { StartStatus } from './StartStatus.tsx'
import type { AppWindow } from './window.ts'

type Props = {
  appWindow: AppWindow
  /** `undefined` until the start has ended. */
  startProblem: ReadonlySignal<StartProblem | null | undefined>
}

/**
 * Until the start has ended, the window shows its background, and why it takes long. No `Suspense` stands here: React
 * keeps what a fallback has covered back until 0.3 s have passed.
 */
export function RootApp({ appWindow, startProblem }: Props) {
  const problem = useValue(startProblem)
  return (
    <WindowParts appWindow={appWindow}>
      {problem === undefined ? (
        <StartStatus connectionState={appWindow.connectionState} />
      ) : (
        <Screens appWindow={appWindow} problem={problem} />
      )}
    </WindowParts>
  )
}

/** Gives the screens what they find by a hook: the texts, and the parts of every feature. */
export function WindowParts({ appWindow, children }: { appWindow: AppWindow; children: ReactNode }) {
  const t = useValue(appWindow.messages)
  // Screen readers pronounce by it, and browsers choose between Chinese and Japanese letter shapes.
  useEffect(() => {
    document.documentElement.lang = languageTag(t.locale)
  }, [t])
  let screens = <MessagesContext value={t}>{children}</MessagesContext>
  for (const { Context, value } of appWindow.parts) screens = <Context value={value}>{screens}</Context>
  return screens
}

/** What stands around the screens. */
function Screens({ appWindow, problem }: { appWindow: AppWindow; problem: StartProblem | null }) {
  const themeMode = usePreference('themeMode')
  const lightThemeId = usePreference('lightThemeId')
  const darkThemeId = usePreference('darkThemeId')
  const uiScale = usePreference('uiScale')
  useEffect(
    () => rememberFirstPaint({ themeMode, lightThemeId, darkThemeId }),
    [themeMode, lightThemeId, darkThemeId],
  )
  return (
    <Look themeMode={themeMode} lightThemeId={lightThemeId} darkThemeId={darkThemeId} uiScale={uiScale}>
      <SnackBarHost snackBars={appWindow.snackBars}>
        <DialogHost dialogs={appWindow.dialogs}>
          <ScreenFallback>
            {problem ? (
              <StartProblemScreen problem={problem} startAgain={appWindow.core.app.startAgain} />
            ) : (
              <HomeShellPage appWindow={appWindow} />
            )}
          </ScreenFallback>
        </DialogHost>
      </SnackBarHost>
    </Look>
  )
}

/** For `firstPaint.js`. Whoever follows the system needs nothing: the browser knows its colours. */
function rememberFirstPaint(theme: ThemeChoice): void {
  document.documentElement.style.background = ''
  if (theme.themeMode === 'system') return void localStorage.removeItem('firstPaint')
  const { brightness, background } = activeColorPalette(theme, false)
  const firstPaint = { colorScheme: brightness, background: cssColor(background) }
  localStorage.setItem('firstPaint', JSON.stringify(firstPaint))
}
