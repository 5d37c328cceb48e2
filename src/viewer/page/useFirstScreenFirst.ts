import { useEffect, useState } from 'react'
import { firstScreen } from '../model/firstScreen.ts'
import type { SongItem } from '../model/songItems.ts'
import { afterPaint } from './afterPaint.ts'

/** A song that opens shows what fits the window at once; the rest follows before anybody can scroll to it. */
export function useFirstScreenFirst(items: readonly SongItem[], scale: number): readonly SongItem[] {
  const [isWhole, setWhole] = useState(false)
  useEffect(() => afterPaint(() => setWhole(true)), [])
  return isWhole ? items : firstScreen(items, window.innerHeight / scale)
}
