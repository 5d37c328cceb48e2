/*
 * Turns the songs of a job into ChordPro texts, in the order given, with the same options and the
 * same footer for each.
 */
import {
  appendExportFooter,
  buildSongChordProForExport,
  type ExportedSong,
  type ExportOptions,
} from '../model/buildSongChordProForExport.ts'

export interface ChordProTextsJob {
  readonly songs: readonly ExportedSong[]
  readonly options: ExportOptions
  readonly footer: string
}

/** The texts of songs as other programs get them. */
export const run = ({ songs, options, footer }: ChordProTextsJob): string[] =>
  songs.map((song) => appendExportFooter(buildSongChordProForExport(song, options), footer))
