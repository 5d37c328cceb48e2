/*
 * Turns the text of a ChordPro file into the column values of a new song. readSongFacts does the
 * reading, and here its facts are matched to columns. A missing fact becomes an empty string, null
 * or undefined, depending on the column.
 */
import type { Song } from '../../db/model/tables/songs.ts'
import { parseTimeSignature } from './parseTimeSignature.ts'
import { readSongFacts } from './readSongFacts.ts'
import { encodeSongStyleJson } from './songDisplayStyle.ts'

/** The values of a new song made from a text. `source` is the name or path of the file that it came from. */
export function songDraftFromChordPro(
  text: string,
  source: string,
  stripRecognized = true,
): Partial<Song> & Pick<Song, 'title'> {
  const { parsed, cleanedText, directives, title, artist, album, tempo } = readSongFacts(
    text,
    stripRecognized,
  )
  const { key, capo, transposeSteps, durationSeconds, displayStyle } = parsed
  // Without a title in the text, the file name serves, less its folders and last extension:
  // "songs/My.Song.cho" gives "My.Song". Both kinds of slash end a folder. A title that is an
  // empty string would stay, since ?? replaces null and undefined alone.
  return {
    title: title ?? source.replace(/^.*[/\\]/s, '').replace(/\.[^.]*$/, ''),
    artist: artist ?? '',
    album: album ?? null,
    songKey: key,
    capo,
    tempo: tempo ?? undefined,
    playtime: durationSeconds ?? undefined,
    chordproText: cleanedText,
    transposeSteps: transposeSteps ?? undefined,
    displaySettings: displayStyle ? encodeSongStyleJson(displayStyle) : undefined,
    playbackSettings: playbackSettingsOf(durationSeconds, parseTimeSignature(directives.get('time'))),
  }
}

function playbackSettingsOf(
  playbackDuration: number | null,
  signature: ReturnType<typeof parseTimeSignature>,
): string | undefined {
  // A duration of 0 is a value and still gets stored.
  if (playbackDuration === null && !signature) return undefined
  // JSON.stringify leaves out undefined members, so a song with a duration but no time signature
  // stores the duration alone.
  return JSON.stringify({
    playbackDuration: playbackDuration ?? undefined,
    metronomeTimeSignatureNumerator: signature?.[0],
    metronomeTimeSignatureDenominator: signature?.[1],
  })
}
