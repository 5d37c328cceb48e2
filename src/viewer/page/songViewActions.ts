/*
 * Turns the parts of the song view into functions without arguments, which the key table can use
 * as they are. Results are dropped.
 */
import type { SongViewParts } from './createSongView.tsx'

/** What can be asked of the open song by name. */
export function songViewActions({ songScreen, theater, transposition, transport }: SongViewParts) {
  const { theaterMode, requestTheaterPage, setTheaterMode, toggleTheaterMode } = theater
  // A sheet has no chords to move.
  const withChords = (run: () => unknown) => () => {
    // Looked up at each call, so the check fits the song open then; without chord text nothing
    // happens.
    const song = songScreen.openSong.peek()
    if (song?.chordproText && song.songContentKind !== 'sheet') run()
  }
  return {
    playPause: () => void transport.applyTransportCommand('playPause'),
    stop: () => void transport.applyTransportCommand('stop'),
    togglePresentation: toggleTheaterMode,
    // Toggling while already on stage would leave it, hence the check.
    theaterModeOn: () => {
      if (!theaterMode.peek()) toggleTheaterMode()
    },
    theaterModeOff: () => setTheaterMode(false),
    theaterNextPage: () => requestTheaterPage('next'),
    theaterPrevPage: () => requestTheaterPage('previous'),
    transposeUp: withChords(() => transposition.transposeSongBy(1)),
    transposeDown: withChords(() => transposition.transposeSongBy(-1)),
    transposeReset: withChords(() => transposition.setSongTransposeSteps(0)),
  }
}
