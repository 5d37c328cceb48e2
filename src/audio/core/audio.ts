/*
 * Joins recordings, audio files, sound bank and sound turns into one flat object; silence is done
 * by unloading the player, whose failure is ignored.
 */
import { type AudioFilesNeeds, createAudioFiles } from './audioFiles.ts'
import { createRecordings, type RecordingsNeeds } from './recordings.ts'
import { createSoundBank, type SoundBankNeeds } from './soundBank.ts'
import { createSoundTurns } from './soundTurns.ts'

/** What sounds with songs. */
export function createAudio(needs: RecordingsNeeds & AudioFilesNeeds & SoundBankNeeds) {
  // findRecording is kept apart from what is offered and goes to createAudioFiles.
  const { findRecording, offered } = createRecordings(needs)
  return {
    ...createSoundTurns({ silence: () => void needs.player.unload().catch(() => {}) }),
    ...offered,
    ...createAudioFiles({ ...needs, findRecording }),
    ...createSoundBank(needs),
  }
}
