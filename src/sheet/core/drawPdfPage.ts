import { type Pdfium, takeBytes } from './pdfium.ts'

const fastCompression = 1
const redFirst = 0x10

/** A page as a PNG file of this width in pixels, on white paper. */
export function drawPdfPage(pdfium: Pdfium, page: number, width: number): Uint8Array {
  const height = Math.ceil((width * pdfium.FPDF_GetPageHeightF(page)) / pdfium.FPDF_GetPageWidthF(page))
  const bitmap = pdfium.FPDFBitmap_Create(width, height, 0)
  pdfium.FPDFBitmap_FillRect(bitmap, 0, 0, width, height, 0xffffffff)
  pdfium.FPDF_RenderPageBitmap(bitmap, page, 0, 0, width, height, 0, redFirst)
  const png = encodePng(pdfium, pdfium.FPDFBitmap_GetBuffer(bitmap), width, height)
  pdfium.FPDFBitmap_Destroy(bitmap)
  return png
}

/** `pixels` is their place in the memory of the library, each as red, green, blue and opacity. */
export function encodePng(pdfium: Pdfium, pixels: number, width: number, height: number): Uint8Array {
  const { malloc, free } = pdfium.pdfium.wasmExports
  const place = malloc(4)
  const length = pdfium.EPDF_PNG_EncodeRGBA(pixels, width, height, 4 * width, fastCompression, place)
  const png = takeBytes(pdfium, pdfium.pdfium.getValue(place, 'i32'), length)
  free(place)
  return png
}
