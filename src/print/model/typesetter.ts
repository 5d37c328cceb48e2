import bidiFactory from 'bidi-js'
import { textWords } from '../../chart/model/textWords.ts'
import { beginsFromRight } from '../../song/model/beginsFromRight.ts'
import type { Color } from '../../ui/model/color.ts'
import { type Alignment, type Figure, shares, type TextRun } from './figure.ts'

export interface FaceStyle {
  /** Null for the usual one. */
  readonly family: string | null
  readonly bold: boolean
  readonly italic: boolean
}

export interface TextLook extends FaceStyle {
  readonly size: number
  readonly color: Color
}

/** For what is no part of a song's text: black, in the usual font. */
export const plainText = { family: null, bold: false, italic: false, color: 0xff000000 }

/** What the typesetter must know of fonts. */
export interface FontBook {
  /**
   * The files to take letters from, best first: the style's own, then those for what it lacks. The language of the
   * whole text decides where two fonts write the same sign in their own ways.
   */
  facesFor(style: FaceStyle, wholeText: string): readonly string[]
  hasLetter(face: string, codePoint: number): boolean
  /** In parts of the font size. */
  widthOf(face: string, text: string): number
}

interface ParagraphOptions {
  readonly width: number
  readonly mostLines?: number
  readonly align?: Alignment | undefined
  /** Between the lines, in points. */
  readonly leading?: number
}

// The same for all fonts, so that another font moves no line.
const lineHeight = 1.14
const baselinePlace = 0.89

/** Marks that belong to the letter before them, and signs that only steer others. */
const dependent = /\p{M}|\u200c|\u200d|[\ufe00-\ufe0f]|[\u{1f3fb}-\u{1f3ff}]/u
const invisible = /[\u00ad\u200b\u200e\u200f\u202a-\u202e\u2060-\u2069\ufeff\p{Cc}]/gu
const fromRight = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/

const bidi = bidiFactory()

interface Piece {
  readonly text: string
  readonly face: string
  readonly level: number
}

export type Typesetter = ReturnType<typeof createTypesetter>

/**
 * Sets text in real widths. Each text is split by font and by direction first: no font has all letters, and what
 * writes documents knows only one direction at a time.
 */
