/*
 * Draws an icon button that hands its song to `restore` from `useSongActions`; it holds no state
 * and leaves the outcome to that action.
 */
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { SongListRow } from '../model/songListRow.ts'
import { useSongActions } from './useSongActions.ts'

export function RestoreSong({ song }: { song: SongListRow }) {
  const t = useMessages()
  const { restore } = useSongActions()
  return (
    <IconButton
      icon={ArchiveRestore}
      label={t('Restore this song to your library')}
      onClick={() => restore(song)}
    />
  )
}
