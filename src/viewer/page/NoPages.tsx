import { type ReactNode, useLayoutEffect } from 'react'
import { useTheater } from './useTheater.ts'

/** Holds what is shown in place of a song: there is nothing to turn, and after it comes the next song. */
export function NoPages({ children }: { children: ReactNode }) {
  const { showPages } = useTheater()
  useLayoutEffect(() => showPages(() => false), [showPages])
  return children
}
