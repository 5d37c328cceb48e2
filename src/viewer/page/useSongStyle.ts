/*
 * Makes the context and the hook that share one SongStyle.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongStyle } from './createSongStyle.ts'

export const [SongStyleContext, useSongStyle] = createPart<SongStyle>('song style')
