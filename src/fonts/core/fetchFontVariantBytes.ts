import type { Web } from '../../platform/web.ts'
import type { FontStyle } from '../model/fontFamily.ts'
import { extractFontFromCollection } from '../model/sfnt.ts'
import { findFontUrl, webFontCssQueryUrl } from '../model/webFonts.ts'

/** To a browser without a version, the service sends plain TrueType files. */
const headers = { 'User-Agent': 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36' }

/** One style of a family; undefined when the service has none, or sends something that is no font. */
export async function fetchFontVariantBytes(
  web: Web,
  service: string,
  family: string,
  style: FontStyle,
): Promise<Uint8Array | undefined> {
  const description = await web.get(webFontCssQueryUrl(service, family, style), headers)
  const url = description.status === 200 ? findFontUrl(new TextDecoder().decode(description.body)) : undefined
  if (!url) return undefined
  const { status, body } = await web.get(url)
  return status === 200 ? extractFontFromCollection(body) : undefined
}
