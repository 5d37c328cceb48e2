/*
 * Puts the library together for the page: it creates the song list, the actions on songs and the
 * maintenance jobs, and hands them out through contexts. It also declares the area with its panel
 * and centre, a settings page, the tools and sections of a song, and the keyboard commands. The
 * list has to exist before the actions, because they read their neighbours from it and change its
 * filter. Stepping to the next or previous song uses the same list, so it follows what is shown
 * there.
 */
import LayoutTemplate from 'lucide-react/icons/layout-template'
import Music from 'lucide-react/icons/music'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { songsOf } from './createFilteredSongs.ts'
import { createLibrarySongList } from './createLibrarySongList.ts'
import { createMaintenance } from './createMaintenance.tsx'
import { createSongActions } from './createSongActions.tsx'
import { focusLibrarySearch } from './focusLibrarySearch.ts'
import { LibraryCentre } from './LibraryCentre.tsx'
import { LibraryPanel } from './LibraryPanel.tsx'
import { SongChipRow } from './SongChipRow.tsx'
import { mayTag, songTools } from './songTools.ts'
import { MaintenanceContext } from './useMaintenance.ts'
import { SongActionsContext } from './useSongActions.ts'
import { SongListContext } from './useSongList.ts'

/**
 * The page is imported inside a function, so its code is not loaded together with this module, as
 * that of the panel and the centre is.
 */
const LookOfSongsPage = lazyScreen(async () => (await import('./LookOfSongsPage.tsx')).LookOfSongsPage)

type Needs = PageNeeds & {
  readonly songScreen: Pick<
    SongScreen,
    'selectedSongId' | 'storedSong' | 'selectSong' | 'selectAdjacentLibrarySong'
  >
  readonly drafts: SongDrafts
  readonly editor: SongEditor
}

/** The songs of the library: the list, what can be done with its songs, and the area that shows them. */
export function createLibraryFeature(needs: Needs) {
  const { shell } = needs
  // The members of `songScreen` are spread out beside the other needs, because the list takes them
  // directly and not as one object.
  const songList = createLibrarySongList({ ...needs, ...needs.songScreen })
  const songActions = createSongActions({ ...needs, songList })
  // The list is read at the moment of the step, so the current filter and order decide which song
  // comes next; 1 goes forward and -1 back.
  const stepThroughList = (step: 1 | -1) =>
    needs.songScreen.selectAdjacentLibrarySong(songsOf(songList.filteredSongs.peek()), step)
  return {
    songList,
    songActions,

    actions: {
      nextSong: () => stepThroughList(1),
      previousSong: () => stepThroughList(-1),
    },

    parts: [
      part(SongListContext, songList),
      part(SongActionsContext, songActions),
      part(MaintenanceContext, createMaintenance(needs)),
    ],

    settingsPages: [
      { name: 'layouts', icon: LayoutTemplate, label: (t) => t('Look of all songs'), Page: LookOfSongsPage },
    ],
    songTools: songTools({ ...needs, songActions }),
    songSections: [
      { id: 'tags', label: (t) => t('Tags', 'song'), isOffered: mayTag(needs), Content: SongChipRow },
    ],

    // Both load with the page: they are what a musician sees first.
    area: () => ({
      tab: 'songs',
      icon: Music,
      label: (t) => t('Songs', 'library'),
      SidebarPanel: LibraryPanel,
      Centre: LibraryCentre,
    }),

    commands: [
      {
        name: 'new_song',
        keys: [{ key: 'n', control: true }],
        // The new song is not waited for: the centre comes to the front at once, while the song is
        // still being written.
        run: () => {
          void songActions.newSongFromTemplate()
          shell.bringCentreToFront()
        },
      },
      { name: 'find_song', keys: [{ key: 'f', control: true }], run: () => focusLibrarySearch(shell) },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
