/*
 * Shows the bar for working on several ticked songs: a toolbar with the count and export, and
 * below it a line of actions that depends on the shelf. The ticks live in the shared
 * `songSelection` value, which `SelectionToolbar` changes through `onSelect`. The buttons get the
 * ticked ids as a set and copy them into an array when pressed. Changes go through
 * `useSongActions`, whose `runningChanges` feeds back here to show a spinner and hold back further
 * changes.
 */
import Archive from 'lucide-react/icons/archive'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import FileOutput from 'lucide-react/icons/file-output'
import ListPlus from 'lucide-react/icons/list-plus'
import Tags from 'lucide-react/icons/tags'
import Trash2 from 'lucide-react/icons/trash-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { isCopyOfBand, type SongListRow } from '../model/songListRow.ts'
import { emptySelection, selectedInOrder } from '../model/songSelection.ts'
import { songsOf } from './createFilteredSongs.ts'
import css from './SelectionBar.module.css'
import { LayoutMenu, RatingMenu, StatusMenu } from './SelectionMenus.tsx'
import { SelectionToolbar } from './SelectionToolbar.tsx'
import { useLibrarySetlists } from './useLibrarySetlists.ts'
import { useSongActions } from './useSongActions.ts'
import { useSongExport } from './useSongExport.ts'
import { useSongFilter } from './useSongFilter.ts'
import { useSongList } from './useSongList.ts'

/** What can be done with the ticked songs. */
export function SelectionBar() {
  const t = useMessages()
  const { songSelection, filteredSongs } = useSongList()
  const { runningChanges } = useSongActions()
  const { exportSelectedSongs } = useSongExport()
  // No selection is treated as an empty one, so the count is 0 and the buttons that need ticked
  // songs are disabled.
  const selection = useValue(songSelection) ?? emptySelection
  const { shelf } = useSongFilter()
  // Copies of band songs are taken out before the list reaches the toolbar, so "Select all" does
  // not reach for them. The same shortened list is used when songs are added to a setlist.
  const listed = songsOf(useValue(filteredSongs)).filter((song) => !isCopyOfBand(song))
  // A counter rather than a flag, so with two changes running the bar stays busy until both are
  // done. It disables the lower line but not the export, which depends on the count alone.
  const isBusy = useValue(runningChanges) > 0
  const count = selection.ids.size
  return (
    <div>
      <SelectionToolbar
        selection={selection}
        listed={listed}
        onSelect={(next) => {
          // `next` is `undefined` when the musician leaves the selection, and it is stored as
          // such. The fallback to `emptySelection` above covers the render that may follow.
          songSelection.value = next
        }}
      >
        {isBusy && <Spinner />}
        {shelf !== 'trash' && (
          <IconButton
            icon={FileOutput}
            label={t('Export as ChordPro…')}
            disabled={count === 0}
            onClick={() => exportSelectedSongs([...selection.ids])}
          />
        )}
      </SelectionToolbar>
      <div className={css.line}>
        {shelf === 'trash' ? (
          <RestoreButton ids={selection.ids} disabled={count === 0 || isBusy} />
        ) : (
          <SongButtons ids={selection.ids} listed={listed} disabled={count === 0 || isBusy} />
        )}
      </div>
    </div>
  )
}

type ButtonsProps = { ids: ReadonlySet<string>; disabled: boolean }

/**
 * The one action offered in the trash; tagging, rating and archiving are for songs on the other
 * shelves.
 */
function RestoreButton({ ids, disabled }: ButtonsProps) {
  const t = useMessages()
  const { moveTickedSongs } = useSongActions()
  return (
    <IconButton
      icon={ArchiveRestore}
      label={t('Restore')}
      disabled={disabled}
      onClick={() => moveTickedSongs([...ids], 'restore')}
    />
  )
}

function SongButtons({ ids, listed, disabled }: ButtonsProps & { listed: readonly SongListRow[] }) {
  const t = useMessages()
  const { toggleSongSelectionMode } = useSongList()
  const { moveTickedSongs, assignTags } = useSongActions()
  const { addToSomeSetlist } = useLibrarySetlists()
  // Tags and status can be switched off in the preferences, and their buttons then disappear
  // instead of being disabled.
  const withTags = usePreference('tagsFeatureEnabled')
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  // These buttons are not shown for the trash, so a shelf other than the archive means the
  // library. The flag turns one button round: it archives in the library and unarchives in the
  // archive.
  const isArchive = useSongFilter().shelf === 'archive'
  return (
    <>
      {withTags && (
        <IconButton
          icon={Tags}
          label={t('Tags', 'song')}
          disabled={disabled}
          onClick={() => assignTags([...ids])}
        />
      )}
      <RatingMenu ids={ids} disabled={disabled} />
      {withStatus && <StatusMenu ids={ids} disabled={disabled} />}
      <LayoutMenu ids={ids} disabled={disabled} />
      <IconButton
        icon={ListPlus}
        label={t('Add to setlist', 'action')}
        disabled={disabled}
        onClick={async () => {
          // `listed` goes along because a set knows the order in which ids were added, not the
          // order of the rows. Selection mode is toggled only after a truthy answer; otherwise the
          // ticks stay, so the musician can try again.
          if (await addToSomeSetlist(selectedInOrder(ids, listed))) toggleSongSelectionMode()
        }}
      />
      <IconButton
        icon={isArchive ? ArchiveRestore : Archive}
        label={isArchive ? t('Unarchive') : t('Archive')}
        disabled={disabled}
        onClick={() => moveTickedSongs([...ids], isArchive ? 'unarchive' : 'archive')}
      />
      <IconButton
        icon={Trash2}
        label={t('Delete', 'library')}
        look="danger"
        disabled={disabled}
        onClick={() => moveTickedSongs([...ids], 'delete')}
      />
    </>
  )
}
