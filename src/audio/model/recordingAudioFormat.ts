/**
 * Lists the recording formats once, for the preference's choices and for the type.
 */
export const recordingAudioFormats = ['aac', 'wav', 'flac'] as const

export type RecordingAudioFormat = (typeof recordingAudioFormats)[number]
