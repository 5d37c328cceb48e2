import { baseContentType, hasAudioExtension, isAudioContentType } from './audioFileName.ts'

/** Why a link gives no recording. */
export type AudioDownloadError =
  'invalidUrl' | 'notDirectAudio' | 'tooLarge' | 'requiresSignIn' | 'httpError' | 'network'

/** In bytes. */
export const largestDownload = 100 * 2 ** 20

const textTypes = [
  'text/html',
  'application/xhtml+xml',
  'application/json',
  'text/plain',
  'text/css',
  'application/javascript',
  'text/javascript',
]
const unspecificTypes = ['', 'application/octet-stream', 'binary/octet-stream']

/** Judges an answer by what it says of itself, before much of it has come. `names` are all that the file may have. */
export function checkAudioResponse(
  contentType: string,
  length: number | undefined,
  names: readonly string[],
): AudioDownloadError | undefined {
  const type = baseContentType(contentType)
  if (textTypes.includes(type)) return 'notDirectAudio'
  const mayBeAudio = unspecificTypes.includes(type) && names.some(hasAudioExtension)
  if (!isAudioContentType(type) && !mayBeAudio) return 'notDirectAudio'
  return length !== undefined && length > largestDownload ? 'tooLarge' : undefined
}
