/*
 * Asks what shall become of unsaved words whose song is gone, and shows them in full so that the
 * choice can be made by reading them. It changes nothing itself: the two buttons pass their choice
 * to onAnswer.
 */
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './LostWordsDialog.module.css'

export type LostWordsChoice = 'keep' | 'delete'

type Props = {
  title: string
  text: string
  onAnswer(choice: LostWordsChoice): void
}

/** Left without an answer, the words are offered again at the next start. */
export function LostWordsDialog({ title, text, onAnswer }: Props) {
  const t = useMessages()
  // Enter must not delete them.
  const keep = useRef<HTMLButtonElement>(null)
  // Leaving with Escape calls no onAnswer from here, so it counts as neither choice. The text
  // stands in a pre element, which keeps the line breaks and the spaces that place chords.
  return (
    <Dialog
      title={t('Keep these words?')}
      dismissible="escape"
      initialFocus={keep}
      actions={
        <>
          <Button onClick={() => onAnswer('delete')}>{t('Delete', 'general')}</Button>
          <Button ref={keep} look="primary" onClick={() => onAnswer('keep')}>
            {t('Keep as a new song')}
          </Button>
        </>
      }
    >
      <p>
        {t('You wrote them in "{title}" and had not saved them. That song is no longer here.', { title })}
      </p>
      <pre className={css.words}>{text}</pre>
    </Dialog>
  )
}
