/*
 * Pairs the context that holds the notes with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Notes } from './createNotes.tsx'

export const [NotesContext, useNotes] = createPart<Notes>('sticky notes')
