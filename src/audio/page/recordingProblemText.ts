/*
 * Picks one translated message for the state of the recording player. A problem with the file or
 * the player comes before a missing sound output, so only one reason is shown at a time.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { RecordingState } from './createRecordingPlayer.ts'

/** Why nothing is heard, in a musician's words; undefined when all is well. */
export function recordingProblemText(
  t: Messages,
  { problem, isMute }: Pick<RecordingState, 'problem' | 'isMute'>,
  mayFetchFiles: boolean,
): string | undefined {
  // Advice to sync is given only where files may be fetched; elsewhere the user must choose
  // another.
  if (problem === 'missing')
    return mayFetchFiles
      ? t("This audio isn't on this device yet. Sync it from your paired desktop over Wi-Fi.")
      : t('File missing — choose another or remove the audio.')
  if (problem === 'unplayable') return t("This file can't be played. Choose another one.")
  if (problem === 'noPlayer')
    return t(
      'This computer has nothing yet that plays recordings. Install "libmpv", then open the song again. The song scrolls without its sound until then.',
    )
  return isMute
    ? t('This computer has no loudspeaker or headphones: the recording goes on in silence.')
    : undefined
}
