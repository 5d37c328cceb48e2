/*
 * Replaces the tuner's display while the microphone cannot be used. The problem picks one
 * translated sentence, which is announced as an alert, and the button hands the retry to the
 * caller.
 */
import MicOff from 'lucide-react/icons/mic-off'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import type { MicrophoneProblem } from './createTuner.tsx'
import css from './MicrophoneHelp.module.css'

type Props = { readonly problem: MicrophoneProblem; onRetry(): void }

/** Why the tuner hears nothing, and what to do. */
export function MicrophoneHelp({ problem, onRetry }: Props) {
  const t = useMessages()
  // A new kind of problem needs its text here too, since the lookup has no fallback.
  const text = {
    refused: t('The microphone is blocked. Allow Versaloom to use it, then try again.'),
    missing: t('No microphone was found. Connect one, then try again.'),
    busy: t('The microphone is used by another program. Close that program, then try again.'),
  }[problem]
  return (
    <div className={css.help}>
      <MicOff />
      <p role="alert">{text}</p>
      <Button onClick={onRetry}>{t('Retry')}</Button>
    </div>
  )
}
