/*
 * Runs small files through the song importer and compares what comes out: a song, a problem, or
 * nothing for a skipped file. `read` turns a case into bytes and hands back the first result; the
 * songbook test calls the importer itself, as it needs the whole list. Cases use the default
 * preferences unless they pass decoded ones, and the decoding has a test of its own at the end.
 */
import { expect, test } from 'vitest'
import { decodeImportPreferences, defaultImportPreferences } from './importPreferences.ts'
import { readSongFileForImport } from './readSongFileForImport.ts'

const options = { preferences: defaultImportPreferences, autoRemoveFieldDirectives: true, pdfChoices: {} }
/**
 * Numbers are taken as raw bytes, so that a case can hold UTF-16 or a recording; a string goes in
 * as UTF-8. A skipped file gives an empty list, and so undefined here.
 */
const read = async (path: string, content: string | number[], preferences = options.preferences) => {
  const bytes = typeof content === 'string' ? new TextEncoder().encode(content) : Uint8Array.from(content)
  const [song] = await readSongFileForImport({ path, bytes }, { ...options, preferences })
  return song
}

// Without a title directive the file name lends its title, less the extension. An artist whom
// nobody names is an empty string, not undefined.
test.each([
  ['a/Windows.cho', '\uFEFF{title: Over the hills}\r\n{artist: Ada}\r\n[C]Over\r\n', 'Over the hills', 'Ada'],
  ['a/Дорога.txt', '[Am]Там\n[G]за рекой', 'Дорога', ''],
  ['歌.text', 'C  G\n静かな夜\nAm\n星', '歌', ''],
  ['PAIR.CHO', '{title: Two}{artist: Pair}{tag: x}\rla', 'Two', 'Pair'],
])('%s becomes a song', async (path, content, title, artist) => {
  expect(await read(path, content)).toMatchObject({ song: { title, artist } })
})

// Blank text is `emptyFile` for ChordPro but `noText` for plain text. UTF-16 without a byte order
// mark is undecodable, while `notepad.txt` below starts with 0xff 0xfe and is read.
test.each([
  ['empty.cho', ' \r\n', 'emptyFile'],
  ['empty.txt', '', 'noText'],
  ['recording.txt', [0x49, 0x44, 0x33, 3, 0xff, 0xfb, 0x90, 0x64], 'undecodable'],
  ['utf-16.cho', [0x41, 0, 0x42, 0], 'undecodable'],
  ['letter.docx', 'Dear', 'readOrParseFailed'],
])('%s gives no song, and says why', async (path, content, kind) => {
  expect(await read(path, content)).toEqual({ path, problem: { kind } })
})

// A chord goes where its column falls in the words below: SOL7 starts at column 9, behind "Una
// estre", and becomes [G7] before "lla". In SHEET.CRD, C falls on the space at column 5 and moves
// on to "there". Beside an H7, Bm is the German name of Bbm; in english.txt "As" and "Es" stay
// words.
test.each([
  ['windows.cho', '{title: A}\r\n[C]la\r\n\r\nda', '{title: A}\n[C]la\n\nda'],
  ['old mac.txt', 'la\rda', 'la\nda'],
  ['notepad.txt', [0xff, 0xfe, 0x6c, 0, 0xfc, 0, 0x0d, 0, 0x0a, 0, 0x61, 0], 'lü\na'],
  [
    'SHEET.CRD',
    '{t: A}\n[Chorus]\nG    C\nHello there\nD\nBye',
    '{t: A}\n{start_of_chorus}\n[G]Hello [C]there\n[D]Bye\n{end_of_chorus}',
  ],
  ['grid.cho', '{sog}\n| C | G |\n| F | G |\n{eog}', '{sog}\n| C | G |\n| F | G |\n{eog}'],
  ['deutsch.txt', 'Em  H7\nHallo\nBm  G/B\nWelt', '[Em]Hall[H7]o\n[Bbm]Welt[G/Bb]'],
  ['in Es.txt', 'Es   As\nEs war\nFis7 B\neinmal\nEs\nda', '[Eb]Es wa[Ab]r\n[F#7]einma[Bb]l\nEs\nda'],
  ['in brackets.cho', '[Es]Es war [B7]einmal', '[Eb]Es war [Bb7]einmal'],
  ['english.txt', 'As I went out\nG C D\nEs\nAs', 'As I went out\n[G]Es[C][D]\nAs'],
  [
    'estrella.txt',
    'LAm      SOL7\nUna estrella\nDO/MI\nde papel\nLa la la',
    '[Am]Una estre[G7]lla\n[C/E]de papel\nLa la la',
  ],
  ['notte.cho', '[La-]Notte [FA#m]chiara [Sol]va\nLa la', '[Am]Notte [F#m]chiara [G]va\nLa la'],
  [
    'facts.txt',
    'Title: Two Facts\nKey: G\nCapo: 3\nG\nOne\nC\nTwo',
    '{title: Two Facts}\n{key: G}\nCapo: 3\n[G]One\n[C]Two',
  ],
  ['tags.txt', '[tab][ch]G[/ch]  [ch]D[/ch]\nHello[/tab]\n[ch]C[/ch]\nBye', '[G]Hel[D]lo\n[C]Bye'],
  ['e-mail.txt', 'G  D\n\nHello\n\n\nC\n\nBye\n', '[G]Hel[D]lo\n\n[C]Bye'],
  ['round.txt', '(G)Hello (D)there (softly)\n(C)Good(Am)bye', '[G]Hello [D]there (softly)\n[C]Good[Am]bye'],
])('%s holds the song as it will be read', async (path, content, chordproText) => {
  expect(await read(path, content)).toMatchObject({ song: { chordproText } })
})

