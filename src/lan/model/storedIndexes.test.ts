/*
 * Checks that what stored indexes and foreign file names say leads to no path but their own. Good
 * and bad entries go through the readers: a bad one in a list is dropped, while a bad divergence
 * throws. File names are then built for a recording and for a copy set aside, and both must get
 * the same ending.
 */
import { expect, test } from 'vitest'
import { quarantineFileName, readBlobDivergence } from './blobDivergence.ts'
import { readIndex } from './readIndex.ts'
import { readSyncedAudioEntry, syncedAudioFileName } from './syncedAudio.ts'

const hash = 'a1'.repeat(32)
const entry = {
  ...{ songId: 's1', hash, relativePath: `${hash}.m4a`, sourceFilename: 'Take 3.m4a', size: 3 },
  syncedAt: '2031-01-05T03:04:05.000Z',
}
const divergence = {
  ...{ songId: 's/1', kind: 'sheet', localHash: hash, localPath: '/x', peerHash: hash, peerName: 'desk' },
  ...{ peerSize: 3, quarantineRelPath: `s_1_sheet-${hash}.pdf`, detectedAt: '2031-01-05T03:04:05.000Z' },
}

test('of an index that a backup has brought, only entries count that name their own file', () => {
  const entries = [
    entry,
    { ...entry, relativePath: '../documents/vellario.db' },
    { ...entry, relativePath: 'manifest.json' },
    { ...entry, relativePath: `${hash}/../../vellario.db` },
    { ...entry, hash: '..', relativePath: '../vellario.db' },
    { ...entry, size: undefined },
    null,
  ]
  // Of seven entries the first is left. The fourth does begin with its hash, but slashes follow,
  // so a look at the beginning alone would let it through.
  expect(readIndex(JSON.stringify({ version: 1, entries }), readSyncedAudioEntry).entries).toEqual([entry])
  // No text is read as an empty object, the next two are not JSON, null is no record, and 7 in
  // place of a list counts as an empty one.
  for (const text of [undefined, '', '[', 'null', '{"entries":7}'])
    expect(readIndex(text, readSyncedAudioEntry).entries).toEqual([])

  expect(readBlobDivergence(divergence)).toMatchObject(divergence)
  for (const quarantineRelPath of [`../${hash}`, 'index.json', `${hash}/x`])
    expect(() => readBlobDivergence({ ...divergence, quarantineRelPath })).toThrow()
})

test.each([
  ['Take 3.M4A', '.M4A'],
  ['README', ''],
  ['a./../../vellario.db', '.db'],
  ['a.b/../../../x', ''],
  ['a.:stream', ''],
])('the ending of %s is %j', (filename, ending) => {
  expect(syncedAudioFileName(hash, filename)).toBe(hash + ending)
  expect(quarantineFileName({ songId: 'a//b', kind: 'sheet', peerHash: hash, filename })).toBe(
    `a_b_sheet-${hash}${ending}`,
  )
})
