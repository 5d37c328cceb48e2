/*
 * Turns the XML events of a Word file into calls on the given OfficeLines. The handlers share a
 * few variables that say where the reader stands: an open style gathers its properties until it
 * closes, while a run and its paragraph style dress each piece of text. The tab distance must be
 * known before the text comes, as each tab is written with the value of that moment.
 */
import { documentDefaults, type OfficeLines, type OfficeStyle, plainStyle } from './officeLines.ts'
import type { XmlReader } from './readXml.ts'

type Writable<Type> = { -readonly [Key in keyof Type]: Type[Key] }

/** Reads the parts of a Word file: its settings, its styles, then its text. */
export function docxReader(lines: OfficeLines): XmlReader {
  /** In points. */
  let tabDistance = 36
  let style: (Writable<OfficeStyle> & { readonly id: string }) | undefined
  let run: (Writable<OfficeStyle> & { style?: string }) | undefined
  let paragraphStyle = plainStyle
  let isText = false

  // The run's style is listed before the paragraph's; what the run sets directly goes along
  // separately.
  const write = (text: string) => lines.write(text, [...(run?.style ? [run.style] : []), paragraphStyle], run)
  const endStyle = () => {
    if (style) lines.addStyle(style.id, { font: style.font, size: style.size, parent: style.parent })
    style = undefined
  }
  return {
    // Text boxes stand in a document twice, for old programs too.
    skipped: ['mc:Fallback'],
    open: {
      'w:defaultTabStop': ({ 'w:val': value }) => {
        // Word counts in twentieths of a point: 720 gives 36. A missing value or zero keeps the
        // distance.
        tabDistance = Number(value) / 20 || tabDistance
      },
      'w:docDefaults': () => {
        style = { id: documentDefaults }
      },
      'w:style': ({ 'w:styleId': id = plainStyle, ...attributes }) => {
        style = { id }
        // Its name is another one in each language.
        const isPlain = attributes['w:default'] === '1' && attributes['w:type'] === 'paragraph'
        // Paragraphs that name no style get the default one through this parent.
        if (isPlain) lines.addStyle(plainStyle, { parent: id })
      },
      'w:basedOn': ({ 'w:val': parent }) => {
        if (style) style.parent = parent
      },
      'w:rFonts': ({ 'w:ascii': font }) => {
        // An open style comes first. With neither open, as for the properties of a paragraph mark,
        // the font is dropped.
        const dressed = style ?? run
        if (dressed && font) dressed.font = font
      },
      'w:sz': ({ 'w:val': halfPoints }) => {
        const dressed = style ?? run
        if (dressed) dressed.size = Number(halfPoints) / 2
      },
      'w:pStyle': ({ 'w:val': id = plainStyle }) => {
        paragraphStyle = id
      },
      'w:rStyle': ({ 'w:val': id }) => {
        if (run && id) run.style = id
      },
      'w:r': () => {
        run = {}
      },
      'w:t': () => {
        isText = true
      },
      'w:tab': () => {
        // Outside the text it is the place of a stop.
        if (run) lines.tab(tabDistance)
      },
      'w:br': lines.endLine,
      'w:cr': lines.endLine,
      'w:noBreakHyphen': () => write('-'),
    },
    text: (text) => {
      if (isText) write(text)
    },
    close: {
      'w:docDefaults': endStyle,
      'w:style': endStyle,
      'w:t': () => {
        isText = false
      },
      'w:r': () => {
        run = undefined
      },
      'w:p': () => {
        lines.endLine()
        // Otherwise a following paragraph without w:pStyle would keep this style.
        paragraphStyle = plainStyle
      },
    },
  }
}
