import { useDeferredValue } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { RelatedChords } from './RelatedChords.tsx'
import { Substitutions } from './Substitutions.tsx'
import { useChordBook } from './useChordBook.ts'

/** What goes with the chord that shows. It may come a moment after the shapes, which the hand waits for. */
export function Harmony() {
  const chord = useDeferredValue(useValue(useChordBook().chord))
  return (
    <>
      <RelatedChords chord={chord} />
      <Substitutions chord={chord} />
    </>
  )
}
