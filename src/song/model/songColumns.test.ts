import { expect, test } from 'vitest'
import { songFromRowMap } from './songColumns.ts'
import { songDraftFromChordPro } from './songDraftFromChordPro.ts'

test('a band copy without a row can be shown as a song', () => {
  const song = songFromRowMap('s1', { title: 'A', song_key: 'G', capo: 2 }, 5)
  expect(song).toMatchObject({
    id: 's1',
    title: 'A',
    artist: '',
    capo: 2,
    songContentKind: 'chordpro',
    updatedAt: 5,
  })
})

test.each([
  ['{subtitle: Y}', 'Amazing Grace.cho', { title: 'Amazing Grace', artist: '' }],
  ['la', '/home/me/v1.2/README', { title: 'README' }],
  ['{t: X}\n{al: Z}\n{au: me}', 'a.cho', { title: 'X', album: 'Z', artist: '' }],
  [
    '{capo: 3}\n{duration: 1:00}\nla',
    'a.cho',
    { capo: 3, chordproText: 'la', playbackSettings: '{"playbackDuration":60}' },
  ],
  [
    '{time: 6/8}\nla',
    'a.cho',
    { playbackSettings: '{"metronomeTimeSignatureNumerator":6,"metronomeTimeSignatureDenominator":8}' },
  ],
])('a new song from %j in %s', (text, source, values) => {
  expect(songDraftFromChordPro(text, source)).toMatchObject(values)
})
