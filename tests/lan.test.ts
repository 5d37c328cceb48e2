/*
 * Runs two cores on this computer, a desk that holds the files and a stage that has only the
 * songs, and lets the stage fetch what it lacks. The first test kills either side during a copy
 * and then compares the bytes that arrived. The second puts a stranger between them, who announces
 * false devices and sends requests with missing, foreign, repeated or misdirected tokens. Both go
 * through makeSongs for the content and openLanCore for cores that are cleaned up afterwards.
 */
import { createHash, randomBytes } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { lanAuthHeader, makeLanAuthToken } from '../src/lan/core/lanAuth.ts'
import { createLanIdentity } from '../src/lan/core/lanIdentity.ts'
import type { LanPeer } from '../src/lan/model/lanPeer.ts'
import type { LanSyncResult, LanSyncRunState } from '../src/lan/model/lanSyncRun.ts'
import { nodeClock } from '../src/platform/node/clock.ts'
import { nodeRandom } from '../src/platform/node/random.ts'
import { type LanCore, type LanSong, makeLanHome, newLanAccount, startLanCore } from './fixtures/lanHome.ts'
import { openStranger } from './fixtures/lanStranger.ts'

/** Songs with a recording or a sheet each, whose files lie under `home` once they were written. */
function makeSongs(count: number) {
  const files = new Map<string, Buffer>()
  // Indexes divisible by five become sheets, the others recordings: 500 songs make 100 sheets and
  // 400 recordings.
  const songs = Array.from({ length: count }, (_, index): LanSong => {
    const id = `song${index}`
    // Random bytes of a different length for each song, so that no two files share a hash and a
    // mixed-up copy can't pass for the right one.
    const content = randomBytes(20_000 + index)
    if (index % 5) {
      files.set(`support/audio_imports/${id}/take.mp3`, content)
      const identifier = `/home/anna/support/audio_imports/${id}/take.mp3`
      return { id, playbackSettings: JSON.stringify({ mediaLink: { identifier } }) }
    }
    const localRelativePath = `song_attachments/${id}/original.pdf`
    files.set(`support/${localRelativePath}`, content)
    const sha256 = createHash('sha256').update(content).digest('hex')
    const described = {
      mime: 'application/pdf',
      originalName: 'a.pdf',
      previewKind: 'pdf',
      localRelativePath,
    }
    const attachmentJson = JSON.stringify({ v: 2, ...described, sha256, bytes: content.length })
    return { id, songContentKind: 'sheet', attachmentJson }
  })
  // Writing is separate from making, so a test can give both homes the same songs but only one of
  // them the files.
  const write = (home: string) => {
    for (const [path, content] of files) {
      mkdirSync(dirname(join(home, path)), { recursive: true })
      writeFileSync(join(home, path), content)
    }
  }
  return { songs, files, write }
}

/** Leaves nothing behind. */
function openLanCore(home: string): LanCore {
  const core = startLanCore(home)
  // The core has to be gone before its home is removed, or it could still write there. A home that
  // was opened twice is also removed twice, which `force` allows.
  onTestFinished(async () => {
    await core.kill()
    rmSync(home, { recursive: true, force: true, maxRetries: 3 })
  })
  return core
}

test('devices find each other and copy everything, also when either is killed in the middle', async () => {
  const account = newLanAccount()
  const { songs, files, write } = makeSongs(500)
  const [deskHome, stageHome] = [await makeLanHome(account, songs), await makeLanHome(account, songs)]
  write(deskHome)
  let desk = openLanCore(deskHome)
  let stage = openLanCore(stageHome)

  // toMatchObject compares the length of an array too, so this waits for exactly one peer.
  const untilNear = () =>
    expect.poll(() => stage.call<LanPeer[]>('lan.lanPeers')).toMatchObject([{ host: '127.0.0.1' }])
  // Counts only while a run is going on. A finished run gives 0 and can't be mistaken for one that
  // is still in the middle.
  const copied = async () => {
    const run = await stage.call<LanSyncRunState>('lan.lanSyncRun')
    return run.phase === 'running' ? (run.progress?.copied ?? 0) : 0
  }
  // Polls every 5 ms, since a run between two cores on one computer may be over before a slower
  // poll sees it.
  const untilCopied = (count: number) => expect.poll(copied, { interval: 5 }).toBeGreaterThan(count)

  await untilNear()
  // Not awaited, because the stage is killed while this call is open. The empty catch takes the
  // rejection that this may bring.
  void stage.call('lan.runLanSyncNow').catch(() => {})
  await untilCopied(50)
  await stage.kill()
  stage = openLanCore(stageHome)
  await untilNear()

  // The promise is kept and awaited only after the desk is dead, so that the result tells of the
  // broken connection.
  const broken = stage.call<LanSyncResult>('lan.runLanSyncNow')
  await untilCopied(50)
  await desk.kill()
  expect((await broken).transportFailures).toBeGreaterThan(0)
  desk = openLanCore(deskHome)
  await untilNear()

  const last = await stage.call<LanSyncResult>('lan.runLanSyncNow')
  expect(last).toMatchObject({ failures: 0, failure: null })
  // What earlier runs brought over counts as skipped now, so only the sum is certain, not how it
  // divides.
  expect(last.copied + last.skipped).toBe(500)
  const synced = join(stageHome, 'documents/synced_audio')
  for (const [path, content] of files) {
    const hash = createHash('sha256').update(content).digest('hex')
    // Recordings arrive under the hash of their content, sheets under the same relative path as on
    // the desk.
    const arrived = path.includes('audio_imports') ? join(synced, `${hash}.mp3`) : join(stageHome, path)
    expect(existsSync(arrived) && readFileSync(arrived).equals(content)).toBe(true)
  }
  // 400 of the 500 songs have recordings, and the folder holds one entry more than that.
  expect(readdirSync(synced)).toHaveLength(401)
})

