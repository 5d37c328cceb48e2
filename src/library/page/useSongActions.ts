/*
 * Gives components a context and a hook to reach `SongActions`.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongActions } from './createSongActions.tsx'

export const [SongActionsContext, useSongActions] = createPart<SongActions>('song actions')
