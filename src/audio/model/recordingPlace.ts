/** Where recordings lie: what songs name anywhere else must never be opened, for a song can come from a stranger. */
export const recordingFolders = { audio_imports: 'support', synced_audio: 'documents' } as const

type RecordingFolder = keyof typeof recordingFolders

/**
 * The place of a recording on this device, by the path that it had on the device that attached it: "audio_imports" and
 * what follows.
 */
export function recordingPlace(identifier: string) {
  const segments = identifier.split(/[\\/]+/).filter((segment) => segment !== '' && segment !== '.')
  const start = segments.findLastIndex((segment) => segment in recordingFolders)
  const place = segments.slice(start)
  if (start < 0 || place.length < 2 || place.includes('..')) return undefined
  return { root: recordingFolders[place[0] as RecordingFolder], path: place.join('/') }
}
