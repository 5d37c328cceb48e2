/*
 * Shows the account's devices as rows, each with the moment it was last seen and a button to
 * remove it. The list comes from the core as a value, and removing goes through the account's
 * operations, so no copy of the list is kept here. The row of this device says so instead of
 * giving a time, and has no button.
 */
import Laptop from 'lucide-react/icons/laptop'
import Smartphone from 'lucide-react/icons/smartphone'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useAccount } from './useAccount.ts'

/** The devices that sync the account. */
export function DeviceList() {
  const t = useMessages()
  const { removeDevice } = useAccount()
  const devices = useValue(useCore().account.devices)
  // Covers both a list that is not known yet and an empty one: the section is left out with its
  // title.
  if (!devices?.length) return null
  return (
    <Section title={t('Devices')}>
      {devices.map((device) => (
        <ListRow
          key={device.deviceId}
          icon={['android', 'ios'].includes(device.platform) ? Smartphone : Laptop}
          title={device.deviceName?.trim() || device.platform}
          detail={
            device.isThis
              ? t('This device')
              : t('Last seen {time}', { time: shortMoment(device.lastSeen, languageTag(t.locale)) })
          }
          trailing={
            !device.isThis && <Button onClick={() => removeDevice(device)}>{t('Remove', 'device')}</Button>
          }
        />
      ))}
    </Section>
  )
}

/** Today's time or another day: both at once leave no room for the device on a phone. */
function shortMoment(time: number, language: string): string {
  const moment = new Date(time)
  const now = new Date()
  // Compares calendar days in local time, not a span of 24 hours: at 00:10, something seen at
  // 23:50 already shows as a date.
  if (moment.toDateString() === now.toDateString())
    return moment.toLocaleTimeString(language, { timeStyle: 'short' })
  // The year is added only when it differs from the current one, to keep the text short.
  const isThisYear = moment.getFullYear() === now.getFullYear()
  return moment.toLocaleDateString(language, {
    day: 'numeric',
    month: 'short',
    ...(!isThisYear && { year: 'numeric' }),
  })
}
