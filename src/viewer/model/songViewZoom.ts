import { clamp } from '../../ui/model/clamp.ts'

/** Two fingers on the song: a preview while they move, and a new size when they leave. */
export interface SongViewZoom {
  readonly startScale: number
  readonly factor: number
}

/** For each move of the fingers: the further apart they are, the faster the song grows, so all sizes are in reach. */
export const spreadFingers = <Zoom extends SongViewZoom>(zoom: Zoom, spread: number): Zoom => ({
  ...zoom,
  factor: zoom.factor * spread ** 0.01,
})

const smallest = 0.5
const largest = 4

const zoomedScale = ({ startScale, factor }: SongViewZoom) => clamp(startScale * factor, smallest, largest)

export const songViewZoomPercent = (zoom: SongViewZoom): number => Math.round(zoomedScale(zoom) * 100)

/** Undefined when the fingers have hardly moved: nobody wants a song to change by touching it. */
export function scaleAfterZoom(zoom: SongViewZoom): number | undefined {
  const scale = zoomedScale(zoom)
  const isMeant = Math.abs(zoom.factor - 1) >= 0.01 && Math.abs(scale - zoom.startScale) >= 0.05
  return isMeant ? scale : undefined
}
