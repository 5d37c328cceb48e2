/*
 * Runs a chord quiz on immutable sessions. A start draws the cards, then an answer and a step to
 * the next card take turns; a call out of turn returns the very same session. After the last card
 * the index equals the number of cards, no card shows, and neither call has an effect any more.
 */
import type { Random } from './generateProgression.ts'

export const quizDifficulties = ['beginner', 'intermediate', 'expert'] as const
export type QuizDifficulty = (typeof quizDifficulties)[number]
export type QuizMode = 'shapeToName' | 'nameToShape' | 'hearToName'

export interface QuizChord {
  readonly root: string
  readonly quality: string
}

export interface FlashcardCard {
  readonly answer: QuizChord
  /** The answer is one of them. */
  readonly options: readonly QuizChord[]
}

/** One run through some cards. */
export interface FlashcardSession {
  readonly mode: QuizMode
  readonly difficulty: QuizDifficulty
  readonly cards: readonly FlashcardCard[]
  readonly index: number
  readonly correctCount: number
  /**
   * Right answers in a row up to now; a wrong one sets it to 0.
   */
  readonly streak: number
  readonly bestStreak: number
  /** What the musician said to the card that shows. */
  readonly selectedAnswer?: QuizChord | undefined
}

const cardsInSession = 10

/**
 * Each root is paired with each quality. Beginners get 5 × 2 = 10 chords, just enough for the ten
 * cards of a session; a smaller pool would make it shorter. The last number counts the options
 * with the answer among them.
 */
const pools: Readonly<Record<QuizDifficulty, readonly [roots: string, qualities: string, options: number]>> =
  {
    beginner: ['C D E G A', 'major minor', 3],
    intermediate: ['C D E F G A Bb B', 'major minor 7 min7 maj7', 4],
    expert: [
      'C C# D Eb E F F# G Ab A Bb B',
      'major minor 7 min7 maj7 6 min6 sus2 sus4 add9 dim aug 9 min9 halfDim7 dim7',
      4,
    ],
  }

/**
 * An undefined chord is the same as none, since its root cannot equal a string.
 */
export const isSameQuizChord = (a: QuizChord | undefined, b: QuizChord): boolean =>
  a?.root === b.root && a.quality === b.quality

export function startFlashcardSession(
  mode: QuizMode,
  difficulty: QuizDifficulty,
  random: Random,
): FlashcardSession {
  const [roots, qualities, optionCount] = pools[difficulty]
  const pool = roots
    .split(' ')
    .flatMap((root) => qualities.split(' ').map((quality): QuizChord => ({ root, quality })))
  const cards = shuffled(pool, random)
    .slice(0, cardsInSession)
    .map((answer): FlashcardCard => {
      // Comparing by identity is enough, as the answer is itself an object of the pool.
      const others = shuffled(
        pool.filter((chord) => chord !== answer),
        random,
      )
      // Experts must tell chords apart that have something in common.
      const isNear = ({ root, quality }: QuizChord) => root === answer.root || quality === answer.quality
      // Both halves keep their shuffled order, and far chords are taken only if the near ones run
      // out.
      const ordered =
        difficulty === 'expert'
          ? [...others.filter(isNear), ...others.filter((other) => !isNear(other))]
          : others
      // Shuffled once more, or the answer would stand first on each card.
      return { answer, options: shuffled([answer, ...ordered.slice(0, optionCount - 1)], random) }
    })
  return { mode, difficulty, cards, index: 0, correctCount: 0, streak: 0, bestStreak: 0 }
}

/** Only the first answer to a card counts. */
export function answerFlashcard(session: FlashcardSession, selectedAnswer: QuizChord): FlashcardSession {
  const card = session.cards[session.index]
  // The stored answer doubles as the mark that this card is done.
  if (!card || session.selectedAnswer) return session
  const isCorrect = isSameQuizChord(selectedAnswer, card.answer)
  const streak = isCorrect ? session.streak + 1 : 0
  return {
    ...session,
    selectedAnswer,
    streak,
    bestStreak: Math.max(session.bestStreak, streak),
    correctCount: session.correctCount + (isCorrect ? 1 : 0),
  }
}

export function nextFlashcard(session: FlashcardSession): FlashcardSession {
  return session.selectedAnswer
    ? { ...session, index: session.index + 1, selectedAnswer: undefined }
    : session
}

/**
 * Draws values out of a copy until it is empty, so each comes exactly once. A random value of 1
 * would point behind the end and leave a hole.
 */
function shuffled<Value>(values: readonly Value[], random: Random): Value[] {
  const left = [...values]
  return values.map(() => left.splice(Math.floor(random() * left.length), 1)[0]!)
}
