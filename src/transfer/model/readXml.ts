import { SaxesParser } from 'saxes'

export type XmlAttributes = Readonly<Record<string, string>>

export interface XmlReader {
  /** What is done where an element begins, by its name. */
  readonly open: Readonly<Record<string, (attributes: XmlAttributes) => void>>
  readonly close: Readonly<Record<string, () => void>>
  readonly text: (text: string) => void
  /** Elements that are passed over with all that is in them. */
  readonly skipped: readonly string[]
}

/** Fails for what is no XML. */
export function readXml(xml: string, { open, close, text, skipped }: XmlReader): void {
  const parser = new SaxesParser()
  let skippedAround = 0
  parser.on('error', (error) => {
    throw error
  })
  parser.on('opentag', ({ name, attributes }) => {
    if (skipped.includes(name)) skippedAround++
    if (skippedAround === 0 && Object.hasOwn(open, name)) open[name]!(attributes)
  })
  parser.on('text', (written) => {
    if (skippedAround === 0) text(written)
  })
  parser.on('closetag', ({ name }) => {
    if (skippedAround === 0 && Object.hasOwn(close, name)) close[name]!()
    if (skipped.includes(name)) skippedAround--
  })
  parser.write(xml).close()
}
