/*
 * Lets the musician choose the field and the direction by which the songs are sorted. Both are
 * read from the song list and changed through its two setters, so the picker keeps no state of its
 * own. Which fields it offers depends on a preference and on whether a setlist is chosen.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { CompactSortPicker } from '../../ui/page/CompactSortPicker.tsx'
import type { SongSortField } from '../model/songSortField.ts'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'

/** The order of the list of songs around it. */
export function SongOrderPicker() {
  const t = useMessages()
  const songList = useSongList()
  // Without an order there is nothing to pick from, and nothing is drawn.
  const order = useValue(songList.order)
  const { setlistId } = useSongFilter()
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  return (
    order && (
      <CompactSortPicker
        options={orders(t, withStatus, setlistId !== null)}
        order={order.field}
        ascending={order.ascending}
        onOrderChange={songList.setSongSortField}
        onDirectionChange={songList.toggleSongSortDirection}
      />
    )
  )
}

/**
 * With the status feature off and a setlist chosen, this gives title, artist, lastModified and
 * setlistOrder, in that order.
 */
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
