import { SaxesParser, type SaxesTagPlain } from 'saxes'
import { letterWidth } from './letterWidth.ts'
import { type PlacedLine, textOfPlacedLines } from './placedLine.ts'
import { listZipEntries, readZipEntry } from './zipEntries.ts'

interface Font {
  readonly name?: string | undefined
  /** In points. */
  readonly size?: number | undefined
}

interface Style extends Font {
  readonly parent?: string | undefined
}

/** More than any song. A small file can hold gigabytes of zeros. */
const mostBytes = 64 * 2 ** 20

/** The text of an .odt or .docx file, one line for each paragraph. Fails for another kind of file. */
export function officeText(path: string, bytes: Uint8Array): string {
  const isOdt = /\.odt$/i.test(path)
  const entries = listZipEntries(bytes) ?? []
  const read = (name: string): string | undefined => {
    const entry = entries.find((entry) => entry.name === name)
    const content = entry && entry.size < mostBytes ? readZipEntry(bytes, entry) : undefined
    return content && new TextDecoder().decode(content)
  }
  const body = read(isOdt ? 'content.xml' : 'word/document.xml')
  if (body === undefined) throw new Error(`Not a valid ${isOdt ? 'ODT' : 'DOCX'} file`)
  const writer = createLineWriter()
  const reading = isOdt ? readOdt(writer) : readDocx(writer)
  // Styles come first: they say how wide the letters are.
  for (const xml of [read(isOdt ? 'styles.xml' : 'word/styles.xml'), body]) if (xml) parse(xml, reading)
  return textOfPlacedLines(writer.lines()).trimEnd()
}

interface Reading {
  open(tag: SaxesTagPlain): void
  text(text: string): void
  close(tag: SaxesTagPlain): void
}

function parse(xml: string, { open, text, close }: Reading): void {
  const parser = new SaxesParser()
  parser.on('error', (error) => {
    throw error
  })
  parser.on('opentag', open)
  parser.on('text', text)
  parser.on('closetag', close)
  parser.write(xml).close()
}

/** Paragraphs become lines. Every letter gets the place where its font puts it. */
function createLineWriter() {
  const styles = new Map<string, Style>()
  const lines: PlacedLine[] = []
  let text = ''
  let places: number[] = []
  let end = 0
  const fontOf = (id: string | undefined): Font => {
    const found: { name?: string | undefined; size?: number | undefined } = {}
    const seen = new Set<string>()
    for (let next = id ?? ''; !seen.has(next); ) {
      seen.add(next)
      const style = styles.get(next)
      found.name ??= style?.name
      found.size ??= style?.size
      next = style?.parent ?? ''
    }
    return found
  }
  return {
    styles,
    fontOf,
    write: (written: string, { name = '', size = 12 }: Font) => {
      for (const character of written) {
        for (let unit = 0; unit < character.length; unit++) places.push(end)
        end += letterWidth(character, name) * size
      }
      text += written
    },
    /** The next letters stand at the next stop, as in the columns of a table. */
    tab: (distance: number) => {
      const stop = (Math.floor(end / distance + 0.01) + 1) * distance
      const spaces = Math.max(1, Math.round((stop - end) / 6))
      for (let space = 0; space < spaces; space++) places.push(end + ((stop - end) * space) / spaces)
      text += ' '.repeat(spaces)
      end = stop
    },
    endLine: () => {
      lines.push({ text: text.trimEnd(), places: [...places, end] })
      text = ''
      places = []
      end = 0
    },
    hasText: () => text !== '',
    lines: () => lines,
  }
}

type LineWriter = ReturnType<typeof createLineWriter>

/** In points. */
const docxTab = 36
const odtTab = 35.45

