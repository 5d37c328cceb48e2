/*
 * Builds the tables of fonts that come with the app, as paths within npm packages, and turns such
 * paths into places on the device. The tables stay relative until `locateFamily` is given a
 * function that knows where packages lie. One table is for choosing, the other for filling in
 * letters that a chosen family lacks.
 */
import type { FontFamily, FontStyle } from '../model/fontFamily.ts'

/**
 * Each value occurs twice in a path: as the folder of the style and as the end of the file name.
 */
const weights: Readonly<Record<FontStyle, string>> = {
  regular: '400Regular',
  bold: '700Bold',
  italic: '400Regular_Italic',
  boldItalic: '700Bold_Italic',
}

const upright: readonly FontStyle[] = ['regular', 'bold']
const all: readonly FontStyle[] = [...upright, 'italic', 'boldItalic']

const google = (name: string, styles: readonly FontStyle[], isMonospace = false): FontFamily => {
  const folder = name.toLowerCase().replaceAll(' ', '-')
  const stem = name.replaceAll(' ', '')
  const file = (style: FontStyle) =>
    `@expo-google-fonts/${folder}/${weights[style]}/${stem}_${weights[style]}.ttf`
  // The cast holds only while `styles` includes 'regular', which the type of `files` requires.
  const files = Object.fromEntries(styles.map((style) => [style, file(style)]))
  return { name, isMonospace, files: files as FontFamily['files'] }
}

/** The families that a musician can choose without downloading anything. Files are named within their packages. */
export const shippedFamilies: readonly FontFamily[] = [
  google('Lato', all),
  google('Merriweather', all),
  google('Montserrat', all),
  google('Noto Sans', all),
  google('Open Sans', all),
  google('Oswald', upright),
  google('Raleway', all),
  google('Roboto', all),
  google('Source Sans 3', all),
  google('Noto Sans Mono', upright, true),
  google('Source Code Pro', all, true),
]

/**
 * Written out because its package has other folders and file names than `google` builds.
 */
const chinese: FontFamily = {
  name: 'Noto Sans Hans',
  isMonospace: false,
  files: {
    regular: '@embedpdf/fonts-sc/fonts/NotoSansHans-Regular.otf',
    bold: '@embedpdf/fonts-sc/fonts/NotoSansHans-Bold.otf',
  },
}

/** For letters that a family lacks, in this order: together they cover every language of the app. */
export const coveringFamilies: readonly FontFamily[] = [
  google('Noto Sans', all),
  google('Noto Sans Mono', upright, true),
  google('Noto Sans Arabic', upright),
  google('Noto Sans Hebrew', upright),
  google('Noto Sans Devanagari', upright),
  google('Noto Sans Thai', upright),
  google('Nanum Gothic', upright),
  google('BIZ UDPGothic', upright),
  chinese,
  google('Noto Emoji', upright),
]

/**
 * Returns a copy, so the shared tables keep their relative paths.
 */
export function locateFamily(family: FontFamily, locate: (path: string) => string): FontFamily {
  const files = Object.entries(family.files).map(([style, path]) => [style, locate(path)])
  return { ...family, files: Object.fromEntries(files) as FontFamily['files'] }
}
