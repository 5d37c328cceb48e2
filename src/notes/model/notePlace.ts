import { clamp } from '../../ui/model/clamp.ts'
import type { Point } from '../../ui/model/dragGesture.ts'
import type { StickyNoteLayout } from './stickyNote.ts'

type Place = Pick<StickyNoteLayout, 'posDx' | 'posDy' | 'widthFrac' | 'heightFrac'>

/** The height of a note that has no other one. Wherever that is not known, it is the smallest note. */
export const asHighAsText = 0

/** In pixels: with less, a note cannot be read or taken hold of. */
const smallestNote = { width: 80, height: 60 }

/** In pixels. Pinned to the song, a note lies in the whole of it, but is as large as what is visible allows. */
export interface NoteArea {
  readonly width: number
  readonly height: number
  readonly visibleHeight: number
}

/** Keeps enough of the note in the area to take hold of it again. */
export function movedNote(place: Place, area: NoteArea, by: Point) {
  const rightmost = Math.max(0, 1 - smallestNote.width / 2 / area.width)
  const lowest = Math.max(0, 1 - smallestNote.height / 2 / area.height)
  return {
    posDx: clamp(place.posDx + by.x / area.width, 0, rightmost),
    posDy: clamp(place.posDy + by.y / area.height, 0, lowest),
  }
}

export function resizedNote(place: Place, area: NoteArea, by: Point) {
  const narrowest = Math.min(1, smallestNote.width / area.width)
  const lowest = Math.min(1, smallestNote.height / area.visibleHeight)
  return {
    widthFrac: clamp(place.widthFrac + by.x / area.width, narrowest, Math.max(narrowest, 1 - place.posDx)),
    heightFrac: clamp(place.heightFrac + by.y / area.visibleHeight, lowest, 1),
  }
}

/** A copy lies a little beside its source, so that both can be seen. */
export const besideNote = ({ posDx, posDy, widthFrac, heightFrac }: Place) => ({
  posDx: clamp(posDx + 0.03, 0, Math.max(0, 1 - widthFrac)),
  posDy: clamp(posDy + 0.03, 0, Math.max(0, 1 - (heightFrac || 0.1))),
})
