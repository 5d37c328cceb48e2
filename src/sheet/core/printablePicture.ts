import type { JobMachine } from '../../platform/workers.ts'
import { encodePng } from './drawPdfPage.ts'
import { openPdfium, pdfiumFile } from './pdfium.ts'

/** Where the libraries lie that read what a PDF file cannot hold as it is. */
export interface PictureLibraries {
  readonly pdfiumLocation: string
  readonly webpLocation: string
}

export const locatePictureLibraries = (locate: (path: string) => string): PictureLibraries => ({
  pdfiumLocation: locate(pdfiumFile),
  webpLocation: locate('@jsquash/webp/codec/dec/webp_dec.wasm'),
})

/** Documents hold PNG and JPEG. Many pictures from the web are WebP, and become PNG. */
export async function printablePicture(
  bytes: Uint8Array,
  { pdfiumLocation, webpLocation }: PictureLibraries,
  machine: JobMachine,
): Promise<Uint8Array> {
  if (!isWebp(bytes)) return bytes
  const { default: decodeWebp, init } = await import('@jsquash/webp/decode.js')
  await init({ wasmBinary: new Uint8Array(machine.readFile(webpLocation)).buffer })
  const { data, width, height } = await decodeWebp(new Uint8Array(bytes).buffer)
  const pdfium = await openPdfium(machine.readFile(pdfiumLocation))
  const { malloc, free } = pdfium.pdfium.wasmExports
  const pixels = malloc(data.length)
  pdfium.pdfium.HEAPU8.set(data, pixels)
  const png = encodePng(pdfium, pixels, width, height)
  free(pixels)
  return png
}

function isWebp(bytes: Uint8Array): boolean {
  const letters = String.fromCharCode(...bytes.subarray(0, 12))
  return letters.startsWith('RIFF') && letters.endsWith('WEBP')
}
