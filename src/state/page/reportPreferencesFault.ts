import { effect } from '@preact/signals-core'
import { shownMessages } from '../../l10n/page/shownMessages.ts'
import type { SnackBars } from '../../ui/page/snackBars.ts'
import { preferencesFault } from './preferences.ts'

/** Tells the musician when a choice could not be stored: it would be gone at the next start. */
export function reportPreferencesFault({ showAppSnackBar }: SnackBars): void {
  effect(() => {
    const error = preferencesFault.value?.message
    if (error === undefined) return
    const message = shownMessages.peek()('Save failed: {error}', 'general', { error })
    showAppSnackBar({ area: 'prefs', message, tone: 'danger', replace: true })
  })
}
