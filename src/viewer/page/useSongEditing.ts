import type { ReadonlySignal } from '@preact/signals-core'
import { createContext, use } from 'react'
import type { SongScreen } from './createSongScreen.ts'
import { useSongScreen } from './useSongScreen.ts'

/** What a song on the screen offers to whoever wants to change its text. How that is done belongs to the editor. */
export interface SongEditing {
  /** A preview or a follower's view is another one, and nobody writes there. */
  readonly songScreen: SongScreen
  /** There is a text to write. */
  readonly isWritable: ReadonlySignal<boolean>
  readonly editorShown: ReadonlySignal<boolean>
  toggleSongEditor(): void
  /** A finger or the mouse is on the button: the editor can load already. */
  loadEditor(): void
  /** Selects a chord of the chart in the text, by the id of its segment. */
  selectChordOccurrenceInEditor(chord: string, segmentId: number): void
}

export const SongEditingContext = createContext<SongEditing | undefined>(undefined)

/** Undefined where the song can only be read. */
export function useSongEditing(): SongEditing | undefined {
  const editing = use(SongEditingContext)
  const screen = useSongScreen()
  return editing?.songScreen === screen ? editing : undefined
}
