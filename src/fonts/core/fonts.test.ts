/*
 * Runs the fonts core against a local HTTP server and an in-memory platform. The server plays both
 * parts of a web-font service: a request for a stylesheet is answered with a rule that points back
 * to the same server, and that second address yields the bytes. A test can change its table of
 * answers between two downloads, so that a style turns up later. Each call of `open` builds new
 * fonts over the same stored files, as a restart would.
 */
import { readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { locatePackageFile } from '../../platform/node/packageFiles.ts'
import { nodeWeb } from '../../platform/node/web.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createFonts } from './fonts.ts'

/** The fonts of a device whose service answers each style of a family with one of these. */
async function openTestFonts(answers: Record<string, () => Uint8Array | string>) {
  const asked: string[] = []
  const server = createServer(({ url = '' }, response) => {
    // The request line carries only a path, so a base is needed to parse it. In
    // `/css2?family=Amiri:ital,wght@1,400`, what follows the first colon is the style,
    // `ital,wght@1,400`; the address of a font file has that same style as its path.
    const { pathname, search } = new URL(url, 'http://service')
    const style =
      pathname === '/css2' ? decodeURIComponent(search).split(':').slice(1).join(':') : pathname.slice(1)
    const answer = answers[style]
    // Only stylesheet requests are recorded, so a style counts once although its file is fetched
    // as well.
    if (pathname === '/css2') asked.push(style)
    if (!answer) response.writeHead(404).end()
    else if (pathname !== '/css2') response.end(answer())
    else response.end(`@font-face { src: url(http://${address()}/${style}) format('truetype'); }`)
  })
  // A function, because the port is unknown until the server listens: port 0 below lets the system
  // pick a free one.
  const address = () => `127.0.0.1:${(server.address() as AddressInfo).port}`
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => void server.close())

  const platform = createMemoryPlatform()
  const open = () =>
    createFonts({
      ...platform,
      web: nodeWeb,
      fontService: `http://${address()}`,
      log: { logBasic: () => {} },
      store: openPreferencesStore(platform.files.support, () => {}),
      transfers: { offer: ({ location }) => location },
    })
  return { asked, open, files: platform.files.support }
}

const lato = () => readFileSync(locatePackageFile('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf'))
const [regular, bold, italic, boldItalic] = ['wght@400', 'wght@700', 'ital,wght@1,400', 'ital,wght@1,700']

test('a downloaded family can be shown and printed at once and later, and what it lacks is fetched again', async () => {
  const answers: Parameters<typeof openTestFonts>[0] = {
    [regular!]: lato,
    [bold!]: lato,
    // Fails with status 200 and a body that is no font, while bold italic has no answer at all and
    // gets a 404. Both must end up among the missing variants.
    [italic!]: () => 'Try later',
  }
  const { open, asked } = await openTestFonts(answers)
  const { offered } = open()
  await offered.downloadFontFamily('Amiri')
  const [amiri] = offered.storedFonts.value
  expect(amiri).toEqual({
    name: 'Amiri',
    missingVariants: ['italic', 'boldItalic'],
    bytes: 2 * lato().length,
  })
  expect(Object.keys(offered.fontChoices.value.find(({ name }) => name === 'Amiri')!.faces)).toEqual([
    'regular',
    'bold',
  ])

  const later = open()
  for (const families of [later.fonts().families, later.fonts().covering])
    expect(families.at(-1)?.name).toBe('Amiri')
  // Emptied in place, since the server goes on pushing to this very array.
  asked.length = 0
  Object.assign(answers, { [italic!]: lato, [boldItalic!]: lato })
  await later.offered.downloadFontFamily('Amiri')
  expect([asked, later.offered.storedFonts.value[0]!.missingVariants]).toEqual([[italic, boldItalic], []])
  await later.offered.deleteDownloadedFontFamily('Amiri')
  expect(later.offered.storedFonts.value).toEqual([])
})

test('what is no font, and a family that nobody offers, leave nothing behind', async () => {
  const { open, files } = await openTestFonts({ [regular!]: () => '<title>Welcome to this network</title>' })
  const { offered } = open()
  await expect(offered.downloadFontFamily('Amiri')).rejects.toThrow('no file for Amiri')
  await expect(offered.downloadFontFamily('../../Amiri')).rejects.toThrow('No such font')
  expect(await offered.previewFont('Amiri')).toBeNull()
  // Not even the folder may exist after failed downloads.
  expect([offered.storedFonts.value, files.blocking.has('downloaded_fonts')]).toEqual([[], false])
})
