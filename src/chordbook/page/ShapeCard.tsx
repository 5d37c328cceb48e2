/*
 * Shows one fingering as a card with its diagram, its actions and a play button. Piano shapes are
 * treated apart: they show the name of their voicing where fretted ones offer ShapeActions and
 * carry the name of their frets as a label. The drawing steps are memoised and the card itself is
 * wrapped in memo, so both rely on the parent passing the same shape, look and onDrawn objects
 * while nothing has changed.
 */
import { memo, useEffect, useMemo, useRef } from 'react'
import { diagramSize, drawChordShape } from '../../chart/model/drawChordShape.ts'
import { Drawing } from '../../chart/page/Drawing.tsx'
import { type ChordFingering, fretsName } from '../../chords/model/chordFingering.ts'
import { pianoVoicingKinds } from '../../chords/model/pianoVoicings.ts'
import { PlayShapeButton } from '../../chords/page/PlayShapeButton.tsx'
import { ShapeActions } from '../../chords/page/ShapeActions.tsx'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './ShapeCard.module.css'
import type { useDiagramLook } from './useDiagramLook.ts'

type Props = {
  readonly shape: ChordFingering
  readonly chord: string
  /** By how many frets the shape lies below the chord's name. */
  readonly shapeCapo: number
  readonly scale: number
  readonly look: ReturnType<typeof useDiagramLook>
  /** It was drawn just now, and may stand far below. */
  readonly isNew: boolean
  readonly onDrawn: (id: string) => void
}

/**
 * Doubles the scale before it asks for the size, so a scale of 1.5 reaches diagramSize as 3. It is
 * exported so that code outside the card can reckon with the same size.
 */
export const shapeSize = (instrument: string, scale: number) => diagramSize(instrument, 2 * scale)

/** One way to play the chord, and what can be done with it. */
export const ShapeCard = memo(function ShapeCard(props: Props) {
  const { shape, chord, shapeCapo, scale, look, isNew, onDrawn } = props
  const t = useMessages()
  const card = useRef<HTMLLIElement>(null)
  useEffect(() => {
    // Effects run after the item is in the page, so the ref is set by now. This happens on mount
    // or when isNew turns true, and not on other renders; 'nearest' avoids scrolling if the card
    // is already in view.
    if (isNew) card.current!.scrollIntoView({ block: 'nearest' })
  }, [isNew])
  const { instrument, isUserCreated } = shape
  const { width, height } = shapeSize(instrument, scale)
  // Depends on the two numbers and not on a size object: the literal passed to drawChordShape is
  // new on every render and would defeat the memo.
  const steps = useMemo(
    () => drawChordShape(shape, chord, { width, height }, look),
    [shape, chord, width, height, look],
  )
  return (
    <li
      ref={card}
      className={css.card}
      data-own={isUserCreated || undefined}
      aria-label={instrument === 'piano' ? undefined : fretsName(shape)}
    >
      <Drawing steps={steps} width={width} height={height} />
      <div className={css.actions}>
        {instrument === 'piano' ? (
          <span className={css.voicing}>{voicingName(t, shape)}</span>
        ) : (
          <ShapeActions shape={shape} chord={chord} capo={shapeCapo} onDrawn={onDrawn} />
        )}
        <span className={css.play}>
          <PlayShapeButton shape={shape} capo={look.style.capo} />
        </span>
      </div>
    </li>
  )
})

/**
 * Meant for piano shapes, where sortOrder is an index into pianoVoicingKinds and not just a rank.
 * The non-null assertion rests on that, so a piano shape has to keep its sortOrder within the
 * list, and a new kind needs a name here.
 */
function voicingName(t: Messages, { sortOrder }: ChordFingering): string {
  const names = { root: t('Root', 'voicing'), shell: t('Shell'), drop2: t('Drop 2') }
  return names[pianoVoicingKinds[sortOrder]!]
}
