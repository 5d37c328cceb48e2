import { computed, effect } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'
import { noFilter } from '../../library/model/songFilter.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import {
  firstPlayable,
  isPlayable,
  isUnderWay,
  type SetlistStep,
  startOfSetlist,
  stepThroughSetlist,
} from '../model/setlistWalk.ts'
import type { ChosenSetlist } from './createChosenSetlist.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'shell' | 'uiPreferences' | 'snackBars' | 'asActions' | 'onClose'
> & {
  readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'readingMark'>
  readonly theater: Pick<Theater, 'setTheaterMode' | 'followPages'>
  readonly transport: Pick<Transport, 'commandTransport' | 'transportFollowsLeader'>
  readonly songList: Pick<LibrarySongList, 'changeFilter' | 'filter'>
  readonly chosen: ChosenSetlist
}

/** Plays the songs of a setlist one after the other. */
export function createSetlistPlayer(needs: Needs) {
  const {
    core,
    messages,
    shell,
    uiPreferences,
    snackBars,
    songScreen,
    theater,
    transport,
    songList,
    chosen,
  } = needs
  const { setlists, selectedSetlistId, selectSetlist, entries, setlistPlace, currentIndex, selectEntry } =
    chosen
  const say = (message: string, milliseconds?: number): void =>
    snackBars.showAppSnackBar({ area: 'setlist', message, milliseconds, replace: true })

  const open = ({ entry, passed }: SetlistStep): void => {
    selectEntry(entry)
    shell.showTab('songs')
    shell.bringCentreToFront()
    // On stage it must not stand over the way to the next song for long.
    if (passed.length > 0) say(passedOver(passed), 2500)
  }

  const passedOver = (passed: readonly SetlistEntry[]): string => {
    const t = messages.peek()
    const [first, another] = passed
    return first?.songState === 'trashed' && !another
      ? t('“{title}” is in the trash and was passed over.', { title: first.title })
      : t('{count} songs cannot be played here and were passed over.', { count: passed.length })
  }

  /** Nothing happens beyond an end of the setlist. */
  const go = (list: readonly SetlistEntry[], step: SetlistStep | undefined): void => {
    if (step) open(step)
    else if (!list.some(isPlayable)) say(messages.peek()('This setlist has no songs to play.'))
  }

  const entriesNow = async (): Promise<readonly SetlistEntry[] | undefined> => {
    const id = selectedSetlistId.peek()
    if (id) await once(mirrorOf(core.setlists.entries, id), (entries) => entries !== undefined)
    return entries.peek()
  }

  const goFrom = async (find: (list: readonly SetlistEntry[]) => SetlistStep | undefined): Promise<void> => {
    const list = await entriesNow()
    if (list) go(list, find(list))
  }

  const stepFrom = (list: readonly SetlistEntry[], delta: 1 | -1, loop: boolean) =>
    stepThroughSetlist(list, setlistPlace.peek(), songScreen.selectedSongId.peek(), { delta, loop })

  // A page too far must lead back with one step, and the evening must not begin again after its last page.
  theater.followPages(async (direction) => {
    const isPlayed = currentIndex.peek() >= 0 || setlistPlace.peek().entryId !== undefined
    if (!isPlayed || transport.transportFollowsLeader.peek()) return undefined
    const step = stepFrom((await entriesNow()) ?? [], direction, false)
    if (!step) return undefined
    const { songId } = step.entry
    if (direction < 0) songScreen.readingMark.keep({ songId, mark: 'end' })
    open(step)
    return songId
  })

  const stopSetlist = (): void => {
    selectSetlist(undefined)
    songList.changeFilter({ setlistId: null })
  }

  const showSetlist = (id: string): void => {
    selectSetlist(id)
    songList.changeFilter({ ...noFilter, setlistId: id })
  }

  /** One that another device has deleted, or whose band she has left, must not leave an empty list of songs. */
  let listed: string | undefined
  needs.onClose(
    effect(() => {
      const id = songList.filter.value.setlistId
      const isThere = id !== null && setlists.value?.some((row) => row.id === id && row.shelf !== 'trash')
      if (isThere) listed = id
      else if (id !== null && id === listed) songList.changeFilter({ setlistId: null })
    }),
  )

  return {
    openEntry: (entry: SetlistEntry): void => open({ entry, passed: [] }),

    ...needs.asActions({
      /** Plays a setlist from its start, or on from the song that was played from it last. */
      startSetlistPerformance: async (id: string): Promise<void> => {
        const [list = []] = await Promise.all([
          once(mirrorOf(core.setlists.entries, id), (entries) => entries !== undefined),
          once(setlists, (setlists) => setlists !== undefined),
        ])
        showSetlist(id)
        const last = setlistPlace.peek()
        const place = isUnderWay(last, Date.now()) ? last : undefined
        const step = startOfSetlist(list, place)
        go(list, step)
        // It may have been open already, at its end.
        if (step && step.entry.id !== place?.entryId) transport.commandTransport({ type: 'stop' })
        if (step && uiPreferences.peek().startSetlistEntersTheater) theater.setTheaterMode(true)
      },

      /** To the next or the previous song that can be played. */
      stepSetlistEntry: (delta: 1 | -1): Promise<void> =>
        goFrom((list) => stepFrom(list, delta, uiPreferences.peek().loopSetlist)),

      jumpToSetlistEnd: (end: 'first' | 'last'): Promise<void> =>
        goFrom((list) =>
          end === 'first'
            ? firstPlayable(list, 0, 1, false)
            : firstPlayable(list, list.length - 1, -1, false),
        ),
    }),

    /** The setlists to go on with: those that were put away come last. */
    filterChoices: computed(() => {
      const compareTexts = textOrder(messages.value.locale)
      return (setlists.value ?? [])
        .filter(({ shelf }) => shelf !== 'trash')
        .sort(
          (a, b) =>
            Number(a.shelf === 'archive') - Number(b.shelf === 'archive') || compareTexts(a.title, b.title),
        )
    }),

    /** Shows the songs of a setlist alone in the song list, or leaves it. The song on the screen stays open. */
    filterBySetlist: (id: string | null): void => {
      // Whoever follows a leader may look for songs, and plays what the leader does.
      if (transport.transportFollowsLeader.peek()) songList.changeFilter({ setlistId: id })
      else if (id === null) stopSetlist()
      else showSetlist(id)
    },
    stopSetlist,
  }
}

export type SetlistPlayer = ReturnType<typeof createSetlistPlayer>
