import blank from './fonts/Blank.ttf'

const han = 'U+2E80-312F, U+3190-9FFF, U+F900-FAFF, U+FE30-FE4F, U+FF00-FFEF'

/** Fonts of thousands of letters, which come in more than a hundred slices each. */
const slicedFonts = {
  ja: { family: 'Japanese Letters', unicodeRange: han },
  ko: { family: 'Korean Letters', unicodeRange: 'U+1100-11FF, U+3130-318F, U+A960-A97F, U+AC00-D7FF' },
  zh: { family: 'Chinese Letters', unicodeRange: han },
}
export type SlicedLanguage = keyof typeof slicedFonts

/**
 * Brings the letters of Japanese, Chinese and Korean when the screen has one. To tell a browser of all slices takes 0.1 s,
 * so each font begins as one whose letters are blank: browsers fetch it when they need it, and that is the sign. Where the
 * whole machine speaks the language, nothing waits for that.
 */
export function followLetters(machineLanguage: string): void {
  for (const [language, { family, unicodeRange }] of Object.entries(slicedFonts))
    for (const weight of ['400', '700']) {
      const addSlices = async () => {
        const { letterSlices } = await import('./letterSlices.ts')
        for (const { address, unicodeRange } of letterSlices(language as SlicedLanguage, weight))
          document.fonts.add(new FontFace(family, `url(${address})`, { weight, unicodeRange }))
        document.fonts.delete(placeholder)
      }
      // With one address for all, browsers that have kept it take all for loaded when they need one.
      const address = `${blank}?${language}-${weight}`
      const placeholder = new FontFace(family, `url(${address})`, { weight, unicodeRange })
      document.fonts.add(placeholder)
      const added = machineLanguage.startsWith(language) ? addSlices() : placeholder.loaded.then(addSlices)
      // With the core away, the letters of the machine have to do.
      added.catch(() => {})
    }
}
