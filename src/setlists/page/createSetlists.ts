/*
 * Puts the parts of the setlists together into one object for the window. The chosen setlist is
 * created first, because player, list and actions all work on its signals; the actions come last,
 * since they also call the player and the list.
 */
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { SetlistEntry } from '../model/setlistEntry.ts'
import { createChosenSetlist } from './createChosenSetlist.ts'
import { createSetlistActions } from './createSetlistActions.tsx'
import { createSetlistList } from './createSetlistList.ts'
import { createSetlistPlayer } from './createSetlistPlayer.ts'

type Needs = PageNeeds & {
  readonly songScreen: Pick<
    SongScreen,
    'selectedSongId' | 'selectSong' | 'currentSetlistEntry' | 'readingMark'
  >
  readonly theater: Pick<Theater, 'setTheaterMode' | 'followPages'>
  readonly transport: Pick<Transport, 'commandTransport' | 'transportFollowsLeader'>
  readonly songList: LibrarySongList
  readonly editor: Pick<SongEditor, 'openEditor'>
}

export type Setlists = ReturnType<typeof createSetlists>

/** Setlists in this window: the list, the chosen one, and where it is played. */
export function createSetlists(needs: Needs) {
  const chosen = createChosenSetlist(needs)
  const player = createSetlistPlayer({ ...needs, chosen })
  const list = createSetlistList({ ...needs, ...chosen })
  // On equal names the later spread wins. `moveSetlistSong` comes from `chosen` and again from the
  // actions, so the wrapped one is handed out. Keep the actions last.
  return {
    ...chosen,
    ...player,
    ...list,
    ...createSetlistActions({ ...needs, chosen, player, list }),

    editSongOfEntry: (entry: SetlistEntry): void => {
      // Opening the entry selects its song and leads to the songs, and only then is the editor
      // opened.
      player.openEntry(entry)
      needs.editor.openEditor()
    },
  }
}
