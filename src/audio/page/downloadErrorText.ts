/*
 * Turns the reason why an audio download failed into a translated message, which in most cases
 * also tells the user what to do next.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { AudioDownloadError } from '../model/audioDownload.ts'

export function downloadErrorText(t: Messages, error: AudioDownloadError): string {
  // There is no default on purpose of the return type: under strict type checking, a new error
  // without its own text is reported here.
  switch (error) {
    case 'invalidUrl':
      return t('Enter a valid http(s) link.')
    case 'notDirectAudio':
      return t(
        "That link isn't an audio file. Paste a direct audio URL or a Google Drive / Dropbox share link — YouTube and other streaming pages aren't supported.",
      )
    case 'tooLarge':
      return t('That file is too large (max 100 MB).')
    case 'network':
      return t('Download failed — check your connection and try again.')
    case 'httpError':
      return t('The server returned an error.')
    case 'requiresSignIn':
      return t(
        "This file isn't shared publicly. In your cloud storage, set the file's sharing to “Anyone with the link”, or open it in your browser to download it, then add it with “Choose file”.",
      )
  }
}
