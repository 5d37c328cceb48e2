import { expect, test } from 'vitest'
import { mergeBandCopyEdit } from './mergeBandCopyEdit.ts'
import { songColumnValue, songFieldsFromServer, songFromRowMap } from './songColumns.ts'
import { songDraftFromChordPro } from './songDraftFromChordPro.ts'

test('a server row changes only the columns that it has', () => {
  const present = (row: Parameters<typeof songFieldsFromServer>[0]) =>
    JSON.parse(JSON.stringify(songFieldsFromServer(row)))
  expect(present({ title: 'A', artist: null })).toEqual({ title: 'A' })
  expect(
    present({ chordpro_text: null, capo: 2.0, tempo: 'fast', content_modified_at: '1970-01-01T00:01:00.5Z' }),
  ).toEqual({
    chordproText: null,
    capo: 2,
    tempo: null,
    contentModifiedAt: 60,
  })
})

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
  expect(songColumnValue(song, 'song_key')).toBe('G')
  expect(songColumnValue(song, 'notes')).toBeUndefined()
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

test('an edited band copy takes over what the band changed meanwhile, and clears what the user deleted', () => {
  const edit = {
    text: '{key: C}\nnew',
    baseText: '{key: C}\n{capo: 1}\nold',
    bandText: '{key: D}\n{capo: 1}\nold',
  }
  expect(mergeBandCopyEdit({ ...edit, autoRemoveFieldDirectives: false })).toEqual({
    chordpro_text: '{key: D}\nnew',
    song_key: 'D',
    capo: 0,
  })
  expect(mergeBandCopyEdit({ ...edit, bandText: null, autoRemoveFieldDirectives: true })).toEqual({
    chordpro_text: '{key: C}\nnew',
    song_key: 'C',
  })
})
