/*
 * Checks which paths lead to a recording on this device, whichever system wrote them. The last
 * known folder in the path counts, something must follow it, and ".." behind it rules the path
 * out.
 */
import { expect, test } from 'vitest'
import { recordingPlace } from './recordingPlace.ts'

test.each([
  ['/data/old/app/audio_imports/s1/song.mp3', 'support audio_imports/s1/song.mp3'],
  ['C:\\Users\\me\\audio_imports\\song.mp3', 'support audio_imports/song.mp3'],
  ['/home/me/Documents/synced_audio/s1/a.flac', 'documents synced_audio/s1/a.flac'],
  ['/audio_imports/a/audio_imports/b.mp3', 'support audio_imports/b.mp3'],
  ['/data/audio_imports', ''],
  ['/data/audio_imports/../../.ssh/id_rsa', ''],
  ['/etc/passwd', ''],
  ['http://elsewhere/song.mp3', ''],
  ['', ''],
])('%s lies in "%s"', (identifier, expected) => {
  const place = recordingPlace(identifier)
  // Root and path are joined into one string, and a refused path becomes an empty one.
  expect(place ? `${place.root} ${place.path}` : '').toBe(expected)
})
