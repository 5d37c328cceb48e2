import { useEffect, useMemo, useState } from 'react'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import { firstScreen } from '../model/firstScreen.ts'
import type { SongItem } from '../model/songItems.ts'

/** Several times a usual song, in pixels. */
const slice = 12_000

/**
 * A song that opens shows what fits the window at once; the rest follows before anybody can scroll to it. A very long
 * one comes in slices, between which the window answers.
 */
export function useFirstScreenFirst(
  items: readonly SongItem[],
  style: SongDisplayStyle,
): readonly SongItem[] {
  const [height, setHeight] = useState(window.innerHeight)
  // By the look that it has now, a song that is whole could lose lines when another look makes them higher.
  const [firstStyle] = useState(style)
  const shown = useMemo(() => firstScreen(items, firstStyle, height), [items, firstStyle, height])
  // Also a short song gets more room: it can grow under the hand of its writer.
  const hasRoom = shown === items && height >= slice
  useEffect(() => (hasRoom ? undefined : afterPaint(() => setHeight(height + slice))), [hasRoom, height])
  return shown
}
