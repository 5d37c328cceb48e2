/*
 * Builds the table that ties the keys of the main window to what they do with the song, the
 * theater, the sidebar and the library. The order of rows matters: the space bar stands in two of
 * them, and the one for pages has to come before the one for playing. Conditions and actions read
 * the state with `peek` at the moment they run, so they follow the open song without the table
 * being built again.
 */
import { startSongImport } from '../../library/page/startSongImport.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import { openSong } from '../../viewer/page/openSong.ts'
import { applyTransportCommand, transportFollowsLeader } from '../../viewer/page/playbackTransport.ts'
import { effectiveSongDisplayStyle, setSongDisplayScale } from '../../viewer/page/songStyle.ts'
import { setTheaterMode, theaterMode, toggleTheaterMode } from '../../viewer/page/theaterMode.ts'
import { requestTheaterPage } from '../../viewer/page/theaterPages.ts'
import { setSongTransposeSteps, transposeSongBy } from '../../viewer/page/transposition.ts'
import type { Command } from '../model/keyMap.ts'
import { dialogs } from './notices.ts'
import { bringCentreToFront, focusLibrarySearch, toggleSidebar } from './place.ts'
import { closeTopmost } from './popups.ts'
import { showSettings } from './showSettings.ts'
import { saveSongDrafts } from './songDrafts.ts'

/**
 * Gives one shortcut for each key: `plain('ArrowLeft', 'PageUp')` becomes `[{ key: 'ArrowLeft' },
 * { key: 'PageUp' }]`.
 */
const plain = (...keys: string[]): Shortcut[] => keys.map((key) => ({ key }))
/**
 * Returns a list even for a single key, so that a row can spread several together.
 * `ctrl('ArrowDown', { shift: true })` gives `[{ key: 'ArrowDown', control: true, shift: true }]`.
 */
const ctrl = (key: string, more?: Partial<Shortcut>): Shortcut[] => [{ key, control: true, ...more }]

const onStage = () => theaterMode.peek()
/**
 * False while the theater scrolls by itself, so the space bar then reaches `space_play_pause`
 * further down.
 */
const turnsPages = () => onStage() && uiPreferences.peek().theaterAdvanceMode !== 'autoscroll'
/**
 * Looks for the song when the command runs, not when it is wrapped. With no song open, nothing
 * happens.
 */
const withSong = (run: () => void) => () => {
  if (openSong.peek()) run()
}

/**
 * A sheet counts once its attachment can be parsed, any other song once its text has more than
 * white space. With no song open the result is `false`.
 */
const selectedSongHasContent = (): boolean => {
  const song = openSong.peek()
  if (song?.songContentKind === 'sheet') return parseAttachmentDescriptor(song.attachmentJson) !== null
  return Boolean(song?.chordproText?.trim())
}

// A sheet has no chords to move.
const withChords = (run: () => void) => () => {
  // A song without text is left alone too, so no transposition is set where there is nothing to
  // move.
  const song = openSong.peek()
  if (song?.chordproText && song.songContentKind !== 'sheet') run()
}

const playPause = withSong(() => applyTransportCommand('playPause'))
const stop = withSong(() => applyTransportCommand('stop'))

// Going back to the start stops the song, and that is up to the leader of a live session.
const rewind = () => {
  if (!transportFollowsLeader.peek()) requestTheaterPage('rewind')
}

/**
 * Starts from the scale in effect, not from a stored default: at 1.2, a change of -0.1 asks for
 * about 1.1.
 */
const applySongDisplayScaleDelta = (change: number) =>
  setSongDisplayScale(effectiveSongDisplayStyle.peek().scale + change)

/**
 * What the caller has to supply; the other actions are imported.
 */
interface Needs {
  readonly newSongFromTemplate: () => void
}

/** Every key of the main window. A feature adds its commands here; where two have one key, the first that applies runs. */
export const homeCommands = ({ newSongFromTemplate }: Needs): readonly Command[] => [
  { name: 'theater_exit_esc', keys: plain('Escape'), when: onStage, run: () => setTheaterMode(false) },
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
  {
    name: 'space_play_pause',
    keys: [...plain(' '), ...ctrl(' ', { shift: true })],
    run: playPause,
    twice: { name: 'space_stop_double', run: stop },
  },
  {
    name: 'new_song',
    keys: ctrl('n'),
    run: () => {
      // The centre comes to the front afterwards, because on a phone the sidebar may cover the new
      // song.
      newSongFromTemplate()
      bringCentreToFront()
    },
  },
  { name: 'save', keys: ctrl('s'), run: () => void saveSongDrafts() },
  { name: 'import_songs', keys: ctrl('o'), run: () => startSongImport('file') },
  { name: 'find_song', keys: ctrl('f'), run: focusLibrarySearch },
  { name: 'stop', keys: ctrl('.'), notWhileTyping: true, run: stop },
  { name: 'prefs', keys: ctrl(','), run: () => void showSettings(dialogs) },
  { name: 'toggle_sidebar', keys: ctrl('l'), run: toggleSidebar },
  {
    name: 'theater_toggle',
    keys: ctrl('t'),
    // An empty page is nothing to show on stage, but must not keep anybody there.
    run: () => {
      if (onStage() || selectedSongHasContent()) toggleTheaterMode()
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
    run: withChords(() => setSongTransposeSteps(0)),
  },
  {
    name: 'song_larger',
    keys: [...ctrl('+'), ...ctrl('=')],
    // On many keyboards plus is the shifted `=`, so that key works without Shift as well.
    run: () => applySongDisplayScaleDelta(0.1),
  },
  { name: 'song_smaller', keys: ctrl('-'), run: () => applySongDisplayScaleDelta(-0.1) },
  {
    name: 'song_larger',
    keys: ctrl('ArrowRight'),
    notWhileTyping: true,
    // A row of its own because `notWhileTyping` holds for the whole row: in a text field, Control
    // with an arrow moves the caret, while Control with plus may go on working there.
    run: () => applySongDisplayScaleDelta(0.1),
  },
  {
    name: 'song_smaller',
    keys: ctrl('ArrowLeft'),
    notWhileTyping: true,
    run: () => applySongDisplayScaleDelta(-0.1),
  },
  { name: 'close', keys: ctrl('w'), overPopups: true, run: closeTopmost },
]
