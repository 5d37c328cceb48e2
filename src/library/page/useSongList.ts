/*
 * Gives components a context and a hook to reach `LibrarySongList`.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { LibrarySongList } from './createLibrarySongList.ts'

export const [SongListContext, useSongList] = createPart<LibrarySongList>('song list')
