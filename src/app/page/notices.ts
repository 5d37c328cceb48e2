import { core } from '../../bridge/page/core.ts'
import { createDialogs } from '../../ui/page/dialogs.ts'
import { createSnackBars } from '../../ui/page/snackBars.ts'

/** What opens over the screens of this window. Screens reach both with `useDialogs()` and `useSnackBars()`. */
export const dialogs = createDialogs()

export const snackBars = createSnackBars({
  log: (area, message) => void core.app.logUserVisibleEvent(area, message).catch(() => {}),
})
