/*
 * Works out which first steps are done and whether the checklist is to be shown. Ticks have two
 * sources, joined in milestonesDone: what is recorded in the preferences, and what the library
 * shows right now. Effects watch the library, the transposition and the demo download, and write
 * what they see into the record, so a tick outlives its cause. The actions at the end lead to
 * where a step is done, or change the preferences, from which the rest follows.
 */
import { computed, effect, signal, untracked } from '@preact/signals-core'
import type { ComponentType } from 'react'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { Help } from '../../help/page/createHelp.tsx'
import { songsOf } from '../../library/page/createFilteredSongs.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import { type Milestone, milestones } from '../model/milestones.ts'
import type { Tips } from './createTips.ts'

type Needs = PageNeeds &
  Pick<Help, 'openHelpBrowser'> &
  Pick<Tips, 'showAnswer'> & {
    readonly songScreen: Pick<SongScreen, 'selectedSongId' | 'selectSong'>
    readonly songList: Pick<LibrarySongList, 'filteredSongs'>
    readonly setlists: Pick<Setlists, 'setlists'>
    readonly transposition: Pick<Transposition, 'effectiveTranspose'>
  }

export type GettingStarted = ReturnType<typeof createGettingStarted>

/** The first steps of a newcomer. Each is ticked once she has done it, wherever that was. */
export function createGettingStarted(needs: Needs) {
  const { core, preference, preferencesArrived, changePreferences, shell, songScreen, songList } = needs
  const recorded = preference('gettingStartedDone')
  const isDismissed = preference('gettingStartedDismissed')

  // Undefined until the song list has arrived, which is not the same as false: isEmptyLibraryShown
  // asks for false, so the library does not pass for empty while it loads.
  const hasSongs = computed(() => songList.filteredSongs.value?.all.some(({ shelf }) => shelf === 'library'))

  /** What the library shows to be done. Nobody counts for a musician who has put the list away. */
  const evident = computed((): readonly Milestone[] => {
    if (isDismissed.value) return []
    const hasSetlists = Boolean(needs.setlists.setlists.value?.length)
    return [
      ...(hasSongs.value ? (['addSong'] as const) : []),
      ...(hasSetlists ? (['createSetlist'] as const) : []),
    ]
  })
  const milestonesDone = computed(() => new Set<string>([...recorded.value, ...evident.value]))
  const isChecklistShown = computed(
    () =>
      preferencesArrived.value &&
      !isDismissed.value &&
      milestones.some((milestone) => !milestonesDone.value.has(milestone)),
  )

  // Adds to the record and never takes away. The Set drops repeats, so the length tells whether
  // there is news: "addSong" on top of ["addSong"] stays at 1 and writes nothing, "createSetlist"
  // makes it 2 and is written.
  const complete = (...done: readonly Milestone[]) => {
    const gettingStartedDone = [...new Set([...recorded.peek(), ...done])]
    if (gettingStartedDone.length > recorded.peek().length) void changePreferences({ gettingStartedDone })
  }
  const follow = (watch: () => readonly Milestone[]) =>
    needs.onClose(
      effect(() => {
        // Must run before the check, so that its signals are followed even while the preferences
        // are on their way. Their arrival runs the effect again, and nothing seen early is lost.
        // The write is untracked, so the effect does not come to depend on what it reads.
        const done = watch()
        if (preferencesArrived.value) untracked(() => complete(...done))
      }),
    )
  follow(() => evident.value)
  follow(() => (needs.transposition.effectiveTranspose.value === 0 ? [] : ['transposeSong']))
  // Any change of transposition answers the question of where to do it, so the tip goes.
  // Subscribing also calls this once at the start, when there is no answer to clear.
  needs.onClose(needs.transposition.effectiveTranspose.subscribe(() => needs.showAnswer(undefined)))
  follow(() =>
    isDismissed.value || mirrorOf(core.help.demoSongsState).value !== 'finished' ? [] : ['downloadDemos'],
  )

  /** Loaded before it shows, so that the list below it stays where it is. */
  const Checklist = signal<ComponentType | undefined>(undefined)
  needs.onClose(
    effect(() => {
      // Peeked, so that the arrival of the component does not run this effect again. After a
      // failed load it tries again when the list is next to be shown.
      if (!isChecklistShown.value || Checklist.peek()) return
      import('./Checklist.tsx').then(
        (loaded) => {
          Checklist.value = loaded.Checklist
        },
        () => {},
      )
    }),
  )

  return {
    milestonesDone,
    isEmptyLibraryShown: computed(() => shell.activeMainTab.value === 'songs' && hasSongs.value === false),
    /** Undefined while there is nothing to show. */
    shownChecklist: computed(() => (isChecklistShown.value ? Checklist.value : undefined)),
    checklistArrived: computed(() => !isChecklistShown.value || Checklist.value !== undefined),

    ...needs.asActions({
      dismissChecklist: () => changePreferences({ gettingStartedDismissed: true }),
      showChecklistAgain: () => {
        shell.showTab('songs')
        shell.showSidebar()
        return changePreferences({ gettingStartedDismissed: false })
      },
      // Clears both in one change. Songs and setlists that are there still count, so the list may
      // begin with ticks.
      resetGettingStartedChecklist: () => {
        shell.showTab('songs')
        shell.showSidebar()
        return changePreferences({ gettingStartedDone: [], gettingStartedDismissed: false })
      },
      openSongToTranspose: () => {
        shell.showTab('songs')
        // Keeps the song that is open, or else takes the first of the filtered list. If that is
        // empty too, it stops at the songs tab, without a tip that would point at nothing.
        if (!songScreen.selectedSongId.peek())
          songScreen.selectSong(songsOf(songList.filteredSongs.peek())[0]?.id)
        if (!songScreen.selectedSongId.peek()) return
        shell.bringCentreToFront()
        // Comes last, because selecting a song can change the transposition, which clears the
        // answer.
        needs.showAnswer('transpose')
      },
      exploreHelp: () => {
        // Ticked by the press itself, as no signal tells that the help was read.
        complete('openHelp')
        return needs.openHelpBrowser()
      },
    }),
  }
}
