/*
 * Shows one card of a quiz: a shape, a name or a sound as the question, and the possible chords as
 * buttons. It keeps no state of its own: the chosen answer comes from the session, and its
 * presence turns the card from asking to showing the result. Choosing and moving on are reported
 * to the parent, which passes a new session back.
 */
import { useEffect, useRef } from 'react'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { formatChordSymbol } from '../../chords/model/chordSymbols.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { PlayNotesButton } from '../../chords/page/PlayNotesButton.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import {
  type FlashcardCard,
  type FlashcardSession,
  isSameQuizChord,
  type QuizChord,
} from '../model/flashcards.ts'
import { chordMidiNotes } from '../model/progression.ts'
import css from './Flashcards.module.css'
import { QuizDiagram } from './QuizDiagram.tsx'

type Props = {
  readonly session: FlashcardSession
  readonly card: FlashcardCard
  readonly tuning: ChordTuning
  onAnswer(chord: QuizChord): void
  onNext(): void
}

/** One card: what is asked, what it may be, and what it was. */
export function FlashcardQuestion({ session, card, tuning, onAnswer, onNext }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const { mode, index, cards, streak, selectedAnswer } = session
  const { answer, options } = card
  const nameOf = ({ root, quality }: QuizChord) =>
    chordNameInNamingSystem(formatChordSymbol(root, quality), notation)
  // Here the options are diagrams, and their names stay hidden until an answer is chosen, as they
  // would give it away. In the other modes the options are names from the start.
  const showsShapes = mode === 'nameToShape'
  const next = useRef<HTMLButtonElement>(null)
  // The choice disables the option that was just pressed, which would leave the keyboard without a
  // place. The Next button exists only once there is an answer, so focus moves after that render,
  // when the ref is filled.
  useEffect(() => {
    if (selectedAnswer) next.current?.focus()
  }, [selectedAnswer])

  return (
    <>
      <p className={css.head}>
        <span>
          {index + 1} / {cards.length}
        </span>
        {streak > 1 && <strong>{t('Streak {count}', { count: streak })}</strong>}
      </p>
      <div className={css.question}>
        {mode === 'shapeToName' && <QuizDiagram chord={answer} tuning={tuning} size="large" />}
        {mode === 'nameToShape' && <p className={css.name}>{nameOf(answer)}</p>}
        {mode === 'hearToName' && (
          <PlayNotesButton showsLabel label={t('Play chord', 'flashcards')} notes={chordMidiNotes(answer)} />
        )}
      </div>
      <div className={css.options}>
        {options.map((option) => {
          // Compared by content through the helper and not by identity, so a chord that is equal
          // but another object still counts.
          const isAnswer = isSameQuizChord(option, answer)
          // Undefined until an answer is chosen, so no option is marked early. If C is right and G
          // was chosen, C becomes 'right', G 'wrong', and the rest stay unmarked; if C was chosen,
          // only C is marked.
          const state =
            selectedAnswer &&
            (isAnswer ? 'right' : isSameQuizChord(selectedAnswer, option) ? 'wrong' : undefined)
          return (
            <button
              key={`${option.root} ${option.quality}`}
              type="button"
              className={css.option}
              data-state={state}
              disabled={selectedAnswer !== undefined}
              onClick={() => onAnswer(option)}
            >
              {showsShapes && <QuizDiagram chord={option} tuning={tuning} size="small" />}
              {(!showsShapes || selectedAnswer) && nameOf(option)}
            </button>
          )
        })}
      </div>
      <div className={css.result} role="status">
        {selectedAnswer && !isSameQuizChord(selectedAnswer, answer) && (
          <strong className={css.wrong}>{t('Answer: {answer}', { answer: nameOf(answer) })}</strong>
        )}
        {selectedAnswer && (
          <Button ref={next} look="primary" onClick={onNext}>
            {t('Next', 'flashcards')}
          </Button>
        )}
      </div>
    </>
  )
}
