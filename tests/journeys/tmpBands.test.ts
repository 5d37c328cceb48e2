/*
 * Sets up a band of two musicians on a local server and takes pictures of what each of them sees.
 * It works in two stages on the same home folders: first two cores inside the test process create
 * the accounts' data and sync it, then they are closed and the apps open windows on the result.
 * Apart from the wait for the three shared songs and the elements it has to find, the test asserts
 * little; its yield is the screenshots.
 */
import '../../src/app/model/features.ts'
import { expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../../backend/local/startTestServer.ts'
import { App } from '../app.ts'
import { openCoreIn } from '../fixtures/openCoreIn.ts'

const shots = '/tmp/bandsongs/shots'
/**
 * Every song carries a key and a capo, so the pictures of the Key/Capo panel have something to
 * show. The word makes each first line different.
 */
const text = (word: string) => `{key: G}\n{capo: 2}\n{start_of_verse}\n[G]${word} [C]river [D]runs\n[Em]Down to the [G]sea\n{end_of_verse}`

test('look', async () => {
  const server = await startTestServer()
  // Registered as soon as the server runs, so it is closed even when a later step throws.
  onTestFinished(server.close)
  const environment = { VERSALOOM_BACKEND: server.url, VERSALOOM_BACKEND_KEY: server.publicKey }
  // The cores opened below run in this very process, so the server's address goes into its
  // environment before they start. The apps are handed the same values later.
  Object.assign(process.env, environment)
  const apps = [await App.start(), await App.start()]
  const [ann, ben] = apps.map(({ home }) => openCoreIn(home))
  const accounts = [await server.addMusician('Ann'), await server.addMusician('Ben')]
  // Core and account are paired by their index: 0 is Ann, 1 is Ben.
  for (const [i, core] of [ann!, ben!].entries()) {
    await core.offered.account.signInWithPassword(accounts[i]!.email, accounts[i]!.password)
    core.offered.sync.changeInterval('min5')
    await core.offered.sync.syncNow()
  }
  const bandId = ann!.offered.bands.createBand('The Ambers')
  const { code } = await ann!.offered.bands.createInvite(bandId, 'member', 24)
  // Ben has to be in the band before its songs can reach him.
  await ben!.offered.bands.redeemInvite(code)
  const ids = ['Amber', 'Blue', 'Crimson'].map((title) =>
    ann!.offered.library.createSongFromText({ title: `${title} River`, artist: 'Ann', text: text(title) }),
  )
  ben!.offered.library.createSongFromText({ title: 'My own song', text: text('Own') })
  const setlist = ann!.offered.setlists.createSetlist('Friday')
  ann!.offered.setlists.addSongsToSetlist(setlist, ids)
  // Ann's songs get to the band through the setlist: they are added to it, and then the whole
  // setlist is assigned.
  ann!.offered.setlists.assignSetlistToBand(setlist, bandId)
  const songs = ben!.offered.library.songRows
  // The empty listener keeps a subscription on the rows while their value is polled; it ends once
  // the songs have arrived.
  const stop = songs.subscribe(() => {})
  await vi.waitFor(async () => {
    // Ann syncs first in every round, so that Ben can fetch in the same round what she has just
    // sent. Exactly three rows with a band are expected; Ben's own song must not be among them.
    await ann!.offered.sync.syncNow()
    await ben!.offered.sync.syncNow()
    expect(songs.value.filter(({ bandId }) => bandId)).toHaveLength(3)
  }, { timeout: 60_000, interval: 1000 })

  stop()
  // Both cores let go of their home folders before the apps open the same ones.
  await ann!.close()
  await ben!.close()

  for (const app of apps) await app.startCore(environment)
  const [a, b] = [await apps[0]!.open({ size: 'desktop' }), await apps[1]!.open({ size: 'phone', dark: true })]
  // A second window on Ben's app, so he is seen on a phone and on a tablet with one library.
  const wide = await apps[1]!.open({ size: 'tablet' })
  await b.getByText('Blue River').waitFor()
  await b.screenshot({ path: `${shots}/ben-list.png` })
  await b.getByText('Blue River').click()
  // The fixed pauses here and below let the view come to rest before a picture is taken.
  await b.waitForTimeout(1000)
  await b.screenshot({ path: `${shots}/ben-song.png` })
  await wide.getByText('Blue River').first().click()
  await wide.waitForTimeout(800)
  await wide.getByRole('button', { name: /^Key\/Capo/ }).click()
  await wide.waitForTimeout(500)
  await wide.screenshot({ path: `${shots}/ben-key.png` })
  await wide.keyboard.press('Escape')
  await wide.getByRole('button', { name: 'Filters' }).click()
  await wide.waitForTimeout(500)
  await wide.screenshot({ path: `${shots}/ben-filter.png` })

  await a.getByText('Amber River').first().click()
  await a.waitForTimeout(800)
  await a.getByRole('button', { name: /^Key\/Capo/ }).click()
  await a.waitForTimeout(500)
  await a.screenshot({ path: `${shots}/ann-key.png` })
  await a.keyboard.press('Escape')
  await a.getByRole('button', { name: 'Edit ChordPro' }).click()
  await a.waitForTimeout(1500)
  // This class marks the editable area of CodeMirror, which has to have the focus before the keys
  // are sent.
  await a.locator('.cm-content').click()
  await a.keyboard.press('Control+End')
  // The line break is typed as Enter, so the chord and its words form a new last line.
  await a.keyboard.type('\n[Am]Written by Ann')
  await a.waitForTimeout(1000)
  await a.screenshot({ path: `${shots}/ann-edit.png` })
  await wide.keyboard.press('Escape')
  await wide.getByText('Amber River').first().click()
  await a.waitForTimeout(6000)
  await a.screenshot({ path: `${shots}/ann-after.png` })
  // Looks for Ann's new line in Ben's window about once a second, for at most 30 rounds, and
  // presses the sync button in every fifth, beginning with the first. A click that fails is only
  // logged, so a button that is missing for a moment does not end the test. The picture is taken
  // whether the line arrived or not.
  for (let i = 0; i < 30; i++) {
    if (i % 5 === 0) await wide.getByRole('button', { name: /sync/i }).last().click({ timeout: 2000 }).catch((e) => console.log(String(e).slice(0, 300)))
    if (await wide.getByText('Written by Ann').count()) break
    await wide.waitForTimeout(1000)
    if (i === 5) console.log('not there after 5 s')
  }
  await wide.screenshot({ path: `${shots}/ben-after-edit.png` })
}, 280_000)
