/*
 * Gathers in one type the page parts that live session code reads and acts on, added to what
 * `PageNeeds` brings. The imports are types only, so this module loads none of those parts at run
 * time.
 */
import type { Metronome } from '../../audio/page/createMetronome.ts'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'

/** All that a leader's screen tells the others, and moves on theirs. */
export type LiveNeeds = PageNeeds & {
  readonly songScreen: SongScreen
  readonly theater: Theater
  readonly transport: Transport
  readonly transposition: Transposition
  readonly drafts: SongDrafts
  readonly songList: LibrarySongList
  readonly setlists: Setlists
  readonly metronome: Metronome
  /**
   * Narrowed to two members, so that live code can't come to depend on the rest of the editor.
   */
  readonly editor: Pick<SongEditor, 'editorShown' | 'closeEditor'>
}
