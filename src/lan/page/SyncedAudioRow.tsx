/*
 * Tells how many recordings came from other devices and how much space they take, and offers to
 * delete them. The question whether she is sure belongs to the action, not to this row.
 */
import AudioLines from 'lucide-react/icons/audio-lines'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { formatMebibytes } from '../model/formatMebibytes.ts'
import css from './NearbyDevices.module.css'
import { useLan } from './useLan.ts'

/** The recordings that came from other devices: the app can do without them, a small phone must. */
export function SyncedAudioRow() {
  const t = useMessages()
  const { clearSyncedAudio } = useLan()
  const stats = useValue(useCore().lan.syncedAudioStats)
  // Not counted yet is not the same as none: until the numbers arrive there is no button, and with
  // a count of 0 the button is there but disabled.
  if (!stats) return <ListRow icon={AudioLines} title={t('Counting synced audio…')} />
  const { fileCount: count, totalBytes } = stats
  return (
    <ListRow
      icon={AudioLines}
      title={
        <span className={css.whole}>
          {t('Synced audio: {count} files ({size})', { count, size: formatMebibytes(totalBytes) })}
        </span>
      }
      trailing={
        <Button look="quiet" disabled={count === 0} onClick={clearSyncedAudio}>
          {t('Delete', 'general')}
        </Button>
      }
    />
  )
}
