/*
 * Puts the choice of the order, the switch for the row actions and the start of ticking above the
 * songs. The edit mode is a signal shared through the song list, which the rows read too, so a
 * press here changes them without any callback.
 */
import ListChecks from 'lucide-react/icons/list-checks'
import Pencil from 'lucide-react/icons/pencil'
import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { SongOrderPicker } from './SongOrderPicker.tsx'
import { useSongList } from './useSongList.ts'

export function SongListToolbar() {
  const t = useMessages()
  const songList = useSongList()
  const { songListEditMode } = songList
  const editMode = useValue(songListEditMode)
  // Counts all songs, not the found ones: a search without hits keeps the toolbar. Before the
  // songs arrive this is undefined, and the toolbar stays.
  const isEmpty = useReading(songList.filteredSongs, (found) => found?.all.length === 0)
  if (isEmpty) return null
  return (
    <Toolbar start={<SongOrderPicker />}>
      <IconButton
        icon={Pencil}
        label={
          editMode
            ? t('Hide row actions (stars, archive, delete)')
            : t('Show row actions (stars, archive, delete)')
        }
        selected={editMode}
        onClick={() => {
          songListEditMode.value = !editMode
        }}
      />
      <IconButton
        icon={ListChecks}
        label={t('Select multiple songs')}
        onClick={songList.toggleSongSelectionMode}
      />
    </Toolbar>
  )
}
