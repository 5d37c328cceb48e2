/*
 * Makes a book of a setlist in two jobs, each on a thread apart: one lays out the pages, the other
 * paints them as a PDF file. A preview offers the laid-out pages, their fonts and their pictures
 * at addresses to fetch from. Printing takes such a file of pages back, so that nothing is laid
 * out a second time, but looks up the title and the sheets anew. A digest of the songs' content
 * changes when pages laid out earlier may no longer fit.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Files } from '../../platform/files.ts'
import { resolveSetlist } from '../../setlists/core/resolveSetlist.ts'
import { locatePictureLibraries } from '../../sheet/core/printablePicture.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { parseBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { findSetlistSheets, loadBookSongs } from './bookSongs.ts'
import type { LaidOutBook, LayOutBookJob } from './layOutBookJob.ts'
import type { PaintBookJob } from './paintBookJob.ts'
import { readPrintedEvent } from './printedEvent.ts'
import type { PrintShop } from './printShop.ts'
import type { ChordShapes } from './songVoicings.ts'

/**
 * Handed on whole to the helpers that resolve the setlist and load its songs, so it also holds
 * what is not read here, such as `chords`.
 */
interface Needs extends PrintShop, Pick<SyncedWriteNeeds, 'db'> {
  readonly files: Files
  readonly transfers: Pick<Transfers, 'takeFile'>
  readonly locatePackageFile: (path: string) => string
  readonly chords: ChordShapes
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly appMessages: ReadonlySignal<Messages>
  readonly defaultDisplayStyle: ReadonlySignal<string | null>
}

/** A book is long: its pages are fetched as a file that holds `BookPages`. */
interface BookPreview {
  readonly address: string
  readonly fonts: Readonly<Record<string, string>>
  /** Where to fetch the pictures that the pages name. */
  readonly images: Readonly<Record<string, string>>
}

/** More than a window shows. */
const songsInSight = 2

/** A setlist as a book. */
export function createBookPrint(needs: Needs) {
  const { db, files, transfers, workers, log, clock, fonts, settings } = needs
  const { locatePackageFile, offerPdf, offerPart, offerFaces } = needs
  // A function, so that each job gets the fonts and the time of its own start.
  const shared = () => ({
    fonts: fonts(),
    libraries: locatePictureLibraries(locatePackageFile),
    now: clock.now(),
  })

  return {
    /** Another text whenever a song of the setlist has other words or another look. */
    bookContent: new Family((setlistId: string) =>
      db.live(['setlist_songs', 'songs', 'shared_songs', 'band_song_prefs'], () => {
        // The tables read here, with the one in the inner query, are those named to `db.live`. A
        // query on a further table needs its name there too, or changes in it go unnoticed.
        const found = [
          'SELECT id, chordpro_text, display_settings, capo, attachment_json FROM songs WHERE id',
          'SELECT id, chordpro_text, capo FROM shared_songs WHERE id',
          'SELECT id, display_settings FROM band_song_prefs WHERE song_id',
        ].map((select) =>
          db.all(
            `${select} IN (SELECT song_id FROM setlist_songs WHERE setlist_id = ? AND deleted_at IS NULL)`,
            setlistId,
          ),
        )
        // However long the songs are, this is a text of 64 characters, cheap to send and to
        // compare.
        return bytesToHex(sha256(utf8ToBytes(JSON.stringify(found))))
      }),
    ),

    /** With `isStart` only the first pages, at once: numbers that depend on others are left open in them. */
    previewBook: async (setlistId: string, layoutJson: string, isStart = false): Promise<BookPreview> => {
      const layout = parseBookLayoutPrefs(layoutJson)
      const entries = resolveSetlist(needs, setlistId)
      // The module is named by its path below `src/`, which imports do not check: whoever moves
      // the job has to change it here as well. With `isStart` it gets at most the songs in sight,
      // otherwise all.
      const { file, faces, images } = await workers.runApart<LayOutBookJob, LaidOutBook>(
        'print/core/layOutBookJob.ts',
        {
          songs: await loadBookSongs(needs, entries, layout, isStart ? songsInSight : undefined),
          layout,
          settings: settings(),
          event: readPrintedEvent(needs, setlistId),
          ...shared(),
        },
      )
      const pictures = Array.from(images, async ([name, picture]) => {
        // A PNG file begins with the byte 0x89. Everything else is offered as JPEG, so a third
        // format from the job would need a case here.
        return [name, await offerPart(picture, picture[0] === 0x89 ? 'image/png' : 'image/jpeg')] as const
      })
      return {
        address: await offerPart(file, 'application/json'),
        fonts: offerFaces(faces),
        images: Object.fromEntries(await Promise.all(pictures)),
      }
    },

    /** `body` names the file of pages that a preview was drawn from. Returns the address of the PDF file. */
    printBook: async (setlistId: string, body: string): Promise<string> => {
      // Stands before the `try`: when no file can be taken there is none to remove.
      const pages = transfers.takeFile(body)
      try {
        const pdf = await workers.runApart<PaintBookJob, Uint8Array>('print/core/paintBookJob.ts', {
          pages: files.support.locate(pages),
          title: readPrintedEvent(needs, setlistId).title,
          sheets: findSetlistSheets(needs, resolveSetlist(needs, setlistId)),
          ...shared(),
        })
        log.logBasic('pdf_export', 'book', { bytes: pdf.length })
        // The `await` matters: without it the pages would be removed before the PDF file has been
        // offered, and a failure there would come after the clean-up.
        return await offerPdf(pdf)
      } finally {
        // The pages serve for one print, whether it succeeds or fails. Printing again needs them
        // sent again.
        await files.support.remove(pages)
      }
    },
  }
}
