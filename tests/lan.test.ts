import { createHash, randomBytes } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import type { LanPeer } from '../src/lan/model/lanPeer.ts'
import type { LanSyncResult, LanSyncRunState } from '../src/lan/model/lanSyncRun.ts'
import { type LanCore, type LanSong, makeLanHome, newLanAccount, startLanCore } from './fixtures/lanHome.ts'

/** Songs with a recording or a sheet each, whose files lie under `home` once they were written. */
function makeSongs(count: number) {
  const files = new Map<string, Buffer>()
  const songs = Array.from({ length: count }, (_, index): LanSong => {
    const id = `song${index}`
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

  const untilNear = () =>
    expect.poll(() => stage.call<LanPeer[]>('lan.lanPeers')).toMatchObject([{ host: '127.0.0.1' }])
  const copied = async () => {
    const run = await stage.call<LanSyncRunState>('lan.lanSyncRun')
    return run.phase === 'running' ? (run.progress?.copied ?? 0) : 0
  }
  const untilCopied = (count: number) => expect.poll(copied, { interval: 5 }).toBeGreaterThan(count)

  await untilNear()
  void stage.call('lan.runLanSyncNow').catch(() => {})
  await untilCopied(50)
  await stage.kill()
  stage = openLanCore(stageHome)
  await untilNear()

  const broken = stage.call<LanSyncResult>('lan.runLanSyncNow')
  await untilCopied(50)
  await desk.kill()
  expect((await broken).transportFailures).toBeGreaterThan(0)
  desk = openLanCore(deskHome)
  await untilNear()

  const last = await stage.call<LanSyncResult>('lan.runLanSyncNow')
  expect(last).toMatchObject({ failures: 0, failure: null })
  expect(last.copied + last.skipped).toBe(500)
  const synced = join(stageHome, 'documents/synced_audio')
  for (const [path, content] of files) {
    const hash = createHash('sha256').update(content).digest('hex')
    const arrived = path.includes('audio_imports') ? join(synced, `${hash}.mp3`) : join(stageHome, path)
    expect(existsSync(arrived) && readFileSync(arrived).equals(content)).toBe(true)
  }
  expect(readdirSync(synced)).toHaveLength(401)
})
