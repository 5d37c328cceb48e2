/*
 * Lets her choose which way changes go and explains the choice beneath it. The chosen direction
 * and what the sync really does can differ: receive only may be chosen and not yet in force, and
 * then the help text gives the reason instead of the usual explanation.
 */
import { syncDirections } from '../../account/model/syncDirection.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { explainSyncDirection, nameSyncDirection } from '../model/describeSyncDirection.ts'
import { isInactive } from '../model/deviceState.ts'
import type { SyncStatus } from '../model/syncStatus.ts'
import { useSync } from './useSync.ts'

/** Which way changes go, and what that means for the songs on her other devices. */
export function SyncDirectionRow({ status: { direction, receivesOnly } }: { status: SyncStatus }) {
  const t = useMessages()
  const { changeSyncDirection } = useSync()
  // The direction is what she chose, receivesOnly what is in force. Chosen but not in force means
  // that this device still sends.
  const isPaused = direction === 'receiveOnly' && !receivesOnly
  return (
    <SettingRow
      label={t('Sync direction', 'full')}
      help={isPaused ? <WhyItStillSends /> : explainSyncDirection(t, direction)}
    >
      <Select
        label={t('Sync direction', 'full')}
        options={syncDirections.map((value) => ({ value, label: nameSyncDirection(t, value) }))}
        value={direction}
        onChange={changeSyncDirection}
      />
    </SettingRow>
  )
}

/** Nobody would have the songs if no device sent them. */
function WhyItStillSends() {
  const t = useMessages()
  // A list that has not arrived counts as empty, so the text about the pause shows until the
  // devices are known.
  const devices = useValue(useCore().account.devices) ?? []
  // Another device counts as a sender if it is not set to receive only and not inactive by now.
  // With one phone that sends and is active, the switch merely waits for the next sync; if that
  // phone is inactive, or receives only itself, receive only is paused.
  const sends = devices.some(
    (device) => !device.isThis && device.syncDirection !== 'receiveOnly' && !isInactive(device, Date.now()),
  )
  return sends
    ? t('Receive only begins with the next sync, once what was changed here has been sent.')
    : t(
        'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.',
      )
}
