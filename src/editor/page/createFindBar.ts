/*
 * Holds the state of the find bar and carries out its searches on the open song's text. A match is
 * shown by selecting it through writing.change, and that selection in turn tells whether there is
 * a match to replace. Two flags outside the signal steer where a search begins and what Enter does
 * after a replacement; the methods that alter the search reset them as needed.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { hasSelection, selectedText } from '../model/editorValue.ts'
import {
  isMatchSelected,
  nextMatch,
  replaceAllMatches,
  replaceSelectedMatch,
  type TextSearch,
} from '../model/textSearch.ts'
import type { SongWriting } from './createSongWriting.ts'

type Needs = Pick<PageNeeds, 'messages' | 'snackBars'> & {
  readonly writing: Pick<SongWriting, 'edit' | 'change'>
}

interface FindBar extends TextSearch {
  readonly isOpen: boolean
  readonly replaceRowVisible: boolean
  /** Moves when the field shall take the focus. */
  readonly opened: number
}

/** Finds and replaces in the text of the open song. */
export function createFindBar({ messages, snackBars, writing }: Needs) {
  const bar = signal<FindBar>({
    query: '',
    replacement: '',
    matchCase: false,
    isOpen: false,
    replaceRowVisible: false,
    opened: 0,
  })
  // A new search begins at the start of the song, wherever the caret is.
  let startsOver = true
  // Whoever has just replaced a match sees the next one before it is replaced too.
  let replaceArmed = false

  const find = (direction: 'forward' | 'backward', { isTold = true } = {}): void => {
    const value = writing.edit.peek()?.value
    // Without an open edit or with an empty query nothing happens, not even a message.
    if (!value || !bar.peek().query) return
    const match = nextMatch(bar.peek(), value, direction, startsOver)
    if (match) {
      // Cleared only by a hit: after a failed search the next one still begins at the start.
      startsOver = false
      // The text stays the same and only the selection moves, hence 'typed' and not 'edited'.
      writing.change('typed', { text: value.text, anchor: match.from, head: match.to })
    } else if (isTold) {
      const message = messages.peek()('No match found.')
      snackBars.showAppSnackBar({ area: 'editor', message, replace: true })
    }
  }

  const replaceCurrentMatch = (): void => {
    const value = writing.edit.peek()?.value
    if (!value) return
    // If no match is selected yet, the first call replaces nothing and only selects one.
    const isSelected = isMatchSelected(bar.peek(), value)
    if (isSelected) writing.change('edited', replaceSelectedMatch(bar.peek(), value))
    // Reads the edit again, since value still holds the text from before the replacement. Having
    // replaced the last match is no failure, so nothing is told.
    find('forward', { isTold: false })
    replaceArmed = isSelected
  }

  return {
    findBar: bar as ReadonlySignal<FindBar>,

    openFindBar: (replaceRowVisible: boolean): void => {
      const value = writing.edit.peek()?.value
      // A selection becomes the query; without one the last query is offered again.
      const query = value && hasSelection(value) ? selectedText(value) : bar.peek().query
      startsOver = true
      replaceArmed = false
      // Counts up even if the bar is already open, from 1 to 2 for instance, so that the field
      // takes the focus again.
      bar.value = { ...bar.peek(), query, replaceRowVisible, isOpen: true, opened: bar.peek().opened + 1 }
    },
    closeFindBar: (): void => {
      // Query, replacement and switches are kept for the next opening.
      bar.value = { ...bar.peek(), isOpen: false }
    },
    changeSearch: (change: Partial<Pick<FindBar, keyof TextSearch | 'replaceRowVisible'>>): void => {
      // False counts as a change too, so turning the switch off also starts over. A new query
      // alone leaves the flag as it is.
      if (change.matchCase !== undefined) startsOver = true
      replaceArmed = false
      bar.value = { ...bar.peek(), ...change }
    },

    findNextMatch: (): void => {
      replaceArmed = false
      find('forward')
    },
    findPreviousMatch: (): void => {
      replaceArmed = false
      find('backward')
    },
    replaceCurrentMatch,
    /** For Enter in the field of the replacement. */
    replaceOrAdvance: (): void => {
      if (replaceArmed) find('forward', { isTold: false })
      else return void replaceCurrentMatch()
      replaceArmed = false
    },
    replaceAll: (): void => {
      const value = writing.edit.peek()?.value
      if (!value) return
      // Written as a single change, however many matches there are.
      writing.change('edited', replaceAllMatches(bar.peek(), value))
      startsOver = true
      replaceArmed = false
    },
  }
}
