/*
 * Builds the table that ties keys to what the open song can do: turning pages, playing, saving,
 * transposing and resizing. Most entries hand over a function of `actions`; rewinding and resizing
 * are put together here from the parts of the song view. The helpers read their signals with
 * `peek` when a key is pressed, so one table stays right while song, stage and preferences change.
 */
import type { Command } from '../../shell/model/keyMap.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import { sheetZoomStep } from './createSheetScreen.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import type { SongViewParts } from './createSongView.tsx'
import type { songViewActions } from './songViewActions.ts'

/**
 * One shortcut for each key, as alternatives: `plain('PageUp', 'ArrowLeft')` gives `{ key:
 * 'PageUp' }` and `{ key: 'ArrowLeft' }`.
 */
const plain = (...keys: string[]): Shortcut[] => keys.map((key) => ({ key }))
const ctrl = (key: string, more?: Partial<Shortcut>): Shortcut[] => [{ key, control: true, ...more }]

type Needs = Pick<PageNeeds, 'uiPreferences'> &
  SongViewParts & {
    readonly drafts: Pick<SongDrafts, 'saveSongDrafts'>
    readonly actions: ReturnType<typeof songViewActions>
  }

/** What keys do with the open song. */
export function songCommands(needs: Needs): readonly Command[] {
  const { uiPreferences, songScreen, theater, songStyle, transport, sheetScreen, drafts, actions } = needs
  const inTheater = () => theater.theaterMode.peek()
  // False under autoscroll, where the space bar is left to `space_play_pause`; the pedal keys ask
  // `inTheater` instead.
  const turnsPages = () => inTheater() && uiPreferences.peek().theaterAdvanceMode !== 'autoscroll'
  // Going back to the start stops the song, and that is up to the leader of a live session.
  const rewind = () => {
    // Dropped without a word to the musician. Turning to the next or previous page has no such
    // check, so a follower can still do that.
    if (!transport.transportFollowsLeader.peek()) theater.requestTheaterPage('rewind')
  }
  const changeScale = (change: number) => () => {
    // A sheet is zoomed by a factor, and only the sign of `change` counts: 0.1 multiplies by
    // `sheetZoomStep`, -0.1 divides by it. Other songs add `change` itself, so scale 1 becomes
    // 1.1.
    if (songScreen.openSong.peek()?.songContentKind === 'sheet')
      sheetScreen.sheetViewerSetZoom(sheetScreen.sheetZoom.peek() * sheetZoomStep ** Math.sign(change))
    else void songStyle.setSongDisplayScale(songStyle.effectiveSongDisplayStyle.peek().scale + change)
  }

  // A name is no unique key: `song_larger` and `theater_next_page` stand here twice, with other
  // keys or another condition.
  return [
    {
      name: 'theater_next_page',
      keys: plain(' '),
      when: turnsPages,
      run: actions.theaterNextPage,
      twice: { name: 'theater_page_double_space_rewind', run: rewind },
    },
    // What pedals send turns on also where a song scrolls by itself.
    {
      name: 'theater_next_page',
      keys: plain('PageDown', 'ArrowRight', 'ArrowDown'),
      when: inTheater,
      run: actions.theaterNextPage,
    },
    {
      name: 'theater_prev_page',
      keys: plain('PageUp', 'ArrowLeft', 'ArrowUp'),
      when: inTheater,
      run: actions.theaterPrevPage,
    },
    {
      name: 'space_play_pause',
      keys: [...plain(' '), ...ctrl(' ', { shift: true })],
      run: actions.playPause,
      twice: { name: 'space_stop_double', run: actions.stop },
    },
    { name: 'media_play_pause', keys: plain('MediaPlayPause'), run: actions.playPause },
    { name: 'save', keys: ctrl('s'), run: () => void drafts.saveSongDrafts() },
    { name: 'stop', keys: ctrl('.'), notWhileTyping: true, run: actions.stop },
    { name: 'theater_toggle', keys: ctrl('t'), run: actions.togglePresentation },
    {
      name: 'transpose_up',
      keys: ctrl('ArrowUp'),
      notWhileTyping: true,
      repeats: true,
      run: actions.transposeUp,
    },
    {
      name: 'transpose_down',
      keys: ctrl('ArrowDown'),
      notWhileTyping: true,
      repeats: true,
      run: actions.transposeDown,
    },
    {
      name: 'transpose_reset',
      keys: [...ctrl('ArrowDown', { shift: true }), ...ctrl('0')],
      notWhileTyping: true,
      run: actions.transposeReset,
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
