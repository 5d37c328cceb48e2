import { Suspense, use, useEffect } from 'react'
import { usePreference } from '../../state/page/preferences.ts'
import { cssColor } from '../../ui/model/color.ts'
import { activeColorPalette, type ThemeChoice } from '../../ui/model/colorPalettes.ts'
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
function rememberFirstPaint(theme: ThemeChoice): void {
  document.documentElement.style.background = ''
  if (theme.themeMode === 'system') return void localStorage.removeItem('firstPaint')
  const { brightness, background } = activeColorPalette(theme, false)
  const firstPaint = { colorScheme: brightness, background: cssColor(background) }
  localStorage.setItem('firstPaint', JSON.stringify(firstPaint))
}
