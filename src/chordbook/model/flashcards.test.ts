/*
 * Plays the flashcard quiz through its public functions. One test looks at the drawn cards with
 * real chance, so it checks rules that hold for any draw; the other answers four cards and follows
 * the counts.
 */
import { expect, test } from 'vitest'
import {
  answerFlashcard,
  isSameQuizChord,
  nextFlashcard,
  quizDifficulties,
  startFlashcardSession,
} from './flashcards.ts'

test.each(quizDifficulties)(
  '%s: ten different chords are asked, each among different others',
  (difficulty) => {
    const { cards } = startFlashcardSession('shapeToName', difficulty, Math.random)
    const names = (chords: readonly { root: string; quality: string }[]) =>
      new Set(chords.map(({ root, quality }) => `${root} ${quality}`))
    expect(names(cards.map(({ answer }) => answer)).size).toBe(10)
    for (const { answer, options } of cards) {
      expect(names(options).size).toBe(difficulty === 'beginner' ? 3 : 4)
      expect(options.some((option) => isSameQuizChord(option, answer))).toBe(true)
      // In the expert pool 15 chords share the root of an answer and 11 its quality, so three near
      // ones can be found for any answer.
      if (difficulty === 'expert')
        expect(options.every(({ root, quality }) => root === answer.root || quality === answer.quality)).toBe(
          true,
        )
    }
  },
)

test('only the first answer counts; a wrong one ends the streak and keeps the best', () => {
  let session = startFlashcardSession('shapeToName', 'beginner', Math.random)
  // A card without an answer cannot be skipped.
  expect(nextFlashcard(session)).toBe(session)
  for (const isRight of [true, true, false, true]) {
    const { answer, options } = session.cards[session.index]!
    const wrong = options.find((option) => !isSameQuizChord(option, answer))!
    const answered = answerFlashcard(session, isRight ? answer : wrong)
    // A second answer changes nothing, even a right one after a wrong one.
    expect(answerFlashcard(answered, answer)).toBe(answered)
    session = nextFlashcard(answered)
  }
  // The streak goes 1, 2, 0, 1 while the best one stays at 2.
  expect(session).toMatchObject({
    index: 4,
    correctCount: 3,
    streak: 1,
    bestStreak: 2,
    selectedAnswer: undefined,
  })
})
