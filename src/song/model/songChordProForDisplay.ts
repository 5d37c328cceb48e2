import type { Song } from '../../db/model/tables/songs.ts'
import { stripStyleDirectivesText } from './parseStyleDirectives.ts'

/** The text that the editor shows for a stored song. */
export function songChordProForDisplay(song: Pick<Song, 'chordproText'>, stripRecognized: boolean): string {
  return stripStyleDirectivesText(song.chordproText ?? '', stripRecognized)
}
