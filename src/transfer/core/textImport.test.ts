/*
 * Runs the text import against a memory platform and a test library, with canned web answers
 * except in the one test that starts a local HTTP server. Fetching or pasting gives a preview, and
 * only saving it writes a song. Pauses between visits follow the platform's clock, which stands
 * still until a test advances it.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { songPages } from '../../../tests/fixtures/songPages.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nodeWeb } from '../../platform/node/web.ts'
import type { Web } from '../../platform/web.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import type { TextPreview } from '../model/textPreview.ts'
import { createTextImport } from './textImport.ts'

/**
 * The chords stand above the words by column: D is at column 9, so it lands before the tenth
 * letter, as in `[G]Hello the[D]re`.
 */
const html = `<title>Amber Road by Ada | Site</title><pre>G        D\nHello there, old friend\nEm       C\nsing it again</pre>`

/**
 * `answer` decides what each request gets; `ownWeb` replaces that web entirely, and then `visited`
 * stays empty.
 */
function openTextImport(answer: () => Promise<{ status: number; text: string }>, ownWeb?: Web) {
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  const visited: [address: string, time: number][] = []
  const web = {
    ...platform.web,
    // Noted before the answer is awaited, so that failed requests count as visits too.
    get: async (address: string) => {
      visited.push([address, platform.clock.steady()])
      const { status, text } = await answer()
      return { status, type: 'text/html', body: new TextEncoder().encode(text) }
    },
  }
  const uiPreferences = signal(defaultUiPreferences())
  // `web` comes after both spreads, or the platform's own would win.
  const textImport = createTextImport({
    ...library.needs,
    ...platform,
    uiPreferences,
    web: ownWeb ?? { ...platform.web, ...web },
  })
  return { ...textImport, ...library, clock: platform.clock, visited }
}

/**
 * Waits in real time, so that pending promises get on while the platform's clock stands still.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20))

test('a page becomes a song that is looked at, and then added with its tag', async () => {
  const { db, fetchSongFromWeb, saveImportedSong } = openTextImport(async () => ({ status: 200, text: html }))
  const found = (await fetchSongFromWeb(' https://site.example/1#top ')) as TextPreview
  expect(found).toMatchObject({
    title: 'Amber Road',
    artist: 'Ada',
    host: 'site.example',
    alreadyInLibrary: false,
  })
  // Stands for a user who edits the preview: the capo exists only as a directive in the text and
  // must still reach its column.
  const id = saveImportedSong({ ...found, title: 'Amber', album: 'Roads', text: `{capo: 2}\n${found.text}` })
  expect(
    db.get('SELECT title, artist, album, capo, chordpro_text AS text FROM songs WHERE id = ?', id),
  ).toEqual({
    title: 'Amber',
    artist: 'Ada',
    album: 'Roads',
    capo: 2,
    text: expect.stringContaining(
      '{tag: Imported}\n# Imported from https://site.example/1#top\n[G]Hello the[D]re',
    ),
  })
  // The tag is named twice in what gets parsed, in front of the text and within it, yet the song
  // gets it once.
  expect(db.all('SELECT name FROM tags JOIN song_tags ON tags.id = tag_id')).toEqual([{ name: 'Imported' }])
  // The library holds "Amber" so far, not "Amber Road". Each fetch names another host, because a
  // second visit to one would wait for a clock that nobody advances.
  expect(await fetchSongFromWeb('https://other.example/1')).toMatchObject({ alreadyInLibrary: false })
  saveImportedSong(found)
  expect(await fetchSongFromWeb('https://third.example/1')).toMatchObject({ alreadyInLibrary: true })
})

test('pages of real sites keep their letters, whoever names the charset', async () => {
  const server = createServer(({ url = '' }, response) => {
    const { type, bytes } = songPages[Number(url.slice(1))]!
    response.writeHead(200, { 'Content-Type': type }).end(bytes)
  }).listen(0, '127.0.0.1')
  onTestFinished(() => void server.close())
  // The port is chosen by the system and is known only once the server listens.
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  const { fetchSongFromWeb, clock } = openTextImport(() => Promise.reject(), nodeWeb)
  for (const [index, { title, line }] of songPages.entries()) {
    // All pages share one host name, so each visit after the first would otherwise wait for ever.
    clock.advance(1500)
    const found = (await fetchSongFromWeb(`http://127.0.0.1:${port}/${index}`)) as TextPreview
    expect(found, `page ${index}`).toMatchObject({ title })
    // Without the chords, `[G]Hello the[D]re` reads "Hello there" and can be compared with the
    // plain line.
    const words = found.text.replace(/\[[^\]]*\]/g, '')
    expect(
      words.split('\n').find((text) => text.startsWith(line)),
      `page ${index}: ${words}`,
    ).toBeTruthy()
    expect(words).not.toMatch(/Top 100|Contact/)
  }
})

test('a site is not asked twice within a moment, and others need not wait for it', async () => {
  const { fetchSongFromWeb, clock, visited } = openTextImport(async () => ({ status: 404, text: '' }))
  const addresses = ['http://a.example/1', 'http://a.example/2', 'http://a.example/3', 'http://b.example/1']
  // Every call reserves its turn before it first awaits, so the turns follow the order of the
  // addresses: 0, 1500 and 3000 for the first site, 0 for the other.
  const all = Promise.all(addresses.map(fetchSongFromWeb))
  await settle()
  // Two steps instead of one of 3000, because the time is noted when the request runs, after the
  // clock has moved.
  for (const _ of [1, 2]) {
    clock.advance(1500)
    await settle()
  }
  expect(await all).toContainEqual({ problem: 'network', detail: 'HTTP 404' })
  const start = visited[0]![1]
  expect(visited.map(([address, time]) => `${address.slice(7)} ${time - start}`)).toEqual([
    'a.example/1 0',
    'b.example/1 0',
    'a.example/2 1500',
    'a.example/3 3000',
  ])
})

test('what gives no song says why', async () => {
  const { fetchSongFromWeb, convertPastedText, visited } = openTextImport(() =>
    Promise.reject(new Error('gone')),
  )
  // The first and last do not parse as addresses; the other two parse but are not http or https.
  for (const address of ['site.example', 'ftp://site.example/', 'javascript:alert(1)', 'https://'])
    expect(await fetchSongFromWeb(address)).toEqual({ problem: 'invalidUrl' })
  expect(visited).toEqual([])
  expect(await fetchSongFromWeb('http://site.example')).toEqual({ problem: 'network' })
  expect(await convertPastedText(' \n', 'Untitled song')).toEqual({ problem: 'noText' })
  // Markup without a song is not read again as plain text, which would make a song of its tags.
  expect(await convertPastedText('<p>Only</p><p>words</p>', '')).toEqual({ problem: 'noSong' })
  expect(await convertPastedText('[C]la', 'Untitled song')).toMatchObject({ title: 'Untitled song' })
  expect(await convertPastedText(html, '')).toMatchObject({ title: 'Amber Road', host: '' })
})
