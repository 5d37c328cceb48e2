/*
 * Connects the setlists to the rest of the window: contexts for the components, an area with its
 * own tab, and commands with keys. All of them share the one object from `createSetlists`, so a
 * key, the bar over a song and the setlist screen move the same place. Besides that, the selected
 * setlist is passed on to the notes for as long as the window is open.
 */
import { effect } from '@preact/signals-core'
import ListMusic from 'lucide-react/icons/list-music'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { createPickerSongList } from '../../library/page/createPickerSongList.ts'
import { LibrarySetlistsContext } from '../../library/page/useLibrarySetlists.ts'
import type { Notes } from '../../notes/page/createNotes.tsx'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { SetlistStepsContext } from '../../viewer/page/useSetlistSteps.ts'
import { createSetlists } from './createSetlists.ts'
import { SetlistBar } from './SetlistBar.tsx'
import { PickerContext } from './usePicker.ts'
import { SetlistsContext } from './useSetlists.ts'

type Needs = PageNeeds & {
  readonly songScreen: Pick<
    SongScreen,
    'selectedSongId' | 'selectSong' | 'currentSetlistEntry' | 'readingMark'
  >
  readonly theater: Pick<Theater, 'setTheaterMode' | 'followPages'>
  readonly transport: Pick<Transport, 'commandTransport' | 'transportFollowsLeader'>
  readonly songList: LibrarySongList
  readonly editor: SongEditor
  readonly notes: Notes
}

/**
 * Panel and screen are imported on demand, each as a module of its own, so the window can start
 * without them.
 */
const SetlistsPanel = lazyScreen(async () => (await import('./SetlistsPanel.tsx')).SetlistsPanel)
const SetlistScreen = lazyScreen(async () => (await import('./SetlistScreen.tsx')).SetlistScreen)

/** Setlists: their area, and how songs are played through them. */
export function createSetlistsFeature(needs: Needs) {
  const setlists = createSetlists(needs)
  // Its notes float over the songs.
  needs.onClose(
    effect(() => {
      // Runs once at the start and again with every other selection. Leaving a setlist passes on
      // `undefined`, so its notes do not stay behind.
      needs.notes.playedSetlistId.value = setlists.selectedSetlistId.value
    }),
  )
  const { stepSetlistEntry, jumpToSetlistEnd } = setlists
  // Shared by the commands below and by whoever calls them directly. `void` drops the promise, as
  // a key press has nobody to wait for it.
  const actions = {
    previousSetlistEntry: () => void stepSetlistEntry(-1),
    nextSetlistEntry: () => void stepSetlistEntry(1),
    firstSetlistEntry: () => void jumpToSetlistEnd('first'),
    lastSetlistEntry: () => void jumpToSetlistEnd('last'),
  }
  // The steps and the jumps share their keys: `key('F7')` gives F7 without control for the
  // previous entry, `key('F7', true)` the same key with control for the first one.
  const key = (key: string, control = false) => [{ key, control }]
  return {
    setlists,

    parts: [
      part(SetlistsContext, setlists),
      part(PickerContext, createPickerSongList(needs)),
      part(LibrarySetlistsContext, setlists),
      part(SetlistStepsContext, { SetlistBar, stepSetlistEntry }),
    ],

    // The translation is looked up at each call of `label`, so the name of the tab can follow the
    // language.
    area: () => ({
      tab: 'setlists',
      icon: ListMusic,
      label: (t) => t('Setlists', 'general'),
      SidebarPanel: SetlistsPanel,
      Centre: SetlistScreen,
    }),

    actions,
    commands: [
      { name: 'previous_setlist_entry', keys: key('F7'), run: actions.previousSetlistEntry },
      { name: 'next_setlist_entry', keys: key('F8'), run: actions.nextSetlistEntry },
      { name: 'first_setlist_entry', keys: key('F7', true), run: actions.firstSetlistEntry },
      { name: 'last_setlist_entry', keys: key('F8', true), run: actions.lastSetlistEntry },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
