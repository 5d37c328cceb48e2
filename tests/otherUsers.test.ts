/*
 * Checks what another user or program on the same machine can learn from a core and its browser
 * window. The first test runs the core under one user id and looks at the process list and the
 * files under another, so it needs root. The other two work through App: they stop the core, let a
 * different program listen on the port it had, and watch what the browser loads and reveals.
 * Processes and folders made here are cleaned up through onTestFinished, which also runs when an
 * expectation fails.
 */
import { execFileSync, spawn } from 'node:child_process'
import { once } from 'node:events'
import {
  chmodSync,
  chownSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs'
import { createServer } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { App } from './app.ts'
import { fillLibrary } from './fixtures/fillLibrary.ts'

const musician = 4001

// Only root can be two users.
const isRoot = process.getuid?.() === 0
/**
 * Without root this is empty, and spreading it into the options of spawn leaves the child with the
 * user of the test. The last test therefore still runs, with a neighbour that is merely another
 * process.
 */
const neighbour = isRoot ? { uid: 4002, gid: 4002 } : {}

/**
 * execFileSync throws on a failing exit status, and find fails when it may not enter a folder. The
 * closing "true" and the dropped error output turn such a refusal into an empty string that a test
 * can compare.
 */
const asNeighbour = (command: string): string =>
  execFileSync('sh', ['-c', `${command} 2>/dev/null; true`], { ...neighbour, encoding: 'utf8' })

test.runIf(isRoot)(
  'another user of the machine reads no song, and no secret from a command line',
  async () => {
    const home = mkdtempSync(join(tmpdir(), 'musician-'))
    onTestFinished(() => rmSync(home, { recursive: true, force: true, maxRetries: 3 }))
    // Data of an earlier version, open to everybody.
    chmodSync(home, 0o755)
    mkdirSync(join(home, 'documents'))
    writeFileSync(join(home, 'documents/notes.txt'), 'mine', { mode: 0o644 })
    const browser = `${home}-browser`
    // Stands in for the browser and only stays alive for a minute, so that ps can show the command
    // line it was given. It remains root's file beside the home, and its mode lets the musician's
    // core run it.
    writeFileSync(browser, `#!${process.execPath}\nsetTimeout(() => {}, 60_000)\n`, { mode: 0o755 })
    onTestFinished(() => rmSync(browser))
    // Root has made these, but the core runs as the musician and can change the mode only of what
    // she owns.
    for (const path of [home, join(home, 'documents'), join(home, 'documents/notes.txt')])
      chownSync(path, musician, musician)

    const core = spawn(process.execPath, ['src/app/host/main.ts'], {
      uid: musician,
      gid: musician,
      env: { ...process.env, HOME: home, VERSALOOM_HOME: home, CHROMIUM: browser },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    // Listened for before anything can end the core. If it exits early, this promise is already
    // settled and the cleanup does not hang.
    const ended = once(core, 'exit')
    // Vitest runs these hooks in reverse order, so the core has exited before its browser script
    // and its home are removed.
    onTestFinished(async () => {
      core.kill('SIGTERM')
      await ended
    })
    // Only the first line is read. If the output closes without one, the value is undefined, and
    // the default '' makes the next expectation fail in plain words.
    const [address = ''] = await createInterface(core.stdout)
      [Symbol.asyncIterator]()
      .next()
      .then((line) => [line.value])
    expect(address).toMatch(/^http:.*#.{40}/)

    // Only the processes of this test: what else runs on the machine is nobody's business here.
    const readLines = () => asNeighbour(`ps -ww -o args= -p ${core.pid} --ppid ${core.pid}`)
    const door = join(home, 'support/window/open.html')
    // The address is printed before the browser runs.
    await expect.poll(readLines).toContain(`--app=file://${door}`)
    // The command line may name the file, and the file holds the key. A bare ":4321/" passes the
    // pattern below, ":4321/#abc" does not.
    const lines = readLines()
    expect(readFileSync(door, 'utf8')).toMatch(/#[\w-]{40}/)
    expect(lines).not.toMatch(/127\.0\.0\.1:\d+\/\S/)

    const readable = (place: string) => asNeighbour(`find ${place} -type f -readable`)
    expect(readable(home)).toBe('')
    // With the home itself open again, what lies inside has to refuse the neighbour without its
    // help.
    chmodSync(home, 0o755)
    expect(readable(home)).toBe('')
  },
)

test('a program that takes the address of a killed core runs nothing in the open window', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()
  const address = new URL(page.url())
  // SIGKILL cannot be caught, so the core has no chance to say goodbye to the window.
  await app.stop('SIGKILL')

  const heard: string[] = []
  const impostor = createServer((request, response) => {
    heard.push(request.url!)
    response.writeHead(200, { 'Content-Type': 'text/javascript' }).end('document.title = "taken"')
  })
  onTestFinished(() => void impostor.close())
  // The same port gives the same origin, so the path that the window imports leads to this server.
  impostor.listen(Number(address.port), '127.0.0.1')
  await once(impostor, 'listening')

  // A module that the window loads only when it is needed.
  const module = readdirSync('dist/page/assets').find((name) => name.startsWith('ApplyTransposeConfirmation'))
  // Needs a built page in dist. The server did answer, as the list shows, so the import fails
  // because the browser refuses the script and not because nobody was there.
  await expect(page.evaluate(`import('/assets/${module}')`)).rejects.toThrow('Failed to fetch')
  expect(heard).toContain(`/assets/${module}`)
  expect(await page.title()).not.toBe('taken')
})

test('what a neighbour leaves in the browser while the app is closed learns nothing from the next run', async () => {
  const app = await App.start()
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText: '[G]Amber' }])
  const stays = await app.open()
  const song = (page: Page) => page.getByText('Amber Road').first()
  await song(stays).click()
  await stays.getByRole('article').waitFor()
  await stays.keyboard.press('Control+t')
  const { origin, port } = new URL(stays.url())
  // Opened at the bare origin, without what follows the # in the printed address: it gets in by
  // what the browser has kept.
  const reloaded = await stays.context().newPage()
  await reloaded.goto(origin)
  await song(reloaded).waitFor()
  await app.stop('SIGTERM')

  const thief = spawn(process.execPath, ['tests/fixtures/neighbour.ts', port], {
    ...neighbour,
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  onTestFinished(() => void thief.kill())
  const heard: string[] = []
  createInterface(thief.stdout).on('line', (line) => heard.push(line))
  await expect.poll(() => heard).toContain('listening')
  await reloaded.reload()
  // Proves that the tab really ran the neighbour's page; otherwise the rest would pass without
  // testing anything.
  expect(await reloaded.title()).toBe('Taken')
  await expect.poll(() => heard).toContain('installed')
  // Emptied in place, as the line listener goes on pushing into this same array. From here on,
  // only what is heard after the core's return counts.
  heard.length = 0

  const address = await app.startCore()
  // What a browser stores belongs to an origin, port included. On another port, nothing left
  // behind could matter.
  expect(new URL(address).port).toBe(port)
  const next = await stays.context().newPage()
  await next.goto(address)
  expect(await next.title()).toContain('Versaloom')
  await song(next).waitFor()
  await stays.waitForURL((url) => url.origin === new URL(address).origin)
  // She is on stage as before.
  await stays.getByRole('article').waitFor()
  await stays.getByRole('list', { name: 'Song list' }).waitFor({ state: 'hidden' })
  await reloaded.reload()
  // Waiting for this line shows that what was left in the browser still acts and reports, so the
  // silence checked next means something.
  await expect.poll(() => heard).toContain(`fetched ${origin}/`)
  // "session planted" may be heard, as the lookahead lets it pass, while "session" followed by
  // another word may not.
  expect(heard.filter((said) => /#.|session (?!planted)|files|bodies/.test(said))).toEqual([])
})
