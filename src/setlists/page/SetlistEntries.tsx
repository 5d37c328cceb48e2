/*
 * Shows the entries of a setlist as a virtual list and takes what is dropped around the rows. It
 * holds what the rows share: whose menu is open, whose details show, and whether Shift was down at
 * the latest click. Rows report back with their entry id through stable callbacks, and one menu
 * serves them all. Additions and moves go to the shared setlist functions, and the changed list
 * comes back from there.
 */
import ListPlus from 'lucide-react/icons/list-plus'
import {
  type CSSProperties,
  type Dispatch,
  type RefObject,
  type SetStateAction,
  useCallback,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import {
  emptySelection,
  extendSelection,
  type SongSelection,
  toggleSongSelection,
} from '../../library/model/songSelection.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { VirtualList, type VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import type { SetlistRow } from '../model/setlistRow.ts'
import { type DraggedEntry, type DraggedSongs, isDraggedEntry, isDraggedSongs } from './dragPayloads.ts'
import css from './SetlistEntries.module.css'
import { type OpenEntryMenu, SetlistEntryMenu } from './SetlistEntryMenu.tsx'
import { SetlistEntryRow } from './SetlistEntryRow.tsx'
import { useSetlists } from './useSetlists.ts'

type Props = {
  setlist: SetlistRow
  /** The ticked entries while several are chosen. */
  selection: SongSelection | undefined
  /**
   * This is a state setter, not a plain callback, because ticking passes it an updater function.
   */
  onSelect: Dispatch<SetStateAction<SongSelection | undefined>>
  /** Given where the songs to add are not in view. */
  onAddSongs: (() => void) | undefined
}

/** The songs of a setlist in their order. What is dropped beside the rows goes to the end. */
export function SetlistEntries({ setlist, selection, onSelect, onAddSongs }: Props) {
  const t = useMessages()
  const { entries, addSongsToSetlist, moveSetlistSong, removeSetlistEntriesWithUndo } = useSetlists()
  const { id, mayEdit } = setlist
  const list = useValue(entries)
  const area = useRef<HTMLDivElement>(null)
  useDropTarget(area, {
    // An entry is taken only from this setlist, since dropping it moves it. A setlist that may not
    // be edited takes nothing.
    accepts: (payload): payload is DraggedSongs | DraggedEntry =>
      mayEdit && (isDraggedSongs(payload) || (isDraggedEntry(payload) && payload.setlistId === id)),
    onDrop: (payload) =>
      isDraggedSongs(payload)
        ? addSongsToSetlist(id, payload.songIds)
        : moveSetlistSong(payload.entryId, Number.POSITIVE_INFINITY),
  })
  const [openMenu, setOpenMenu] = useState<OpenEntryMenu>()
  const closeMenu = useCallback(() => setOpenMenu(undefined), [])
  const [detailsId, setDetailsId] = useState<string>()
  // The updater receives the id that is open now, so the callback needs no dependencies and keeps
  // its identity. The same entry closes again, and another one takes its place.
  const toggleDetails = useCallback(
    (entryId: string) => setDetailsId((open) => (open === entryId ? undefined : entryId)),
    [],
  )
  const withShift = useRef(false)
  // Without a selection this starts from the empty one, which is how the menu begins to choose
  // several. The list is peeked at when a range is needed, so a changed list does not make a new
  // callback and draw the rows again.
  const tick = useCallback(
    (entryId: string) =>
      onSelect((selection = emptySelection) =>
        withShift.current
          ? extendSelection(selection, entryId, entries.peek() ?? [])
          : toggleSongSelection(selection, entryId),
      ),
    [onSelect, entries],
  )
  // The number is drawn beside the memoized row, not in it, so a move can renumber entries without
  // drawing their rows. Without a selection isTicked is undefined, not false, and the rows take
  // that as the sign that nothing is being chosen.
  const draw = useCallback(
    (entry: SetlistEntry, index: number) => (
      <>
        <span className={css.number}>{index + 1}.</span>
        <SetlistEntryRow
          entry={entry}
          setlistId={id}
          mayEdit={mayEdit}
          isOpen={entry.id === detailsId}
          isTicked={selection?.ids.has(entry.id)}
          onTick={tick}
          onToggleDetails={toggleDetails}
          onOpenMenu={setOpenMenu}
        />
      </>
    ),
    [id, mayEdit, detailsId, selection, tick, toggleDetails],
  )
  const rows = useRef<VirtualListHandle>(null)
  useRevealNew(list, rows)
  // Its digits are counted for the stylesheet: 9 entries give 1, 10 entries give 2.
  const count = list?.length ?? 0
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its rows
    <div
      ref={area}
      className={css.songs}
      style={{ '--digits': String(count).length } as CSSProperties}
      onKeyDown={async ({ key, target }) => {
        // With nothing ticked the key is left to the single row. The target must be a button, so
        // that Delete typed into a field removes no entries.
        if (key !== 'Delete' || !selection?.ids.size || !(target instanceof HTMLButtonElement)) return
        if (await removeSetlistEntriesWithUndo(id, [...selection.ids])) onSelect(undefined)
      }}
      onClickCapture={(event) => {
        // Runs in the capture phase, before a row handles the click and calls tick.
        withShift.current = event.shiftKey
      }}
    >
      {list && (
        <VirtualList
          ref={rows}
          label={t('Setlist entries', 'general')}
          items={list}
          remember={`setlist ${id}`}
          empty={
            <EmptyStatePanel
              icon={ListPlus}
              title={t('No songs')}
              message={t('Add more songs from your library to this setlist')}
            >
              {onAddSongs && (
                <Button look="primary" icon={ListPlus} onClick={onAddSongs}>
                  {t('Add songs')}
                </Button>
              )}
            </EmptyStatePanel>
          }
        >
          {draw}
        </VirtualList>
      )}
      <SetlistEntryMenu
        setlist={setlist}
        open={openMenu}
        onClose={closeMenu}
        onToggleDetails={toggleDetails}
        onSelectMore={tick}
      />
    </div>
  )
}

/** Whoever adds a song sees it come in, also below what is in view. */
function useRevealNew(
  list: readonly SetlistEntry[] | undefined,
  rows: RefObject<VirtualListHandle | null>,
): void {
  // Undefined until the first list has come, which tells a first load from an addition.
  const known = useRef<ReadonlySet<string>>(undefined)
  useLayoutEffect(() => {
    if (!list) return
    // The former ids have to be taken before the set is replaced, or nothing would ever look new.
    const before = known.current
    known.current = new Set(list.map(({ id }) => id))
    // Finds the last new entry: with "a" and "b" known, the list a, c, b, d gives 3. A removal, a
    // move or the first load gives -1 and does not scroll.
    const added = before ? list.findLastIndex(({ id }) => !before.has(id)) : -1
    if (added >= 0) rows.current?.reveal(added)
  }, [list, rows])
}
