import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { Actions } from '../../ui/page/notices.ts'

interface LibrarySetlistActions {
  /** Asks for the setlist. Returns whether the songs are in one. */
  addToSomeSetlist(songIds: readonly string[]): boolean
}

/** The key, or how far the song stands above its text where that names none. */
export interface KeyInSetlist {
  readonly key: string
  readonly steps: number
}

/** What the list of songs has to do with setlists. */
interface LibrarySetlists extends Actions<LibrarySetlistActions> {
  /** Those that the list can show, each in its order. */
  readonly filterChoices: ReadonlySignal<readonly { readonly id: string; readonly title: string }[]>
  /** By song, as long as a setlist is played: how it is played there. */
  readonly keysInSetlist: ReadonlySignal<ReadonlyMap<string, KeyInSetlist>>
  /** A setlist that is chosen for the list is played from there. */
  filterBySetlist(id: string | null): void
}

export const [LibrarySetlistsContext, useLibrarySetlists] =
  createPart<LibrarySetlists>('setlists for the library')
