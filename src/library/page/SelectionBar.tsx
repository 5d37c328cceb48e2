import Archive from 'lucide-react/icons/archive'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import CheckCheck from 'lucide-react/icons/check-check'
import ListPlus from 'lucide-react/icons/list-plus'
import Trash2 from 'lucide-react/icons/trash-2'
import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { SongListRow } from '../model/songListRow.ts'
import { allSelected, emptySelection, toggleAll } from '../model/songSelection.ts'
import css from './SelectionBar.module.css'
import { useLibrarySetlists } from './useLibrarySetlists.ts'
import { useSongActions } from './useSongActions.ts'
import { useSongList } from './useSongList.ts'

/** What can be done with the ticked songs. */
export function SelectionBar({ listed }: { listed: readonly SongListRow[] }) {
  const t = useMessages()
  const { songSelection, toggleSongSelectionMode, filter } = useSongList()
  const selection = useValue(songSelection) ?? emptySelection
  const { shelf } = useValue(filter)
  const { moveTickedSongs: move } = useSongActions()
  const { addToSomeSetlist } = useLibrarySetlists()
  const count = selection.ids.size
  const all = allSelected(selection, listed)
  const ids = () => [...selection.ids]
  return (
    <div className={css.bar}>
      <IconButton icon={X} label={t('Exit multi-select')} onClick={toggleSongSelectionMode} />
      <span className={css.count} role="status">
        {t('{count} selected', { count })}
      </span>
      <IconButton
        icon={CheckCheck}
        label={all ? t('Clear selection') : t('Select all')}
        selected={all}
        onClick={() => {
          songSelection.value = toggleAll(selection, listed)
        }}
      />
      {shelf === 'trash' && (
        <IconButton
          icon={ArchiveRestore}
          label={t('Restore')}
          disabled={count === 0}
          onClick={() => move(ids(), 'restore')}
        />
      )}
      {shelf !== 'trash' && (
        <>
          <IconButton
            icon={ListPlus}
            label={t('Add to setlist', 'action')}
            disabled={count === 0}
            onClick={async () => {
              const inOrder = listed.filter(({ id }) => selection.ids.has(id)).map(({ id }) => id)
              if (await addToSomeSetlist(inOrder)) toggleSongSelectionMode()
            }}
          />
          <IconButton
            icon={shelf === 'archive' ? ArchiveRestore : Archive}
            label={shelf === 'archive' ? t('Unarchive') : t('Archive')}
            disabled={count === 0}
            onClick={() => move(ids(), shelf === 'archive' ? 'unarchive' : 'archive')}
          />
          <IconButton
            icon={Trash2}
            label={t('Delete', 'library')}
            look="danger"
            disabled={count === 0}
            onClick={() => move(ids(), 'delete')}
          />
        </>
      )}
    </div>
  )
}
