/*
 * Gives each kind of sync failure a text that tells the musician what to check.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { LanSyncFailureKind } from './lanSyncRun.ts'

/**
 * The `Record` type demands an entry for each kind, so a new kind does not compile without its
 * text. The entries are functions, so the text is looked up with the messages passed at the call
 * and not fixed when the module loads.
 */
const texts: Readonly<Record<LanSyncFailureKind, (t: Messages) => string>> = {
  noPeer: (t) =>
    t(
      'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.',
    ),
  network: (t) =>
    t(
      'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.',
    ),
  protocolMismatch: (t) =>
    t(
      'The other device runs a different version of Versaloom. Update both devices to the same version and try again.',
    ),
  accountMismatch: (t) =>
    t(
      'The other device is signed in to a different account. Sign both devices in to the same account and try again.',
    ),
  notVerified: (t) =>
    t(
      'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.',
    ),
}

export const describeLanFailure = (t: Messages, failure: LanSyncFailureKind): string => texts[failure](t)
