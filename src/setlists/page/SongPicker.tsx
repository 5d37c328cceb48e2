/*
 * Lists library songs and adds them to one setlist, singly or many at once. `SongPicker` puts the
 * song list from `usePicker` into `SongListContext`, and the toolbar and rows read it with
 * `useSongList`, so they have to be drawn inside it. They share `songSelection`: undefined means
 * no selection mode, while an empty selection means the mode is on with nothing ticked. Traffic
 * runs both ways, as an entry dragged from the setlist onto the picker is removed from it.
 */
import ListChecks from 'lucide-react/icons/list-checks'
import ListPlus from 'lucide-react/icons/list-plus'
import { useCallback, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongListRow } from '../../library/model/songListRow.ts'
import { emptySelection, selectedInOrder } from '../../library/model/songSelection.ts'
import { songsOf } from '../../library/page/createFilteredSongs.ts'
import { StatusMenu } from '../../library/page/SelectionMenus.tsx'
import { SelectionToolbar } from '../../library/page/SelectionToolbar.tsx'
import { SongFilterButton } from '../../library/page/SongFilterButton.tsx'
import { SongFilterChips } from '../../library/page/SongFilterChips.tsx'
import { SongOrderPicker } from '../../library/page/SongOrderPicker.tsx'
import { SongSearchField } from '../../library/page/SongSearchField.tsx'
import { SongListContext, useSongList } from '../../library/page/useSongList.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { VirtualList, type VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import type { SetlistRow } from '../model/setlistRow.ts'
import { type DraggedEntry, isDraggedEntry } from './dragPayloads.ts'
import { PickerRow } from './PickerRow.tsx'
import css from './SongPicker.module.css'
import { usePicker } from './usePicker.ts'
import { useSetlists } from './useSetlists.ts'

type Props = {
  setlist: SetlistRow
  /** Given where the songs have the place of the setlist. */
  onDone: (() => void) | undefined
}

/** The songs of the library, to be added to a setlist: by a press, by dragging, or many at once. */
export function SongPicker({ setlist, onDone }: Props) {
  const t = useMessages()
  const { removeSetlistEntriesWithUndo } = useSetlists()
  const songList = useValue(usePicker())
  const panel = useRef<HTMLDivElement>(null)
  useDropTarget(panel, {
    // The entry has to come from the setlist shown here, because the removal below is always
    // addressed to this one.
    accepts: (payload): payload is DraggedEntry =>
      isDraggedEntry(payload) && payload.setlistId === setlist.id && setlist.mayEdit,
    // Goes by the entry and not by its song: where a song stands in the setlist twice, only the
    // dragged occurrence is removed.
    onDrop: ({ entryId }) => removeSetlistEntriesWithUndo(setlist.id, [entryId]),
  })
  return (
    <SongListContext value={songList}>
      <div ref={panel} className={css.picker}>
        {onDone && (
          <div className={css.done}>
            <h2 className={css.title}>{t('Add to "{title}"', { title: setlist.title })}</h2>
            <Button look="primary" onClick={onDone}>
              {t('Done', 'setlist')}
            </Button>
          </div>
        )}
        <div className={css.songs}>
          <PickerSongs setlist={setlist} />
        </div>
      </div>
    </SongListContext>
  )
}

function PickerToolbar({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const { songSelection, toggleSongSelectionMode, filteredSongs } = useSongList()
  const { addSongsToSetlist } = useSetlists()
  const selection = useValue(songSelection)
  const found = useValue(filteredSongs)
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  // An empty selection is still an object, so unticking the last song keeps the selection toolbar,
  // with its buttons disabled. It goes away when the value becomes undefined.
  if (!selection)
    return (
      <Toolbar start={<SongOrderPicker />}>
        <IconButton icon={ListChecks} label={t('Select multiple songs')} onClick={toggleSongSelectionMode} />
      </Toolbar>
    )

  // The ids of a selection carry no list order, so the songs as listed are passed along wherever
  // order matters.
  const listed = songsOf(found)
  return (
    <SelectionToolbar
      selection={selection}
      listed={listed}
      onSelect={(next) => {
        // Writes to the shared signal, which redraws the ticks in `PickerSongs` as well.
        songSelection.value = next
      }}
    >
      {withStatus && <StatusMenu ids={selection.ids} disabled={selection.ids.size === 0} />}
      <IconButton
        icon={ListPlus}
        look="primary"
        label={t('Add to setlist', 'action')}
        disabled={selection.ids.size === 0}
        onClick={async () => {
          // Selection mode ends only after adding has reported success. Otherwise the ticks stay,
          // and the same songs can be added again without picking them anew.
          if (await addSongsToSetlist(setlist.id, selectedInOrder(selection.ids, listed)))
            songSelection.value = undefined
        }}
      />
    </SelectionToolbar>
  )
}

function PickerSongs({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const { filteredSongs, songSelection } = useSongList()
  const { songIdsInSetlist } = useSetlists()
  const found = useValue(filteredSongs)
  const added = useValue(songIdsInSetlist)
  const selection = useValue(songSelection)
  const rows = useRef<VirtualListHandle>(null)
  // Works out what a drag carries at the moment it is called. `peek` reads the current values
  // without subscribing, so the callback stays the same while ticks and filters change.
  const dragged = useCallback(
    (id: string) => {
      const ids = songSelection.peek()?.ids ?? emptySelection.ids
      // Dragging a ticked song takes all the ticked ones along; an unticked song goes alone. With
      // "a" and "c" ticked, dragging "a" carries both, and dragging "b" carries just "b".
      return ids.has(id) ? selectedInOrder(ids, songsOf(filteredSongs.peek())) : [id]
    },
    [songSelection, filteredSongs],
  )
  // Remade when ticks or added songs change, since rows show both. `added` stays the same set when
  // entries are merely reordered, so that doesn't redraw the songs. `isTicked` has three states:
  // undefined outside selection mode, otherwise true or false.
  const draw = useCallback(
    (song: SongListRow) => (
      <PickerRow
        song={song}
        setlistId={setlist.id}
        isAdded={added.has(song.id)}
        isTicked={selection?.ids.has(song.id)}
        dragged={dragged}
      />
    ),
    [setlist.id, added, selection, dragged],
  )
  const head = (
    <div className={css.head}>
      <div className={css.line}>
        <SongSearchField onArrowDown={() => rows.current?.focus()} />
        <SongFilterButton />
      </div>
      <PickerToolbar setlist={setlist} />
      <SongFilterChips />
    </div>
  )
  // Search and filters are there before the songs are; until then arrow down finds no list to
  // focus and does nothing.
  if (!found) return head
  return (
    <VirtualList
      ref={rows}
      label={t('Song list')}
      items={found.items}
      remember="song picker"
      header={head}
      empty={<EmptyStatePanel title={t('No matching songs.')} />}
    >
      {draw}
    </VirtualList>
  )
}
