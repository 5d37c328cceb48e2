import { useRef } from 'react'
import { encodeSongStyleJson, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { drawnStyle } from '../model/drawnStyle.ts'

/** What of a style decides which elements a chart consists of; the same object until that changes. */
export function useDrawnStyle(style: SongDisplayStyle): SongDisplayStyle {
  const known = useRef<{ style: SongDisplayStyle; drawn: SongDisplayStyle; json: string }>(undefined)
  if (known.current?.style !== style) {
    const drawn = drawnStyle(style)
    const json = encodeSongStyleJson(drawn)
    known.current = { style, json, drawn: json === known.current?.json ? known.current.drawn : drawn }
  }
  return known.current.drawn
}
