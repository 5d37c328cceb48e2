/*
 * Exports songs as ChordPro text, either one song or many in a zip archive. Both ways share
 * `textsOf`, which has a worker write the texts with the user's preferences and a footer. An
 * archive is made in batches: rows are read, turned into texts and collected, and then a second
 * worker job zips them all and the result is offered for an hour. Progress is published in a
 * signal that is `null` while nothing is exported.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { type BriefFilesNeeds, createBriefFiles, oneHour } from '../../bridge/core/briefFiles.ts'
import { readRows } from '../../db/core/readRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import type { Log } from '../../log/core/log.ts'
import { sizeClass } from '../../log/model/debugFields.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Workers } from '../../platform/workers.ts'
import { findShownSong, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { exportFooterLine } from '../model/buildSongChordProForExport.ts'
import { exportEntryNames } from '../model/exportEntryNames.ts'
import { sanitizeExportFileName } from '../model/sanitizeExportFileName.ts'
import type { ChordProTextsJob } from './chordProTexts.ts'
import type { ZipFilesJob } from './zipFiles.ts'

interface Needs extends BriefFilesNeeds, ShownSongNeeds {
  readonly appVersion: string
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly workers: Workers
  readonly log: Pick<Log, 'logBasic'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** A file that a page can fetch and save. */
export interface ExportedFile {
  readonly address: string
  readonly name: string
}

/**
 * Rows are read and sent to the worker in portions, and progress is told between them. For 600
 * songs `done` goes 0, 250, 500 and then 600, of a total of 601.
 */
const songsOfBatch = 250
/**
 * Sheets are left out because they have no text to write.
 */
const exportable = "deleted_at IS NULL AND song_content_kind <> 'sheet'"

/** Songs as ChordPro files, ready for any other program. */
export function createSongExport(needs: Needs) {
  const { db, appVersion, workers, log, uiPreferences, clock } = needs
  const offerFile = createBriefFiles(needs, 'exported')
  const progress = signal<{ readonly done: number; readonly total: number } | null>(null)

  const textsOf = async (chosen: ChordProTextsJob['songs']): Promise<string[]> => {
    // `peek` takes the present values without subscribing, so a later change of preferences does
    // not run an export again.
    const { autoDetectedKeyExport, keyPlacementTrailing } = uiPreferences.peek()
    return workers.run<ChordProTextsJob, string[]>('transfer/core/chordProTexts.ts', {
      songs: chosen,
      options: { writeDetectedKey: autoDetectedKeyExport, atEnd: keyPlacementTrailing },
      footer: exportFooterLine(appVersion),
    })
  }

  /** Live songs first; `undefined` when there are none. */
  const exportSongsAsChordProZip = async (
    condition: string,
    ...values: string[]
  ): Promise<ExportedFile | undefined> => {
    // The condition becomes part of the SQL, so callers pass fixed text and bind their values
    // through placeholders. `archived_at IS NOT NULL` is 0 for live songs and 1 for archived ones,
    // which puts the live ones in front.
    const listed = db.all<{ id: string; title: string; archivedAt: number | null }>(
      `SELECT id, title, archived_at AS archivedAt FROM songs WHERE ${exportable} ${condition}
        ORDER BY archived_at IS NOT NULL, rowid`,
      ...values,
    )
    if (!listed.length) return undefined
    log.logBasic('chordpro_export', 'zip begin', { songs: listed.length })
    // Named over the whole list rather than for one batch, so a name does not depend on where a
    // batch begins.
    const names = exportEntryNames(listed)
    const files: { name: string; content: string }[] = []
    const report = () => {
      // The one step beyond the songs is the zipping; without it the progress would look complete
      // while the archive is still being made.
      progress.value = { done: files.length, total: listed.length + 1 }
    }
    try {
      for (let start = 0; start < listed.length; start += songsOfBatch) {
        report()
        // The ids travel as one JSON array in a single bound value, however many there are.
        const ids = listed.slice(start, start + songsOfBatch).map(({ id }) => id)
        // Deleted meanwhile, a song stays away.
        const rows = new Map(
          readRows(db, songs, `WHERE id IN (SELECT value FROM json_each(?))`, JSON.stringify(ids)).map(
            (song) => [song.id, song],
          ),
        )
        // The query promises no order, so the ids are walked in the order of the list. The name is
        // looked up by the place in that list: the fourth song of the second batch takes
        // `names[253]`, even when a song before it has gone.
        const found = ids.flatMap((id, at) => {
          const song = rows.get(id)
          return song ? { song, name: names[start + at]! } : []
        })
        // The texts come back in the order of `found`, and the next line pairs them by index.
        const texts = await textsOf(found.map(({ song }) => song))
        files.push(...found.map(({ name }, at) => ({ name, content: texts[at]! })))
      }
      report()
      const job: ZipFilesJob = { files, modified: clock.now() }
      const content = await workers.run<ZipFilesJob, Uint8Array>('transfer/core/zipFiles.ts', job)
      const address = await offerFile(content, 'application/zip', oneHour)
      log.logBasic('chordpro_export', 'zip done', {
        entries: files.length,
        bytes_lb: sizeClass(content.length),
      })
      return { address, name: 'VellArio_ChordPro.zip' }
    } finally {
      // Runs after a failure as well, so that no window goes on showing an export that has ended.
      progress.value = null
    }
  }

  return {
    /** How far the songs of an archive are written, for every window. */
    libraryExportProgress: progress as ReadonlySignal<{
      readonly done: number
      readonly total: number
    } | null>,

    exportLibrary: () =>
      exportSongsAsChordProZip(uiPreferences.peek().exportArchivedSongs ? '' : 'AND archived_at IS NULL'),

    /** Archived ones too: they were chosen. */
    exportSelectedSongs: (ids: readonly string[]) =>
      exportSongsAsChordProZip('AND id IN (SELECT value FROM json_each(?))', JSON.stringify(ids)),

    /** `unsaved` is the text that its editor holds. `undefined` for a song without a text. */
    exportSongAsChordPro: async (
      id: string,
      unsaved?: string,
    ): Promise<{ name: string; text: string } | undefined> => {
      const song = findShownSong(needs, id)
      // An empty `unsaved` still counts as the text of the editor: `??` does not fall back to the
      // saved one, and the next line then returns `undefined`.
      const chordproText = unsaved ?? song?.chordproText
      if (!song || song.songContentKind === 'sheet' || !chordproText) return undefined
      // A job of one song, so that a single file is written by the same rules as those in an
      // archive.
      const [text = ''] = await textsOf([{ ...song, chordproText }])
      log.logBasic('chordpro_export', 'song done', { out_lb: sizeClass(text.length) })
      return { name: `${sanitizeExportFileName(song.title, 'song')}.pro`, text }
    },
  }
}
