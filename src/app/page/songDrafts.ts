import { connection } from '../../bridge/page/core.ts'
import { shownMessages } from '../../l10n/page/shownMessages.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { flushSongDraft, songEditDrafts } from '../../viewer/page/songEditDrafts.ts'
import { showFault, snackBars } from './notices.ts'

const saveAll = () => Promise.all([...songEditDrafts.peek().keys()].map(flushSongDraft))

/** Saves what was changed in songs and waits, for a musician who saves by hand. */
export async function saveSongDrafts(): Promise<void> {
  if (songEditDrafts.peek().size === 0) return
  try {
    await saveAll()
    const message = shownMessages.peek()('Saved')
    snackBars.showAppSnackBar({ area: 'song', message, milliseconds: 1000, replace: true })
  } catch (error) {
    showFault('song', error)
  }
}

/** What a lost core could not store is stored when it is back, and no window closes unasked over what still waits. */
export function guardSongDrafts(): void {
  connection.state.subscribe((state) => {
    // What fails here goes on waiting.
    if (state === 'open' && uiPreferences.peek().autosaveMode !== 'off') saveAll().catch(() => {})
  })
  addEventListener('beforeunload', (event) => {
    if (songEditDrafts.peek().size > 0) event.preventDefault()
  })
}
