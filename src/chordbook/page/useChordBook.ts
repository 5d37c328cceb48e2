/*
 * Gives pages one typed context and its hook for the chord book together with its dialogs.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { ChordBook } from './createChordBook.tsx'
import type { createChordDialogs } from './createChordDialogs.tsx'

export const [ChordBookContext, useChordBook] = createPart<ChordBook & ReturnType<typeof createChordDialogs>>(
  'chord book',
)
