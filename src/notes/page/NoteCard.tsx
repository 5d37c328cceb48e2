/*
 * Draws one sticky note and turns drags, taps and keys into edits. While a note is moved or
 * resized, its new place lives only in `carried`, which is laid over the stored note for display;
 * `drop` stores it and then clears it. `movedNote` and `resizedNote` turn pixels into fractions
 * and keep them within bounds. A locked note can be focused and unlocked, but not dragged or
 * edited by key. During writing, `NoteWriting` takes the place of the text, the buttons and the
 * resize corner.
 */
import Lock from 'lucide-react/icons/lock'
import LockOpen from 'lucide-react/icons/lock-open'
import MoveDiagonal2 from 'lucide-react/icons/move-diagonal-2'
import Pencil from 'lucide-react/icons/pencil'
import Trash2 from 'lucide-react/icons/trash-2'
import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { arrowSteps } from '../../ui/model/arrowSteps.ts'
import { cssColor } from '../../ui/model/color.ts'
import type { Point } from '../../ui/model/dragGesture.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { asHighAsText, movedNote, type NoteArea, resizedNote } from '../model/notePlace.ts'
import type { StickyNote, StickyNoteEdits } from '../model/stickyNote.ts'
import css from './NoteCard.module.css'
import { NoteText } from './NoteText.tsx'
import { NoteWriting } from './NoteWriting.tsx'
import { useNoteDrag } from './useNoteDrag.ts'
import { useNotes } from './useNotes.ts'

type Props = { note: StickyNote; visibleHeight: number }

/** In pixels, for a press on an arrow key. */
const keyStep = 16

