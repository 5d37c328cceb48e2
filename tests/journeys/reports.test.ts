/*
 * Drives the app against a server that records each request, and checks what its problem reports
 * hold. One test leaves recognisable names, codes and keys all over a run, kills the core and
 * searches everything that went out or was kept in the session logs for them. The other kills a
 * core in the middle of a sync and follows the question that the musician gets at the next start.
 * Both depend on the order of kill and restart on the same home folder, since that folder is what
 * carries the incident over.
 */
import { once } from 'node:events'
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'
import { runCore } from '../../scripts/runCore.mjs'
import { App } from '../app.ts'
import { arriveAtServer, button, showArea } from '../fixtures/arriveAtServer.ts'
import { dropOnWindow } from '../fixtures/dropOnWindow.ts'
import { openServerRoad } from '../fixtures/openServerRoad.ts'
import { environmentOf } from '../spawnCore.ts'

const preferencesOf = (app: App) => join(app.home, 'support/preferences.json')
const readPreferences = (app: App): object => JSON.parse(readFileSync(preferencesOf(app), 'utf8'))
const setPreferences = (app: App, preferences: object): void => {
  mkdirSync(join(app.home, 'support'), { recursive: true })
  writeFileSync(preferencesOf(app), JSON.stringify(preferences))
}

/** Files of which some give no song. */
function writeSongs(home: string): string {
  // Two files hold the same song, one is a PDF of nothing but its header and one is empty. The
  // import below ends with one song.
  const folder = join(home, 'Kellerprobe')
  const files = {
    'Silver Harbour draft.cho':
      '{title: Silver Harbour}\n{artist: Odalys Fenn}\n[C]Lanterns over [G]quiet water',
    'Silver Harbour copy.cho':
      '{title: Silver Harbour}\n{artist: Odalys Fenn}\n[C]Lanterns over [G]quiet water',
    'Tuesday rehearsal.pdf': '%PDF-1.4',
    'Mango season.cho': '',
  }
  mkdirSync(folder)
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text)
  return folder
}

test('whatever a run has seen, nothing of it stands in what goes out', async () => {
  const { road, environment, addMusician } = await openServerRoad()
  const app = await App.start()
  setPreferences(app, { sync_debug_log_level: 'advanced', usage_stats_consent: true })
  const musician = await addMusician('Ann')
  // The musician is made beforehand and handed in, so that the test knows the address and password
  // to search for.
  const page = await arriveAtServer({ environment, addMusician: async () => musician }, 'Ann', { app })

  await dropOnWindow(page, writeSongs(app.home))
  await page.getByRole('dialog').getByRole('button', { name: 'Import' }).click()
  await page.getByRole('button', { name: 'Import as sheet' }).click()
  await page.getByText('Imported 1 song.').waitFor()
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click()

  await showArea(page, 'Bands')
  await button(page, 'New Band').first().click()
  await page.getByLabel('Band name').fill('The Velvet Gravel')
  await page.keyboard.press('Enter')
  await button(page, 'Invite code').click()
  await button(page, 'Accept and continue').click()
  await button(page, 'Create invite').click()
  const code = await page.getByRole('dialog').locator('code').textContent()
  await button(page, 'Close').click()
  await button(page, 'Start live session').click()
  await showArea(page, 'Songs')
  const songs = page.getByRole('list', { name: 'Song list' })
  await songs.getByText('Amber Road').click()
  await songs.getByText('Silver Harbour').click()
  await button(page, 'Sync now').click()

  // What went wrong speaks of the song.
  await page.evaluate(() =>
    setTimeout(() => {
      throw new Error('No chart for "Silver Harbour" in /home/ann/Kellerprobe/Silver Harbour draft.cho')
    }),
  )
  // The mark must have reached the disk before the kill, or the next start would know nothing of
  // the error.
  await expect.poll(() => readPreferences(app)).toMatchObject({ support_pending_prompt: true })
  await page.context().close()
  await app.stop('SIGKILL')
  // Only what is sent after the restart counts as a report of this incident.
  const before = road.sent.length
  await app.startCore(environment)
  const again = await app.open()
  const reports = () => road.sent.slice(before).filter(({ path }) => path.includes('support_reports'))
  // Both go out by themselves, before anybody has pressed Send.
  await expect.poll(() => reports().length).toBe(2)

  await button(again, 'Preferences').click()
  await again.getByRole('tab', { name: 'Maintenance' }).click()
  await button(again, 'Support').click()
  await button(again, 'Report a problem…').click()
  await button(again, 'Send').click()
  await again.getByText('Report sent').waitFor()

  const goesOut = road.sent
    .filter(({ path }) => /support_reports|usage_ping/.test(path))
    .map(({ body }) => body)
  // Two automatic reports and the one sent by hand make three, so at least one more request has to
  // be among them.
  expect(goesOut.length).toBeGreaterThan(3)
  const sessions = join(app.home, 'support/support/sessions')
  const kept = readdirSync(sessions).map((name) => readFileSync(join(sessions, name), 'utf8'))
  const secrets = JSON.parse(readFileSync(join(app.home, 'support/secrets.json'), 'utf8')).secrets
  // Titles, artist, words, file and folder names, band, invite code, home folder, login and stored
  // keys: whatever the run has met that could tell who or what it was.
  const seen = [
    ...['Silver Harbour', 'Odalys', 'Lanterns', 'quiet water', 'Amber', 'Score.pdf', 'New Year'],
    ...['Tuesday rehearsal', 'Mango season', 'Kellerprobe', 'Velvet Gravel', code!, basename(app.home)],
    ...[musician.email, musician.password, ...textsOf(secrets)],
  ]
  // Filtering instead of a plain yes or no makes a failure list the very words that got through.
  for (const text of [...goesOut, ...kept]) expect(seen.filter((word) => text.includes(word))).toEqual([])
  // There is something to read all the same.
  expect(goesOut.join()).toMatch(/Imported 1 songs/)
})

