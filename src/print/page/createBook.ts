import { computed, signal } from '@preact/signals-core'
import { createOptimistic } from '../../bridge/page/optimistic.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import {
  type BookLayout,
  encodeBookLayout,
  parseBookLayout,
  sameBookLayout,
  withBookOptions,
} from '../model/bookLayout.ts'
import { copyPrintExportOptions, type PrintOptionChanges } from '../model/printOptions.ts'

type Needs = Pick<PageNeeds, 'core' | 'asActions'>

export type Book = ReturnType<typeof createBook>

/** A setlist that is being made into a book. */
export function createBook({ core, asActions }: Needs, setlistId: string) {
  const stored = mirrorOf(core.print.bookLayout, setlistId)
  const shown = createOptimistic(
    computed(() => (stored.value === undefined ? undefined : parseBookLayout(stored.value))),
    (_, next: BookLayout): BookLayout | undefined => next,
  )
  const changeBook = async (edit: (layout: BookLayout) => BookLayout): Promise<void> => {
    const current = shown.value.peek()
    const next = current && edit(current)
    if (!next || sameBookLayout(current, next)) return
    await shown.change(next, () => core.print.setBookLayout(setlistId, encodeBookLayout(next)))
  }
  return {
    /** Undefined until it has arrived. */
    layout: shown.value,
    encodedLayout: computed(() => shown.value.value && encodeBookLayout(shown.value.value)),
    /** The song that was picked last, by the id of its entry. */
    pickedEntryId: signal<string | undefined>(undefined),

    ...asActions({
      changeBook,

      /** Of the book as a whole. */
      changeOptions: (changes: PrintOptionChanges): Promise<void> =>
        changeBook((now) => withBookOptions(now, copyPrintExportOptions(now.book, changes))),
    }),
  }
}