/** A note that can be moved, resized and written on. What can be done with it shows once it has been touched. */
export function NoteCard({ note, visibleHeight }: Props) {
  const t = useMessages()
  const { changeNote, deleteNote, newNoteId } = useNotes()
  const card = useRef<HTMLDivElement>(null)
  // Where the hand has carried it; stored when the hand lets go.
  const [carried, setCarried] = useState<StickyNoteEdits>()
  const [isWriting, setWriting] = useState(false)
  const { posDx, posDy, widthFrac, heightFrac, locked, paperColor } = { ...note, ...carried }

  const isNew = useValue(newNoteId) === note.id
  useEffect(() => {
    if (!isNew) return
    // Cleared at once, so that the card does not open for writing again when it is mounted later.
    newNoteId.value = undefined
    setWriting(true)
  }, [isNew, newNoteId])

  const area = (): NoteArea => {
    // The parent is what `left`, `top` and `width` are percentages of. It is measured on each
    // call, since its size can change.
    const { offsetWidth, offsetHeight } = card.current!.parentElement!
    return { width: offsetWidth, height: offsetHeight, visibleHeight }
  }
  // Its buttons stand above it, unless the song's edge is near: a song that scrolls brings it there too.
  const [isHigh, setHigh] = useState(false)
  // Runs on focus and on drop, so the buttons do not switch sides while the note is carried.
  const findEdge = () => {
    const note = card.current!.getBoundingClientRect()
    setHigh(note.top - card.current!.closest('[data-song-pane]')!.getBoundingClientRect().top < 60)
  }
  const drop = async (edits: StickyNoteEdits | undefined) => {
    findEdge()
    // Waits for the change before `carried` is cleared; otherwise the note could jump back to its
    // old place for a moment.
    if (edits) await changeNote(note, edits, { onTop: true })
    setCarried(undefined)
  }
  // `by` is added to the stored note, not to `carried`, so it has to be the whole way since the
  // drag began.
  const move = useNoteDrag({
    carry: (by) => setCarried(movedNote(note, area(), by)),
    drop: (by) => drop(movedNote(note, area(), by)),
    cancel: () => setCarried(undefined),
    // The first touch takes hold of the note, the next one writes on it.
    tap: (wasHeld) => (wasHeld ? setWriting(true) : card.current!.focus()),
    holder: card,
  })
  // A note that is as high as its text has a height of its own from now on.
  const heldHeight = useRef(0)
  const resized = (by: Point) => {
    // Taken only at the first step, while the card still has the height of its text. A card 120
    // pixels high with 800 visible starts at 0.15. Later steps find `carried` set and keep that
    // start, as the card's own height has changed by then.
    if (!carried) heldHeight.current = note.heightFrac || card.current!.offsetHeight / visibleHeight
    return resizedNote({ ...note, heightFrac: heldHeight.current }, area(), by)
  }
  const resize = useNoteDrag({
    carry: (by) => setCarried(resized(by)),
    drop: (by) => drop(resized(by)),
    cancel: () => setCarried(undefined),
    holder: card,
  })

  const pressKey = (event: KeyboardEvent) => {
    // Keys pressed in the buttons or the text field bubble up to the card and must not move or
    // delete it. Combinations with Ctrl, Meta or Alt are left alone too.
    if (event.target !== event.currentTarget || event.ctrlKey || event.metaKey || event.altKey) return
    const step = arrowSteps[event.key]
    // Stands before the check for `locked`, so a locked note can be left as well. The blur also
    // stores what is still carried.
    if (event.key === 'Escape') card.current!.blur()
    else if (locked) return
    else if (event.key === 'Enter') setWriting(true)
    else if (event.key === 'Delete') void deleteNote(note)
    else if (step) {
      const by = { x: step[0] * keyStep, y: step[1] * keyStep }
      // Unlike a drag, each press goes on from `carried`, so the steps of a held key add up: three
      // presses make 48 pixels. Releasing the arrow key stores the sum once.
      const place = { ...note, ...carried }
      // Zero stands for "as high as its text", so resizing takes the measured height instead.
      // Moving leaves the height as it is.
      const height = place.heightFrac || card.current!.offsetHeight / visibleHeight
      setCarried({
        ...carried,
        ...(event.shiftKey
          ? resizedNote({ ...place, heightFrac: height }, area(), by)
          : movedNote(place, area(), by)),
      })
    } else return
    // Reached only for keys that were handled here; it keeps the arrows from scrolling the song as
    // well.
    event.preventDefault()
  }

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset is no card
    <div
      ref={card}
      role="group"
      aria-label={note.title || note.content || t('Sticky note')}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys move it
      tabIndex={0}
      data-own-touch=""
      data-locked={locked || undefined}
      data-high={isHigh || undefined}
      data-fitted={heightFrac === asHighAsText || undefined}
      data-right={posDx > 0.5 || undefined}
      className={css.note}
      style={{
        left: `${posDx * 100}%`,
        top: `${posDy * 100}%`,
        width: `${widthFrac * 100}%`,
        height: heightFrac === asHighAsText ? undefined : `calc(${heightFrac} * var(--visible-height))`,
        backgroundColor: cssColor(paperColor),
      }}
      onFocus={findEdge}
      onKeyDown={pressKey}
      onKeyUp={({ key }) => arrowSteps[key] && carried && void drop(carried)}
      onBlur={() => carried && void drop(carried)}
    >
      {isWriting ? (
        <NoteWriting note={note} onDone={() => setWriting(false)} />
      ) : (
        <div className={css.text} {...(!locked && move)}>
          <NoteText note={note} />
        </div>
      )}
      {!isWriting && <NoteButtons note={note} />}
      {!locked && !isWriting && (
        <span className={css.corner} data-tooltip={t('Resize')} {...resize}>
          <MoveDiagonal2 />
        </span>
      )}
    </div>
  )
}

/**
 * A locked note keeps only the lock button, so that it can be opened again. Locking passes no
 * `onTop`, so the note stays where it lies among the others.
 */
function NoteButtons({ note }: { note: StickyNote }) {
  const t = useMessages()
  const { changeNote, deleteNote, openStickyNoteEditor } = useNotes()
  const { locked } = note
  return (
    <div className={css.buttons}>
      {!locked && (
        <IconButton icon={Pencil} label={t('Edit sticky note')} onClick={() => openStickyNoteEditor(note)} />
      )}
      <IconButton
        icon={locked ? Lock : LockOpen}
        label={locked ? t('Unlock') : t('Lock')}
        onClick={() => changeNote(note, { locked: !locked })}
      />
      {!locked && <IconButton icon={Trash2} label={t('Delete note')} onClick={() => deleteNote(note)} />}
    </div>
  )
}
