/*
 * Keeps the layout of one setlist's book for the page and sends changes to the core. The stored
 * text is mirrored, parsed and shown through an optimistic value. Each change edits the layout
 * shown at that moment, then goes to the core as encoded text; both setting actions pass through
 * changeBook and so share its checks.
 */
import { computed, signal } from '@preact/signals-core'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  type BookLayoutPrefs,
  encodeBookLayoutPrefs,
  parseBookLayoutPrefs,
  sameBookLayoutPrefs,
  setBookPrintOptions,
} from '../model/bookLayoutPrefs.ts'
import { copyPrintExportOptions, type PrintOptionChanges } from '../model/printExportOptions.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'asActions'>

export type Book = ReturnType<typeof createBook>

/** A setlist that is being made into a book. */
export function createBook({ core, messages, snackBars, asActions }: Needs, setlistId: string) {
  const stored = mirrorOf(core.print.setlistBookLayout, setlistId)
  // Text that has not arrived stays undefined instead of being parsed, so no edit can start from a
  // layout that is not known yet.
  const shown = createOptimistic(
    computed(() => (stored.value === undefined ? undefined : parseBookLayoutPrefs(stored.value))),
    (_, next: BookLayoutPrefs): BookLayoutPrefs | undefined => next,
  )
  const changeBook = async (edit: (layout: BookLayoutPrefs) => BookLayoutPrefs): Promise<void> => {
    const current = shown.value.peek()
    // Before the layout has arrived this is undefined, and the edit is dropped without a write.
    const next = current && edit(current)
    // An edit that leaves the layout as it was costs no write.
    if (!next || sameBookLayoutPrefs(current, next)) return
    await shown.change(next, () => core.print.setBookLayout(setlistId, encodeBookLayoutPrefs(next)))
  }
  return {
    /** Undefined until it has arrived. */
    layout: shown.value,
    encodedLayout: computed(() => shown.value.value && encodeBookLayoutPrefs(shown.value.value)),
    /** The song that was picked last, by the id of its entry. */
    pickedEntryId: signal<string | undefined>(undefined),

    ...asActions({
      changeBook,

      /** Of the book as a whole. */
      changeOptions: (changes: PrintOptionChanges): Promise<void> =>
        changeBook((now) => setBookPrintOptions(now, copyPrintExportOptions(now.book, changes))),

      /** Whoever moves songs wants to see them there. */
      followSetlistOrder: async (): Promise<void> => {
        // When the order is already the setlist's, neither a message nor a write follows.
        if (shown.value.peek()?.book.songOrder === 'setlist') return
        const message = messages.peek()('Switched to manual setlist order so your new order sticks')
        snackBars.showAppSnackBar({ area: 'print', message, milliseconds: 4000 })
        await changeBook((now) =>
          setBookPrintOptions(now, copyPrintExportOptions(now.book, { songOrder: 'setlist' })),
        )
      },
    }),
  }
}
