import Copy from 'lucide-react/icons/copy'
import Pencil from 'lucide-react/icons/pencil'
import Star from 'lucide-react/icons/star'
import Trash2 from 'lucide-react/icons/trash-2'
import { memo, useMemo } from 'react'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { chordTuningById } from '../../chords/model/chordTunings.ts'
import { fingeringNotes } from '../../chords/model/fingeringNotes.ts'
import { pianoVoicingKinds } from '../../chords/model/pianoVoicings.ts'
import { PlayNotesButton } from '../../chords/page/PlayNotesButton.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { diagramSize, drawChordShape } from '../../viewer/model/drawChordShape.ts'
import { Drawing } from '../../viewer/page/Drawing.tsx'
import css from './ShapeCard.module.css'
import { useChordBook } from './useChordBook.ts'
import type { useDiagramLook } from './useDiagramLook.ts'

type Props = {
  readonly shape: ChordFingering
  readonly chord: string
  readonly capo: number
  readonly scale: number
  readonly look: ReturnType<typeof useDiagramLook>
}

export const shapeSize = (instrument: string, scale: number) => diagramSize(instrument, 2 * scale)

/** One way to play the chord, and what can be done with it. */
export const ShapeCard = memo(function ShapeCard({ shape, chord, capo, scale, look }: Props) {
  const t = useMessages()
  const { drawShape, deleteShape, setFingeringFavorite } = useChordBook()
  const { id, instrument, isFavorite, isUserCreated, tuningId } = shape
  const isPiano = instrument === 'piano'
  const { width, height } = shapeSize(instrument, scale)
  const steps = useMemo(
    () => drawChordShape(shape, chord, { width, height }, look),
    [shape, chord, width, height, look],
  )
  const copy = (isChange: boolean) => () =>
    void drawShape({ chord, instrument, tuningId, capo, source: shape, isChange })
  const notes = fingeringNotes(shape, chordTuningById(tuningId, look.customTunings), capo)

  return (
    <li className={css.card} data-own={isUserCreated || undefined}>
      <Drawing steps={steps} width={width} height={height} />
      <div className={css.actions}>
        {isPiano ? (
          <span className={css.voicing}>{voicingName(t, shape)}</span>
        ) : (
          <>
            <span className={css.favorite} data-on={isFavorite || undefined}>
              <IconButton
                icon={Star}
                label={isFavorite ? t('Remove favourite') : t('Add to favourites')}
                onClick={() => void setFingeringFavorite(id, !isFavorite)}
              />
            </span>
            <IconButton icon={Copy} label={t('Duplicate diagram')} onClick={copy(false)} />
            {isUserCreated && (
              <>
                <IconButton icon={Pencil} label={t('Edit diagram')} onClick={copy(true)} />
                <IconButton
                  icon={Trash2}
                  label={t('Delete custom diagram')}
                  onClick={() => void deleteShape(shape)}
                />
              </>
            )}
          </>
        )}
        <PlayNotesButton label={t('Play this voicing')} notes={notes} />
      </div>
    </li>
  )
})

function voicingName(t: ReturnType<typeof useMessages>, { sortOrder }: ChordFingering): string {
  const names = { root: t('Root', 'voicing'), shell: t('Shell'), drop2: t('Drop 2') }
  return names[pianoVoicingKinds[sortOrder]!]
}
