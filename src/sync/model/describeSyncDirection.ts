/*
 * Gives a sync direction its short name and the sentence on what it does to the songs. Both tables
 * hold functions instead of finished texts, so the language is that of the `t` handed in with each
 * call.
 */
import type { SyncDirection } from '../../account/model/syncDirection.ts'
import type { Messages } from '../../l10n/model/messages.ts'

const names: Readonly<Record<SyncDirection, (t: Messages) => string>> = {
  bidirectional: (t) => t('Bidirectional'),
  sendOnly: (t) => t('Send only'),
  receiveOnly: (t) => t('Receive only'),
}

export const nameSyncDirection = (t: Messages, direction: SyncDirection): string => names[direction](t)

/**
 * A direction added to `SyncDirection` does not compile until it has a text here and in `names`.
 */
const effects: Readonly<Record<SyncDirection, (t: Messages) => string>> = {
  bidirectional: (t) => t('What you change on one of your devices reaches all of them.'),
  sendOnly: (t) =>
    t('What you change here reaches your other devices. What you change there does not come here.'),
  receiveOnly: (t) =>
    t(
      'This device follows your other devices and never changes them. What you change here is taken back with the next sync.',
    ),
}

/** What it means for the songs on this device and on the others. */
export const explainSyncDirection = (t: Messages, direction: SyncDirection): string => effects[direction](t)
