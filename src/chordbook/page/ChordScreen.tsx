/*
 * Arranges the chord book around one current chord: headline and history buttons on top, picker
 * and shapes in the middle, tools and harmony at the side. No chord is passed down as a prop; the
 * headline, picker and shapes read it from the chord book, so a step through the history updates
 * them together.
 */
import ArrowLeft from 'lucide-react/icons/arrow-left'
import ArrowRight from 'lucide-react/icons/arrow-right'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ChordHeadline } from './ChordHeadline.tsx'
import { ChordPicker } from './ChordPicker.tsx'
import css from './ChordScreen.module.css'
import { ChordShapes } from './ChordShapes.tsx'
import { ChordTools } from './ChordTools.tsx'
import { Harmony } from './Harmony.tsx'
import { useChordBook } from './useChordBook.ts'

/** Finds a chord and shows how it is played, and which others go with it. */
export function ChordScreen() {
  const t = useMessages()
  const { canStepHistory, stepHistory } = useChordBook()
  // Each button is disabled when there is no chord to step to in its direction.
  const { back, forward } = useValue(canStepHistory)
  // ChordTools is rendered twice, as icons in the header and in full at the side, so it must not
  // rely on being the only one mounted.
  return (
    <div className={css.screen}>
      <header className={css.header}>
        <ChordHeadline />
        <div className={css.iconTools}>
          <ChordTools asIcons />
        </div>
        <div className={css.steps}>
          <IconButton
            icon={ArrowLeft}
            label={t('Previous chord')}
            disabled={!back}
            onClick={() => stepHistory(-1)}
          />
          <IconButton
            icon={ArrowRight}
            label={t('Next chord')}
            disabled={!forward}
            onClick={() => stepHistory(1)}
          />
        </div>
      </header>
      <div className={css.body}>
        <div className={css.main}>
          <ChordPicker />
          <ChordShapes />
        </div>
        <aside className={css.side}>
          <div className={css.tools}>
            <ChordTools asIcons={false} />
          </div>
          <Harmony />
        </aside>
      </div>
    </div>
  )
}
