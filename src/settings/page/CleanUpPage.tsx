/*
 * Stacks the cards for tidying songs, resetting the settings and wiping the local data. The last
 * two take their actions from useAppMaintenance and are marked as destructive, and the page itself
 * does no more than wire them to buttons.
 */
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TidySongsCards } from '../../library/page/TidySongsCards.tsx'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import css from './CleanUpPage.module.css'
import { useAppMaintenance } from './useAppMaintenance.ts'

/** What gets rid of things, from superfluous songs to all settings. */
export function CleanUpPage() {
  const t = useMessages()
  const { resetAllAppSettings, wipeLocalData } = useAppMaintenance()
  // The counts can be undefined, in which case the wipe card shows 0 songs. The number serves the
  // description alone and does not decide whether the button can be pressed.
  const songs = useValue(useCore().library.songCounts)?.songs ?? 0
  return (
    <div className={css.cards}>
      <TidySongsCards />
      <ActionCard
        icon={RotateCcw}
        title={t('Reset all app settings to defaults')}
        description={t(
          'Theme, language, layout, print options, and other interface preferences — not songs, chords, or sync data.',
        )}
        buttonLabel={t('Reset', 'general')}
        onPress={resetAllAppSettings}
        destructive
      />
      <ActionCard
        icon={Trash2}
        title={t('Wipe local database')}
        description={`${t('Deletes ALL local data. Cannot be undone.')} ${t('{count} songs', 'layout', { count: songs })}.`}
        buttonLabel={t('Delete all', 'general')}
        onPress={wipeLocalData}
        destructive
      />
    </div>
  )
}
