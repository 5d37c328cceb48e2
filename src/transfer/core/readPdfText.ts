import { type Pdfium, withPage, withPdf } from '../../sheet/core/pdfium.ts'
import { isPageNumberLine } from '../model/isPageNumberLine.ts'
import { linesOfPage, type PlacedLetter } from '../model/pageLines.ts'
import { type PlacedLine, textOfPlacedLines } from '../model/placedLine.ts'

/** What stands in a PDF file, with its chords before the letters that they stand over. Empty for a scanned sheet. */
export function readPdfText(pdfium: Pdfium, bytes: Uint8Array): string {
  return withPdf(pdfium, bytes, (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) =>
      withPage(pdfium, document, index, (page) =>
        textOfPlacedLines(withoutPageNumber(linesOfPage(lettersOf(pdfium, page)))),
      ),
    )
      .filter((text) => text.trim())
      .join('\n\n'),
  )
}

/** Page numbers stand at the edges of the paper; a number between verses is one of the song. */
function withoutPageNumber(lines: readonly PlacedLine[]): PlacedLine[] {
  return lines.filter(
    ({ text }, index) => !((index === 0 || index === lines.length - 1) && isPageNumberLine(text.trim())),
  )
}

function lettersOf(pdfium: Pdfium, page: number): PlacedLetter[] {
  const { malloc, free } = pdfium.pdfium.wasmExports
  const height = pdfium.FPDF_GetPageHeightF(page)
  const text = pdfium.FPDFText_LoadPage(page)
  const place = malloc(32)
  const letters: PlacedLetter[] = []
  const float = (index: number) => pdfium.pdfium.getValue(place + 4 * index, 'float')
  for (let index = 0; index < pdfium.FPDFText_CountChars(text); index++) {
    const code = pdfium.FPDFText_GetUnicode(text, index)
    // Line ends that no program wrote, and letters that the font has no name for.
    if (code < 32 || code === 0xfffe || pdfium.FPDFText_IsGenerated(text, index) === 1) continue
    if (!pdfium.FPDFText_GetLooseCharBox(text, index, place)) continue
    const [left, top, right, bottom] = [float(0), float(1), float(2), float(3)]
    pdfium.FPDFText_GetCharOrigin(text, index, place + 16, place + 24)
    const base = height - pdfium.pdfium.getValue(place + 24, 'double')
    letters.push({ text: String.fromCodePoint(code), left, right, base, size: top - bottom })
  }
  free(place)
  pdfium.FPDFText_ClosePage(text)
  return letters
}
