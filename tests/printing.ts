import { english } from '../src/l10n/model/messages.ts'
import type { PrintedPage, TextRun } from '../src/print/model/figure.ts'
import type { PrintSettings } from '../src/print/model/songToPrint.ts'
import type { FontBook } from '../src/print/model/typesetter.ts'
import { defaultUiPreferences } from '../src/state/model/uiPreferences.ts'

/** One font in which each letter is half as wide as it is high, and another one for Hebrew. */
export const evenFonts: FontBook = {
  facesFor: () => ['latin', 'hebrew'],
  hasLetter: (face, codePoint) => (face === 'hebrew') === (codePoint > 0x590 && codePoint < 0x600),
  widthOf: (_, text) => text.length / 2,
}

export const usualPrintSettings: PrintSettings = {
  preferences: defaultUiPreferences(),
  customTunings: [],
  t: english,
}

export const textRuns = (page: PrintedPage): TextRun[] => page.marks.filter((mark) => mark.kind === 'run')

export const textsOf = (page: PrintedPage): string[] => textRuns(page).map(({ text }) => text)
