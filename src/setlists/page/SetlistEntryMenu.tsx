/*
 * Draws the action menu of a setlist entry, placed at the button that opened it. The parent says
 * which entry is open and is told when the menu closes. The actions look that entry up in the
 * shared list at each draw, so its state and position are current. What is offered depends on the
 * state of the song, on whether the entry waits for something and on the right to edit.
 */
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import ArrowDown from 'lucide-react/icons/arrow-down'
import ArrowUp from 'lucide-react/icons/arrow-up'
import ListChecks from 'lucide-react/icons/list-checks'
import Music from 'lucide-react/icons/music'
import NotebookPen from 'lucide-react/icons/notebook-pen'
import Pencil from 'lucide-react/icons/pencil'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import X from 'lucide-react/icons/x'
import { memo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { SetlistRow } from '../model/setlistRow.ts'
import { useMissingSongs } from './useMissingSongs.ts'
import { useSetlists } from './useSetlists.ts'

/** The entry whose menu is open, and its button. */
export interface OpenEntryMenu {
  /**
   * An id and not the entry itself, so an open menu keeps up when the entry changes or moves.
   */
  readonly entryId: string
  readonly button: Element
}

type Props = {
  setlist: SetlistRow
  open: OpenEntryMenu | undefined
  onClose(): void
  onToggleDetails(entryId: string): void
  /** Begins to choose several, with this one. */
  onSelectMore(entryId: string): void
}

/** What can be done with one song of a setlist. There is one menu for all rows: they scroll the quicker. */
export const SetlistEntryMenu = memo(function SetlistEntryMenu({ open, onClose, ...props }: Props) {
  // While nothing is open the actions are not mounted, so a closed menu does not follow the list
  // of entries.
  return (
    <Menu at={open?.button ?? null} onClose={onClose}>
      {open && <EntryActions entryId={open.entryId} {...props} />}
    </Menu>
  )
})

type ActionsProps = Omit<Props, 'open' | 'onClose'> & { entryId: string }

/**
 * Opening and editing the song need it to be there. Key and notes are offered to readers too,
 * while restoring, moving, selecting and removing need the right to edit.
 */
function EntryActions({ setlist, entryId, onToggleDetails, onSelectMore }: ActionsProps) {
  const t = useMessages()
  const setlists = useSetlists()
  const { fetchMissingSongs } = useMissingSongs()
  const list = useValue(setlists.entries) ?? []
  // Gives -1 for an entry that is gone. Reading the list at -1 yields undefined, which the check
  // below catches.
  const index = list.findIndex(({ id }) => id === entryId)
  const entry = list[index]
  // Another window has taken it out.
  if (!entry) return null
  // A move names the position where the entry ends up: from index 2 it goes to 1 or 3. The first
  // and last entries have one direction disabled, so no target falls outside the list. Syncing
  // takes the setlist's band id as given, so waitsFor may only be set on entries of a band
  // setlist.
  return (
    <>
      {entry.songState === 'there' && (
        <>
          <MenuItem icon={Music} onSelect={() => setlists.openEntry(entry)}>
            {t('Open song')}
          </MenuItem>
          <MenuItem icon={Pencil} onSelect={() => setlists.editSongOfEntry(entry)}>
            {t('Edit this song in the editor')}
          </MenuItem>
        </>
      )}
      {entry.waitsFor && (
        <MenuItem icon={RefreshCw} onSelect={() => fetchMissingSongs(setlist.bandId!)}>
          {t('Sync now')}
        </MenuItem>
      )}
      <MenuItem icon={NotebookPen} onSelect={() => onToggleDetails(entryId)}>
        {t('Edit key / notes')}
      </MenuItem>
      {setlist.mayEdit && (
        <>
          {entry.songState === 'trashed' && (
            <MenuItem icon={ArchiveRestore} onSelect={() => setlists.restoreSongOfEntry(entry)}>
              {t('Restore this song to your library')}
            </MenuItem>
          )}
          <MenuItem
            icon={ArrowUp}
            disabled={index === 0}
            onSelect={() => setlists.moveSetlistSong(entryId, index - 1)}
          >
            {t('Move up')}
          </MenuItem>
          <MenuItem
            icon={ArrowDown}
            disabled={index === list.length - 1}
            onSelect={() => setlists.moveSetlistSong(entryId, index + 1)}
          >
            {t('Move down')}
          </MenuItem>
          <MenuItem icon={ListChecks} onSelect={() => onSelectMore(entryId)}>
            {t('Select multiple songs')}
          </MenuItem>
          <MenuItem
            icon={X}
            destructive
            onSelect={() => setlists.removeSetlistEntriesWithUndo(setlist.id, [entryId])}
          >
            {t('Remove from setlist')}
          </MenuItem>
        </>
      )}
    </>
  )
}
