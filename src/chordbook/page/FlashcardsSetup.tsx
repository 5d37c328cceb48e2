/*
 * Asks for the difficulty and the practice mode before a quiz. The difficulty belongs to the
 * parent and is only shown and reported here, while pressing a mode starts the quiz at once. So
 * the difficulty stands first, and there is no separate start button.
 */
import Grid3x3 from 'lucide-react/icons/grid-3x3'
import TypeIcon from 'lucide-react/icons/type'
import Volume2 from 'lucide-react/icons/volume-2'
import { WithChordSound } from '../../chords/page/WithChordSound.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import type { QuizDifficulty, QuizMode } from '../model/flashcards.ts'
import css from './Flashcards.module.css'

type Props = {
  readonly difficulty: QuizDifficulty
  onDifficultyChange(difficulty: QuizDifficulty): void
  /**
   * Carries the mode alone; the parent adds the difficulty it already holds.
   */
  onStart(mode: QuizMode): void
}

/** What shall be asked, and how. */
export function FlashcardsSetup({ difficulty, onDifficultyChange, onStart }: Props) {
  const t = useMessages()
  // Keyed by the stored values, not by the labels: 'intermediate' is shown as "Advanced". A
  // difficulty added to the type needs a text here and an option below.
  const about = {
    beginner: t('Basic open major & minor chords'),
    intermediate: t('Adds 7th chords and more keys'),
    expert: t('All keys, extended & altered chords'),
  }
  // The row for hearing is handed to WithChordSound as a function, so it is built only when that
  // component calls it. The other two modes need no sound and stand outside.
  return (
    <>
      <h3 className={css.title}>{t('Choose a difficulty')}</h3>
      <SegmentedChoice
        label={t('Choose a difficulty')}
        options={[
          { value: 'beginner' as const, label: t('Beginner') },
          { value: 'intermediate' as const, label: t('Advanced', 'flashcards') },
          { value: 'expert' as const, label: t('Expert') },
        ]}
        value={difficulty}
        onChange={onDifficultyChange}
      />
      <p className={css.note}>{about[difficulty]}</p>
      <h3 className={css.title}>{t('Choose a practice mode')}</h3>
      <div>
        <ListRow
          icon={Grid3x3}
          title={t('Shape → Name')}
          detail={t('See a shape, name the chord')}
          onPress={() => onStart('shapeToName')}
        />
        <ListRow
          icon={TypeIcon}
          title={t('Name → Shape')}
          detail={t('See a name, pick the shape')}
          onPress={() => onStart('nameToShape')}
        />
        <WithChordSound>
          {() => (
            <ListRow
              icon={Volume2}
              title={t('Hear → Name')}
              detail={t('Hear a chord, name it')}
              onPress={() => onStart('hearToName')}
            />
          )}
        </WithChordSound>
      </div>
    </>
  )
}
