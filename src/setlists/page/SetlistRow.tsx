/*
 * Draws one setlist as a list row that can be pressed to open it, takes songs dropped on it, and
 * ends in a menu of actions. The shelf decides what a row offers: one in the trash can't be
 * opened, and has a restore button in place of the menu if it may be edited. Nothing is kept here:
 * actions go out through `useSetlists` and `useSetlistTools`, and the highlight follows the shared
 * `selectedSetlistId`.
 */
import Archive from 'lucide-react/icons/archive'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import Copy from 'lucide-react/icons/copy'
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import Pencil from 'lucide-react/icons/pencil'
import Play from 'lucide-react/icons/play'
import Trash2 from 'lucide-react/icons/trash-2'
import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import type { SetlistRow as Row } from '../model/setlistRow.ts'
import { type DraggedSongs, isDraggedSongs } from './dragPayloads.ts'
import { eventDay } from './eventDay.ts'
import css from './SetlistRow.module.css'
import { useSetlists } from './useSetlists.ts'
import { useSetlistTools } from './useSetlistTools.ts'

type Props = { setlist: Row; onChosen: () => void }

export function SetlistRow({ setlist, onChosen }: Props) {
  const t = useMessages()
  const { selectedSetlistId, expectSetlist, selectSetlist, addSongsToSetlist, restoreSetlistWithUndo } =
    useSetlists()
  const { id, title, description, eventDate, bandName, shelf, mayEdit } = setlist
  const row = useRef<HTMLDivElement>(null)
  // Songs are taken while the setlist is on the current shelf and may be edited; in the archive or
  // the trash the row refuses them. `isDraggedSongs` comes first because it also narrows the
  // payload, which lets `onDrop` read `songIds`.
  useDropTarget(row, {
    accepts: (payload): payload is DraggedSongs => isDraggedSongs(payload) && shelf === 'current' && mayEdit,
    onDrop: ({ songIds }) => addSongsToSetlist(id, songIds),
  })
  // The event day takes the place of the description, which shows when there is no date. Empty
  // parts are filtered out before joining, so no description and the band "Trio" give "Trio"
  // without a stray bullet.
  const about = [eventDate === null ? description : eventDay(t, eventDate), bandName]
  const isInTrash = shelf === 'trash'
  return (
    <div ref={row} className={css.row}>
      <ListRow
        title={<bdi>{title || '—'}</bdi>}
        detail={<bdi>{about.filter((fact) => fact !== '').join(' • ') || ' '}</bdi>}
        selected={useValue(selectedSetlistId) === id}
        {...(!isInTrash && {
          // Starts fetching the entries while the press is still going on, and selects nothing
          // yet. Rows in the trash get neither handler, as `currentSetlist` would not resolve to a
          // trashed setlist anyway.
          onPointerDown: () => expectSetlist(id),
          onPress: () => {
            // Selecting comes before telling the parent, so that whatever `onChosen` brings up
            // finds this setlist already selected.
            selectSetlist(id)
            onChosen()
          },
        })}
        trailing={
          isInTrash ? (
            mayEdit && (
              <IconButton
                icon={ArchiveRestore}
                label={t('Restore setlist')}
                onClick={() => restoreSetlistWithUndo(setlist)}
              />
            )
          ) : (
            <SetlistMenu setlist={setlist} />
          )
        }
      />
    </div>
  )
}

/**
 * Starting the setlist and the tools are there for anyone; renaming, duplicating, archiving and
 * deleting need `mayEdit`.
 */
function SetlistMenu({ setlist }: { setlist: Row }) {
  const t = useMessages()
  const setlists = useSetlists()
  // A tool's label is a function of the messages, and its translated text is also the React key,
  // so two tools need different labels.
  const { setlistTools } = useSetlistTools()
  const { id, shelf, mayEdit } = setlist
  // Rows in the trash don't draw this menu, so one item can switch between archiving and
  // unarchiving.
  const isArchived = shelf === 'archive'
  return (
    <Menu trigger={<IconButton icon={EllipsisVertical} label={t('More actions')} />}>
      <MenuItem icon={Play} onSelect={() => setlists.startSetlistPerformance(id)}>
        {t('Start Setlist')}
      </MenuItem>
      {setlistTools.map(({ icon, label, run }) => (
        <MenuItem key={label(t)} icon={icon} onSelect={() => run(setlist)}>
          {label(t)}
        </MenuItem>
      ))}
      {mayEdit && (
        <MenuGroup>
          <MenuItem icon={Pencil} onSelect={() => setlists.startSetlistRename(id)}>
            {t('Rename setlist')}
          </MenuItem>
          <MenuItem icon={Copy} onSelect={() => setlists.duplicateSetlist(setlist)}>
            {t('Duplicate setlist')}
          </MenuItem>
          <MenuItem
            icon={isArchived ? ArchiveRestore : Archive}
            onSelect={() =>
              isArchived ? setlists.unarchiveSetlist(setlist) : setlists.archiveSetlist(setlist)
            }
          >
            {isArchived ? t('Unarchive setlist') : t('Archive setlist')}
          </MenuItem>
          <MenuItem icon={Trash2} destructive onSelect={() => setlists.deleteSetlist(setlist)}>
            {t('Delete setlist')}
          </MenuItem>
        </MenuGroup>
      )}
    </Menu>
  )
}
