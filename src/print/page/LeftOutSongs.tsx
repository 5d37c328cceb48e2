/*
 * Counts the entries that are in the trash or missing on this device, and shows a warning with its
 * own remedy for each kind.
 */
import CloudOff from 'lucide-react/icons/cloud-off'
import Trash2 from 'lucide-react/icons/trash-2'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import css from './LeftOutSongs.module.css'

/** Says which songs of a setlist cannot be printed here, and what brings them back. */
export function LeftOutSongs({ entries }: { entries: readonly SetlistEntry[] }) {
  const t = useMessages()
  // Goes through all entries for each state, which is cheap enough for two of them. Songs that are
  // there fall into neither count.
  const count = (state: SetlistEntry['songState']) =>
    entries.filter(({ songState }) => songState === state).length
  const [trashed, missing] = [count('trashed'), count('missing')]
  // Each banner appears only above zero: with two missing songs and none in the trash, there is
  // just the one about syncing. If nothing is left out, the container stays empty.
  return (
    <div className={css.notices}>
      {missing > 0 && (
        <Banner tone="warning" icon={CloudOff}>
          {t(
            "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.",
            { count: missing },
          )}
        </Banner>
      )}
      {trashed > 0 && (
        <Banner tone="warning" icon={Trash2}>
          {t("{count} songs are in the trash and won't be printed — restore them to include them.", {
            count: trashed,
          })}
        </Banner>
      )}
    </div>
  )
}