// The file name matches in spite of underscores, a leading number, accents, punctuation and case:
// "03 Café noir!" is "Cafe Noir", and the spelling in the text wins.
test.each([
  // The first line says the same as the file, or an empty line parts it from the song.
  [
    'velvet_highway.txt',
    'Velvet Highway\nMara Dell\nCapo 3\nG  D\nHello\nC\nBye',
    'Velvet Highway',
    'Mara Dell',
    3,
  ],
  ['03 Café noir!.txt', 'Cafe Noir\n\nMara Dell\n\n[G]Hello\n[C]Bye', 'Cafe Noir', 'Mara Dell', null],
  ['song 12.txt', 'Velvet Highway\n\nCapo: 3\n\n[G]Hello\n[C]Bye', 'Velvet Highway', '', 3],
  ['velvet highway.txt', 'Velvet Highway\nMara Dell\n\nHello\nBye', 'Velvet Highway', 'Mara Dell', null],
])('%s is called as the lines above its song say', async (path, content, title, artist, capo) => {
  // Only directives may stand before "Hello", so a name or capo line left in the text fails. The
  // chords are optional because the last case has none.
  const text = expect.stringMatching(/^(?:\{.*\}\n)*(?:\[G\])?Hel(?:\[D\])?lo\n(?:\[C\])?Bye$/)
  expect(await read(path, content)).toMatchObject({ song: { title, artist, capo, chordproText: text } })
})

test.each([
  ['Velvet Highway.txt', 'Down the road\nwe went\nG  D\nHello\nC\nBye'],
  ['Velvet Highway.txt', 'Hallelujah\n\nHello\nBye'],
  ['Velvet Highway.txt', 'Down the road\nwe went\nall day\n\n[G]Hello\n[C]Bye'],
])('%s keeps its first lines where they may be sung', async (path, content) => {
  const [first = ''] = content.split('\n')
  // The line becomes a regular expression as it stands: a new case whose first line has brackets
  // or other special signs must escape them.
  const chordproText = expect.stringMatching(`^${first}\n`)
  expect(await read(path, content)).toMatchObject({
    song: { title: 'Velvet Highway', artist: '', chordproText },
  })
})

// The remark before the first {new_song} and the nothing behind the last {ns} are no songs. The
// list must have exactly two entries to match.
test('one file may hold many songs', async () => {
  const text = '# Mine\n{new_song}\n{title: One}\n[C]la\n{ns}\n{title: Two}\n[G]la\n{ns toc=no}\n'
  const bytes = new TextEncoder().encode(text)
  expect(await readSongFileForImport({ path: 'book.cho', bytes }, options)).toMatchObject([
    { song: { title: 'One', chordproText: '{title: One}\n[C]la' } },
    { song: { title: 'Two', chordproText: '{title: Two}\n[G]la' } },
  ])
})

test('the preferences decide what is read, and how', async () => {
  const chordPro = '{tag: Live; live , Acoustic}\nC  G\nHello there\nAm  F\nBye'
  const text = (path: string, stored: string) =>
    read(path, 'C  G\nHello there\nAm  F\nBye', decodeImportPreferences(stored))
  // "live" repeats "Live" but for its case, so the first spelling stays alone.
  expect(await read('a.txt', chordPro)).toMatchObject({
    song: { chordproText: expect.stringContaining('\n[C]Hel[G]lo there\n') },
    tags: ['Live', 'Acoustic'],
  })
  // F stands at column 4 and "Bye" ends at 3, so one space fills the gap.
  expect(await text('a.txt', '{}')).toMatchObject({
    song: { chordproText: '[C]Hel[G]lo there\n[Am]Bye [F]' },
  })
  expect(await text('a.txt', '{"plainText":"skip"}')).toBeUndefined()
  expect(await text('notes', '{}')).toBeUndefined()
})

test('stored preferences that cannot be read fall back one by one', () => {
  expect(decodeImportPreferences('{"pdf":"sheet","image":"frame"}')).toEqual({
    ...defaultImportPreferences,
    pdf: 'sheet',
  })
  // "{" is no JSON, while [] and null parse but hold no preferences; either way the defaults come
  // back and nothing is thrown.
  for (const broken of ['', '{', '[]', 'null'])
    expect(decodeImportPreferences(broken)).toEqual(defaultImportPreferences)
})
