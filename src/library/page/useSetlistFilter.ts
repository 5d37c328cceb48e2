import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'

/** The setlists that the list of songs can show, each in its order. */
interface SetlistFilter {
  readonly filterChoices: ReadonlySignal<readonly { readonly id: string; readonly title: string }[]>
  /** A setlist that is chosen for the list is played from there. */
  filterBySetlist(id: string | null): void
}

export const [SetlistFilterContext, useSetlistFilter] = createPart<SetlistFilter>('setlist filter')
