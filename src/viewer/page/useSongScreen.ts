/*
 * Makes the context and the hook that share one SongScreen.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SongScreen } from './createSongScreen.ts'

export const [SongScreenContext, useSongScreen] = createPart<SongScreen>('song screen')
