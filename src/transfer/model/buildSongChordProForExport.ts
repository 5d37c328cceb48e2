import type { Song } from '../../db/model/tables/songs.ts'
import { detectKeyFromChordPro } from '../../song/model/detectKeyFromChordPro.ts'
import { directiveValue } from '../../song/model/fieldDirective.ts'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'
import { writeChordProMetaDirective } from '../../song/model/writeChordProMetaDirective.ts'
import { writeSongHeaderDirectives } from '../../song/model/writeSongHeaderDirectives.ts'

export type ExportedSong = Pick<
  Song,
  'title' | 'artist' | 'album' | 'songKey' | 'tempo' | 'capo' | 'playtime' | 'transposeSteps' | 'chordproText'
>

export interface ExportOptions {
  /** A song without a key gets the one that its chords suggest. */
  readonly writeDetectedKey: boolean
  /** What is added goes below the song. */
  readonly atEnd: boolean
}

/** A song's text with all that its fields know, for any program that reads ChordPro. An empty field changes nothing. */
export function buildSongChordProForExport(
  song: ExportedSong,
  { writeDetectedKey, atEnd }: ExportOptions,
): string {
  const { title, artist, album, chordproText, songKey } = song
  const text = chordproText?.trim() ? chordproText : `{title: ${directiveValue(title) || 'Untitled'}}\n`
  const stated = songDraftFromChordPro(text, '')
  // Whoever opens the file sees no more than its text: a name that stands in a field only would be lost.
  const named = writeSongHeaderDirectives(text, {
    ...(title.trim() && title !== stated.title && { title }),
    ...(artist.trim() && artist !== stated.artist && { artist }),
    ...(album?.trim() && album !== stated.album && { album }),
  })
  const facts = {
    playtime: Math.max(0, song.playtime ?? 0),
    transpose: song.transposeSteps,
    tempo: Math.max(0, song.tempo ?? 0),
    capo: Math.max(0, song.capo ?? 0),
    key: songKey || (writeDetectedKey && detectKeyFromChordPro(chordproText)),
  }
  return Object.entries(facts).reduce(
    (written, [name, value]) =>
      value ? writeChordProMetaDirective(written, name, String(value), { atEnd }) : written,
    named,
  )
}

export const exportFooterLine = (appVersion: string): string =>
  `# exported by Versaloom - ${appVersion.trim().split('+')[0]}`

export function appendExportFooter(text: string, footer: string): string {
  const song = text.replace(/[ \t\f\v]+$/, '').replace(/\n+$/, '')
  return song ? `${song}\n${footer}\n` : `${footer}\n`
}
