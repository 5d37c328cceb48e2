/*
 * Draws the player bar of the chosen setlist, with steps to either side, a menu for longer jumps
 * and, outside theater mode, a way out. The bar and its menu read the same shared setlist state
 * and keep no position of their own. Each move goes to a function of that shared state, and the
 * new place comes back through the values read here.
 */
import Check from 'lucide-react/icons/check'
import ListMusic from 'lucide-react/icons/list-music'
import LogOut from 'lucide-react/icons/log-out'
import Music from 'lucide-react/icons/music'
import SkipBack from 'lucide-react/icons/skip-back'
import SkipForward from 'lucide-react/icons/skip-forward'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { useTheater } from '../../viewer/page/useTheater.ts'
import { isPlayable } from '../model/setlistWalk.ts'
import css from './SetlistControls.module.css'
import { useSetlists } from './useSetlists.ts'

/** Where the song on the screen stands in the setlist, and the way to the others. */
export function SetlistControls() {
  const t = useMessages()
  const { currentSetlist, entries, currentIndex, stepSetlistEntry, stopSetlist } = useSetlists()
  const setlist = useValue(currentSetlist)
  // Entries that have not arrived count as 0, which disables both step buttons.
  const count = useValue(entries)?.length ?? 0
  // Counts from 0, and a negative value means that there is no current place. Among 10 entries,
  // index 2 shows "3 / 10" and -1 shows "— / 10".
  const index = useValue(currentIndex)
  // On stage there is room for the next song, and none for a way to lose one's place by accident.
  const isTheater = useValue(useTheater().theaterMode)
  // This has to stay below the hooks, since React needs the same hooks in the same order at each
  // draw.
  if (!setlist) return null
  // Turning false into undefined leaves the attribute out. React would otherwise write
  // data-theater="false", which a selector for the bare attribute still matches.
  return (
    <div className={css.bar} data-theater={isTheater || undefined}>
      <IconButton
        icon={SkipBack}
        label={t('Jump to the previous song in the setlist')}
        shortcut={{ key: 'F7' }}
        disabled={count === 0}
        onClick={() => stepSetlistEntry(-1)}
      />
      <Menu
        trigger={
          <Button look="quiet">
            <Tooltip
              text={t('Jump to another song of this setlist, or switch to a different setlist and start it')}
            >
              <span className={css.place}>
                <span className={css.number}>
                  {index < 0 ? '—' : index + 1} / {count}
                </span>
                {!isTheater && <bdi className={css.title}>{setlist.title}</bdi>}
              </span>
            </Tooltip>
          </Button>
        }
      >
        <SetlistPositions />
      </Menu>
      <IconButton
        icon={SkipForward}
        label={t('Jump to the next song in the setlist')}
        shortcut={{ key: 'F8' }}
        disabled={count === 0}
        onClick={() => stepSetlistEntry(1)}
      />
      {!isTheater && (
        <IconButton
          icon={LogOut}
          label={t('Stop playback and exit the setlist player')}
          onClick={stopSetlist}
        />
      )}
    </div>
  )
}

/** The songs of the setlist to jump to, and the other setlists to go on with. */
function SetlistPositions() {
  const t = useMessages()
  const {
    entries,
    selectedSetlistEntryId,
    openEntry,
    selectedSetlistId,
    filterChoices,
    startSetlistPerformance,
  } = useSetlists()
  // A list that has not arrived looks like an empty one here and shows the "No songs" item.
  const list = useValue(entries) ?? []
  // The check mark goes by the id of the entry, not of the song, so a song that stands in the
  // setlist twice is marked only at its current place.
  const currentId = useValue(selectedSetlistEntryId)
  const selectedId = useValue(selectedSetlistId)
  const live = useValue(useCore().live.status)
  // Stays undefined without a live status or when no listed session has its id. The filter below
  // then sets no limit on the band.
  const liveSession = live?.sessions.find(({ id }) => id === live.sessionId)
  // Leaves out the setlist being played and those on another shelf. During a live session the band
  // must match too: if the session belongs to band "a", setlists of band "b" do not show.
  const others = useValue(filterChoices).filter(
    ({ id, shelf, bandId }) =>
      id !== selectedId && shelf === 'current' && (!liveSession || bandId === liveSession.bandId),
  )
  return (
    <>
      <MenuGroup label={t('Current setlist')}>
        {list.length === 0 && (
          <MenuItem disabled onSelect={() => {}}>
            {t('No songs')}
          </MenuItem>
        )}
        {list.map((entry, index) => (
          <MenuItem
            key={entry.id}
            isCurrent={entry.id === currentId}
            icon={entry.id === currentId ? Check : Music}
            disabled={!isPlayable(entry)}
            onSelect={() => openEntry(entry)}
          >
            {index + 1}. {entry.title || '—'}
          </MenuItem>
        ))}
      </MenuGroup>
      <MenuGroup label={t('Switch setlist')}>
        {others.length === 0 && (
          <MenuItem disabled onSelect={() => {}}>
            {t('No other setlists')}
          </MenuItem>
        )}
        {others.map(({ id, title }) => (
          <MenuItem key={id} icon={ListMusic} onSelect={() => startSetlistPerformance(id)}>
            {title || '—'}
          </MenuItem>
        ))}
      </MenuGroup>
    </>
  )
}
