import { blobKey } from '../model/blobKind.ts'
import type { LanBlobDescriptor, LanManifest } from '../model/lanManifest.ts'
import type { LanPeer } from '../model/lanPeer.ts'
import type { LanSyncFailureKind } from '../model/lanSyncRun.ts'
import type { Divergences } from './divergences.ts'
import type { LocalBlobs } from './localBlobs.ts'

export interface PlanNeeds {
  readonly localBlobs: Pick<LocalBlobs, 'judge'>
  readonly divergences: Pick<Divergences, 'load' | 'isKnown' | 'records' | 'settle'>
  readonly fetchManifest: (peer: LanPeer) => Promise<LanManifest | LanSyncFailureKind>
}

/** A file to fetch, and who has it. */
export interface LanSyncItem {
  readonly blob: LanBlobDescriptor
  readonly peers: readonly LanPeer[]
}

export interface LanSyncPlan {
  readonly items: readonly LanSyncItem[]
  /** Files that are here, or about which the musician has decided. */
  readonly skipped: number
  /** Why not a single device told what it has. */
  readonly failure: LanSyncFailureKind | null
}

/** Asks all devices at once what they have: one that does not answer holds up nobody. */
export async function planLanSync(
  needs: PlanNeeds,
  peers: readonly LanPeer[],
  /** The `blobKey` of the only file that is wanted. */
  only?: string,
): Promise<LanSyncPlan> {
  const { localBlobs, divergences, fetchManifest } = needs
  await dropSettled(needs)
  const answers = await Promise.all(peers.map(fetchManifest))
  const all = answers.flatMap((answer, index) =>
    typeof answer === 'string' ? [] : answer.blobs.map((blob) => ({ blob, peer: peers[index]! })),
  )
  const offers = all.filter(({ blob }) => only === undefined || blobKey(blob) === only)
  const verdicts = await Promise.all(offers.map(({ blob }) => localBlobs.judge(blob)))

  const items = new Map<string, { readonly blob: LanBlobDescriptor; readonly peers: LanPeer[] }>()
  const skipped = new Set<string>()
  for (const [index, { blob, peer }] of offers.entries()) {
    const verdict = verdicts[index]!
    const key = blobKey(blob)
    const item = items.get(key)
    if (verdict === 'unwanted') continue
    if (verdict === 'present' || (verdict === 'ask' && divergences.isKnown(blob))) skipped.add(key)
    else if (!item) items.set(key, { blob, peers: [peer] })
    else if (item.blob.hash === blob.hash) item.peers.push(peer)
  }
  return {
    items: [...items.values()],
    skipped: skipped.difference(items).size,
    failure: answers.some((answer) => typeof answer !== 'string')
      ? null
      : ((answers[0] as LanSyncFailureKind | undefined) ?? 'noPeer'),
  }
}

/** A question falls away with its song, or when the song names another file by now. */
async function dropSettled({ localBlobs, divergences }: PlanNeeds): Promise<void> {
  await divergences.load()
  for (const [key, { peerHash: hash, filename = '', ...blob }] of divergences.records.peek()) {
    const verdict = await localBlobs.judge({ ...blob, hash, filename })
    if (verdict !== 'ask') await divergences.settle(key, { declines: false })
  }
}
