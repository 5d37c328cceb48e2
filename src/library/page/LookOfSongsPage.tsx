/*
 * Lays out cards for work on the look of the whole library: resets, applying one layout, assigning
 * an instrument, and editing saved layouts. What `useCore` offers is read through `useValue`, and
 * those values decide which cards can be pressed and what their descriptions say. A press hands
 * over to `useMaintenance`, or to `useLookPanel` for editing the layouts. The component keeps no
 * state of its own.
 */
import Guitar from 'lucide-react/icons/guitar'
import LayoutTemplate from 'lucide-react/icons/layout-template'
import Pencil from 'lucide-react/icons/pencil'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useLookPanel } from '../../look/page/useLookPanel.ts'
import css from './LookOfSongsPage.module.css'
import { useMaintenance } from './useMaintenance.ts'
import { WorkCard } from './WorkCard.tsx'

/** How all songs look, and the layouts that are kept for them. */
export function LookOfSongsPage() {
  const t = useMessages()
  const maintenance = useMaintenance()
  const { manageLayouts } = useLookPanel()
  const { displayLayouts, defaultDisplayStyle } = useCore().displayLayouts
  // Until the counts are there both are taken as 0, which keeps the reset card disabled instead of
  // letting it run on an unknown number of songs.
  const { songs, dressed } = useValue(useCore().library.songCounts) ?? { songs: 0, dressed: 0 }
  // Builds the sentence that ends a description, with its full stop added outside the message: a
  // count of 12 gives "12 songs will be affected." in English. The reset card passes `dressed`,
  // while applying a layout passes `songs`, because that overwrites the settings of every song.
  const affects = (count: number) => `${t('{count} songs will be affected', { count })}.`
  // A list that is not there yet counts as empty. Both layout cards are then disabled, and the one
  // that applies a layout tells how to create one instead.
  const layouts = useValue(displayLayouts) ?? []
  // No fallback here: without a value the factory reset card is disabled, and the `!` in its
  // `work` relies on that.
  const defaultLook = useValue(defaultDisplayStyle)
  return (
    <div className={css.cards}>
      <WorkCard
        icon={RotateCcw}
        title={t('Reset all songs to default layout')}
        description={`${t('Every song looks as your default says. Capo, instrument and chosen chord shapes stay.')} ${affects(dressed)}`}
        buttonLabel={t('Reset', 'general')}
        disabled={dressed === 0}
        work={maintenance.resetDisplaySettingsBulk}
      />
      <WorkCard
        icon={RotateCcw}
        title={t('Reset default layout to factory settings')}
        description={t(
          "Removes the saved default layout so new songs fall back to Versaloom's built-in factory defaults.",
        )}
        buttonLabel={t('Reset', 'general')}
        disabled={!defaultLook}
        work={() => maintenance.resetDefaultLayout(defaultLook!)}
      />
      <WorkCard
        icon={LayoutTemplate}
        title={t('Apply layout to all songs')}
        description={
          layouts.length > 0
            ? `${t('Overwrites per-song display settings so every song uses the selected layout.')} ${affects(songs)}`
            : t('No saved layouts found. Create one from the Format panel.')
        }
        buttonLabel={t('Apply layout')}
        disabled={layouts.length === 0}
        work={() => maintenance.applyLayoutToAllSongs(layouts)}
      />
      <WorkCard
        icon={Guitar}
        title={t('Assign instrument & tuning')}
        description={t('Instrument and tuning the chord diagrams use.')}
        buttonLabel={t('Assign…')}
        work={maintenance.applyInstrumentBulk}
      />
      <WorkCard
        icon={Pencil}
        title={t('Saved layouts')}
        description={t('Edit saved layouts — rename, delete, or reorder them')}
        buttonLabel={t('Edit layouts')}
        disabled={layouts.length === 0}
        work={manageLayouts}
      />
    </div>
  )
}