function readDocx(writer: LineWriter): Reading {
  let style: { id: string; name?: string; size?: number; parent?: string } | undefined
  let paragraphStyle: string | undefined
  let run: { name?: string; size?: number; style?: string } | undefined
  let isText = false
  /** Text boxes stand in a document twice, for old programs too. */
  let skipped = 0
  const font = (): Font => {
    const below = { ...writer.fontOf(run?.style), ...writer.fontOf(paragraphStyle) }
    return { name: run?.name ?? below.name, size: run?.size ?? below.size }
  }
  return {
    open: ({ name, attributes }) => {
      if (name === 'mc:Fallback') skipped++
      if (skipped > 0) return
      const value = attributes['w:val']
      const target = style ?? run
      if (name === 'w:docDefaults') style = { id: '' }
      else if (name === 'w:style')
        style = {
          id:
            attributes['w:default'] === '1' && attributes['w:type'] === 'paragraph'
              ? 'Normal'
              : (attributes['w:styleId'] ?? ''),
        }
      else if (name === 'w:basedOn' && style && value) style.parent = value
      else if (name === 'w:r') run = {}
      else if (name === 'w:rFonts' && target && attributes['w:ascii']) target.name = attributes['w:ascii']
      else if (name === 'w:sz' && target) target.size = Number(value) / 2
      else if (name === 'w:pStyle') paragraphStyle = value
      else if (name === 'w:rStyle' && run && value) run.style = value
      else if (name === 'w:t') isText = true
      // Inside the properties of a paragraph it is the place of a stop.
      else if (name === 'w:tab' && run) writer.tab(docxTab)
      else if (name === 'w:br' || name === 'w:cr') writer.endLine()
      else if (name === 'w:noBreakHyphen') writer.write('-', font())
    },
    text: (text) => {
      if (isText && skipped === 0) writer.write(text, font())
    },
    close: ({ name }) => {
      if (name === 'mc:Fallback') skipped--
      if (skipped > 0) return
      if (name === 'w:t') isText = false
      else if (name === 'w:r') run = undefined
      else if ((name === 'w:style' || name === 'w:docDefaults') && style) {
        writer.styles.set(style.id, style)
        style = undefined
      } else if (name === 'w:p') {
        writer.endLine()
        paragraphStyle = undefined
      }
    },
  }
}

/** What stands beside the text, or was deleted from it. */
const odtAsides = new Set([
  'text:tracked-changes',
  'office:annotation',
  'text:note',
  'office:forms',
  'svg:title',
  'svg:desc',
])

function readOdt(writer: LineWriter): Reading {
  let style: { id: string; name?: string; size?: number; parent?: string } | undefined
  /** The styles of the paragraph and of the spans inside it. */
  const open: (string | undefined)[] = []
  let skipped = 0
  const write = (text: string) => {
    writer.write(
      text,
      open
        .map(writer.fontOf)
        .reduce((outer, inner) => ({ name: inner.name ?? outer.name, size: inner.size ?? outer.size }), {}),
    )
  }
  const isParagraph = (name: string) => name === 'text:p' || name === 'text:h'
  return {
    open: ({ name, attributes }) => {
      if (odtAsides.has(name)) skipped++
      if (skipped > 0) return
      if (name === 'style:default-style' && attributes['style:family'] === 'paragraph') style = { id: '' }
      else if (name === 'style:style') {
        const parent = attributes['style:parent-style-name']
        style = { id: attributes['style:name'] ?? '', ...(parent !== undefined && { parent }) }
      } else if (name === 'style:text-properties' && style) {
        const family = attributes['style:font-name'] ?? attributes['fo:font-family']
        if (family) style.name = family
        const size = attributes['fo:font-size']
        if (size?.endsWith('pt')) style.size = Number.parseFloat(size)
      } else if (isParagraph(name) || name === 'text:span') {
        open.push(attributes['text:style-name'])
      } else if (name === 'text:s') write(' '.repeat(Math.min(1000, Number(attributes['text:c'] ?? 1) || 0)))
      else if (name === 'text:tab') writer.tab(odtTab)
      else if (name === 'text:line-break') writer.endLine()
    },
    text: (text) => {
      if (open.length === 0 || skipped > 0) return
      // Spaces and line ends in a row are one space; more of them are written as `text:s`.
      const plain = text.replace(/[ \t\r\n]+/g, ' ')
      write(writer.hasText() ? plain : plain.trimStart())
    },
    close: ({ name }) => {
      if (odtAsides.has(name)) skipped--
      else if (skipped > 0) return
      else if ((name === 'style:style' || name === 'style:default-style') && style) {
        writer.styles.set(style.id, style)
        style = undefined
      } else if (isParagraph(name) || name === 'text:span') {
        open.pop()
        if (isParagraph(name)) writer.endLine()
      }
    },
  }
}
