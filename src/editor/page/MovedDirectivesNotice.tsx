/*
 * Tells which directives were taken out of the song text and where each of them can now be set.
 * The caller names the kinds; the dialog looks up their places and reports back once OK is
 * pressed, along with the state of the checkbox.
 */
import { useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { HeaderDirectiveKind } from '../../song/model/parseStyleDirectives.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './MovedDirectivesNotice.module.css'

type Props = {
  moved: readonly HeaderDirectiveKind[]
  onAnswer(answer: { readonly dontShowAgain: boolean }): void
}

/** Tells where a line has gone that was just typed. */
export function MovedDirectivesNotice({ moved, onAnswer }: Props) {
  const t = useMessages()
  const text = useRef<HTMLParagraphElement>(null)
  // The tick is kept here alone until OK hands it to onAnswer; storing it is up to the caller.
  const [dontShowAgain, setDontShowAgain] = useState(false)
  // This list sets the order, not the moved prop: with moved as ['capo', 'key'], the key is still
  // named first. A kind that occurs twice gives one row, and a kind without an entry here gives
  // none.
  const places: readonly [HeaderDirectiveKind, string][] = [
    ['key', t('Key — Key field in the Format sidebar')],
    ['capo', t('Capo — Capo slider in the Format sidebar')],
    ['transpose', t('Transpose — Transpose buttons in the status bar')],
    ['playtime', t('Play time — Playback settings')],
  ]
  return (
    <Dialog
      title={t('Moved into its field')}
      // Whoever types on when it opens must not answer it.
      initialFocus={text}
      actions={
        <Button look="primary" onClick={() => onAnswer({ dontShowAgain })}>
          {t('OK')}
        </Button>
      }
    >
      <p ref={text} className={css.text} tabIndex={-1}>
        {t('Versaloom moved the line you typed into its own field and removed it from the song text:')}
      </p>
      <ul className={css.places}>
        {places
          .filter(([kind]) => moved.includes(kind))
          .map(([kind, place]) => (
            <li key={kind}>{place}</li>
          ))}
      </ul>
      <p className={css.note}>
        {t(
          'Prefer to keep these lines in the song text? Turn off “Key, capo, transpose & play time live in their fields” in Preferences → General.',
        )}
      </p>
      <CheckboxRow label={t("Don't show this again")} checked={dontShowAgain} onChange={setDontShowAgain} />
    </Dialog>
  )
}
