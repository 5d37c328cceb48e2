/*
 * Shows the fingerings found for the current chord as a grid of cards, with the filter bar and the
 * capo line above. The shapes come from the chord book, pass the filter, are cut to the preferred
 * number and then go through useFirstShapesFirst before they are drawn. The id of a newly made
 * diagram is kept here so that its card can be marked.
 */
import KeyboardOff from 'lucide-react/icons/keyboard-off'
import Plus from 'lucide-react/icons/plus'
import { type CSSProperties, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { filterFingerings } from '../../chords/model/chordShapeFilter.ts'
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import { ShapeFilterBar } from '../../chords/page/ShapeFilterBar.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import css from './ChordShapes.module.css'
import { ShapeCard, shapeSize } from './ShapeCard.tsx'
import { useChordBook } from './useChordBook.ts'
import { useDiagramLook } from './useDiagramLook.ts'
import { useFirstShapesFirst } from './useFirstShapesFirst.ts'

/** Every way to play the chord, as far as the filter lets it through. */
export function ChordShapes() {
  const t = useMessages()
  const { chordShapes, chordShapeFilter, showAllShapes, openChordEditor } = useChordBook()
  const found = useValue(chordShapes)
  const filter = useValue(chordShapeFilter)
  const count = usePreference('chordCount')
  const scales = usePreference('chordGridScalesByInstrument')
  const look = useDiagramLook(found?.capo)
  // The index counts what the filter let through. With a count of 3, the first three show, and a
  // shape made by the musician shows even at index 7.
  const shown = filterFingerings(found?.shapes ?? [], filter).filter(
    (shape, index) => index < count || shape.isUserCreated,
  )
  // The text names the list by chord, tuning and capo, so a change to one of them counts as a new
  // list.
  const drawn = useFirstShapesFirst(shown, [found?.chord, found?.tuningId, found?.capo].join(' '))
  const namesAreShapes = usePreference('capoChartsUseWrittenShape')
  // Set both by the create button and by a card, so one card at most is marked as new.
  const [newId, setNewId] = useState<string>()
  // Stands below all hooks, which must run in the same order whether or not shapes are there yet.
  if (!found) return <section className={css.shapes} />

  const { chord, shapes, instrument, tuningId, capo } = found
  // With capo 3, shapes are made for capo 3, or for 0 when the name itself is the shape.
  const shapeCapo = namesAreShapes ? 0 : capo
  const scale = scales[instrument] ?? 1
  return (
    <section className={css.shapes} aria-label={t('Diagrams')}>
      {instrument !== 'piano' && (
        <ShapeFilterBar>
          <Button
            icon={Plus}
            onClick={async () =>
              setNewId(await openChordEditor({ chord, instrument, tuningId, capo: shapeCapo }))
            }
          >
            {t('Create diagram')}
          </Button>
        </ShapeFilterBar>
      )}
      {capo > 0 && instrument !== 'piano' && (
        <p className={css.capo}>
          <CapoLine capo={capo} name={chord} />
        </p>
      )}
      {shown.length > 0 && (
        <ul
          className={css.grid}
          style={{ '--card': `${shapeSize(instrument, scale).width + 16}px` } as CSSProperties}
        >
          {drawn.map((shape) => (
            <ShapeCard
              key={shape.id}
              shape={shape}
              chord={chord}
              shapeCapo={shapeCapo}
              scale={scale}
              look={look}
              isNew={shape.id === newId}
              onDrawn={setNewId}
            />
          ))}
        </ul>
      )}
      {shown.length === 0 && (
        <EmptyStatePanel
          icon={KeyboardOff}
          title={
            shapes.length === 0
              ? t('No shapes saved for this chord yet.')
              : t('No chord shapes match the current filters.')
          }
        >
          {shapes.length > 0 && (
            <Button onClick={showAllShapes}>{t('Clear all chord diagram filters')}</Button>
          )}
        </EmptyStatePanel>
      )}
    </section>
  )
}
