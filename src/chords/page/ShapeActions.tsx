/*
 * Draws the buttons that belong to one chord shape and passes their work to the shared shape
 * tools. Starring and deleting go straight there; copying and editing both open the chord editor
 * and differ only in one flag. Nothing is kept here: the star follows the shape that is passed in.
 */
import Copy from 'lucide-react/icons/copy'
import Pencil from 'lucide-react/icons/pencil'
import Star from 'lucide-react/icons/star'
import Trash2 from 'lucide-react/icons/trash-2'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import type { ChordFingering } from '../model/chordFingering.ts'
import css from './ShapeActions.module.css'
import { useShapeTools } from './useShapeTools.ts'

type Props = {
  readonly shape: ChordFingering
  /** As the song writes it. */
  readonly chord: string
  /**
   * Only handed on to the chord editor.
   */
  readonly capo: number
  /** Hears the id of a shape that was drawn after this one. */
  readonly onDrawn?: (id: string) => void
}

/** Stars a shape, and lets the musician make her own of it. Only her own can be changed. */
export function ShapeActions({ shape, chord, capo, onDrawn }: Props) {
  const t = useMessages()
  const { openChordEditor, deleteCustomFingering, setFingeringFavorite } = useShapeTools()
  // Two separate conditions decide about the buttons below: copying depends on the instrument and
  // is left out for the piano, while editing and deleting depend on isUserCreated.
  const { id, instrument, tuningId, isFavorite, isUserCreated } = shape
  // Returns the click handler rather than running it, so draw(false) and draw(true) can be given
  // to onClick directly. False takes the shape as the start of a new one; true changes the shape
  // itself.
  const draw = (isChange: boolean) => async () => {
    const drawn = await openChordEditor({ chord, instrument, tuningId, capo, source: shape, isChange })
    // The editor returns undefined when it is left without saving, and then onDrawn stays silent.
    // After a saved change it is called as well, not only after a copy.
    if (drawn) onDrawn?.(drawn)
  }
  return (
    <div className={css.actions}>
      <span className={css.favorite} data-on={isFavorite || undefined}>
        <IconButton
          icon={Star}
          label={isFavorite ? t('Remove favourite') : t('Add to favourites')}
          onClick={() => void setFingeringFavorite(id, !isFavorite)}
        />
      </span>
      {instrument !== 'piano' && (
        <IconButton icon={Copy} label={t('Duplicate diagram')} onClick={draw(false)} />
      )}
      {isUserCreated && (
        <>
          <IconButton icon={Pencil} label={t('Edit diagram')} onClick={draw(true)} />
          <IconButton
            icon={Trash2}
            label={t('Delete custom diagram')}
            onClick={() => void deleteCustomFingering(shape)}
          />
        </>
      )}
    </div>
  )
}
