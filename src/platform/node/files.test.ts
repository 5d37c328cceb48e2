import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { openFolder } from './files.ts'

test('a file is written whole or not at all, and a failure leaves nothing behind', async () => {
  const root = mkdtempSync(join(tmpdir(), 'versaloom-files-'))
  onTestFinished(() => rmSync(root, { recursive: true }))
  const folder = openFolder(root)

  const texts = ['a', 'b', 'c'].map((letter) => letter.repeat(300_000))
  await Promise.all(texts.map((text) => folder.write('songs/one.cho', text)))
  expect(texts).toContain(await folder.readText('songs/one.cho'))

  await expect(folder.write('songs', 'in the way')).rejects.toThrow()
  expect(() => folder.blocking.write('songs', 'in the way')).toThrow()
  expect((await folder.list('', { deep: true })).map(({ path }) => path)).toEqual(['songs', 'songs/one.cho'])
})