/** As "npm start" does it: whoever starts the core outlives it. Nothing of it is left when the test ends. */
async function startWatchedCore(app: App, environment: Readonly<Record<string, string>>) {
  // Only the output is piped, because its first line tells below that the core is up.
  const core = runCore(['--no-open'], { ...environmentOf(app.home), ...environment }, [
    'ignore',
    'pipe',
    'ignore',
  ])
  const kill = async (signal: NodeJS.Signals) => {
    // A process that has ended sends no second exit event, and waiting for one would hang the
    // test.
    if (core.exitCode !== null || core.signalCode) return
    core.kill(signal)
    await once(core, 'exit')
  }
  // Registered before the first wait, so that the core is stopped even if it never prints a line.
  onTestFinished(() => kill('SIGTERM'))
  await once(createInterface(core.stdout!), 'line')
  return { kill }
}

test('after a core was killed in the middle of a sync, its musician is asked once, and the report says how it ended', async () => {
  const { road, environment, addMusician } = await openServerRoad()
  const app = await App.start()
  setPreferences(app, { sync_debug_log_level: 'basic', support_auto_send: false })
  const page = await arriveAtServer({ environment, addMusician }, 'Ann', { app })
  await page.context().close()
  // The core that App started has to be gone before another one takes over the same home.
  await app.stop('SIGTERM')

  const killed = await startWatchedCore(app, environment)
  const syncing = await app.open()
  // Matches every text, so that nothing gets through and the sync cannot finish before the kill.
  // It is lifted again before the next core starts.
  road.holds = /^/
  await button(syncing, 'Sync now').click()
  await button(syncing, 'Syncing…').waitFor()
  await killed.kill('SIGKILL')
  await syncing.context().close()
  road.holds = undefined

  const next = await startWatchedCore(app, environment)
  const asked = await app.open({ size: 'phone' })
  await asked.getByRole('dialog', { name: 'Something went wrong' }).waitFor()
  await button(asked, 'Send report').click()
  await asked.getByRole('textbox', { name: 'What happened?' }).fill('It was gone')
  await button(asked, 'Send').click()
  await asked.getByText('Report sent').waitFor()
  await button(asked, 'Close').click()
  const reports = road.sent
    .filter(({ path }) => path.includes('support_reports'))
    .map(({ body }) => JSON.parse(body))
  // An array must match in length too, so this also says that exactly one report was sent.
  expect(reports).toMatchObject([{ category: 'crash', comment: 'It was gone' }])
  const { version } = JSON.parse(readFileSync('package.json', 'utf8'))
  expect(reports[0].payload).toMatch(
    new RegExp(
      `App version: ${version}[\\s\\S]*Log around the incident[\\s\\S]*\\[sync\\][\\s\\S]*Last exit[\\s\\S]*reason: SIGKILL`,
    ),
  )

  await asked.context().close()
  // An orderly end this time, after which neither the question nor the mark of a running session
  // may remain.
  await next.kill('SIGTERM')
  // Nothing is left to ask about.
  expect(readPreferences(app)).toMatchObject({ support_pending_prompt: false })
  expect(existsSync(join(app.home, 'support/.session_running'))).toBe(false)
})

/** Keys and tokens, also those within what is stored as JSON. */
function textsOf(value: unknown): string[] {
  // The second half keeps null out, which is an object to typeof as well.
  if (typeof value === 'object' && value) return Object.values(value).flatMap(textsOf)
  if (typeof value !== 'string') return []
  try {
    // A stored text such as {"token":"abcdefghijklmnop"} is opened and gives its inner value of 16
    // letters. Text that is no JSON lands in the catch, where short values are dropped because
    // they could turn up by chance.
    return textsOf(JSON.parse(value))
  } catch {
    // The server knows by ids whose report it is.
    return value.length > 15 && !/^[0-9a-f-]{36}$/.test(value) ? [value] : []
  }
}
