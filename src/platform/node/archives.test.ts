import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { nodeArchives } from './archives.ts'

let home: string
const at = (name: string) => join(home, name)
beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'archives-'))
})
afterEach(() => rmSync(home, { recursive: true }))

test('an archive gives back what went in, without files that went meanwhile', async () => {
  writeFileSync(at('sheet'), 'a sheet'.repeat(50_000))
  const done: number[] = []
  await nodeArchives.write(
    at('a.zip'),
    [
      { name: 'facts.json', text: '{"ä":1}' },
      { name: 'gone', location: at('gone') },
      { name: 'sheets/ä.pdf', location: at('sheet') },
    ],
    { onProgress: (count) => done.push(count) },
  )
  expect(done).toEqual([1, 2, 3])
  const archive = (await nodeArchives.open(at('a.zip')))!
  const [facts, sheet] = archive.entries
  expect(archive.entries).toEqual([
    { name: 'facts.json', size: 8 },
    { name: 'sheets/ä.pdf', size: 350_000 },
  ])
  expect(await archive.readText(facts!)).toBe('{"ä":1}')
  await archive.unpack(sheet!, at('deep/down/sheet'))
  expect(readFileSync(at('deep/down/sheet'))).toEqual(readFileSync(at('sheet')))
  archive.close()
})

test('a cancel ends the writing', async () => {
  writeFileSync(at('large'), Buffer.alloc(4_000_000, 'abc'))
  const cancelling = new AbortController()
  const sources = Array.from({ length: 50 }, (_, number) => ({ name: `${number}`, location: at('large') }))
  const writing = nodeArchives.write(at('a.zip'), sources, {
    cancelled: cancelling.signal,
    onProgress: () => cancelling.abort(),
  })
  await expect(writing).rejects.toMatchObject({ name: 'AbortError' })
})

test('what is no zip is none, and a damaged entry is refused', async () => {
  writeFileSync(at('song.txt'), 'a song')
  expect(await nodeArchives.open(at('song.txt'))).toBeUndefined()
  await nodeArchives.write(at('a.zip'), [{ name: 'sheet', text: 'x'.repeat(10) + Math.PI }])
  const bytes = readFileSync(at('a.zip'))
  bytes[45]! ^= 1
  writeFileSync(at('a.zip'), bytes)
  const archive = (await nodeArchives.open(at('a.zip')))!
  await expect(archive.unpack(archive.entries[0]!, at('sheet'))).rejects.toMatchObject({
    name: 'DamagedArchiveError',
  })
  archive.close()
})

test('of a damaged entry comes what stands before the damage', async () => {
  const text = Array.from({ length: 100_000 }, (_, line) => `${line} ${Math.sqrt(line)}`).join()
  await nodeArchives.write(at('a.zip'), [{ name: 'library', text }])
  const archive = (await nodeArchives.open(at('a.zip')))!
  expect(await archive.salvage(archive.entries[0]!, at('whole'))).toBe(true)
  const bytes = readFileSync(at('a.zip'))
  writeFileSync(at('a.zip'), bytes.fill(0xff, bytes.length / 2, bytes.length / 2 + 500))
  expect(await archive.salvage(archive.entries[0]!, at('part'))).toBe(false)
  archive.close()
  const third = Math.floor(text.length / 3)
  expect(readFileSync(at('part'), 'utf8').slice(0, third)).toBe(text.slice(0, third))
})
