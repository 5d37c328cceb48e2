import { useEffect, useState } from 'react'
import { afterPaint } from '../../ui/page/afterPaint.ts'

const first = 12

/** A chord that was just picked shows its best shapes at once; the others follow before anybody looks at them. */
export function useFirstShapesFirst<Shape>(shapes: readonly Shape[], chord: string): readonly Shape[] {
  const [wholeChord, setWholeChord] = useState<string>()
  const isWhole = wholeChord === chord || shapes.length <= first
  useEffect(() => (isWhole ? undefined : afterPaint(() => setWholeChord(chord))), [isWhole, chord])
  return isWhole ? shapes : shapes.slice(0, first)
}
