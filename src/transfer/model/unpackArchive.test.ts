/*
 * Builds small zips in memory with fflate, spoils some of them byte by byte, and checks what
 * unpackArchive still gets out of them. The cases cover which entries count as songs, the limit on
 * unpacked bytes, damage, passwords and names in an old encoding. The edits rely on the fixed
 * offsets of the zip format, so the names and contents used here can't be changed without checking
 * those offsets again.
 */
import { zipSync } from 'fflate'
import { expect, test } from 'vitest'
import { safeZipEntryPath, unpackArchive } from './unpackArchive.ts'

/**
 * 14 bytes repeated 20 times, so 280 bytes in all.
 */
const song = new TextEncoder().encode('{title: Song}\n'.repeat(20))

const sheet = new TextEncoder().encode('%PDF-1.4')

test('a zip gives its song files, and nothing that lies outside it', async () => {
  const archive = zipSync({
    'a.cho': song,
    '__MACOSX/._a.cho': song,
    docs: {},
    'b.txt': new Uint8Array(),
    'inner.zip': song,
    '../evil.cho': song,
    'in/./score.pdf': sheet,
  })
  // The folder and the empty file have size 0 and are dropped before either list is made. The path
  // that climbs out is in neither list.
  expect(await unpackArchive(archive)).toEqual({
    files: [
      { path: 'a.cho', bytes: song },
      { path: 'in/score.pdf', bytes: sheet },
    ],
    skipped: ['__MACOSX/._a.cho', 'inner.zip'],
  })
  // The limit is 280 bytes: the first song fits exactly, and the 8 bytes of the PDF bring the sum
  // to 288.
  expect((await unpackArchive(archive, song.length)).problem).toBe('archiveTooLarge')
  expect(['/abs.cho', 'C:\\a.cho', 'a/../../b.cho', 'a/x/../b.cho'].map(safeZipEntryPath)).toEqual([
    undefined,
    undefined,
    undefined,
    'a/b.cho',
  ])
})

test('a damaged zip gives the songs that are whole, and says that some are missing', async () => {
  const archive = zipSync({ 'a.cho': song, 'b.cho': song, 'c.cho': song })
  // The second file's content begins after two headers of 35 bytes and the first one's content.
  const size = new DataView(archive.buffer).getUint32(18, true)
  // Deflate has no block type for these bits, so inflating the second entry throws, while the
  // others are found by their own offsets.
  archive.fill(0xff, 2 * 35 + size, 2 * 35 + size + 4)
  const { files, problem } = await unpackArchive(archive)
  expect(files.map(({ path }) => path)).toEqual(['a.cho', 'c.cho'])
  expect(problem).toBe('damagedArchive')
  expect(await unpackArchive(archive.subarray(0, 100))).toMatchObject({
    files: [],
    problem: 'damagedArchive',
  })
})

test('a zip with a password is named as one, and gives what is open in it', async () => {
  const archive = zipSync({ 'a.cho': song, 'b.cho': song })
  // The list of contents begins with the first entry; its flags follow the two versions.
  const list = new DataView(archive.buffer).getUint32(archive.length - 6, true)
  // Only the flags in the list are read, so the local header can stay as it is.
  archive[list + 8]! |= 1
  expect(await unpackArchive(archive)).toMatchObject({
    files: [{ path: 'b.cho', bytes: song }],
    problem: 'archiveWithPassword',
  })
})

test('names that DOS wrote keep their letters', async () => {
  const letters = new Map([...'~`^'].map((sign, at) => [sign.charCodeAt(0), [0x94, 0x81, 0xe1][at]!]))
  const archive = zipSync({ 'Sch~ner Morgen.txt': song, 'M`hle.txt': song, 'Gr`^e.txt': song })
  // The swap runs over the whole archive, contents and checksums included, so none of the three
  // signs may occur there.
  const { files } = await unpackArchive(archive.map((byte) => letters.get(byte) ?? byte))
  expect(files.map(({ path }) => path)).toEqual(['Schöner Morgen.txt', 'Mühle.txt', 'Grüße.txt'])
})
