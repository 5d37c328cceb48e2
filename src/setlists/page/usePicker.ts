import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'

/** The songs that can be picked for a setlist. */
export const [PickerContext, usePicker] = createPart<ReadonlySignal<LibrarySongList>>('song picker')
