import { create, type Font } from 'fontkit'
import { loadFontCatalogue } from '../../fonts/core/loadFontCatalogue.ts'
import { availableStyle, type FontFamily } from '../../fonts/model/fontFamily.ts'
import type { JobMachine } from '../../platform/workers.ts'
import type { FaceStyle, FontBook } from '../model/typesetter.ts'

export interface PrintFonts {
  readonly families: readonly FontFamily[]
  /** For letters that a family lacks. */
  readonly covering: readonly FontFamily[]
}

export interface OpenFontBook extends FontBook {
  /** The font's file; a face is named by its family and style. */
  readFace(face: string): Uint8Array
  /** Families that texts were to be set in, and that this device could have. */
  missingFamilies(): Promise<readonly string[]>
  /** Equal for texts that take their letters from the same fonts. */
  languageOf(text: string): string
}

interface OpenFace {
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
const mostWidths = 100_000

/** The fonts of one job. */
export function openFontBook({ families, covering }: PrintFonts, { readFile }: JobMachine): OpenFontBook {
  const locations = new Map<string, string>()
  const missing = new Set<string>()

  const familyFor = (name: string): FontFamily | undefined => {
    const wanted = (genericFamilies.get(name) ?? name).toLowerCase()
    return families.find(({ name }) => name.toLowerCase() === wanted)
  }

  const faceOf = (family: FontFamily, style: Pick<FaceStyle, 'bold' | 'italic'>): string => {
    const available = availableStyle(family, style)
    const face = `${family.name}/${available}`
    locations.set(face, family.files[available]!)
    return face
  }

  const open = (face: string): OpenFace => {
    const location = locations.get(face)!
    const known = openFaces.get(location)
    if (known) return known
    const bytes = readFile(location)
    const font = create(bytes)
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
      const own = chosen ?? familyFor(usualFamily)!
      const faces = [own, ...inLanguageOrder(covering, wholeText)].map((family) => faceOf(family, style))
      return openIfSound(faces[0]!) ? faces : faces.slice(1)
    },

    hasLetter: (face, codePoint) => {
      const opened = openIfSound(face)
      if (!opened) return false
      const { font, letters } = opened
      const known = letters.get(codePoint)
      if (known !== undefined) return known
      const has = font.hasGlyphForCodePoint(codePoint)
      letters.set(codePoint, has)
      return has
    },

    widthOf: (face, text) => {
      const { font, widths } = open(face)
      const known = widths.get(text)
      if (known !== undefined) return known
      if (widths.size >= mostWidths) widths.clear()
      const width = font.layout(text).advanceWidth / font.unitsPerEm
      widths.set(text, width)
      return width
    },

    missingFamilies: async () => {
      if (missing.size === 0) return []
      const names = new Set((await loadFontCatalogue()).map(({ family }) => family))
      return [...missing].filter((name) => names.has(name))
    },

    readFace: (face) => open(face).bytes,

    languageOf,
  }
}

/** Japanese and Chinese write many signs in their own ways; only Japanese has kana. */
const languageOf = (text: string) => (/[\u3040-\u30ff]/.test(text) ? 'japanese' : 'other')

function inLanguageOrder(covering: readonly FontFamily[], text: string): readonly FontFamily[] {
  if (languageOf(text) === 'japanese') return covering
  const japanese = covering.filter(({ name }) => name === 'BIZ UDPGothic')
  return [...covering.filter((family) => !japanese.includes(family)), ...japanese]
}
