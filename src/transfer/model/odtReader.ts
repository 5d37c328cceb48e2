import { deepestNesting, type OfficeLines, type OfficeStyle, plainStyle } from './officeLines.ts'
import type { XmlAttributes, XmlReader } from './readXml.ts'

/** In points. */
const tabDistance = 35.45

const mostSpaces = 1000

/** Reads the parts of an OpenDocument text: its styles, then its text. */
export function odtReader(lines: OfficeLines): XmlReader {
  let styleId: string | undefined
  /** The styles of the paragraph and of what is open inside it. */
  const open: string[] = []

  const closestFirst = () => open.slice(-deepestNesting).reverse()
  const begin = ({ 'text:style-name': id = plainStyle }: XmlAttributes) => void open.push(id)
  const endParagraph = () => {
    open.pop()
    lines.endLine()
  }
  const endStyle = () => {
    styleId = undefined
  }
  return {
    // What stands beside the text, or was deleted from it.
    skipped: [
      'office:master-styles',
      'text:tracked-changes',
      'office:annotation',
      'text:note',
      'office:forms',
      'svg:title',
      'svg:desc',
    ],
    open: {
      'style:default-style': ({ 'style:family': family }) => {
        if (family === 'paragraph') styleId = plainStyle
      },
      'style:style': ({ 'style:name': id = plainStyle, 'style:parent-style-name': parent }) => {
        styleId = id
        lines.addStyle(id, { parent })
      },
      'style:text-properties': (attributes) => {
        if (styleId === undefined) return
        const font = attributes['style:font-name'] ?? attributes['fo:font-family']
        const points = /^([\d.]+)pt$/.exec(attributes['fo:font-size'] ?? '')?.[1]
        const style: OfficeStyle = { ...(font && { font }), ...(points && { size: Number(points) }) }
        lines.addStyle(styleId, style)
      },
      'text:p': begin,
      'text:h': begin,
      'text:span': begin,
      'text:s': ({ 'text:c': count = '1' }) =>
        lines.write(' '.repeat(Math.min(mostSpaces, Number.parseInt(count, 10) || 0)), closestFirst()),
      'text:tab': () => lines.tab(tabDistance),
      'text:line-break': lines.endLine,
    },
    text: (text) => {
      if (open.length === 0) return
      // Spaces and line ends in a row are one space; more of them are written as "text:s".
      const plain = text.replace(/[ \t\r\n]+/g, ' ')
      lines.write(lines.hasText() ? plain : plain.trimStart(), closestFirst())
    },
    close: {
      'style:default-style': endStyle,
      'style:style': endStyle,
      'text:p': endParagraph,
      'text:h': endParagraph,
      'text:span': () => void open.pop(),
    },
  }
}
