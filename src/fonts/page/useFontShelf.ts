/*
 * Makes the context and the hook that share the font shelf.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { FontShelf } from './createFontShelf.tsx'

export const [FontShelfContext, useFontShelf] = createPart<FontShelf>('font shelf')
