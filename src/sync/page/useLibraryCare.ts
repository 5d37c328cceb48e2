/*
 * Pairs the context that provides the library care actions with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { LibraryCareActions } from './createLibraryCareActions.tsx'

export const [LibraryCareContext, useLibraryCare] = createPart<LibraryCareActions>('libraryCare')
