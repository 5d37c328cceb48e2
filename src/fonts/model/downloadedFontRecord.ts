import { isJsonObject, type JsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { type FontStyle, fontStyles } from './fontFamily.ts'

/** What is remembered of a family that was downloaded; its files say the rest. */
export interface DownloadedFontRecord {
  readonly family: string
  readonly isMonospace: boolean
  /** Those that the family has, whether or not their files could be had. */
  readonly styles: readonly FontStyle[]
  /** In milliseconds since 1970. */
  readonly downloadedAt: number
}

export function parseDownloadedFonts(text: string): readonly DownloadedFontRecord[] {
  const records = parseJson(text)
  return Array.isArray(records) ? records.filter(isJsonObject).flatMap(readDownloadedFont) : []
}

function readDownloadedFont(record: JsonObject): DownloadedFontRecord[] {
  const [family, missing] = [record.get('family'), record.get('missingVariants')]
  if (typeof family !== 'string' || family === '') return []
  const isMissing = (style: FontStyle) => Array.isArray(missing) && missing.includes(style)
  const styles = fontStyles.filter(
    (style) => typeof record.get(`${style}Path`) === 'string' || isMissing(style),
  )
  const downloadedAt = Date.parse(String(record.get('downloadedAt')))
  return [
    { family, isMonospace: record.get('isMonospace') === true, styles, downloadedAt: downloadedAt || 0 },
  ]
}

/** `locate` knows the file of each style, if there is one. */
export function encodeDownloadedFonts(
  fonts: readonly DownloadedFontRecord[],
  locate: (family: string, style: FontStyle) => string | undefined,
): string {
  const records = fonts.map(({ family, isMonospace, styles, downloadedAt }) => ({
    family,
    isMonospace,
    ...Object.fromEntries(fontStyles.map((style) => [`${style}Path`, locate(family, style) ?? null])),
    downloadedAt: new Date(downloadedAt).toISOString(),
    missingVariants: styles.filter((style) => locate(family, style) === undefined),
  }))
  return JSON.stringify(records)
}
