import { expect, test } from 'vitest'
import { fileKindOf } from './fileKind.ts'
import { isImportCandidate, isImportLitter, summarizeSkippedFiles } from './importCandidates.ts'

test('the kind of a file follows from the end of its name alone', () => {
  const paths = [
    'a/song.CHO',
    'song.txt',
    'b.text',
    'x.odt',
    'x.PDF',
    'x.webp',
    'notes',
    'song.',
    '.cho',
    'a.cho/b',
  ]
  expect(paths.map(fileKindOf)).toEqual([
    'chordPro',
    'plainText',
    'plainText',
    'wordOdt',
    'pdf',
    'image',
    'unsupported',
    'unsupported',
    'unsupported',
    'unsupported',
  ])
})

test('a folder gives songs, what may be one, and a summary of the rest', () => {
  const litter = ['._song.cho', '__MACOSX/a.cho', 'sub\\Thumbs.db', '.hidden', 'a/.DS_Store']
  expect(litter.filter((path) => !isImportLitter(path))).toEqual([])
  const others = ['.hidden.cho', 'notes', 'song.', 'a.mp3', 'b.MP3', 'c.doc', 'songs.zip']
  expect(others.filter(isImportCandidate)).toEqual(['.hidden.cho', 'notes'])
  expect(summarizeSkippedFiles([...litter, ...others.slice(2)])).toEqual({
    count: 4,
    extensions: ['.doc', '.mp3', '.zip'],
  })
})
