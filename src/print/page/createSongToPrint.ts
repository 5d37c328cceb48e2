/*
 * Derives what is printed of the open song from three signals: the song, its effective
 * transposition and its display style. Text and key come out already transposed, and a change in
 * one of the signals gives a new value.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { spellingContextForKey, transposeChordSymbol } from '../../chords/model/transposeChord.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { SongStyle } from '../../viewer/page/createSongStyle.ts'
import type { Transposition } from '../../viewer/page/createTransposition.tsx'
import type { OpenSong } from '../core/songPrint.ts'

export interface Needs {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly transposition: Pick<Transposition, 'effectiveTranspose'>
  readonly songStyle: Pick<SongStyle, 'effectiveSongDisplayStyle'>
}

/** The open song as it stands on the screen; undefined when it has no text. */
export function createSongToPrint(needs: Needs): ReadonlySignal<OpenSong | undefined> {
  return computed(() => {
    const song = needs.songScreen.openSong.value
    const text = song?.chordproText
    // A text of nothing but white space counts as none, and a sheet is left out even if it carries
    // text.
    if (!song || !text?.trim() || song.songContentKind === 'sheet') return undefined
    const steps = needs.transposition.effectiveTranspose.value
    const { title, artist, songKey } = song
    // A song without a key still has its text transposed; only the key fields stay unmoved. With
    // key G and 2 steps, key becomes A and originalKey is G; with 0 steps, key stays G and
    // originalKey is null.
    const isMoved = steps !== 0 && songKey
    const key = isMoved
      ? transposeChordSymbol(songKey, steps, spellingContextForKey(songKey, steps))
      : songKey
    return {
      title,
      artist,
      key,
      steps,
      text: transposeChordProText(text, steps),
      originalKey: isMoved ? songKey : null,
      style: encodeSongStyleJson(needs.songStyle.effectiveSongDisplayStyle.value),
    }
  })
}
