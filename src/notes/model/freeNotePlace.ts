import type { StickyNoteLayout } from './stickyNote.ts'

type Words = Pick<StickyNoteLayout, 'title' | 'titleFontSize' | 'content' | 'fontSize'>
export type PlacedNote = Words & Pick<StickyNoteLayout, 'posDx' | 'posDy' | 'widthFrac' | 'heightFrac'>

/** In pixels. On a phone notes take the largest part of a song: what is free there is free on every screen. */
const phone = { width: 360, height: 620 }

const newNoteWidth = 0.3
const corner = { posDx: 0.68, posDy: 0.02 }
const gap = 0.02
const step = 0.02
/** Lower down lie the words that are sung next, and the list of notes while they are written. */
const lowestBeginning = 0.5

/**
 * Where a new note begins: in the upper right corner, or below or beside the notes that lie there. All places are
 * fractions of what is in sight.
 */
export function freeNotePlace(others: readonly PlacedNote[]): {
  readonly posDx: number
  readonly posDy: number
} {
  const taken = others.map((note) => ({ ...note, heightFrac: note.heightFrac || heightOfWords(note) }))
  const height = heightOfWords()
  const isFree = (left: number, top: number) =>
    taken.every(
      ({ posDx, posDy, widthFrac, heightFrac }) =>
        posDx >= left + newNoteWidth ||
        posDx + widthFrac <= left ||
        posDy >= top + height ||
        posDy + heightFrac <= top,
    )
  for (let left = corner.posDx; left > 0; left -= newNoteWidth + gap)
    for (let top = corner.posDy; top < lowestBeginning; top += step)
      if (isFree(left, top)) return { posDx: left, posDy: top }
  return corner
}

/** Of a note that is as high as its text. */
function heightOfWords(note?: PlacedNote): number {
  const linesOf = (text: string, size: number, width: number) =>
    text
      .split('\n')
      .reduce((lines, line) => lines + Math.max(1, Math.ceil((line.length * size * 0.55) / width)), 0)
  const heightOf = (text: string, size: number, width: number) =>
    text === '' ? 0 : linesOf(text, size, width) * size * 1.4
  if (!note) return 60 / phone.height
  const width = note.widthFrac * phone.width - 16
  const words = heightOf(note.title, note.titleFontSize, width) + heightOf(note.content, note.fontSize, width)
  return Math.max(60, words + 20) / phone.height
}
