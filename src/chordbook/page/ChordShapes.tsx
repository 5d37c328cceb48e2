import KeyboardOff from 'lucide-react/icons/keyboard-off'
import Plus from 'lucide-react/icons/plus'
import type { CSSProperties } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { allShapes, filterShapes } from '../../chords/model/shapeFilter.ts'
import { ShapeFilterBar } from '../../chords/page/ShapeFilterBar.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import css from './ChordShapes.module.css'
import { ShapeCard, shapeSize } from './ShapeCard.tsx'
import { useChordBook } from './useChordBook.ts'
import { useDiagramLook } from './useDiagramLook.ts'

/** Every way to play the chord, as far as the filter lets it through. */
export function ChordShapes() {
  const t = useMessages()
  const { chordSymbol, chordTuning, chordCapo, shapeFilter, changeShapeFilter, drawShape } = useChordBook()
  const symbol = useValue(chordSymbol)
  const { instrument, id: tuningId } = useValue(chordTuning)
  const capo = useValue(chordCapo)
  const filter = useValue(shapeFilter)
  const most = usePreference('chordCount')
  const scale = usePreference('chordGridScalesByInstrument')[instrument] ?? 1
  const look = useDiagramLook(capo)
  const played = { instrument, tuningId, capo }
  const shapes = useValue(useCore().chords.shapesOfChord, symbol, played, most)
  const shown = shapes && filterShapes(shapes, filter)

  return (
    <section className={css.shapes} aria-label={t('Diagrams')}>
      {instrument !== 'piano' && (
        <ShapeFilterBar>
          <Button icon={Plus} onClick={() => void drawShape({ chord: symbol, ...played })}>
            {t('Create diagram')}
          </Button>
        </ShapeFilterBar>
      )}
      {shown && shown.length > 0 && (
        <ul
          className={css.grid}
          style={{ '--card': `${shapeSize(instrument, scale).width + 16}px` } as CSSProperties}
        >
          {shown.map((shape) => (
            <ShapeCard key={shape.id} shape={shape} chord={symbol} capo={capo} scale={scale} look={look} />
          ))}
        </ul>
      )}
      {shown?.length === 0 && (
        <EmptyStatePanel
          icon={KeyboardOff}
          title={
            shapes?.length === 0
              ? t('No shapes saved for this chord yet.')
              : t('No chord shapes match the current filters.')
          }
        >
          {shapes!.length > 0 && (
            <Button onClick={() => changeShapeFilter(allShapes)}>
              {t('Clear all chord diagram filters')}
            </Button>
          )}
        </EmptyStatePanel>
      )}
    </section>
  )
}
