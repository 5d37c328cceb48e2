/*
 * Leads through a quiz in three steps: setup, questions, summary. There is no separate field for
 * the step; it follows from the session and from whether a card exists at its index. The session
 * is replaced by what the model functions return, and dropping it leads back to the setup.
 */
import ArrowLeft from 'lucide-react/icons/arrow-left'
import { useState } from 'react'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import {
  answerFlashcard,
  type FlashcardSession,
  nextFlashcard,
  type QuizDifficulty,
  startFlashcardSession,
} from '../model/flashcards.ts'
import { FlashcardQuestion } from './FlashcardQuestion.tsx'
import { FlashcardSummary } from './FlashcardSummary.tsx'
import { FlashcardsSetup } from './FlashcardsSetup.tsx'

/** Asks for chords until the fingers know them. */
export function FlashcardsDialog({ tuning }: { readonly tuning: ChordTuning }) {
  const t = useMessages()
  // Kept apart from the session, so it outlives the way back to the setup and also holds for a new
  // quiz started from the summary.
  const [difficulty, setDifficulty] = useState<QuizDifficulty>('beginner')
  const [session, setSession] = useState<FlashcardSession>()
  const start = (mode: FlashcardSession['mode']) =>
    setSession(startFlashcardSession(mode, difficulty, Math.random))
  // Undefined without a session, and also once the index has passed the last card: with 10 cards,
  // index 10 finds none and the summary shows.
  const card = session?.cards[session.index]
  return (
    <Dialog
      title={t('Chord flashcards')}
      leaveLabel={t('Close')}
      actions={
        session && (
          <Button look="quiet" icon={ArrowLeft} onClick={() => setSession(undefined)}>
            {t('Back')}
          </Button>
        )
      }
    >
      {!session && (
        <FlashcardsSetup difficulty={difficulty} onDifficultyChange={setDifficulty} onStart={start} />
      )}
      {session && card && (
        <FlashcardQuestion
          key={session.index}
          session={session}
          card={card}
          tuning={tuning}
          onAnswer={(chord) => setSession(answerFlashcard(session, chord))}
          onNext={() => setSession(nextFlashcard(session))}
        />
      )}
      {session && !card && <FlashcardSummary session={session} onAgain={() => start(session.mode)} />}
    </Dialog>
  )
}
