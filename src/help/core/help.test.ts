/*
 * Tests the help core against a site that is held in memory. openHelp sets up one library, one
 * site and one documents folder on the real disk, and the tests then change the site between calls
 * to see what is fetched again. Results are read from the database, from the documents folder and
 * from the list of offered locations. The temporary folder and the library go when a test ends.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { signal } from '@preact/signals-core'
import { zipSync } from 'fflate'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { english } from '../../l10n/model/messages.ts'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openFolder } from '../../platform/node/files.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createMakerSite } from '../../site/core/makerSite.ts'
import { createHelp } from './help.ts'

const digest = (content: Uint8Array) => bytesToHex(sha256(content))
/**
 * The picture by which createHelpPictures tells that the packs are still there, as its path inside
 * a zip. Without it the base pack would count as missing.
 */
const marker = 'assets/help/images/en/getting_started/layout.png'

/** A site that holds these files; what is written there later is served too. */
async function openHelp(served: Readonly<Record<string, string | Uint8Array>>) {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-help-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  const site = createMemoryFolder()
  for (const [path, content] of Object.entries(served)) await site.write(path, content)
  const documents = openFolder(home)
  const offered: string[] = []
  // Documents lie in the real folder, while the other files stay with the memory platform. push
  // returns the new length of the list, so the first offer gets /files/1, the second /files/2.
  const needs = {
    ...platform,
    ...library.needs,
    files: { ...platform.files, documents },
    store: openPreferencesStore(platform.files.support, () => {}),
    appMessages: signal(english),
    transfers: { offer: ({ location }: { location: string }) => `/files/${offered.push(location)}` },
  }
  // Each call builds the help anew over the same store, documents and site, much like a restart of
  // the app: a manifest that the former one kept in memory is read again.
  const open = () =>
    createHelp({ ...needs, makerSite: createMakerSite({ ...platform, site: { folder: site } }) })
  return { ...open(), openAgain: open, site, documents, offered, ...library }
}

const song = (title: string) => utf8ToBytes(`{title: ${title}}\n{artist: Traditional}\n[G]La`)

test('demo songs come once, and one that is damaged keeps nobody from the others', async () => {
  const good = song('Amber Road')
  // Two of the six can be added: amber matches its digest, and harbour has none to match. The
  // others have a wrong digest, are absent from the site, are no UTF-8 or are null.
  const listed = [
    { file: 'amber.cho', sha256: digest(good) },
    { file: 'other.cho', sha256: digest(good) },
    { file: 'missing.cho' },
    { file: 'letters.cho' },
    null,
    { file: 'harbour.cho' },
  ]
  const { db, downloadDemoSongs, demoSongsState } = await openHelp({
    'files/demo/demo_songs_manifest.json': JSON.stringify({ songs: listed }),
    'files/demo/songs/amber.cho': good,
    'files/demo/songs/other.cho': song('Other'),
    'files/demo/songs/letters.cho': Uint8Array.of(0xff, 0xfe, 0xc3),
    'files/demo/songs/harbour.cho': song('Harbour'),
  })
  // Both calls start in the same turn. The first sets the state before it waits for anything, so
  // the second finds it downloading and returns null.
  const [first, meanwhile] = await Promise.all([downloadDemoSongs(), downloadDemoSongs()])
  expect(meanwhile).toBeNull()
  expect(first).toMatchObject({ added: 2, alreadyPresent: 0 })
  const songs = db.all<{ id: string; title: string }>('SELECT id, title FROM songs ORDER BY title')
  expect(songs.map(({ title }) => title)).toEqual(['Amber Road', 'Harbour'])
  expect(first!.firstAddedSongId).toBe(songs[0]!.id)
  expect(await downloadDemoSongs()).toEqual({ added: 0, alreadyPresent: 2 })
  expect(demoSongsState.peek()).toBe('finished')
})

