import { execFileSync, spawn } from 'node:child_process'
import { chmodSync, chownSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createInterface } from 'node:readline'
import { expect, onTestFinished, test } from 'vitest'

const musician = 4001

const asNeighbour = (command: string): string =>
  execFileSync('sh', ['-c', `${command} 2>/dev/null; true`], { uid: 4002, gid: 4002, encoding: 'utf8' })

// Only root can be two users.
test.runIf(process.getuid?.() === 0)(
  'another user of the machine reads no song, and no secret from a command line',
  async () => {
    const home = mkdtempSync(join(tmpdir(), 'musician-'))
    onTestFinished(() => rmSync(home, { recursive: true, force: true, maxRetries: 3 }))
    // Data of an earlier version, open to everybody.
    chmodSync(home, 0o755)
    mkdirSync(join(home, 'documents'))
    writeFileSync(join(home, 'documents/notes.txt'), 'mine', { mode: 0o644 })
    const browser = join(home, '..', `browser-${musician}`)
    writeFileSync(browser, '#!/bin/sh\nsleep 60\n', { mode: 0o755 })
    onTestFinished(() => rmSync(browser))
    for (const path of [home, join(home, 'documents'), join(home, 'documents/notes.txt')])
      chownSync(path, musician, musician)

    const core = spawn(process.execPath, ['src/app/host/main.ts'], {
      uid: musician,
      gid: musician,
      env: { ...process.env, HOME: home, VERSALOOM_HOME: home, CHROMIUM: browser },
      stdio: ['ignore', 'pipe', 'inherit'],
    })
    onTestFinished(() => void core.kill('SIGKILL'))
    const [address = ''] = await createInterface(core.stdout)
      [Symbol.asyncIterator]()
      .next()
      .then((line) => [line.value])
    expect(address).toMatch(/^http:.*#.{40}/)

    // The address is printed before the browser runs.
    const door = /file:\/\/(\S*open\.html)/
    const readLines = () => asNeighbour('cat /proc/[0-9]*/cmdline | tr "\\0" "\\n"')
    await expect.poll(readLines).toMatch(door)
    const lines = readLines()
    expect(readFileSync(door.exec(lines)![1]!, 'utf8')).toMatch(/#[\w-]{40}/)
    expect(lines).not.toMatch(/127\.0\.0\.1:\d+\/\S/)

    const readable = (place: string) => asNeighbour(`find ${place} -type f -readable`)
    expect(readable(home)).toBe('')
    chmodSync(home, 0o755)
    expect(readable(home)).toBe('')
    core.kill('SIGTERM')
  },
)
