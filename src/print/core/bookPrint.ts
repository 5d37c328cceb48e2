import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Files } from '../../platform/files.ts'
import { resolveSetlist } from '../../setlists/core/resolveSetlist.ts'
import { locatePictureLibraries } from '../../sheet/core/printablePicture.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { parseBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { loadSetlistPrintEntries } from './bookSongs.ts'
import type { PrintBookJob, PrintedBook } from './printBookJob.ts'
import { readPrintedEvent } from './printedEvent.ts'
import type { PrintShop } from './printShop.ts'
import type { ChordShapes } from './songVoicings.ts'

interface Needs extends PrintShop, Pick<SyncedWriteNeeds, 'db'> {
  readonly files: Files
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

/** A setlist as a book. */
export function createBookPrint(needs: Needs) {
  const { db, workers, log, clock, fonts, settings, locatePackageFile, offerPdf, offerPart, offerFaces } =
    needs
  const layOut = async (
    setlistId: string,
    layoutJson: string,
    as: PrintBookJob['as'],
  ): Promise<PrintedBook> => {
    const layout = parseBookLayoutPrefs(layoutJson)
    const songs = await loadSetlistPrintEntries(needs, resolveSetlist(needs, setlistId), layout)
    const job: PrintBookJob = {
      songs,
      layout,
      settings: settings(),
      fonts: fonts(),
      now: clock.now(),
      as,
      event: readPrintedEvent(needs, setlistId),
      libraries: locatePictureLibraries(locatePackageFile),
    }
    return workers.runApart<PrintBookJob, PrintedBook>('print/core/printBookJob.ts', job)
  }

  return {
    /** Another text whenever a song of the setlist has other words or another look. */
    bookContent: new Family((setlistId: string) =>
      db.live(['setlist_songs', 'songs', 'shared_songs', 'band_song_prefs'], () => {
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
        return bytesToHex(sha256(utf8ToBytes(JSON.stringify(found))))
      }),
    ),

    previewBook: async (setlistId: string, layout: string): Promise<BookPreview> => {
      const { file, faces, images } = await layOut(setlistId, layout, 'pages')
      const pictures = Array.from(images, async ([name, picture]) => {
        return [name, await offerPart(picture, picture[0] === 0x89 ? 'image/png' : 'image/jpeg')] as const
      })
      return {
        address: await offerPart(file, 'application/json'),
        fonts: offerFaces(faces),
        images: Object.fromEntries(await Promise.all(pictures)),
      }
    },

    /** Returns the address of the PDF file. */
    printBook: async (setlistId: string, layout: string): Promise<string> => {
      const { file } = await layOut(setlistId, layout, 'pdf')
      log.logBasic('pdf_export', 'book', { bytes: file.length })
      return offerPdf(file)
    },
  }
}
