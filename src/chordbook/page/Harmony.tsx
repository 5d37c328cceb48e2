import { useSettledValue } from '../../ui/page/useSettledValue.ts'
import { RelatedChords } from './RelatedChords.tsx'
import { Substitutions } from './Substitutions.tsx'
import { useChordBook } from './useChordBook.ts'

/** What goes with the chord that shows. It comes a moment after the shapes, which the hand waits for. */
export function Harmony() {
  const chord = useSettledValue(useChordBook().drawnChord)
  return (
    <>
      <RelatedChords chord={chord} />
      <Substitutions chord={chord} />
    </>
  )
}
