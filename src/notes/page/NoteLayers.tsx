import { type CSSProperties, memo, type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { followSize } from '../../ui/page/followSize.ts'
import type { StickyNote } from '../model/stickyNote.ts'
import { NoteCard } from './NoteCard.tsx'
import css from './NoteLayers.module.css'
import { NotesPanel } from './NotesPanel.tsx'
import { useNotes } from './useNotes.ts'

/** The notes that are pinned to a place in the song. */
export const NotesOnSong = memo(function NotesOnSong() {
  const notes = useValue(useNotes().shownNotes)
  const isPinnedToSong = usePreference('stickyNotePinMode') === 'songSheet'
  const ofSong = isPinnedToSong ? notes.filter(({ owner }) => owner.kind === 'song') : []
  return ofSong.length > 0 && <NoteLayer notes={ofSong} />
})

/** Those that stay where they are on the screen, and the list of all. */
export const NotesOverSong = memo(function NotesOverSong() {
  const { shownNotes, isArranging } = useNotes()
  const notes = useValue(shownNotes)
  const isPinnedToSong = usePreference('stickyNotePinMode') === 'songSheet'
  const ofScreen = isPinnedToSong ? notes.filter(({ owner }) => owner.kind === 'setlist') : notes
  return (
    <>
      {ofScreen.length > 0 && <NoteLayer notes={ofScreen} />}
      {useValue(isArranging) && <NotesPanel />}
    </>
  )
})

function NoteLayer({ notes }: { notes: readonly StickyNote[] }) {
  const layer = useRef<HTMLDivElement>(null)
  const visibleHeight = useVisibleHeight(layer)
  return (
    <div
      ref={layer}
      className={css.layer}
      style={{ '--visible-height': `${visibleHeight}px` } as CSSProperties}
    >
      {visibleHeight > 0 &&
        notes.map((note) => (
          <NoteCard key={`${note.owner.kind}-${note.id}`} note={note} visibleHeight={visibleHeight} />
        ))}
    </div>
  )
}

/** A note is as high as the visible part of the song allows, wherever in the song it lies. */
function useVisibleHeight(layer: RefObject<HTMLElement | null>): number {
  const [height, setHeight] = useState(0)
  useLayoutEffect(() => {
    const pane = layer.current!.closest<HTMLElement>('[data-song-pane]')!
    return followSize(pane, () => setHeight(pane.clientHeight))
  }, [layer])
  return height
}
