/*
 * Lists the devices of the account, this one first and the others by when they were last seen. A
 * device counts as up to date when it has taken over the highest library generation that any of
 * them reports, and both the summary and the line of each device rest on that. Names, ids and ages
 * are put into words by the functions of the model. Removing is offered only where the caller
 * allows it, and not for this device.
 */
import Laptop from 'lucide-react/icons/laptop'
import Smartphone from 'lucide-react/icons/smartphone'
import type { DeviceRosterEntry } from '../../account/model/deviceRosterEntry.ts'
import { useAccount } from '../../account/page/useAccount.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { nameSyncDirection } from '../model/describeSyncDirection.ts'
import { isInactive, latestGeneration, shortDeviceId } from '../model/deviceState.ts'
import { formatLastSyncAge } from '../model/formatLastSyncAge.ts'
import css from './DeviceList.module.css'

/** The devices that sync the account, and which of them have the library as it is. */
export function DeviceList({ canRemove = false }: { canRemove?: boolean }) {
  const t = useMessages()
  const { removeDevice } = useAccount()
  const devices = useValue(useCore().account.devices)
  // Nothing is drawn until the list is there; an empty list is a different case and gets its own
  // note below.
  if (!devices) return null
  const latest = latestGeneration(devices)
  // With generations 3, 3 and 2 the latest is 3, so two of three are up to date.
  // `latestGeneration` does not go below 1, so a device still at 0 is behind even when it is
  // alone.
  const current = devices.filter(({ acknowledgedGeneration }) => acknowledgedGeneration >= latest)
  // For an empty list both lengths are 0 and this says that all is up to date, but the title uses
  // the summary only from two devices on.
  const summary =
    current.length === devices.length
      ? t('All your devices are up to date.')
      : t('{upToDate} of {total} devices up to date', { upToDate: current.length, total: devices.length })
  return (
    <Section title={devices.length > 1 ? summary : t('Devices')}>
      {devices.length === 0 && <p className={css.note}>{t('No devices reported yet.')}</p>}
      {devices
        .toSorted((a, b) => Number(b.isThis) - Number(a.isThis) || b.lastSeen - a.lastSeen)
        .map((device) => (
          <ListRow
            key={device.deviceId}
            icon={['android', 'ios'].includes(device.platform) ? Smartphone : Laptop}
            title={device.deviceName?.trim() || device.platform}
            detail={
              <span className={css.lines}>
                <span>{describePresence(t, device, current.includes(device))}</span>
                <span>{`${nameSyncDirection(t, device.syncDirection)} • ${t('ID')} ${shortDeviceId(device.deviceId)}`}</span>
              </span>
            }
            trailing={
              canRemove &&
              !device.isThis && <Button onClick={() => removeDevice(device)}>{t('Remove', 'device')}</Button>
            }
          />
        ))}
    </Section>
  )
}

/**
 * The order of the checks matters: this device is named as such even when it is behind, and a
 * device that is up to date is not said to be waiting, however long it has been away.
 */
function describePresence(t: Messages, device: DeviceRosterEntry, isCurrent: boolean): string {
  if (device.isThis) return t('This device')
  const now = Date.now()
  const lastSeen = formatLastSyncAge(t, device.lastSeen, now)
  if (isCurrent) return t('Last seen {time}', { time: lastSeen })
  return isInactive(device, now)
    ? t('Last seen {lastSeen} — will catch up when next online', { lastSeen })
    : t('Waiting — last seen {lastSeen}', { lastSeen })
}
