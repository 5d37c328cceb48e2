/*
 * Context and hook, typed by whatever `createSongAudio` returns.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { createSongAudio } from './createSongAudio.tsx'

export const [SongAudioContext, useSongAudio] = createPart<ReturnType<typeof createSongAudio>>('song audio')
