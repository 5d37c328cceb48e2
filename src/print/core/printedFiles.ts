import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Random } from '../../platform/random.ts'
import type { FontFamily, FontStyle } from '../model/fontFamily.ts'

interface Needs {
  readonly files: Files
  readonly random: Pick<Random, 'uuid'>
  readonly clock: Pick<Clock, 'after'>
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
}

const folder = 'printed'

// Long enough for a slow printer; a page that closed in between never asks for its document.
const keptFor = 60 * 60_000

/** The files of printing that pages fetch: finished documents, and the fonts that a preview is drawn with. */
export function createPrintedFiles({ files: { support }, random, clock, transfers }: Needs) {
  support.blocking.remove(folder)
  const fonts = new Map<string, string>()

  return {
    /** Returns the address at which the document can be fetched for a while. */
    offerPdf: async (pdf: Uint8Array): Promise<string> => {
      const path = `${folder}/${random.uuid()}.pdf`
      await support.write(path, pdf)
      const address = transfers.offer({ location: support.locate(path), type: 'application/pdf' })
      clock.after(keptFor, () => {
        transfers.withdraw(address)
        support.blocking.remove(path)
      })
      return address
    },

    /** Returns the address of a face, which a document names by its family and style. */
    offerFace: (families: readonly FontFamily[], face: string): string => {
      const slash = face.lastIndexOf('/')
      const family = families.find(({ name }) => name === face.slice(0, slash))
      const location = family!.files[face.slice(slash + 1) as FontStyle]!
      const address = fonts.get(location) ?? transfers.offer({ location, type: 'font/sfnt' })
      fonts.set(location, address)
      return address
    },
  }
}
