import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { formatChordSymbol } from '../../chords/model/chordSymbols.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import css from './ChordChip.module.css'
import { useChordBook } from './useChordBook.ts'

type Props = {
  readonly root: string
  readonly quality: string
  /** What the chord is in its key, or why it fits. */
  readonly about: string
  /** It is the chord that shows. */
  readonly isShown: boolean
}

/** Leads from one chord to another. */
export function ChordChip({ root, quality, about, isShown }: Props) {
  const { selectLibraryChord } = useChordBook()
  const notation = usePreference('chordNotation')
  return (
    <Chip selected={isShown} onPress={() => selectLibraryChord({ root, quality, bass: null })}>
      <strong>{chordNameInNamingSystem(formatChordSymbol(root, quality), notation)}</strong>{' '}
      <span className={css.about}>{about}</span>
    </Chip>
  )
}
