import type { Command } from '../../shell/model/keyMap.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { songHasContent } from '../../song/model/songHasContent.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import { sheetZoomStep } from './createSheetScreen.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import type { SongViewParts } from './createSongView.tsx'
import { scrollByScreen } from './scrollByScreen.ts'

const plain = (...keys: string[]): Shortcut[] => keys.map((key) => ({ key }))
const ctrl = (key: string, more?: Partial<Shortcut>): Shortcut[] => [{ key, control: true, ...more }]

type Needs = Pick<PageNeeds, 'uiPreferences'> &
  SongViewParts & { readonly drafts: Pick<SongDrafts, 'saveSongDrafts'> }

/** What keys, pedals and remote controls do with the open song. */
export function songCommands(needs: Needs): readonly Command[] {
  const { uiPreferences, songScreen, theater, songStyle, transposition, transport, sheetScreen } = needs
  const { openSong } = songScreen
  const { theaterMode, requestTheaterPage } = theater
  const { transposeSongBy } = transposition
  const inTheater = () => theaterMode.peek()
  const turnsPages = () => inTheater() && uiPreferences.peek().theaterAdvanceMode !== 'autoscroll'
  const withSong = (run: () => unknown) => () => {
    if (openSong.peek()) run()
  }
  // A sheet has no chords to move.
  const withChords = (run: () => unknown) => () => {
    const song = openSong.peek()
    if (song?.chordproText && song.songContentKind !== 'sheet') run()
  }
  const playPause = withSong(() => transport.applyTransportCommand('playPause'))
  const stop = withSong(() => transport.applyTransportCommand('stop'))
  // Going back to the start stops the song, and that is up to the leader of a live session.
  const rewind = () => {
    if (!transport.transportFollowsLeader.peek()) requestTheaterPage('rewind')
  }
  const changeScale = (change: number) => () => {
    if (openSong.peek()?.songContentKind === 'sheet')
      sheetScreen.sheetViewerSetZoom(sheetScreen.sheetZoom.peek() * sheetZoomStep ** Math.sign(change))
    else void songStyle.setSongDisplayScale(songStyle.effectiveSongDisplayStyle.peek().scale + change)
  }

  return [
    {
      name: 'theater_exit_esc',
      keys: plain('Escape'),
      when: inTheater,
      run: () => theater.setTheaterMode(false),
    },
    {
      name: 'theater_next_page',
      keys: plain(' '),
      when: turnsPages,
      run: () => requestTheaterPage('next'),
      twice: { name: 'theater_page_double_space_rewind', run: rewind },
    },
    {
      name: 'theater_next_page',
      keys: plain('ArrowRight', 'ArrowDown', 'PageDown'),
      when: turnsPages,
      run: () => requestTheaterPage('next'),
    },
    {
      name: 'theater_prev_page',
      keys: plain('ArrowLeft', 'ArrowUp', 'PageUp'),
      when: turnsPages,
      run: () => requestTheaterPage('previous'),
    },
    // Pedals send arrows, also to a song that scrolls by itself.
    {
      name: 'theater_scroll_on',
      keys: plain('ArrowRight', 'ArrowDown'),
      when: inTheater,
      run: () => scrollByScreen(1),
    },
    {
      name: 'theater_scroll_back',
      keys: plain('ArrowLeft', 'ArrowUp'),
      when: inTheater,
      run: () => scrollByScreen(-1),
    },
    {
      name: 'space_play_pause',
      keys: [...plain(' '), ...ctrl(' ', { shift: true })],
      run: playPause,
      twice: { name: 'space_stop_double', run: stop },
    },
    { name: 'save', keys: ctrl('s'), run: () => void needs.drafts.saveSongDrafts() },
    { name: 'stop', keys: ctrl('.'), notWhileTyping: true, run: stop },
    {
      name: 'theater_toggle',
      keys: ctrl('t'),
      // An empty page is nothing to show in theater mode, but must not keep anybody there.
      run: () => {
        if (inTheater() || songHasContent(openSong.peek())) theater.toggleTheaterMode()
      },
    },
    {
      name: 'transpose_up',
      keys: ctrl('ArrowUp'),
      notWhileTyping: true,
      repeats: true,
      run: withChords(() => transposeSongBy(1)),
    },
    {
      name: 'transpose_down',
      keys: ctrl('ArrowDown'),
      notWhileTyping: true,
      repeats: true,
      run: withChords(() => transposeSongBy(-1)),
    },
    {
      name: 'transpose_reset',
      keys: [...ctrl('ArrowDown', { shift: true }), ...ctrl('0')],
      notWhileTyping: true,
      run: withChords(() => transposition.setSongTransposeSteps(0)),
    },
    {
      name: 'song_larger',
      keys: [...ctrl('+'), ...ctrl('=')],
      notWhileTyping: true,
      run: changeScale(0.1),
    },
    { name: 'song_smaller', keys: ctrl('-'), notWhileTyping: true, run: changeScale(-0.1) },
    { name: 'song_larger', keys: ctrl('ArrowRight'), notWhileTyping: true, run: changeScale(0.1) },
    { name: 'song_smaller', keys: ctrl('ArrowLeft'), notWhileTyping: true, run: changeScale(-0.1) },
  ]
}