export function createTypesetter(fonts: FontBook, wholeText = '') {
  const facesByStyle = new Map<string, readonly string[]>()
  const splitTexts = new Map<string, readonly Piece[]>()
  const missing = new Set<string>()

  const facesFor = (look: FaceStyle) => {
    const key = `${look.family ?? ''}/${look.bold}/${look.italic}`
    const faces = facesByStyle.get(key) ?? fonts.facesFor(look, wholeText)
    facesByStyle.set(key, faces)
    return { key, faces }
  }

  const faceOf = (letter: string, faces: readonly string[]): string => {
    const codePoint = letter.codePointAt(0)!
    const face = faces.find((face) => fonts.hasLetter(face, codePoint))
    if (face === undefined && letter.trim() !== '') missing.add(letter)
    return face ?? faces[0]!
  }

  /** In the order of reading. */
  const piecesOf = (text: string, look: FaceStyle): readonly Piece[] => {
    const { key, faces } = facesFor(look)
    const memo = `${key}\n${text}`
    const known = splitTexts.get(memo)
    if (known) return known
    const clean = text.replaceAll('\t', '    ').replace(invisible, '')
    const levels = fromRight.test(clean) ? bidi.getEmbeddingLevels(clean).levels : undefined
    const pieces: { text: string; face: string; level: number }[] = []
    let at = 0
    for (const letter of clean) {
      const last = pieces.at(-1)
      const level = levels?.[at] ?? 0
      at += letter.length
      // Blanks and marks follow the letter before them, so that words stay whole.
      const staysWith = last && (dependent.test(letter) || (letter === ' ' && fonts.hasLetter(last.face, 32)))
      const face = staysWith ? last.face : faceOf(letter, faces)
      if (last && last.face === face && last.level === level) last.text += letter
      else pieces.push({ text: letter, face, level })
    }
    splitTexts.set(memo, pieces)
    return pieces
  }

  const pieceWidth = ({ text, face, level }: Piece): number => {
    if (level % 2 === 1) return fonts.widthOf(face, text)
    let width = 0
    let start = 0
    while (start < text.length) {
      const blank = text.indexOf(' ', start)
      const end = blank < 0 ? text.length : blank + 1
      width += fonts.widthOf(face, text.slice(start, end))
      start = end
    }
    return width
  }

  const widthOf = (text: string, look: TextLook): number =>
    piecesOf(text, look).reduce((sum, piece) => sum + pieceWidth(piece), 0) * look.size

  /** One line, as wide as its text. */
  const line = (text: string, look: TextLook): Figure => {
    const { size, color } = look
    let x = 0
    const marks = inVisualOrder(piecesOf(text, look)).map((piece): TextRun => {
      const width = pieceWidth(piece) * size
      const { text, face, level } = piece
      const run = { text, face, size, color, width, readsFromRight: level % 2 === 1 }
      const placed: TextRun = { kind: 'run', x, baseline: size * baselinePlace, ...run }
      x += width
      return placed
    })
    return { width: x, height: size * lineHeight, marks }
  }

  /** Texts of several looks beside each other, on one baseline. */
  const phrase = (texts: readonly (readonly [string, TextLook])[]): Figure => {
    const largest = Math.max(...texts.map(([, { size }]) => size))
    let x = 0
    const parts = texts.map(([text, look]) => {
      const part = { x, y: (largest - look.size) * baselinePlace, figure: line(text, look) }
      x += part.figure.width
      return part
    })
    return { width: x, height: largest * lineHeight, parts }
  }

  /** Breaks a text into lines; a word that is wider than a line is broken too. */
  const linesOf = (text: string, look: TextLook, width: number, mostLines = Infinity): string[] => {
    const lines: string[] = []
    for (const paragraph of text.split('\n')) {
      let current = ''
      let used = 0
      for (const word of textWords(paragraph).flatMap((word) => partsOf(word, look, width))) {
        if (current !== '' && used + widthOf(word.trimEnd(), look) > width) {
          lines.push(current.trimEnd())
          current = ''
          used = 0
        }
        current += word
        used += widthOf(word, look)
      }
      lines.push(current.trimEnd())
    }
    if (lines.length <= mostLines) return lines
    return [...lines.slice(0, mostLines - 1), shortened(lines.slice(mostLines - 1).join(' '), look, width)]
  }

  const partsOf = (word: string, look: TextLook, width: number): string[] => {
    if (widthOf(word.trimEnd(), look) <= width) return [word]
    const parts = ['']
    for (const letter of word) {
      const part = parts.at(-1)! + letter
      if (part.length > letter.length && widthOf(part.trimEnd(), look) > width) parts.push(letter)
      else parts[parts.length - 1] = part
    }
    return parts
  }

  const shortened = (text: string, look: TextLook, width: number): string => {
    if (widthOf(text, look) <= width) return text
    const letters = [...text]
    while (letters.length > 0 && widthOf(`${letters.join('').trimEnd()}…`, look) > width) letters.pop()
    return `${letters.join('').trimEnd()}…`
  }

  const paragraph = (text: string, look: TextLook, options: ParagraphOptions): Figure => {
    const { width, mostLines, leading = 0 } = options
    const texts = linesOf(text, look, width, mostLines)
    const align = options.align ?? (beginsFromRight(text) ? 'end' : 'start')
    const step = look.size * lineHeight + leading
    const parts = texts.map((text, index) => {
      const figure = line(text, look)
      return { x: (width - figure.width) * shares[align], y: index * step, figure }
    })
    return { width, height: texts.length * step - leading, parts }
  }

  return {
    widthOf,
    line,
    phrase,
    linesOf,
    /** A word in pieces that fit the width. */
    partsOf,
    paragraph,
    /** Letters that no font has. */
    missingLetters: (): string => [...missing].join(''),
  }
}

/** From left to right, as it stands on paper: the highest levels turn round first. */
function inVisualOrder(pieces: readonly Piece[]): readonly Piece[] {
  const highest = Math.max(0, ...pieces.map(({ level }) => level))
  if (highest === 0) return pieces
  const ordered = [...pieces]
  for (let level = highest; level > 0; level--) {
    for (let start = 0; start < ordered.length; start++) {
      if (ordered[start]!.level < level) continue
      let end = start
      while (end < ordered.length && ordered[end]!.level >= level) end++
      ordered.splice(start, end - start, ...ordered.slice(start, end).reverse())
      start = end
    }
  }
  return ordered
}