test('a stranger on the network reads nothing and writes nothing, whatever he says', async () => {
  const account = newLanAccount()
  const { songs, files, write } = makeSongs(10)
  const [deskHome, stageHome] = [await makeLanHome(account, songs), await makeLanHome(account, songs)]
  write(deskHome)
  const stranger = await openStranger()
  onTestFinished(stranger.close)
  const desk = openLanCore(deskHome)
  const findDesk = async () => {
    // Other tests may have devices of their own on this computer.
    const { port } = await desk.call<{ port?: number }>('lan.lanServerStatus')
    return stranger.found.values().find((service) => service.port === port)
  }
  // findDesk gives undefined until the stranger has heard the desk's announcement, and waitUntil
  // asks again until there is a value.
  const own = (await vi.waitUntil(findDesk, { timeout: 60_000 }))!

  // All that he can learn is announced. With it he pretends to be many devices, and the desk itself.
  const falseTags = Array.from({ length: 100 }, () => randomBytes(16).toString('base64url'))
  // Announced before the stage starts, so the stage meets the false devices from its first search
  // on.
  await stranger.announceFalseDevices(own.facts.account!, [own.facts.device!, ...falseTags])
  const stage = openLanCore(stageHome)
  await expect.poll(() => stage.call<LanPeer[]>('lan.lanPeers')).toMatchObject([{ port: own.port }])
  // More than 30 connections show that the false devices were really tried, not merely overlooked,
  // while the list of peers held the desk alone.
  await expect.poll(stranger.connections).toBeGreaterThan(30)
  await stranger.speakFor(own)
  await stranger.sendNoise(2000)

  const identity = createLanIdentity(Buffer.from(account.key, 'base64'), account.id)
  // The same account id with another key: what the stranger could build from the announcement
  // without knowing the secret.
  const others = createLanIdentity(new Uint8Array(32).fill(9), account.id)
  const needs = { clock: nodeClock, random: nodeRandom }
  const manifest = { method: 'GET', path: '/manifest' }
  // A token is made for one method and path. Without a second argument it is made for the
  // manifest.
  const tokenOf = (identity: typeof others, request = manifest) => ({
    [lanAuthHeader]: makeLanAuthToken({ ...needs, identity }, request),
  })
  const refused = (reason: string) => `401 {"error":"unauthorized","reason":"${reason}"}`
  const { ask } = stranger
  expect(await ask(own.port, '/manifest')).toBe(refused('missing'))
  expect(await ask(own.port, '/manifest', tokenOf(others))).toBe(refused('badMac'))
  expect(await ask(own.port, '/notify', {}, 'POST')).toBe(refused('missing'))
  // The answer is the same 401 as for any request without a token, so it tells nothing about
  // whether the path exists.
  for (const path of ['/blob/..%2F..%2Fsecrets.json', '/blob/../../secrets.json', '/../secrets.json'])
    expect(await ask(own.port, path)).toBe(refused('missing'))
  // Even with what a device of the account has sent once.
  const token = tokenOf(identity)
  expect(await ask(own.port, '/manifest', token)).toMatch(/^200 /)
  // The same token passes once and is refused the second time.
  expect(await ask(own.port, '/manifest', token)).toBe(refused('replayed'))
  // This token was used up as well, yet the reason is badMac: it was made for /manifest and
  // doesn't fit another path.
  expect(await ask(own.port, `/blob/${'0'.repeat(64)}`, token)).toBe(refused('badMac'))
  const path = '/blob/..%2F..%2Fsecrets.json'
  // Even a correct token for exactly this path gets a 404, so the path is refused on its own
  // account and not only for want of a token.
  expect(await ask(own.port, path, tokenOf(identity, { method: 'GET', path }))).toMatch(/^404 /)

  // After all that noise the stage still gets all ten files, and the desk counts only one peer.
  expect(await stage.call('lan.runLanSyncNow')).toMatchObject({ copied: files.size, failures: 0 })
  expect(stranger.heard).toEqual([])
  expect(await desk.call<LanPeer[]>('lan.lanPeers')).toHaveLength(1)
})
