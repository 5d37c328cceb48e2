/*
 * Lets her choose how often this device syncs by itself, or that it does so only by hand. The
 * options follow the order of the model's list, and the choice goes straight to the sync actions;
 * the value shown is the one the parent passes in.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { type SyncInterval, syncIntervals } from '../model/syncInterval.ts'
import { useSync } from './useSync.ts'

/**
 * Has to name every interval of the model; a missing one is an error of types and not an empty
 * option.
 */
const names: Readonly<Record<SyncInterval, (t: Messages) => string>> = {
  offNeverAsk: (t) => t('Manual — never ask'),
  off: (t) => t('Manual — ask for sync'),
  min5: (t) => t('Every 5 min'),
  hour1: (t) => t('Every hour'),
  day1: (t) => t('Once a day'),
  week1: (t) => t('Once a week'),
  month1: (t) => t('Once a month'),
}

/** How often her devices get what she changes here. */
export function SyncIntervalRow({ interval }: { interval: SyncInterval }) {
  const t = useMessages()
  const { changeSyncInterval } = useSync()
  // Just the two manual settings need words of their own. All timed ones, such as min5 or week1,
  // find nothing here and fall back to the general sentence below, which would be wrong for a
  // manual one.
  const meanings: Partial<Record<SyncInterval, string>> = {
    off: t('You are asked before your changes go to your other devices.'),
    offNeverAsk: t('Your other devices get your changes when you press “Sync now”.'),
  }
  return (
    <SettingRow
      label={t('Auto-sync', 'full')}
      help={meanings[interval] ?? t('Your other devices get your changes within this time.')}
    >
      <Select
        label={t('Auto-sync', 'full')}
        options={syncIntervals.map((value) => ({ value, label: names[value](t) }))}
        value={interval}
        onChange={changeSyncInterval}
      />
    </SettingRow>
  )
}
