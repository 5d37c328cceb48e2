/*
 * Measures how long one device takes to sync all recordings from another, relative to a plain
 * HTTPS copy of the same files. Two cores run with homes of the same account and songs, but only
 * the first is given the recordings. After they have found each other, each round times the plain
 * copy and then the sync, and removes what both brought, so that the next round has to fetch
 * everything again.
 */
import { fork } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { once } from 'node:events'
import { createWriteStream } from 'node:fs'
import { mkdir, rm, writeFile } from 'node:fs/promises'
import type { IncomingMessage } from 'node:http'
import { Agent, get } from 'node:https'
import { join } from 'node:path'
import { pipeline } from 'node:stream/promises'
import type { LanPeer } from '../src/lan/model/lanPeer.ts'
import type { LanSyncResult } from '../src/lan/model/lanSyncRun.ts'
import { type LanCore, makeLanHome, newLanAccount, startLanCore } from '../tests/fixtures/lanHome.ts'
import { type Figure, median } from './figure.ts'

const files = 300
const bytes = 4 * 2 ** 20
const rounds = 3

/** A device gets all recordings of another one, checked and on the disk; beside it, the same files copied plainly. */
export async function lanCopy(): Promise<Figure[]> {
  const account = newLanAccount()
  const names = Array.from({ length: files }, (_, index) => `song${index}`)
  const songs = names.map((id) => {
    // The last two parts of the path are those under which the file is written below, so that song
    // and recording belong together.
    const identifier = `/home/anna/audio_imports/${id}/take.mp3`
    return { id, playbackSettings: JSON.stringify({ mediaLink: { identifier } }) }
  })
  const [deskHome, stageHome] = [await makeLanHome(account, songs), await makeLanHome(account, songs)]
  const recordings = join(deskHome, 'support/audio_imports')
  for (const name of names) {
    await mkdir(join(recordings, name), { recursive: true })
    await writeFile(join(recordings, name, 'take.mp3'), randomBytes(bytes))
  }
  const [desk, stage] = [startLanCore(deskHome), startLanCore(stageHome)]
  await untilNear(stage)
  await untilNear(desk)

  // Each ratio sets a sync against the copy made just before it. The limit of 1.25 asks for at
  // least four fifths of the plain speed.
  const ratios: number[] = []
  const speeds: number[] = []
  for (let round = 0; round < rounds; round++) {
    const bare = await timeOf(() => copyPlainly(recordings, names, join(stageHome, 'copies')))
    await rm(join(stageHome, 'copies'), { recursive: true })
    const own = await timeOf(async () => {
      const { copied } = await stage.call<LanSyncResult>('lan.runLanSyncNow')
      if (copied !== files) throw new Error(`Only ${copied} files came`)
    })
    await stage.call('lan.clearSyncedAudio')
    ratios.push(own / bare)
    // Bytes per millisecond, divided by 1000, are megabytes per second: 300 files of 4 MiB in 10 s
    // come to 126 MB/s.
    speeds.push((files * bytes) / own / 1000)
  }
  await Promise.all([desk, stage].map((core) => core.kill()))
  for (const home of [deskHome, stageHome]) await rm(home, { recursive: true, maxRetries: 3 })
  return [
    {
      name: '300 recordings of 4 MB from another device',
      value: median(ratios),
      unit: 'times as long',
      comparedTo: `the same files copied over HTTPS without a check (${median(speeds).toFixed(0)} MB/s)`,
      limit: 1 / 0.8,
    },
  ]
}

async function untilNear(core: LanCore): Promise<void> {
  while (!(await core.call<LanPeer[]>('lan.lanPeers')).length)
    await new Promise((resolve) => setTimeout(resolve, 100))
}

async function timeOf(work: () => Promise<void>): Promise<number> {
  const start = performance.now()
  await work()
  return performance.now() - start
}

async function copyPlainly(from: string, names: readonly string[], to: string): Promise<void> {
  await mkdir(to)
  const server = fork(join(import.meta.dirname, 'bareHttpsServer.ts'), [from])
  const [port] = await once(server, 'message')
  const agent = new Agent({ keepAlive: true, rejectUnauthorized: false })
  for (const name of names) {
    // Resolves with the headers; the pipeline reads the body. The next file is asked for only
    // after that, so one kept connection can serve them all.
    const [answer] = (await once(
      get({ agent, host: '127.0.0.1', port, path: `/${name}/take.mp3` }),
      'response',
    )) as [IncomingMessage]
    // Flushes each file to the disk before it is closed, so that the plain copy does not win by
    // leaving its data in memory.
    await pipeline(answer, createWriteStream(join(to, name), { flush: true }))
  }
  agent.destroy()
  server.kill()
}
