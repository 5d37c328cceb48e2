/*
 * Creates the context and hook pair through which components share one Setlists value.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Setlists } from './createSetlists.ts'

export const [SetlistsContext, useSetlists] = createPart<Setlists>('setlists')
