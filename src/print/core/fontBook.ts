/*
 * Opens font files and answers what a typesetter asks: which faces to try for a style, whether a
 * face has a letter and how wide a text is. Opened files, widths and letters are shared by all
 * font books of a thread, under the location of the file. What was missing or damaged is noted for
 * each font book separately, so that a song's result tells only of its own lacks.
 */
import { create, type Font } from 'fontkit'
import { loadFontCatalogue } from '../../fonts/core/loadFontCatalogue.ts'
import { availableStyle, type FontFamily } from '../../fonts/model/fontFamily.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { signLanguage } from '../../song/model/signLanguage.ts'
import type { FaceStyle, FontBook } from '../model/typesetter.ts'
import { locateFace, type PrintFonts } from './printFonts.ts'

export interface OpenFontBook extends FontBook {
  /** The font's file. */
  readFace(face: string): Uint8Array
  /** Families that texts were to be set in, and that this device could have. */
  missingFamilies(): Promise<readonly string[]>
}

interface OpenFace {
  /**
   * One font file with what has been measured in it; both maps fill up as texts ask.
   */
  readonly font: Font
  readonly bytes: Uint8Array
  readonly widths: Map<string, number>
  readonly letters: Map<number, boolean>
}

const usualFamily = 'Lato'
/** Songs may name only the kind of letters. */
const genericFamilies = new Map([
  ['monospace', 'Noto Sans Mono'],
  ['serif', 'Merriweather'],
  ['sans-serif', usualFamily],
])

// A thread keeps its fonts for the next job: opening them takes longer than laying out a song.
const openFaces = new Map<string, OpenFace>()
/**
 * For each face, not for all of them together.
 */
const mostWidths = 100_000

/**
 * Builds the name that marks carry and that `locateFace` turns back into a file.
 */
const faceOf = (family: FontFamily, style: Pick<FaceStyle, 'bold' | 'italic'>): string =>
  `${family.name}/${availableStyle(family, style)}`

/** The fonts of one text or document. */
export function openFontBook({ families, covering }: PrintFonts, { readFile }: JobMachine): OpenFontBook {
  const missing = new Set<string>()

  const familyFor = (name: string): FontFamily | undefined => {
    // A name like `serif` is first replaced by Merriweather, then compared in small letters, so
    // `LATO` finds Lato as well.
    const wanted = (genericFamilies.get(name) ?? name).toLowerCase()
    return families.find(({ name }) => name.toLowerCase() === wanted)
  }

  const opened = new Map<string, OpenFace>()
  const open = (face: string): OpenFace => {
    const known = opened.get(face)
    if (known) return known
    const location = locateFace({ families, covering }, face)
    const found = openFaces.get(location) ?? openFile(location)
    opened.set(face, found)
    return found
  }

  const openFile = (location: string): OpenFace => {
    const bytes = readFile(location)
    const font = create(bytes)
    // fontkit also opens collections of several fonts, which have no `layout` of their own.
    if (!font || !('layout' in font)) throw new Error(`No single font: ${location}`)
    const opened = { font, bytes, widths: new Map(), letters: new Map() }
    openFaces.set(location, opened)
    return opened
  }

  const damaged = new Set<string>()
  /** A damaged download must not keep a song from being printed. */
  const openIfSound = (face: string): OpenFace | undefined => {
    if (damaged.has(face)) return undefined
    try {
      return open(face)
    } catch {
      damaged.add(face)
      return undefined
    }
  }

  return {
    facesFor: (style, wholeText) => {
      const chosen = familyFor(style.family || usualFamily)
      if (!chosen) missing.add(style.family!)
      // Lato must be among the families: the `!` rests on it, and without it no unknown family
      // could be replaced.
      const own = chosen ?? familyFor(usualFamily)!
      const faces = [own, ...inLanguageOrder(covering, wholeText)].map((family) => faceOf(family, style))
      // Only the first face is opened here. A damaged one among the others shows itself later,
      // when `hasLetter` answers false for it.
      return openIfSound(faces[0]!) ? faces : faces.slice(1)
    },

    hasLetter: (face, codePoint) => {
      const opened = openIfSound(face)
      if (!opened) return false
      const { font, letters } = opened
      const known = letters.get(codePoint)
      // A remembered false is an answer too, so only undefined leads to the font.
      if (known !== undefined) return known
      const has = font.hasGlyphForCodePoint(codePoint)
      letters.set(codePoint, has)
      return has
    },

    widthOf: (face, text) => {
      // Unlike `hasLetter`, this throws for a face that cannot be opened, so ask only for faces
      // that passed there.
      const { font, widths } = open(face)
      const known = widths.get(text)
      if (known !== undefined) return known
      if (widths.size >= mostWidths) widths.clear()
      // In units of the font size: an advance of 1100 in a font of 2000 units per em gives 0.55,
      // which is 11 at size 20.
      const width = font.layout(text).advanceWidth / font.unitsPerEm
      widths.set(text, width)
      return width
    },

    missingFamilies: async () => {
      // With nothing missing the catalogue need not be loaded.
      if (missing.size === 0) return []
      const names = new Set((await loadFontCatalogue()).map(({ family }) => family))
      return [...missing].filter((name) => names.has(name))
    },

    readFace: (face) => open(face).bytes,
  }
}

/**
 * Chinese and Japanese share many code points but draw them differently. Unless the text is
 * Japanese, the Japanese family moves to the end, and the others keep their order.
 */
function inLanguageOrder(covering: readonly FontFamily[], text: string): readonly FontFamily[] {
  if (signLanguage(text) === 'ja') return covering
  const japanese = covering.filter(({ name }) => name === 'BIZ UDPGothic')
  return [...covering.filter((family) => !japanese.includes(family)), ...japanese]
}
