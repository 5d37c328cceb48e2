import type { FontStyle } from './fontFamily.ts'

const weights: Readonly<Record<FontStyle, string>> = {
  regular: ':wght@400',
  bold: ':wght@700',
  italic: ':ital,wght@1,400',
  boldItalic: ':ital,wght@1,700',
}

/** Where a web-font service describes one style of a family. */
export const webFontCssQueryUrl = (service: string, family: string, style: FontStyle): string =>
  `${service}/css2?family=${encodeURIComponent(family)}${weights[style]}`

/** The address of the font in what the service answers: a TrueType file if there is one. */
export function findFontUrl(css: string): string | undefined {
  const urls = Array.from(css.matchAll(/url\(["']?([^)"']+)["']?\)/g), ([, url]) => url!)
  return urls.find((url) => url.endsWith('.ttf')) ?? urls[0]
}
