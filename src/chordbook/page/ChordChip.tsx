import { useValue } from '../../bridge/page/useValue.ts'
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
}

/** Leads from one chord to another. */
export function ChordChip({ root, quality, about }: Props) {
  const { chord, selectLibraryChord } = useChordBook()
  const notation = usePreference('chordNotation')
  const shown = useValue(chord)
  return (
    <Chip
      selected={shown.root === root && shown.quality === quality}
      onPress={() => selectLibraryChord({ root, quality, bass: null })}
    >
      <strong>{chordNameInNamingSystem(formatChordSymbol(root, quality), notation)}</strong>
      <span className={css.about}>{about}</span>
    </Chip>
  )
}
