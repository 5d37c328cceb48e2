import GraduationCap from 'lucide-react/icons/graduation-cap'
import ListMusic from 'lucide-react/icons/list-music'
import Search from 'lucide-react/icons/search'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import css from './ChordTools.module.css'
import { useChordBook } from './useChordBook.ts'

/** What else can be done with chords; each opens a dialog. */
export function ChordTools() {
  const t = useMessages()
  const { findChord, buildProgression, practiseChords } = useChordBook()
  const hasProgressions = usePreference('progressionBuilderFeatureEnabled')
  const hasFlashcards = usePreference('flashcardsFeatureEnabled')
  return (
    <div className={css.tools}>
      <Button icon={Search} onClick={() => void findChord()}>
        {t('Find chord')}
      </Button>
      {hasProgressions && (
        <Button icon={ListMusic} onClick={() => void buildProgression()}>
          {t('Progression builder')}
        </Button>
      )}
      {hasFlashcards && (
        <Button icon={GraduationCap} onClick={() => void practiseChords()}>
          {t('Flashcards')}
        </Button>
      )}
    </div>
  )
}
