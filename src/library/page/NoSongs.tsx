/*
 * Picks the panel for a list without rows. The trash and the archive have their own texts; the
 * library tells having no songs from having none that match.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import type { FilteredSongs } from './createFilteredSongs.ts'
import { EmptyLibrary } from './EmptyLibrary.tsx'

type Props = { found: FilteredSongs; onChosen: (() => void) | undefined }

/** Stands in place of the rows, and says why there are none. */
export function NoSongs({ found, onChosen }: Props) {
  const t = useMessages()
  const { shelf } = found.query
  // Songs in the archive or the trash do not count: with two archived songs and nothing else this
  // is true.
  const libraryIsEmpty = !found.all.some((song) => song.shelf === 'library')
  if (shelf === 'trash') return <EmptyStatePanel title={t('No deleted songs')} />
  if (shelf === 'archive') return <EmptyStatePanel title={t('No archived songs')} />
  return libraryIsEmpty ? (
    <EmptyLibrary onChosen={onChosen} />
  ) : (
    <EmptyStatePanel title={t('No matching songs.')} />
  )
}
