import type { JobMachine } from '../../platform/workers.ts'
import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import { layOutSong, type SongLayout, type SongWork } from '../model/layOutSong.ts'
import { bookLevelKeys } from '../model/printExportOptions.ts'
import type { PrintSettings } from '../model/songToPrint.ts'
import { createTypesetter } from '../model/typesetter.ts'
import { type OpenFontBook, openFontBook } from './fontBook.ts'
import type { PrintFonts } from './printFonts.ts'

/** A song on its pages, with the fonts that know what they lacked for it. */
export interface FinishedSong {
  readonly layout: SongLayout
  readonly fonts: OpenFontBook
}

interface Shared {
  readonly settings: PrintSettings
  readonly fonts: PrintFonts
  /** The title may stand on every page. */
  readonly setlist: string
}

type SetSong = (song: Omit<SongWork, 'settings' | 'typesetter'>) => FinishedSong

/** A large book, of which a musician changes one song or the cover. */
const mostSongs = 500

// A thread keeps them for the next job, as it keeps its fonts, and takes them along when nobody prints any more.
let finished: { readonly for: string; readonly setSong: SetSong } | undefined

/** Lays out songs. One that was laid out before, from the same words and options, is there already. */
export function songSetterFor(shared: Shared, machine: JobMachine): SetSong {
  const { settings } = shared
  const text = textOf(shared)
  if (finished?.for !== text) {
    const setSong: SetSong = (work) => {
      const fonts = openFontBook(shared.fonts, machine)
      const typesetter = createTypesetter(fonts, work.song.text)
      return { layout: layOutSong({ ...work, settings, typesetter }), fonts }
    }
    finished = { for: text, setSong: boundedMemo(mostSongs, setSong, textOf) }
  }
  return finished.setSong
}

const ofBooks: ReadonlySet<string> = new Set(bookLevelKeys)

const textOf = (work: object): string =>
  JSON.stringify(work, (key, value) => {
    if (ofBooks.has(key)) return undefined
    return value instanceof Map ? [...value] : value
  })
