/*
 * Pairs the context that carries the song editor with the hook that reads it.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongEditor } from './createSongEditor.ts'

export const [SongEditorContext, useSongEditor] = createPart<SongEditor>('song editor')
