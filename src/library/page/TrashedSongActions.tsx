/*
 * Gives a song in the trash its two ways out, restoring and deleting for good. Both pass the whole
 * row to the song actions.
 */
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import Trash2 from 'lucide-react/icons/trash-2'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { SongListRow } from '../model/songListRow.ts'
import { useSongActions } from './useSongActions.ts'

/** Brings a song of the trash back, or deletes it for good. */
export function TrashedSongActions({ song }: { song: SongListRow }) {
  const t = useMessages()
  // Neither button asks or waits here; whatever a press leads to is up to these two actions.
  const { restoreDeletedSong, purgeDeletedSong } = useSongActions()
  return (
    <>
      <IconButton
        icon={ArchiveRestore}
        label={t('Restore this song to your library')}
        onClick={() => restoreDeletedSong(song)}
      />
      <IconButton
        icon={Trash2}
        look="danger"
        label={t('Delete permanently')}
        onClick={() => purgeDeletedSong(song)}
      />
    </>
  )
}
