/// <reference path="./pdfkit.d.ts" />
import bidiFactory from 'bidi-js'
import PDFDocument from 'pdfkit'
import { type Color, channelsOf } from '../../ui/model/color.ts'
import type { Mark, PrintedPage, TextRun } from '../model/figure.ts'
import type { OpenFontBook } from './fontBook.ts'

interface Document {
  readonly pages: readonly PrintedPage[]
  readonly title: string
  readonly fonts: OpenFontBook
  /** The pictures that the pages name; those that are missing here are set in later. */
  readonly images?: ReadonlyMap<string, Uint8Array>
  readonly now: Date
}

const bidi = bidiFactory()

class PdfWriter extends PDFDocument {
  readonly #steps: string[] = []

  /** The writer measures each text twice to know where the next one goes. Here each has its place already. */
  override widthOfString(): number {
    return 0
  }

  /** A page has thousands of steps, and each would become a buffer of its own. */
  override addContent(step: string): this {
    this.#steps.push(step)
    return this
  }

  /** Ends the page before this one. */
  override flushPages(): void {
    if (this.#steps.length > 0) this.page!.write(this.#steps.join('\n'))
    this.#steps.length = 0
    super.flushPages()
  }
}

/** Draws what the preview shows into a document, with the letters of its fonts that it uses. */
export async function paintPdf({ pages, title, fonts, images, now }: Document): Promise<Uint8Array> {
  const info = { Title: title, Creator: 'Versaloom', CreationDate: now }
  const pdf = new PdfWriter({ autoFirstPage: false, font: null, info })
  const parts: Uint8Array[] = []
  const written = new Promise<void>((resolve, reject) => {
    pdf.on('data', (part) => parts.push(part))
    pdf.on('end', resolve)
    pdf.on('error', reject)
  })

  const known = new Set<string>()
  const setFace = (face: string) => {
    if (!known.has(face)) pdf.registerFont(face, fonts.readFace(face))
    known.add(face)
    pdf.font(face)
  }
  pages.forEach(({ width, height, marks }, index) => {
    pdf.addPage({ size: [width, height], margin: 0 })
    pdf.addNamedDestination(pageName(index), 'Fit')
    for (const mark of marks) {
      const picture = mark.kind === 'image' && images?.get(mark.image)
      if (picture) pdf.image(picture, mark.left, mark.top, mark)
      else paint(pdf, mark, setFace)
    }
  })
  pdf.end()
  await written
  return joined(parts)
}

/** The size of a picture, as it is to be looked at. */
export function imageSize(bytes: Uint8Array): { readonly width: number; readonly height: number } {
  const {
    width,
    height,
    orientation = 1,
  } = new PDFDocument({ autoFirstPage: false, font: null }).openImage(bytes)
  // Cameras hold pictures upright by a number from 5 on.
  return orientation > 4 ? { width: height, height: width } : { width, height }
}

const pageName = (index: number) => `page ${index}`

function paint(pdf: PDFDocument, mark: Mark, setFace: (face: string) => void): void {
  switch (mark.kind) {
    case 'run': {
      setFace(mark.face)
      pdf.fontSize(mark.size).fillColor(channelsOf(mark.color))
      // The writer looks at whole runs only when it is given features; words from the right would change places.
      const features = mark.readsFromRight ? { features: [] } : {}
      const options = { lineBreak: false, baseline: 'alphabetic', ...features } as const
      pdf.text(writtenText(mark), mark.x, mark.baseline, options)
      break
    }
    case 'line':
      pdf.lineCap(mark.roundEnds ? 'round' : 'butt')
      pdf.moveTo(...mark.from).lineTo(...mark.to)
      finishShape(pdf, mark)
      break
    case 'circle':
      pdf.circle(...mark.center, mark.radius)
      finishShape(pdf, mark)
      break
    case 'box': {
      const { left, top, width, height, radius } = mark
      if (radius) pdf.roundedRect(left, top, width, height, radius)
      else pdf.rect(left, top, width, height)
      finishShape(pdf, mark)
      break
    }
    case 'link':
      pdf.goTo(mark.left, mark.top, mark.width, mark.height, pageName(mark.page))
      break
  }
}

interface Shape {
  readonly fill?: Color
  readonly outline?: { readonly color: Color; readonly width: number }
}

function finishShape(pdf: PDFDocument, { fill, outline }: Shape): void {
  if (outline) pdf.lineWidth(outline.width).strokeColor(channelsOf(outline.color))
  if (fill !== undefined) pdf.fillColor(channelsOf(fill))
  if (outline && fill !== undefined) pdf.fillAndStroke()
  else if (outline) pdf.stroke()
  else pdf.fill()
}

const hasLetters = /\p{L}/u

/** Brackets open to the other side; signs without a letter would be taken for text from the left. */
function writtenText({ text, readsFromRight }: TextRun): string {
  if (!readsFromRight) return text
  const mirrored = Array.from(text, (letter) => bidi.getMirroredCharacter(letter) ?? letter)
  return hasLetters.test(text) ? mirrored.join('') : mirrored.reverse().join('')
}

function joined(parts: readonly Uint8Array[]): Uint8Array {
  const bytes = new Uint8Array(parts.reduce((sum, part) => sum + part.length, 0))
  let at = 0
  for (const part of parts) {
    bytes.set(part, at)
    at += part.length
  }
  return bytes
}
