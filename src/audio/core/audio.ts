import { type AudioFilesNeeds, createAudioFiles } from './audioFiles.ts'
import { createRecordings, type RecordingsNeeds } from './recordings.ts'
import { createSoundTurns } from './soundTurns.ts'

/** What sounds with songs. */
export function createAudio(needs: RecordingsNeeds & AudioFilesNeeds) {
  const { findRecording, offered } = createRecordings(needs)
  return {
    ...createSoundTurns({ silence: () => void needs.player.unload().catch(() => {}) }),
    ...offered,
    ...createAudioFiles({ ...needs, findRecording }),
  }
}
