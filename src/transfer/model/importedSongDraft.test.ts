import { expect, test } from 'vitest'
import {
  composeImportedChordPro,
  normaliseImportedSongText,
  parsePastedSongText,
} from './importedSongDraft.ts'

test('what stands above a pasted song says what it is', () => {
  const song = parsePastedSongText(
    '\r\nTitle: Amber Road\r\nSong: Second\r\nBand: Ada\r\nCapo: 2 (optional)\r\nBPM: half\r\nTuning: DADGAD\r\n' +
      '(play\r\n  softly)\r\n\r\nIntro: G  D\r\n\r\nG\u00a0   D\r\nHello there\r\nC\r\nBye',
  )!
  expect(song).toEqual({
    title: 'Amber Road',
    artist: 'Ada',
    album: undefined,
    key: undefined,
    capo: 2,
    tempo: undefined,
    notes: ['Tuning: DADGAD', '(play softly)'],
    body: '{start_of_verse: Intro}\n[G]  [D]\n{end_of_verse}\n\n[G]Hello [D]there\n[C]Bye',
    sourceUrl: '',
  })
  expect(composeImportedChordPro({ ...song, body: '{t: Other}\nla' })).toBe(
    '{title: Amber Road}\n{artist: Ada}\n{capo: 2}\n{tag: Imported}\n{comment: Tuning: DADGAD}\n{comment: (play softly)}\n{t: Other}\nla',
  )
})

test.each([
  ['{title: Mine}\n{subtitle: Ada}\n[C]la', { title: 'Mine', artist: 'Ada' }],
  ['Title: Yours\n{t: Mine}\n[C]la', { title: 'Mine' }],
  // A bracket that is never closed must not take the song.
  ['(softly\n[C]la', { notes: [], body: '(softly\n[C]la' }],
  [
    'Chorus:\nG  D\nHello\nC\nBye',
    { notes: [], body: '{start_of_chorus}\n[G]Hel[D]lo\n[C]Bye\n{end_of_chorus}' },
  ],
])('%j', (text, expected) => {
  expect(parsePastedSongText(text)).toMatchObject(expected)
})

test.each([
  [
    'Harbour Lights\nby Mara Dell\n\nCapo 2\n\nG  D\nHello\nC\nBye',
    { title: 'Harbour Lights', artist: 'Mara Dell', capo: 2, body: '[G]Hel[D]lo\n[C]Bye' },
  ],
  ['Harbour Lights\nMara Dell\n[G]La', { title: 'Harbour Lights', artist: 'Mara Dell', body: '[G]La' }],
  ['Harbour Lights Chords by Mara Dell\n[G]La', { title: 'Harbour Lights', artist: 'Mara Dell' }],
  ['Molino\n\nSOL7  LAm   RE\nGira, gira, ay', { title: 'Molino', body: '[G7]Gira, [Am]gira, [D]ay' }],
  ['Sleeping dog\n\n(C)a (G)b (C)c (G)d', { title: 'Sleeping dog', body: '[C]a [G]b [C]c [G]d' }],
  ['Stand by me\n\nG\nLa', { title: 'Stand by me', artist: '' }],
  ['Down by the sea\nwe waited\n\nand sang', { title: '', body: 'Down by the sea\nwe waited\n\nand sang' }],
  ['For Ida\nTitle: Mine\n[G]La', { title: '', body: 'For Ida\nTitle: Mine\n[G]La' }],
  ['Down by the sea\n\nwe waited', { title: 'Down by the sea', body: 'Down by the sea\n\nwe waited' }],
  [
    'HILL SONG\n=========\n\nT+M: Ida\n\nEs  B\nLala\nAs Es\nla',
    { title: 'HILL SONG', artist: '', notes: ['T+M: Ida'], body: '[Eb]Lala[Bb]\n[Ab]la [Eb]' },
  ],
  ['Capo 2\n\n[G]La', { title: '', capo: 2 }],
  [
    'Amber Road lyrics and chords *\nRecorded by Ada   Capo 2\nWritten by Bea\n\n[G]La',
    { title: 'Amber Road', artist: 'Ada', notes: ['Capo 2', 'Written by Bea'], body: '[G]La' },
  ],
  [
    'Amber Road\n\nWords  and music by Bea\nMusic by the [G]river',
    { notes: [], body: 'Words  and music by Bea\nMusic by the [G]river' },
  ],
  ['Ada - Amber Road\n\n[G]Down Am[D]ber Road', { title: 'Amber Road', artist: 'Ada' }],
  ['Amber Road - Ada\n\n[G]Down Amber Road', { title: 'Amber Road', artist: 'Ada' }],
  ['Sit by Me\nAda\n\n[G]Sit by me', { title: 'Sit by Me', artist: 'Ada' }],
  ['Sit by Me\n\n[G]Sit by me', { title: 'Sit by Me', artist: '' }],
  ['From the album Roads\n\n[G]La', { title: '', body: 'From the album Roads\n\n[G]La' }],
  [
    '# Amber Road\n\n[G]La\n# Slowly #\n#1 of all',
    { title: 'Amber Road', body: '[G]La\n{comment: Slowly}\n{comment: #1 of all}' },
  ],
  ['# Mine\n{artist Ada}\n[G]La', { title: '', artist: 'Ada', body: '# Mine\n{artist: Ada}\n[G]La' }],
  ['Only a line\n', { title: '', body: 'Only a line' }],
])('a sheet is called as its first lines say, unless they are sung: %j', (text, expected) => {
  expect(parsePastedSongText(text)).toMatchObject(expected)
})

test('the menu of a page that was copied whole is left out, but no verse without chords', () => {
  const song = 'Amber Road Chords\nRecorded by Ada\n\nG  D\nHello there\nC\nAmber Road'
  for (const menu of ['Home\nTop 100\nNew songs\n', 'Home | Top 100\n\n', 'A B C D E F G H I J K\n'])
    expect(parsePastedSongText(menu + song)).toMatchObject({
      title: 'Amber Road',
      artist: 'Ada',
      body: '[G]Hel[D]lo there\n[C]Amber Road',
    })
  const verse = 'Down by the river we waited\nand nobody knew what we played\non a guitar with three chords\n'
  expect(parsePastedSongText(`${verse}\n[G]La`)).toMatchObject({ body: `${verse}\n[G]La` })
})

test('nothing but a description is no song', () => {
  for (const text of ['', ' \n\t', 'Title: X\nArtist: Y']) expect(parsePastedSongText(text)).toBeUndefined()
})

test('remarks in square brackets are no chords', () => {
  expect(normaliseImportedSongText('\n[Am]Here [x2] we\tgo [ G ]on  \n')).toBe(
    '[Am]Here (x2) we    go [ G ]on',
  )
})
