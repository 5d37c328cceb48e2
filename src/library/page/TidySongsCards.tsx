/*
 * Offers two cards for clearing out the library: one looks for duplicates, the other moves the
 * archived songs to the trash. Each hands its work to `WorkCard`, which starts it and shows that
 * it is busy. The number of archived songs decides both the text of the second card and whether it
 * can be pressed.
 */
import Archive from 'lucide-react/icons/archive'
import CopyMinus from 'lucide-react/icons/copy-minus'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useMaintenance } from './useMaintenance.ts'
import { WorkCard } from './WorkCard.tsx'

/** What removes songs that nobody needs any more. */
export function TidySongsCards() {
  const t = useMessages()
  const maintenance = useMaintenance()
  // Counts that have not arrived are taken as 0, so the card stays disabled until they are known.
  // With 3, it can be pressed and its text names the 3 songs.
  const archived = useValue(useCore().library.songCounts)?.archived ?? 0
  return (
    <>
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
        description={
          archived > 0
            ? `${t('Moves all songs in the archive to the trash.')} ${t('{count} songs will be affected', { count: archived })}.`
            : t('No archived songs')
        }
        disabled={archived === 0}
        buttonLabel={t('Delete all', 'library')}
        work={maintenance.deleteArchivedSongsBulk}
      />
    </>
  )
}