test('without the list of demo songs the next try can begin', async () => {
  const { downloadDemoSongs, demoSongsState, site } = await openHelp({})
  await expect(downloadDemoSongs()).rejects.toThrow()
  expect(demoSongsState.peek()).toBe('failed')
  // A failed run does not block the next one, and a manifest without songs is a valid list of
  // none.
  await site.write('files/demo/demo_songs_manifest.json', '{}')
  expect(await downloadDemoSongs()).toEqual({ added: 0, alreadyPresent: 0 })
})

/**
 * The defaults come first, so content can replace them, as the test of the manual does with
 * contentVersion.
 */
const packs = (content: object) => JSON.stringify({ schemaVersion: 1, contentVersion: 'a', ...content })

test('the manual is downloaded once for each version, and an older one opens where there is no network', async () => {
  const manifest = 'files/help/help_packs_manifest.json'
  const { openUserManual, openAgain, site, documents, offered } = await openHelp({
    [manifest]: packs({ manuals: { en: { file: 'manual.pdf' } } }),
    'files/help/manual.pdf': 'first',
  })
  const read = () => documents.readText('manuals/user_manual_en.pdf')
  await openUserManual()
  await site.write('files/help/manual.pdf', 'second')
  // The version is still "a" and the file is there, so the changed manual on the site is not
  // fetched.
  await openAgain().openUserManual()
  expect(await read()).toBe('first')

  // The file keeps its name; the new version alone brings about the download.
  await site.write(manifest, packs({ contentVersion: 'b', manuals: { en: { file: 'manual.pdf' } } }))
  await openAgain().openUserManual()
  expect(await read()).toBe('second')

  // Reading the manifest now fails, and the manual that was downloaded before is opened instead.
  await site.remove(manifest)
  await openAgain().openUserManual()
  // Each of the four calls came from a help of its own, and each offered the same place.
  expect(offered).toEqual(Array(4).fill(documents.locate('manuals/user_manual_en.pdf')))
})

test('pictures of help pages show when they have arrived, and go when they are cleared', async () => {
  const zip = zipSync({ [marker]: utf8ToBytes('picture') })
  const help = await openHelp({
    'files/help/help_packs_manifest.json': packs({
      imagePacks: { base: { file: 'base.zip', sha256: digest(zip) } },
    }),
    'files/help/base.zip': zip,
  })
  // The page names the picture without a language, while the pack keeps it below "en";
  // helpImageCandidates leads from one to the other.
  const picture = help.helpPicture.of('assets/help/images/getting_started/layout.png')
  const seen: unknown[] = []
  onTestFinished(picture.subscribe((address) => seen.push(address)))
  await help.fetchHelpPictures()
  // The subscriber hears of the address only when it changes, although each report of progress
  // makes the picture look again.
  expect(seen).toEqual([null, '/files/1'])
  expect(help.offered).toEqual([help.documents.locate(`help_assets/${marker}`)])
  expect(await help.downloadedHelpSize()).toBe('picture'.length)

  await help.clearDownloadedHelp()
  expect(await help.downloadedHelpSize()).toBe(0)
  // The marker went with the folder, so the pack counts as not installed and is fetched once more.
  await help.fetchHelpPictures()
  expect(await help.downloadedHelpSize()).toBe('picture'.length)
})

test('a pack of pictures writes nothing outside of its folder', async () => {
  const { fetchHelpPictures, documents } = await openHelp({
    'files/help/help_packs_manifest.json': packs({ imagePacks: { base: { file: 'base.zip' } } }),
    'files/help/base.zip': zipSync({ '../vellario.db': utf8ToBytes('gone') }),
  })
  // The entry's name leads out of the folder. The run must reject, and no file may be left in the
  // documents, the downloaded zip included.
  await expect(fetchHelpPictures()).rejects.toThrow()
  expect((await documents.list('', { deep: true })).filter(({ kind }) => kind === 'file')).toEqual([])
})
