/*
 * Measures how soon a restarted core can tell another device which recordings it has. A first core
 * on a home with 1000 files is asked until it knows them all; then it is stopped and a second one
 * started on the same home, whose first answer is timed. The asking side is no core of its own: it
 * is put together here from functions of the LAN code, with the identity of the same account.
 */
import { randomBytes } from 'node:crypto'
import { mkdir, open, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { createAskPeer } from '../src/lan/core/askPeer.ts'
import { fetchManifest } from '../src/lan/core/fetchManifest.ts'
import { createLanIdentity } from '../src/lan/core/lanIdentity.ts'
import type { LanServerStatus } from '../src/lan/model/lanServerStatus.ts'
import { nodeClock } from '../src/platform/node/clock.ts'
import { nodePeers } from '../src/platform/node/peers.ts'
import { nodeRandom } from '../src/platform/node/random.ts'
import { type LanCore, makeLanHome, newLanAccount, startLanCore } from '../tests/fixtures/lanHome.ts'
import type { Figure } from './figure.ts'

const files = 1000
const bytes = 4 * 2 ** 20

/** A device that was started a moment ago is asked what it has, with four gigabytes of recordings. */
export async function lanManifest(): Promise<Figure[]> {
  const account = newLanAccount()
  const names = Array.from({ length: files }, (_, index) => `song${index}`)
  const songs = names.map((id) => {
    const identifier = `/home/anna/audio_imports/${id}/take.mp3`
    return { id, playbackSettings: JSON.stringify({ mediaLink: { identifier } }) }
  })
  const home = await makeLanHome(account, songs)
  for (const name of names) {
    const folder = join(home, 'support/audio_imports', name)
    await mkdir(folder, { recursive: true })
    const file = await open(join(folder, 'take.mp3'), 'w')
    await file.write(randomBytes(16))
    // Extends the file to 4 MiB with zeros, which take no space on the disk where the file system
    // knows sparse files. The random bytes at the start keep the files different from each other.
    await file.truncate(bytes)
    await file.close()
  }

  const identity = createLanIdentity(Buffer.from(account.key, 'base64'), account.id)
  const road = nodePeers.openRoad(identity.derivePrivateKey())
  const askPeer = createAskPeer({ identity, road, clock: nodeClock, random: nodeRandom })
  const log = { logBasic: () => {} }
  const ask = async (port: number): Promise<number> => {
    const peer = { device: '', name: '', host: '127.0.0.1', port }
    const manifest = await fetchManifest({ log, identity, askPeer, recheck: () => {} }, peer)
    // A string in place of a manifest counts as no files, so that the loop below simply asks
    // again.
    return typeof manifest === 'string' ? 0 : manifest.blobs.length
  }

  const first = startLanCore(home)
  const started = performance.now()
  const port = await untilServing(first)
  while ((await ask(port)) < files) await setTimeout(500)
  const untilKnown = performance.now() - started
  // What it found out is on the disk a few seconds later.
  await setTimeout(5000)
  // The first core has to be gone before the second one opens the same home.
  await first.kill()

  const second = startLanCore(home)
  const secondPort = await untilServing(second)
  // The clock starts when the core already serves, so the start of the process is not part of the
  // figure.
  const start = performance.now()
  const told = await ask(secondPort)
  const taken = performance.now() - start
  if (told !== files) throw new Error(`Only ${told} files were told`)
  road.close()
  await second.kill()
  await rm(home, { recursive: true, maxRetries: 3 })
  return [
    {
      name: 'the first answer after a restart, with 4 GB of recordings',
      value: taken,
      unit: 'ms',
      comparedTo: `${(untilKnown / 1000).toFixed(0)} s that it takes to look through them once`,
      limit: 1000,
    },
  ]
}

async function untilServing(core: LanCore): Promise<number> {
  for (;;) {
    const status = await core.call<LanServerStatus>('lan.lanServerStatus')
    if (status.state === 'serving') return status.port
    await setTimeout(20)
  }
}
