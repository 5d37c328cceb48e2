/*
 * Feeds decodeText with raw bytes, written as strings with one character for each byte, and
 * compares the text that comes out. Bytes that fail as strict UTF-8 take the path through the
 * detector, so these rows also hold its choice of encoding in place.
 */
import { expect, test } from 'vitest'
import { decodeText } from './decodeText.ts'

/** One character for each byte. */
const decode = (bytes: string) => decodeText(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)))

test.each([
  ['Windows, German', '\xdcber den H\xfcgel\r\ngeh\xb4 ich', 'Über den Hügel\r\ngeh´ ich'],
  ['Windows, English', 'I\x92m here \x96 \x93come on over\x94', 'I’m here – “come on over”'],
  ['Windows, Polish', '\xaf\xf3\xb3ty li\x9c\xe6 na wietrze \x9cpi', 'Żółty liść na wietrze śpi'],
  [
    'Mac',
    'Sch\x9ane Lieder klingen weit\rdurch die s\x9f\xa7e Zeit',
    'Schöne Lieder klingen weit\rdurch die süße Zeit',
  ],
  ['DOS with its end', 'Sch\x94ne Lieder klingen weit\r\n\x1a', 'Schöne Lieder klingen weit\r\n'],
  [
    'DOS, French',
    "L'\x82t\x82 s'en va\n\xb7 bient\x93t, dit la for\x88t",
    "L'été s'en va\nÀ bientôt, dit la forêt",
  ],
  ['Linux, French', 'Ton c\xbdur est loin, ma bien-aim\xe9e', 'Ton cœur est loin, ma bien-aimée'],
  [
    'Russian',
    '\xf4\xc1\xcd, \xda\xc1 \xd2\xc5\xcb\xcf\xca, \xcf\xc7\xce\xc9 \xc7\xcf\xd2\xd1\xd4',
    'Там, за рекой, огни горят',
  ],
  ['Japanese', '\x90\xc3\x82\xa9\x82\xc8\x96\xe9\x82\xc9\x90\xaf\x82\xaa\x8d~\x82\xe9', '静かな夜に星が降る'],
  ['UTF-8 with a line from elsewhere', 'M\xc3\xbchle, H\xc3\xbcgel\nGr\xfc\xdfe\n', 'Mühle, Hügel\nGrüße\n'],
  ['UTF-8 cut off', 'M\xc3\xbchle am \xc3', 'Mühle am Ã'],
])('%s', async (_, bytes, text) => {
  expect(await decode(bytes)).toBe(text)
})

test('what holds other signs than letters is no text', async () => {
  // The first holds a zero, though it passes for UTF-8. The others fail as UTF-8 and are refused
  // for a control sign: 0x1a is dropped at the end of a text only, and here a byte follows it.
  for (const bytes of ['GIF89a\x01\0\x01', '\xff\xfb\x90d\x02\x1f', 'A\x1a\xe9', '\x7fELF\xe9'])
    expect(await decode(bytes)).toBeUndefined()
})
