import { Suspense, use, useEffect } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { DialogHost } from '../../ui/page/DialogHost.tsx'
import { Look } from '../../ui/page/Look.tsx'
import { SnackBarHost } from '../../ui/page/SnackBarHost.tsx'
import type { StartProblem } from '../core/startProblem.ts'
import { HomeShellPage } from './HomeShellPage.tsx'
import { dialogs, snackBars } from './notices.ts'
import { ScreenFallback } from './ScreenFallback.tsx'
import { StartProblemScreen } from './StartProblemScreen.tsx'

type Props = { start: Promise<StartProblem | null> }

/** Until the start has ended, the window shows its background. */
export function RootApp({ start }: Props) {
  return (
    <Suspense>
      <Screens start={start} />
    </Suspense>
  )
}

/** What stands around the screens. */
function Screens({ start }: Props) {
  const problem = use(start)
  const { themeMode, lightThemeId, darkThemeId, uiScale } = useValue(uiPreferences)
  useEffect(() => rememberFirstPaint(themeMode), [themeMode])
  return (
    <Look themeMode={themeMode} lightThemeId={lightThemeId} darkThemeId={darkThemeId} uiScale={uiScale}>
      <SnackBarHost snackBars={snackBars}>
        <DialogHost dialogs={dialogs}>
          <ScreenFallback>
            {problem ? <StartProblemScreen problem={problem} /> : <HomeShellPage />}
          </ScreenFallback>
        </DialogHost>
      </SnackBarHost>
    </Look>
  )
}

/** For `firstPaint.js`. Whoever follows the system needs nothing: the browser knows its colours. */
function rememberFirstPaint(themeMode: string): void {
  document.documentElement.style.background = ''
  if (themeMode === 'system') localStorage.removeItem('firstPaint')
  else {
    const { colorScheme } = document.documentElement.style
    const background = getComputedStyle(document.body).backgroundColor
    localStorage.setItem('firstPaint', JSON.stringify({ colorScheme, background }))
  }
}
