/*
 * Checks songs on their way out as ChordPro: fields merged into the text, the footer, and entry
 * names in an archive. One test reads an exported text back in, so writer and reader must agree.
 */
import { expect, test } from 'vitest'
import { songDraftFromChordPro } from '../../song/model/songDraftFromChordPro.ts'
import {
  appendExportFooter,
  buildSongChordProForExport,
  type ExportedSong,
  exportFooterLine,
} from './buildSongChordProForExport.ts'
import { exportEntryNames } from './exportEntryNames.ts'

/**
 * Values that say nothing: none of them may add a directive or replace one in the text.
 */
const empty = {
  artist: '',
  album: null,
  songKey: null,
  tempo: null,
  capo: null,
  playtime: null,
  transposeSteps: 0,
}
const plain = { writeDetectedKey: false, atEnd: false }

// A directive that the text has is changed where it stands, as tempo 90 becomes 120; key, capo and
// transpose, which it lacks, go above the title.
test.each<[string, Partial<ExportedSong>, string]>([
  [
    'empty fields leave what the text states',
    { chordproText: '{title: A}\n{capo: 3}\nla' },
    '{title: A}\n{capo: 3}\nla',
  ],
  [
    'fields are written over what the text states, and added where it says nothing',
    { chordproText: '{title: A}\n{tempo: 90}\nla', tempo: 120, capo: 2, transposeSteps: -2, songKey: 'Am' },
    '{key: Am}\n{capo: 2}\n{transpose: -2}\n{title: A}\n{tempo: 120}\nla',
  ],
  [
    'names that stand in fields only are not lost',
    { chordproText: '[C]la', artist: 'Mill Town', album: 'Roads' },
    '{title: A}\n{artist: Mill Town}\n{album: Roads}\n[C]la',
  ],
  ['a song without a text becomes its title', { chordproText: ' ', capo: 0 }, '{title: A}\n'],
])('%s', (_, song, expected) => {
  expect(buildSongChordProForExport({ title: 'A', chordproText: null, ...empty, ...song }, plain)).toBe(
    expected,
  )
})

test('an exported song comes back with all of its facts', () => {
  // Braces would break the title directive, so the title comes back without them.
  const song = {
    title: 'A {quiet} Road',
    artist: 'Mill Town',
    album: null,
    songKey: 'Em',
    tempo: 96,
    capo: 2,
    playtime: 215,
    transposeSteps: 3,
    chordproText: '[Em]La [G]la',
  }
  const text = appendExportFooter(buildSongChordProForExport(song, plain), exportFooterLine('1.0.29+37'))
  expect(text.endsWith('la\n# exported by Versaloom - 1.0.29\n')).toBe(true)
  expect(songDraftFromChordPro(text, '')).toMatchObject({
    title: 'A quiet Road',
    artist: 'Mill Town',
    songKey: 'Em',
    tempo: 96,
    capo: 2,
    playtime: 215,
    transposeSteps: 3,
  })
  // With no key in the field, one is found from the chords and written after the song. Em and G
  // share their notes, so either will do.
  const detected = buildSongChordProForExport(
    { ...song, songKey: null },
    { writeDetectedKey: true, atEnd: true },
  )
  expect(detected).toMatch(/\[Em\]La \[G\]la\n[\s\S]*\{key: (Em|G)\}\n$/)
})

test('blank ends of a text go before the footer', () => {
  expect(appendExportFooter('la\n\n\n  ', '# end')).toBe('la\n# end\n')
  expect(appendExportFooter('', '# end')).toBe('# end\n')
})

test('each song of an archive has a name of its own, archived ones in their folder', () => {
  // The second "Intro" takes `Intro_1`, so the song really called that becomes `Intro_1_1`.
  // "intro" clashes despite its case and gets the next free number, 2. The archive folder counts
  // for itself.
  const songs = ['Intro', 'Intro', 'Intro_1', 'intro', 'AC/DC: Live?', ' '].map((title) => ({
    title,
    archivedAt: null,
  }))
  expect(exportEntryNames([...songs, { title: 'Intro', archivedAt: 1 }])).toEqual([
    'Intro.pro',
    'Intro_1.pro',
    'Intro_1_1.pro',
    'intro_2.pro',
    'AC_DC_ Live_.pro',
    'song.pro',
    'archived/Intro.pro',
  ])
})
