/*
 * Checks the pure time calculations for a recording: the playtime it gives to a song, and the
 * length of one count-in beat.
 */
import { expect, test } from 'vitest'
import { copyMediaLinkWith, mediaLinkForFile } from '../../song/model/mediaLink.ts'
import { countInBeatMilliseconds } from './recordingTempo.ts'
import { playtimeFromRecording } from './songTime.ts'

const link = (changes: Parameters<typeof copyMediaLinkWith>[1]) =>
  copyMediaLinkWith(mediaLinkForFile('/a.mp3', 'a.mp3'), changes)

test('a recording sets the playtime that nobody has set', () => {
  expect(playtimeFromRecording(link({}), null, 200_400)).toBe(200_000)
  // 180_000 ms counts as unset here just as null does, so the recording still wins; 210_000 ms
  // below is somebody's own choice and stays.
  expect(playtimeFromRecording(link({}), 180_000, 200_400)).toBe(200_000)
  expect(playtimeFromRecording(link({}), 210_000, 200_400)).toBeNull()
  // The end marker goes before the loaded 300_000 ms, and double speed halves it: 240_000 / 2 =
  // 120_000.
  expect(playtimeFromRecording(link({ speed: 2, endMarker: 240_000 }), null, 300_000)).toBe(120_000)
  expect(playtimeFromRecording(link({}), null, null)).toBeNull()
})

// A null tempo falls back to the song's, times the speed: 60 × 0.25 = 15 is raised to 30 BPM,
// hence 2000 ms. 500 BPM is lowered to 400, hence 150 ms.
test.each([
  [120, 1, 90, 500],
  [120, 0.5, 90, 1000],
  [null, 1, 90, 667],
  [null, 0.25, 60, 2000],
  [500, 1, 90, 150],
])(
  'a recording of %s BPM at speed %d, in a song of %d, counts in every %d ms',
  (detectedBpm, speed, song, beat) => {
    expect(countInBeatMilliseconds(link({ detectedBpm, speed }), song)).toBe(beat)
  },
)
