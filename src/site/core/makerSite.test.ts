/*
 * Checks how `createMakerSite` reads and downloads, once from a folder and otherwise from a web
 * that answers out of a table. Files go in and come out through a folder in memory, so each test
 * can look at what a download left behind there.
 */
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { expect, test } from 'vitest'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import type { Web } from '../../platform/web.ts'
import { createMakerSite } from './makerSite.ts'

/**
 * Made with the platform's own digest, not the library that `download` uses, so the two check each
 * other. Lower-case digits matter: they are compared as text.
 */
const sha256 = bytesToHex(
  new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode('strings'))),
)

/** Answers with these files, or with a status. */
function openWeb(answers: Readonly<Record<string, string | number>>): Web {
  const answer = (address: string) => {
    // An address that is not in the table answers 404.
    const found = answers[address] ?? 404
    return typeof found === 'number' ? { status: found, content: '' } : { status: 200, content: found }
  }
  return {
    open: async (address) => {
      const { status, content } = answer(address)
      // One letter is one part, so "strings" arrives in seven: limits and progress are met in the
      // middle of a file.
      const body = (async function* () {
        for (const letter of content) yield utf8ToBytes(letter)
      })()
      // Without a header the length becomes `Number(null)`, which is 0, and `download` falls back
      // on `bytes`.
      return { status, address, header: () => null, body, close: () => {} }
    },
    get: async (address) => {
      const { status, content } = answer(address)
      return { status, type: '', body: utf8ToBytes(content) }
    },
    put: () => Promise.reject(new Error('Nothing is sent')),
  }
}

test('without an address the folder that came with the app is the site', async () => {
  const folder = createMemoryFolder()
  await folder.write('files/song', 'strings')
  const { readFile, download } = createMakerSite({ web: openWeb({}), site: { folder } })
  expect(await readFile('/files/song')).toEqual(utf8ToBytes('strings'))
  expect(await readFile('/files/other')).toBeNull()
  await download({ path: '/files/song', sha256, folder, target: 'copy' })
  expect(await folder.readText('copy')).toBe('strings')
})

test('a file that is missing is no failure, a server that is broken is one', async () => {
  const web = openWeb({ 'https://maker.example/broken': 500, 'https://maker.example/song': 'strings' })
  const site = { address: 'https://maker.example', folder: createMemoryFolder() }
  const { readFile } = createMakerSite({ web, site })
  expect(await readFile('/song')).toEqual(utf8ToBytes('strings'))
  expect(await readFile('/missing')).toBeNull()
  await expect(readFile('/broken')).rejects.toThrow('HTTP 500 for https://maker.example/broken')
})

test('only the whole file that was promised takes the place of the old one', async () => {
  const folder = createMemoryFolder()
  await folder.write('bank', 'old')
  const web = openWeb({ 'https://maker.example/bank': 'strings', 'https://maker.example/other': 'drums' })
  const { download } = createMakerSite({ web, site: { address: 'https://maker.example', folder } })
  const expected = { sha256, folder, target: 'bank' }

  // Each of these fails at another point: before a part is read, after the last one when the
  // digests differ, and at the seventh byte, which is more than the 6 allowed.
  await expect(download({ ...expected, path: '/missing' })).rejects.toThrow('HTTP 404')
  await expect(download({ ...expected, path: '/other' })).rejects.toThrow('is another file')
  await expect(download({ ...expected, path: '/bank', largest: 6 })).rejects.toThrow('does not end')
  expect(await folder.readText('bank')).toBe('old')

  const progress: number[] = []
  // `bytes` gives the total that the server does not: the calls go from 1/7 to 7/7, one for each
  // part.
  await download({ ...expected, path: '/bank', bytes: 7, onProgress: (part) => progress.push(part) })
  expect(await folder.readText('bank')).toBe('strings')
  expect(progress).toHaveLength(7)
  expect(progress.at(-1)).toBe(1)
})
