/*
 * Turns the reason why a sync or a library repair did not succeed into a sentence for the
 * musician. One table has a text for each reason, and `describeSyncFailure` looks it up, with one
 * exception that depends on the direction of this device. Since `CareFailure` includes
 * `SyncFailure`, the failure of an ordinary sync can be passed in as it is.
 */
import type { SyncDirection } from '../../account/model/syncDirection.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { closedServiceTexts } from '../../log/model/closedServiceTexts.ts'
import type { CareFailure } from './libraryCare.ts'

const words: Readonly<Record<CareFailure, (t: Messages) => string>> = {
  offline: (t) => t("No network connection — sync will catch up as soon as you're back online."),
  busy: (t) => t('Sync service is currently unavailable. Please try again later.'),
  signedOut: (t) => t('Your session has ended. Sign in again to go on syncing.'),
  deviceRemoved: (t) => t('This device was removed from your account on another one.'),
  locked: (t) => t('Your songs are not synced yet: this device cannot open them.'),
  stuck: (t) => t('The last sync came to a halt. The next one goes on from there.'),
  refused: (t) => t('The server did not take some changes. They are kept and sent again.'),
  repaired: (t) =>
    t(
      'Another of your devices repaired your shared library. This device waits until it has taken that over.',
    ),
  outdated: closedServiceTexts.sync,
  overtaken: (t) =>
    t('Another of your devices was faster: it has repaired the library. Nothing was changed from here.'),
  notKeptSafe: (t) => t('No safety copy could be made, so nothing was changed. Is there enough free space?'),
  failed: (t) => t('The last sync failed. Nothing is lost: the next one goes on from there.'),
}

/** What kept the sync from success, and what becomes of it. */
export function describeSyncFailure(t: Messages, failure: CareFailure, direction?: SyncDirection): string {
  // The general text promises that this device takes the repaired library over, which one that
  // only sends cannot do. Without a direction, the general text is used.
  if (failure === 'repaired' && direction === 'sendOnly')
    return t(
      'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.',
    )
  return words[failure](t)
}
