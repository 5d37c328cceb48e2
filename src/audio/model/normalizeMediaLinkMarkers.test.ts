/*
 * Tests how markers are brought into the recording, and how long the part between them sounds at
 * its speed.
 */
import { expect, test } from 'vitest'
import { copyMediaLinkWith, mediaLinkForFile } from '../../song/model/mediaLink.ts'
import { normalizeMediaLinkMarkers } from './normalizeMediaLinkMarkers.ts'
import { effectiveMediaSeconds } from './songTime.ts'

const link = (changes: Parameters<typeof copyMediaLinkWith>[1]) =>
  copyMediaLinkWith(mediaLinkForFile('/a.mp3', 'a.mp3'), changes)

test('the length heard follows markers and speed', () => {
  // Without an end marker or a known duration there is no end to measure to.
  expect(effectiveMediaSeconds(link({ startMarker: 10_000 }))).toBeNull()
  expect(effectiveMediaSeconds(link({ startMarker: 10_000, endMarker: 10_000 }))).toBeNull()
  // 180 - 30 = 150 seconds of the file, played at 1.5 times the speed, last 100.
  expect(effectiveMediaSeconds(link({ sourceDuration: 180_000, startMarker: 30_000, speed: 1.5 }))).toBe(100)
  expect(effectiveMediaSeconds(link({ sourceDuration: 400 }))).toBeNull()
})

test('markers come back into the file', () => {
  // The start is clamped to 150000 first; the end at 100000 then lies before it and is dropped.
  const crossed = link({ sourceDuration: 150_000, startMarker: 200_000, endMarker: 100_000 })
  expect(normalizeMediaLinkMarkers(crossed)).toMatchObject({ startMarker: 150_000, endMarker: null })
  expect(normalizeMediaLinkMarkers(link({ startMarker: -5 }))).toMatchObject({ startMarker: 0 })
  const sound = link({ startMarker: 1, endMarker: 2 })
  // `toBe` asks for the same object, not an equal copy.
  expect(normalizeMediaLinkMarkers(sound)).toBe(sound)
})
