/*
 * Lays out cards for jobs that touch many songs at once, and shows each card as busy while its job
 * runs. `MaintenancePage` pairs texts and icons with functions from `useMaintenance`. The local
 * `WorkCard` wraps `ActionCard`, starts the function on a press and awaits the promise it returns.
 * A job must therefore return a promise that lasts as long as the work, or the busy mark goes too
 * early.
 */
import Archive from 'lucide-react/icons/archive'
import CopyMinus from 'lucide-react/icons/copy-minus'
import Guitar from 'lucide-react/icons/guitar'
import LayoutTemplate from 'lucide-react/icons/layout-template'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { type ComponentProps, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import css from './MaintenancePage.module.css'
import { useMaintenance } from './useMaintenance.ts'

/** What can be done for the whole library at once. */
export function MaintenancePage() {
  const t = useMessages()
  // Most of these functions go to the cards as they are and are called later as plain `work()`, so
  // they get no arguments and cannot count on `this`. Applying a layout is wrapped in an arrow
  // function because it needs the current list.
  const maintenance = useMaintenance()
  // While the list is missing or empty, the layout card stays visible but disabled, and its
  // description points to the Format panel.
  const layouts = useValue(useCore().displayLayouts.displayLayouts) ?? []
  return (
    <div className={css.cards}>
      <WorkCard
        icon={CopyMinus}
        title={t('Duplicate songs')}
        description={t(
          'Find and remove songs that exist more than once. The most recently edited version is kept. Deletions are then synced to the cloud — on large libraries the footer sync indicator may keep working for a while.',
        )}
        buttonLabel={t('Find duplicates')}
        work={maintenance.showDuplicates}
      />
      <WorkCard
        icon={Archive}
        title={t('Delete all archived songs')}
        description={t('Moves all songs in the archive to the trash.')}
        buttonLabel={t('Delete all', 'library')}
        work={maintenance.deleteArchivedSongs}
      />
      <WorkCard
        icon={LayoutTemplate}
        title={t('Apply layout to all songs')}
        description={
          layouts.length > 0
            ? t('Overwrites per-song display settings so every song uses the selected layout.')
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
        work={maintenance.assignInstrument}
      />
      <WorkCard
        icon={RotateCcw}
        title={t('Reset all songs to default layout')}
        description={t(
          'Every song looks as your default says. Capo, instrument and chosen chord shapes stay.',
        )}
        buttonLabel={t('Reset', 'general')}
        work={maintenance.resetLookOfAllSongs}
      />
    </div>
  )
}

/**
 * Leaves out the two props that `WorkCard` supplies itself, so a caller cannot pass them by
 * mistake. The result of `work` is ignored, hence `unknown`.
 */
type CardProps = Omit<ComponentProps<typeof ActionCard>, 'onPress' | 'busy'> & { work(): Promise<unknown> }

/** Works on one thing at a time. */
function WorkCard({ work, ...card }: CardProps) {
  // Each card holds its own flag, so a long search for duplicates does not mark the other cards as
  // busy.
  const [isBusy, setBusy] = useState(false)
  const press = async () => {
    // Set before the call, so the card is already busy while `work` waits, for example for an
    // answer from the musician.
    setBusy(true)
    await work()
    setBusy(false)
  }
  return <ActionCard {...card} busy={isBusy} onPress={press} />
}
