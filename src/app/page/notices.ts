import { core } from '../../bridge/page/core.ts'
import { shownMessages } from '../../l10n/page/shownMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import { preferencesFault } from '../../state/page/preferences.ts'
import { createDialogs } from '../../ui/page/dialogs.ts'
import { createSnackBars } from '../../ui/page/snackBars.ts'

/** What opens over the screens of this window. Screens reach both with `useDialogs()` and `useSnackBars()`. */
export const dialogs = createDialogs()

export const snackBars = createSnackBars({
  log: (area, message) => void core.app.logUserVisibleEvent(area, message).catch(() => {}),
})

/** Says why something could not be stored, in the place of what was said before. */
export function showFault(area: string, error: unknown): void {
  const message = userFacingErrorText(shownMessages.peek(), error)
  snackBars.showAppSnackBar({ area, message, tone: 'danger', replace: true })
}

/** A setting that shows but could not be stored would be gone tomorrow. */
export function reportPreferencesFault(): void {
  preferencesFault.subscribe((error) => {
    if (error && error.name !== 'InterruptedError') showFault('prefs', error)
  })
}
