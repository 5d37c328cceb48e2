/*
 * Closes a quiz with the number of correct answers and the best streak, both taken from the
 * session, and offers another round.
 */
import GraduationCap from 'lucide-react/icons/graduation-cap'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import Trophy from 'lucide-react/icons/trophy'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import type { FlashcardSession } from '../model/flashcards.ts'

type Props = { readonly session: FlashcardSession; onAgain(): void }

/** How it went. */
export function FlashcardSummary({ session, onAgain }: Props) {
  const t = useMessages()
  // The trophy needs four fifths of the cards to be right, with the limit included: of 10 cards, 8
  // earn it, and 7 get the graduation cap.
  const { cards, correctCount, bestStreak } = session
  return (
    <EmptyStatePanel
      icon={correctCount >= 0.8 * cards.length ? Trophy : GraduationCap}
      title={t('Quiz complete')}
      message={
        <>
          {t('{correct} of {total} correct', { correct: correctCount, total: cards.length })}
          <br />
          {t('Best streak: {count}', { count: bestStreak })}
        </>
      }
    >
      <Button look="primary" icon={RotateCcw} onClick={onAgain}>
        {t('New quiz')}
      </Button>
    </EmptyStatePanel>
  )
}
