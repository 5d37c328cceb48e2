import japanese from '@fontsource/biz-udpgothic/unicode.json'
import korean from '@fontsource/nanum-gothic/unicode.json'
import chinese from '@fontsource/noto-sans-sc/unicode.json'
import type { SlicedLanguage } from './followLetters.ts'

/** A part of a font: where it is, and the letters that it has. */
interface LetterSlice {
  readonly address: string
  readonly unicodeRange: string
}

const folder = '../../../node_modules/@fontsource'
const addresses = import.meta.glob<string>(
  '../../../node_modules/@fontsource/{biz-udpgothic,nanum-gothic,noto-sans-sc}/files/*-{400,700}-normal.woff2',
  { query: '?url', import: 'default', eager: true },
)

/** The packages, and the letters of their slices. */
const packages: Readonly<Record<SlicedLanguage, readonly [string, Readonly<Record<string, string>>]>> = {
  ja: ['biz-udpgothic', japanese],
  ko: ['nanum-gothic', korean],
  zh: ['noto-sans-sc', chinese],
}

export function letterSlices(language: SlicedLanguage, weight: string): readonly LetterSlice[] {
  const [name, ranges] = packages[language]
  return Object.entries(ranges).flatMap(([slice, unicodeRange]) => {
    // Those with a name instead of a number hold alphabets that our own fonts have.
    const [, number] = /^\[(\d+)\]$/.exec(slice) ?? []
    return number
      ? [
          {
            address: addresses[`${folder}/${name}/files/${name}-${number}-${weight}-normal.woff2`]!,
            unicodeRange,
          },
        ]
      : []
  })
}
