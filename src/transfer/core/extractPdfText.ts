import { type Pdfium, withPage, withPdf } from '../../sheet/core/pdfium.ts'
import { linesOfPage } from '../model/pageLines.ts'
import type { PlacedLetter } from '../model/pageRows.ts'
import { textOfPlacedLines } from '../model/placedLine.ts'

/** What stands in a PDF file, with its chords before the letters that they stand over. Empty for a scanned sheet. */
export function extractPdfText(pdfium: Pdfium, bytes: Uint8Array): string {
  return withPdf(pdfium, bytes, (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) =>
      withPage(pdfium, document, index, (page) =>
        textOfPlacedLines(linesOfPage(lettersOf(pdfium, page))).replace(/^\n+|\n+$/g, ''),
      ),
    )
      .filter((text) => text.trim())
      .join('\n\n'),
  )
}

/** Where a point of a page lies for the reader: from left to right, and down. Scanners turn pages by a quarter. */
const turns: readonly ((x: number, y: number) => readonly [across: number, down: number])[] = [
  (x, y) => [x, -y],
  (x, y) => [y, x],
  (x, y) => [-x, y],
  (x, y) => [-y, -x],
]

/** From code 27 on, where the fonts of TeX give no names to their letters. */
const texLigatures = ['ff', 'fi', 'fl', 'ffi', 'ffl']

function lettersOf(pdfium: Pdfium, page: number): PlacedLetter[] {
  const { malloc, free } = pdfium.pdfium.wasmExports
  const turn = turns[pdfium.FPDFPage_GetRotation(page)] ?? turns[0]!
  const text = pdfium.FPDFText_LoadPage(page)
  const place = malloc(32)
  const letters: PlacedLetter[] = []
  const float = (index: number) => pdfium.pdfium.getValue(place + 4 * index, 'float')
  const double = (index: number) => pdfium.pdfium.getValue(place + 8 * index, 'double')
  for (let index = 0; index < pdfium.FPDFText_CountChars(text); index++) {
    const code = pdfium.FPDFText_GetUnicode(text, index)
    // Line ends that no program wrote, and letters that the font has no name for.
    const ligature = texLigatures[code - 27]
    if ((code < 32 && !ligature) || code === 0xfffe || pdfium.FPDFText_IsGenerated(text, index) === 1)
      continue
    if (!pdfium.FPDFText_GetLooseCharBox(text, index, place)) continue
    const corner = turn(float(0), float(1))
    const opposite = turn(float(2), float(3))
    pdfium.FPDFText_GetCharOrigin(text, index, place + 16, place + 24)
    letters.push({
      text: ligature ?? String.fromCodePoint(code),
      left: Math.min(corner[0], opposite[0]),
      right: Math.max(corner[0], opposite[0]),
      base: turn(double(2), double(3))[1],
      size: Math.abs(corner[1] - opposite[1]),
    })
  }
  free(place)
  pdfium.FPDFText_ClosePage(text)
  return letters
}
