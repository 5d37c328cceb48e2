import type { Transfers } from '../../bridge/core/transfers.ts'
import type { FontStyle } from '../../fonts/model/fontFamily.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Random } from '../../platform/random.ts'
import type { PrintFonts } from './fontBook.ts'

interface Needs {
  readonly files: Files
  readonly random: Pick<Random, 'uuid'>
  readonly clock: Pick<Clock, 'after'>
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
  readonly fonts: () => PrintFonts
}

const folder = 'printed'

// Long enough for a slow printer; a page that closed in between never asks for its document.
const oneHour = 60 * 60_000
const oneMinute = 60_000

/** The files of printing that pages fetch: finished documents, and the fonts that a preview is drawn with. */
export function createPrintedFiles({ files: { support }, random, clock, transfers, fonts }: Needs) {
  support.blocking.remove(folder)
  const faces = new Map<string, string>()

  return {
    /** Returns the address at which a finished document can be fetched. */
    offerPdf: (content: Uint8Array): Promise<string> => offerFile(content, 'application/pdf', oneHour),

    /** Returns the address of something that a preview fetches at once. */
    offerPart: (content: Uint8Array, type: string): Promise<string> => offerFile(content, type, oneMinute),

    /** Returns the addresses of faces, which a document names by their family and style. */
    offerFaces: (faces: readonly string[]): Readonly<Record<string, string>> =>
      Object.fromEntries(faces.map((face) => [face, offerFace(face)])),
  }

  async function offerFile(content: Uint8Array, type: string, keptFor: number): Promise<string> {
    const path = `${folder}/${random.uuid()}`
    await support.write(path, content)
    const address = transfers.offer({ location: support.locate(path), type })
    clock.after(keptFor, () => {
      transfers.withdraw(address)
      support.blocking.remove(path)
    })
    return address
  }

  function offerFace(face: string): string {
    const slash = face.lastIndexOf('/')
    const families = [...fonts().families, ...fonts().covering]
    const family = families.find(({ name }) => name === face.slice(0, slash))
    const location = family!.files[face.slice(slash + 1) as FontStyle]!
    const address = faces.get(location) ?? transfers.offer({ location, type: 'font/sfnt' })
    faces.set(location, address)
    return address
  }
}

export type PrintedFiles = ReturnType<typeof createPrintedFiles>
