import { type BriefFilesNeeds, createBriefFiles, oneHour } from '../../bridge/core/briefFiles.ts'
import type { Files } from '../../platform/files.ts'
import { locateFace, type PrintFonts } from './printFonts.ts'

interface Needs extends BriefFilesNeeds {
  readonly files: Files
  readonly fonts: () => PrintFonts
}

/** The files of printing that pages fetch: finished documents, and the fonts that a preview is drawn with. */
export function createPrintedFiles(needs: Needs) {
  const { transfers, fonts } = needs
  const offerFile = createBriefFiles(needs, 'printed')
  const faces = new Map<string, string>()

  return {
    /** Returns the address at which a finished document can be fetched. */
    offerPdf: (content: Uint8Array): Promise<string> => offerFile(content, 'application/pdf', oneHour),

    /** Returns the address of something that a preview fetches at once. */
    offerPart: (content: Uint8Array, type: string): Promise<string> => offerFile(content, type),

    /** Returns the addresses of faces, which a document names by their family and style. */
    offerFaces: (faces: readonly string[]): Readonly<Record<string, string>> =>
      Object.fromEntries(faces.map((face) => [face, offerFace(face)])),
  }

  function offerFace(face: string): string {
    const location = locateFace(fonts(), face)
    const address = faces.get(location) ?? transfers.offer({ location, type: 'font/sfnt' })
    faces.set(location, address)
    return address
  }
}

export type PrintedFiles = ReturnType<typeof createPrintedFiles>
