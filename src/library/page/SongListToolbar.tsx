import ListChecks from 'lucide-react/icons/list-checks'
import Pencil from 'lucide-react/icons/pencil'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { CompactSortPicker } from '../../ui/page/CompactSortPicker.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import type { SongSortField } from '../model/songSortField.ts'
import { useSongList } from './useSongList.ts'

export function SongListToolbar() {
  const t = useMessages()
  const songList = useSongList()
  const { songListEditMode } = songList
  const order = useValue(songList.order)
  const { setlistId } = useValue(songList.filter)
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  const editMode = useValue(songListEditMode)
  return (
    <Toolbar
      start={
        order && (
          <CompactSortPicker
            options={orders(t, withStatus, setlistId !== null)}
            order={order.field}
            ascending={order.ascending}
            onOrderChange={songList.setSongSortField}
            onDirectionChange={songList.toggleSongSortDirection}
          />
        )
      }
    >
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

function orders(t: Messages, withStatus: boolean, inSetlist: boolean) {
  const options: { value: SongSortField; label: string }[] = [
    { value: 'title', label: t('Title', 'sorting') },
    { value: 'artist', label: t('Artist', 'sorting') },
    { value: 'lastModified', label: t('Modified') },
  ]
  if (withStatus) options.push({ value: 'workflowStatus', label: t('Workflow status', 'general') })
  if (inSetlist) options.push({ value: 'setlistOrder', label: t('Setlist Order') })
  return options
}
