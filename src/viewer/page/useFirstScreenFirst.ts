import { useEffect, useState } from 'react'
import { firstScreen } from '../model/firstScreen.ts'
import type { SongItem } from '../model/songItems.ts'
import { afterPaint } from './afterPaint.ts'

/** Several times a usual song, in pixels at scale 1. */
const slice = 12_000

/**
 * A song that opens shows what fits the window at once; the rest follows before anybody can scroll to it. A very long
 * one comes in slices, between which the window answers.
 */
export function useFirstScreenFirst(items: readonly SongItem[], scale: number): readonly SongItem[] {
  const [height, setHeight] = useState(window.innerHeight / scale)
  const shown = firstScreen(items, height)
  const isWhole = shown.length === items.length
  useEffect(() => (isWhole ? undefined : afterPaint(() => setHeight(height + slice))), [isWhole, height])
  return isWhole ? items : shown
}
