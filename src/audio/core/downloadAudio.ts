/*
 * Turns a shared link into a recording that can be read piece by piece. The link is parsed and
 * resolved to a direct address, a drive's warning page is passed if there is one, and the answer
 * is checked by status, type, length and names before its body is read. Refusals are thrown as
 * AudioDownloadException with a reason; the one for size can still come later, while the caller
 * reads the content.
 */
import type { OpenWebAnswer, Web } from '../../platform/web.ts'
import { type AudioDownloadError, checkAudioResponse, largestDownload } from '../model/audioDownload.ts'
import { chooseAudioExtension } from '../model/audioFileName.ts'
import {
  confirmDriveDownload,
  decodeName,
  dispositionFileName,
  isDriveDownload,
  isSignInRedirect,
  parseWebAddress,
  resolveAudioShareLink,
} from '../model/audioLink.ts'

export class AudioDownloadException extends Error {
  override name = 'AudioDownloadException'
  readonly reason: AudioDownloadError

  constructor(reason: AudioDownloadError, detail: string) {
    super(detail)
    this.reason = reason
  }
}

interface FoundAudio {
  readonly name: string
  /** With its dot. */
  readonly extension: string
  /** Fails with the reason when more comes than was promised. */
  readonly content: AsyncIterable<Uint8Array>
}

/** Finds the recording behind a link that somebody shared, and tells how much of it has come. */
export async function downloadAudio(
  web: Pick<Web, 'open'>,
  link: string,
  tellProgress: (share: number) => void,
): Promise<FoundAudio> {
  const address = parseWebAddress(link)
  if (!address) throw new AudioDownloadException('invalidUrl', link)
  const resolved = resolveAudioShareLink(address)
  const { target, cookie } = await passDriveWarning(web, resolved.address)

  const answer = await open(web, target, { headers: cookie ? { cookie } : {} })
  const contentType = answer.header('content-type') ?? ''
  // A missing header gives Number(null), which is 0, and an unreadable one gives NaN; both become
  // undefined, meaning that the length is unknown.
  const length = Number(answer.header('content-length')) || undefined
  const linkName = decodeName(new URL(answer.address || target).pathname)
  // In order of preference: the first name that exists becomes the name of the recording.
  const names = [
    dispositionFileName(answer.header('content-disposition')),
    resolved.fileName,
    linkName,
  ].filter((name) => name !== undefined)
  const refusal =
    answer.status < 200 || answer.status > 299 ? 'httpError' : checkAudioResponse(contentType, length, names)
  if (refusal) {
    // The body will not be read, so the answer has to be let go here.
    answer.close()
    throw new AudioDownloadException(refusal, refusal === 'httpError' ? `HTTP ${answer.status}` : contentType)
  }
  return {
    name: names[0]!,
    extension: chooseAudioExtension(names, contentType),
    content: limited(answer.body, length, tellProgress),
  }
}

async function* limited(
  body: AsyncIterable<Uint8Array>,
  length: number | undefined,
  tellProgress: (share: number) => void,
): AsyncIterable<Uint8Array> {
  let received = 0
  for await (const part of body) {
    received += part.length
    // Checked before the part is passed on and whatever length was stated, since that may be
    // missing or too low.
    if (received > largestDownload) throw new AudioDownloadException('tooLarge', String(received))
    // With a length of 200, 50 received bytes tell 0.25, and more than was promised stays at 1.
    // Without a length no progress is told.
    if (length) tellProgress(Math.min(1, received / length))
    yield part
  }
}

/** Before a large file, a drive shows a page that has to be agreed to. */
async function passDriveWarning(web: Pick<Web, 'open'>, address: URL) {
  const target = address.href
  if (!isDriveDownload(address)) return { target }
  // Asks for the first 16384 bytes only, since this answer just shows whether a warning page
  // comes. Redirects are not followed, so that one to a sign-in page can be recognised by its
  // location.
  const answer = await open(web, target, { headers: { range: 'bytes=0-16383' }, followsRedirects: false })
  const cookie = /(download_warning[^=]*=[^;]+)/.exec(answer.header('set-cookie') ?? '')?.[1]
  try {
    const location = answer.header('location') ?? ''
    if (answer.status >= 300 && answer.status <= 399 && isSignInRedirect(location))
      throw new AudioDownloadException('requiresSignIn', location)
    if (!/html/i.test(answer.header('content-type') ?? '')) return { target, cookie }
    let page = ''
    const decoder = new TextDecoder()
    for await (const part of answer.body) {
      // With stream set, a character whose bytes are split between two parts is still decoded
      // whole.
      page += decoder.decode(part, { stream: true })
      // A server may ignore the range, so reading stops after about a million characters.
      if (page.length > 2 ** 20) break
    }
    return { target: confirmDriveDownload(address, page).href, cookie }
  } finally {
    answer.close()
  }
}

const open = async (web: Pick<Web, 'open'>, ...request: Parameters<Web['open']>): Promise<OpenWebAnswer> => {
  try {
    return await web.open(...request)
  } catch (error) {
    throw new AudioDownloadException('network', String(error))
  }
}
