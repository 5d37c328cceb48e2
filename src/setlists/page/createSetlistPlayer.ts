import { batch, computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { noFilter } from '../../library/model/songFilter.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import { placeAt } from '../model/entryOrder.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import {
  firstPlayable,
  indexInSetlist,
  isPlayable,
  type SetlistPlace,
  type SetlistStep,
  stepThroughSetlist,
} from '../model/setlistWalk.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'uiPreferences' | 'snackBars' | 'asActions' | 'onClose'
> & {
  readonly songScreen: SongScreen
  readonly songList: Pick<LibrarySongList, 'changeFilter'>
}

interface Move {
  readonly id: string
  readonly to: number
}

const nowhere: SetlistPlace = { entryId: undefined, songId: undefined, index: 0 }

/** The setlist that this window has chosen, and where it is in it. What is chosen can be played, from the song view too. */
export function createSetlistPlayer(needs: Needs) {
  const { core, messages, shell, uiPreferences, snackBars, songScreen, songList, onClose } = needs
  const { selectedSongId } = songScreen
  const setlists = mirrorOf(core.setlists.setlists)
  const chosenId = signal<string | undefined>(undefined)
  const place = signal(nowhere)

  const entriesOf = (id: string) => mirrorOf(core.setlists.entries, id)

  /** None as well when another device has deleted it. */
  const selectedSetlist = computed(() => {
    const chosen = chosenId.value
    return chosen ? setlists.value?.find(({ id, shelf }) => id === chosen && shelf !== 'trash') : undefined
  })
  const selectedSetlistId = computed(() => selectedSetlist.value?.id)
  const shownEntries = createOptimistic(
    computed(() => (selectedSetlistId.value ? entriesOf(selectedSetlistId.value).value : undefined)),
    (entries, { id, to }: Move) => entries && moved(entries, id, to),
  )
  const entries = shownEntries.value

  const currentIndex = computed(() => indexInSetlist(entries.value ?? [], place.value, selectedSongId.value))

  onClose(
    effect(() => {
      const index = currentIndex.value
      songScreen.currentSetlistEntry.value = entries.value?.[index]
      if (index >= 0 && place.peek().entryId) place.value = { ...place.peek(), index }
    }),
  )

  let known: ReadonlySet<string> = new Set()
  const songIdsInSetlist = computed(() => {
    const ids = new Set(entries.value?.map(({ songId }) => songId))
    // Another order of the same songs draws no list of songs again.
    if (ids.size !== known.size || [...ids].some((id) => !known.has(id))) known = ids
    return known
  })

  const selectSetlist = (id: string | undefined): void => {
    if (id === chosenId.peek()) return
    batch(() => {
      chosenId.value = id
      place.value = nowhere
    })
  }

  /** One without a song leaves the song on the screen as it is. */
  const selectEntry = (entry: SetlistEntry): void =>
    batch(() => {
      if (isPlayable(entry)) songScreen.selectSong(entry.songId)
      place.value = { entryId: entry.id, songId: selectedSongId.peek(), index: 0 }
    })

  const openEntry = ({ entry, passed }: SetlistStep): void => {
    selectEntry(entry)
    shell.showTab('songs')
    shell.bringCentreToFront()
    const count = passed.length
    if (count === 0) return
    const t = messages.peek()
    const [{ songState, title }] = passed as [SetlistEntry]
    const message =
      count === 1 && songState === 'trashed'
        ? t('“{title}” is in the trash and was passed over.', { title })
        : t('{count} songs cannot be played here and were passed over.', { count })
    // On stage it must not stand over the way to the next song for long.
    snackBars.showAppSnackBar({ area: 'setlist', message, milliseconds: 2500, replace: true })
  }

  const sayNothingToPlay = (): void =>
    snackBars.showAppSnackBar({
      area: 'setlist',
      message: messages.peek()('This setlist has no songs to play.'),
      replace: true,
    })

  const jumpTo = (entries: readonly SetlistEntry[], step: SetlistStep | undefined): void => {
    if (step) openEntry(step)
    else if (!entries.some(isPlayable)) sayNothingToPlay()
  }

  const arrivedEntries = async (): Promise<readonly SetlistEntry[]> =>
    selectedSetlistId.peek() ? ((await once(entries, (entries) => entries !== undefined)) ?? []) : []

  return {
    setlists,
    selectedSetlist: selectedSetlist as ReadonlySignal<typeof selectedSetlist.value>,
    selectedSetlistId,
    selectSetlist,
    /** Those of the selected setlist, in order; `undefined` until they have arrived. */
    entries,
    songIdsInSetlist,
    /** -1 when the open song is none of them. */
    currentIndex,
    currentEntryId: computed(() => entries.value?.[currentIndex.value]?.id),
    selectEntry,
    openEntry: (entry: SetlistEntry): void => openEntry({ entry, passed: [] }),

    /** Shows the move at once. */
    moveEntry: (id: string, to: number): Promise<void> =>
      shownEntries.change({ id, to }, () => core.setlists.moveSetlistSong(id, to)),

    ...needs.asActions({
      /** Plays a setlist from its start, or on from the open song when that stands in it. */
      startSetlist: async (id: string): Promise<void> => {
        const [list = []] = await Promise.all([
          once(entriesOf(id), (entries) => entries !== undefined),
          once(setlists, (setlists) => setlists !== undefined),
        ])
        selectSetlist(id)
        songList.changeFilter({ ...noFilter, setlistId: id })
        const open = list.find((entry) => isPlayable(entry) && entry.songId === selectedSongId.peek())
        const step = open ? { entry: open, passed: [] } : firstPlayable(list, 0, 1, false)
        jumpTo(list, step)
        if (step && uiPreferences.peek().startSetlistEntersTheater) songScreen.setTheaterMode(true)
      },

      /** To the next or the previous song that can be played. */
      stepSetlistEntry: async (delta: 1 | -1): Promise<void> => {
        const list = await arrivedEntries()
        const loop = uiPreferences.peek().loopSetlist
        jumpTo(list, stepThroughSetlist(list, place.peek(), selectedSongId.peek(), { delta, loop }))
      },

      jumpToSetlistEnd: async (end: 'first' | 'last'): Promise<void> => {
        const list = await arrivedEntries()
        jumpTo(
          list,
          end === 'first'
            ? firstPlayable(list, 0, 1, false)
            : firstPlayable(list, list.length - 1, -1, false),
        )
      },
    }),

    /** The setlists for the list of songs: those that were put away come last. */
    filterChoices: computed(() =>
      (setlists.value ?? [])
        .filter(({ shelf }) => shelf !== 'trash')
        .sort((a, b) => b.shelf.localeCompare(a.shelf) || a.title.localeCompare(b.title)),
    ),

    /** Leaves the setlist; the song stays open. */
    stopSetlist: (): void => {
      selectSetlist(undefined)
      songList.changeFilter({ setlistId: null })
    },
  }
}

export type SetlistPlayer = ReturnType<typeof createSetlistPlayer>

function moved(entries: readonly SetlistEntry[], id: string, to: number): readonly SetlistEntry[] {
  const byId = new Map(entries.map((entry) => [entry.id, entry]))
  return byId.has(id) ? placeAt([...byId.keys()], [id], to).map((id) => byId.get(id)!) : entries
}
