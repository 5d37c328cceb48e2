import { docxReader } from './docxReader.ts'
import { median } from './median.ts'
import { odtReader } from './odtReader.ts'
import { createOfficeLines, type OfficeLine } from './officeLines.ts'
import { type PlacedLine, textOfPlacedLines } from './placedLine.ts'
import { readXml } from './readXml.ts'
import { listZipEntries, readZipEntry } from './zipEntries.ts'

/** Styles come before the text: they say how wide the letters are. */
const formats = {
  ODT: { parts: ['styles.xml', 'content.xml'], createReader: odtReader },
  DOCX: { parts: ['word/settings.xml', 'word/styles.xml', 'word/document.xml'], createReader: docxReader },
}

/** More than any song. A small file can hold gigabytes of zeros. */
const mostBytes = 64 * 2 ** 20

/** The text of an .odt or .docx file, one line for each paragraph. Fails for another kind of file. */
export function officeText(path: string, bytes: Uint8Array): string {
  const format = /\.odt$/i.test(path) ? 'ODT' : 'DOCX'
  const { parts, createReader } = formats[format]
  const entries = listZipEntries(bytes) ?? []
  const lines = createOfficeLines()
  const reader = createReader(lines)
  for (const part of parts) {
    const entry = entries.find(({ name, size }) => name === part && size < mostBytes)
    const content = entry && readZipEntry(bytes, entry)
    if (content) readXml(new TextDecoder().decode(content), reader)
    else if (part === parts.at(-1)) throw new Error(`Not a valid ${format} file`)
  }
  return textOfPlacedLines(withGapBelowTitle(lines.lines)).trimEnd()
}

/** Letters of another size part a title, and what stands below it, from the song as an empty line does. */
function withGapBelowTitle(lines: readonly OfficeLine[]): readonly PlacedLine[] {
  const written = lines.flatMap(({ size }) => size || [])
  const usual = median(written)
  if (!(written[0]! > 1.2 * usual)) return lines
  const end = lines.findIndex(({ size }) => size === usual)
  return lines[end - 1]!.size ? lines.toSpliced(end, 0, { text: '', places: [0], size: 0 }) : lines
}
