import { useEffect, useState } from 'react'
import { firstScreen } from '../model/firstScreen.ts'
import type { SongItem } from '../model/songItems.ts'
import { afterPaint } from './afterPaint.ts'

/** A song that opens shows what fits the window at once; the rest follows before anybody can scroll to it. */
export function useFirstScreenFirst(items: readonly SongItem[], songId: string, scale: number) {
  const [wholeSong, setWholeSong] = useState<string>()
  const isWhole = wholeSong === songId
  useEffect(() => (isWhole ? undefined : afterPaint(() => setWholeSong(songId))), [isWhole, songId])
  return isWhole ? items : firstScreen(items, window.innerHeight / scale)
}
