/*
 * Checks that playback settings survive reading and writing. Most cases parse a stored text,
 * perhaps change it, encode it and look at the resulting JSON. Values that cannot be used get a
 * fallback for reading, yet go back into the text as they were until someone changes them.
 */
import { expect, test } from 'vitest'
import { copyMediaLinkWith, mediaLinkForFile } from './mediaLink.ts'
import {
  copyPlaybackSettingsWith,
  defaultPlaybackSettings,
  encodePlaybackSettingsJson,
  parsePlaybackSettings,
} from './playbackSettings.ts'

const rewritten = (text: string, changes: Parameters<typeof copyPlaybackSettingsWith>[1] = {}) =>
  JSON.parse(encodePlaybackSettingsJson(copyPlaybackSettingsWith(parsePlaybackSettings(text), changes)))
const rewrittenLink = (link: object) => rewritten(JSON.stringify({ mediaLink: link })).mediaLink

test('the default settings have one fixed text', () => {
  // `toBe` asks for the same object, not just an equal one, for missing, broken and non-object
  // texts alike.
  for (const text of [null, '', 'x', '[]']) expect(parsePlaybackSettings(text)).toBe(defaultPlaybackSettings)
  expect(encodePlaybackSettingsJson(defaultPlaybackSettings)).toBe(
    '{"leadTimeSeconds":0,"autoScrollback":false,"metronomeAccentEnabled":true,' +
      '"metronomeTimeSignatureNumerator":4,"metronomeTimeSignatureDenominator":4}',
  )
})

test('the duration counts in whole seconds', () => {
  // Stored as seconds but held in milliseconds: 240.0 becomes 240,000, and 179,900 is cut to 179
  // rather than rounded to 180.
  expect(parsePlaybackSettings('{"playbackDuration":240.0}').playbackDuration).toBe(240_000)
  expect(rewritten('{}', { playbackDuration: 179_900 })).toMatchObject({ playbackDuration: 179 })
})

test('unreadable and unknown values come back until they are changed', () => {
  const text = '{"playbackDuration":"240","leadTimeSeconds":[],"newer":{"a":1}}'
  expect(parsePlaybackSettings(text)).toMatchObject({ playbackDuration: null, leadTimeSeconds: 0 })
  expect(rewritten(text)).toMatchObject(JSON.parse(text))
  // Changing one field replaces its unreadable value only; the duration keeps its stored string.
  expect(rewritten(text, { leadTimeSeconds: 3 })).toMatchObject({
    playbackDuration: '240',
    leadTimeSeconds: 3,
  })
})

test('a link that nobody plays any more is dropped, one for a newer build stays', () => {
  expect(rewrittenLink({ kind: 'url', identifier: 'x' })).toBeUndefined()
  expect(rewrittenLink({ kind: 'hologram', identifier: 'x' })).toEqual({ kind: 'hologram', identifier: 'x' })
  // A link that is not even an object is kept too, until the link is set to null on purpose.
  expect(rewritten('{"mediaLink":7}')).toMatchObject({ mediaLink: 7 })
  expect(rewritten('{"mediaLink":7}', { mediaLink: null })).not.toHaveProperty('mediaLink')
})

test('a media link writes only what a reader would not assume', () => {
  // These four are written even when the stored link has only an identifier; the fields in `full`
  // below appear when they are set.
  const short = { schemaVersion: 2, identifier: '/a.mp3', followSongState: true, gain: 1 }
  expect(rewrittenLink({ identifier: '/a.mp3' })).toEqual(short)
  const link = mediaLinkForFile('/a.mp3', 'a.mp3')
  expect(rewritten('{}', { mediaLink: link }).mediaLink).toEqual({ ...short, label: 'a.mp3' })
  const full = {
    ...short,
    sourceDurationMs: 9000,
    startMarkerMs: 1000,
    endMarkerMs: 8000,
    speed: 0.5,
    pitchSemitones: -2,
    regions: [{ id: 'r1', startMs: 1, endMs: 2, label: 'Solo' }],
    countInEnabled: true,
    countInClicks: 8,
    detectedBpm: 96.5,
  }
  expect(rewrittenLink(full)).toEqual(full)
})

test('a media link keeps within its ranges and loses nothing that it could not use', () => {
  const odd = {
    gain: 5,
    countInClicks: 0,
    detectedBpm: 'fast',
    regions: [7, { id: 'r1', startMs: 0, endMs: 5 }],
  }
  const link = parsePlaybackSettings(JSON.stringify({ mediaLink: odd })).mediaLink!
  // Reading limits the gain from 5 to 2 and raises the clicks from 0 to 1, but writing gives back
  // the stored 5 and 0.
  expect(link).toMatchObject({ gain: 2, countInClicks: 1, detectedBpm: null })
  // The unreadable region 7 is kept, but moves behind the readable one.
  expect(rewrittenLink(odd)).toMatchObject({ ...odd, regions: [odd.regions[1], 7] })
  // Setting the field to null counts as a change, so the stored `fast` must not come back.
  const cleared = copyMediaLinkWith(link, { detectedBpm: null })
  expect(rewritten('{}', { mediaLink: cleared }).mediaLink).not.toHaveProperty('detectedBpm')
  expect(rewrittenLink({ regions: 'none' })).toHaveProperty('regions', 'none')
})
