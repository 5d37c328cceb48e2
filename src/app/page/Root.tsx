/*
 * Puts the look, the snack bars and the dialogs around the first screen, and holds that screen
 * back until `start` settles. `FirstScreen` suspends on the promise, and the boundary stands
 * inside the hosts, so these are drawn meanwhile.
 */
import { Suspense, use } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { DialogHost } from '../../ui/page/DialogHost.tsx'
import { Look } from '../../ui/page/Look.tsx'
import { SnackBarHost } from '../../ui/page/SnackBarHost.tsx'
import type { StartProblem } from '../core/startProblem.ts'
import { HomeShell } from './HomeShell.tsx'
import { dialogs, snackBars } from './notices.ts'
import { StartProblemScreen } from './StartProblemScreen.tsx'

/** What stands around the screens. Until the start has ended, the window shows its background. */
export function Root({ start }: { start: Promise<StartProblem | null> }) {
  const { themeMode, lightThemeId, darkThemeId, uiScale } = useValue(uiPreferences)
  return (
    <Look themeMode={themeMode} lightThemeId={lightThemeId} darkThemeId={darkThemeId} uiScale={uiScale}>
      <SnackBarHost snackBars={snackBars}>
        <DialogHost dialogs={dialogs}>
          <Suspense>
            <FirstScreen start={start} />
          </Suspense>
        </DialogHost>
      </SnackBarHost>
    </Look>
  )
}

function FirstScreen({ start }: { start: Promise<StartProblem | null> }) {
  // The promise has to stay the same object between draws, or the screen suspends again. A
  // rejection would be thrown here, so a failed start is expected as a fulfilled `StartProblem`.
  const problem = use(start)
  return problem ? <StartProblemScreen problem={problem} /> : <HomeShell />
}
