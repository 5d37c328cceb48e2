import { clamp } from '../../ui/model/clamp.ts'

/** Where the tuner floats over the app, in pixels. */
export interface TunerPlace {
  /** Below 0 it stands in the middle. */
  readonly left: number
  readonly top: number
  readonly width: number
  readonly height: number
}

export interface Space {
  readonly width: number
  readonly height: number
}

export const firstTunerPlace: TunerPlace = { left: -1, top: -1, width: 460, height: 520 }

const smallest: Space = { width: 260, height: 170 }

/** In a window that is smaller still, it takes all there is. */
const sizeWithin = (size: Space, room: Space): Space => ({
  width: clamp(size.width, Math.min(smallest.width, room.width), room.width),
  height: clamp(size.height, Math.min(smallest.height, room.height), room.height),
})

/** What was kept may come from a larger screen. */
export function fitTuner(place: TunerPlace, space: Space): TunerPlace {
  const { width, height } = sizeWithin(place, space)
  const along = (start: number, room: number) => clamp(start < 0 ? room / 2 : start, 0, room)
  return {
    left: along(place.left, space.width - width),
    top: along(place.top, space.height - height),
    width,
    height,
  }
}

export function moveTuner(place: TunerPlace, x: number, y: number, space: Space): TunerPlace {
  const left = clamp(place.left + x, 0, space.width - place.width)
  return { ...place, left, top: clamp(place.top + y, 0, space.height - place.height) }
}

export function resizeTuner(place: TunerPlace, x: number, y: number, space: Space): TunerPlace {
  const size = { width: place.width + x, height: place.height + y }
  const room = { width: space.width - place.left, height: space.height - place.top }
  return { ...place, ...sizeWithin(size, room) }
}
