/*
 * Asks one device for its manifest and returns either that or the kind of failure, which is logged
 * on the way. An answer with a wrong status, account or protocol is returned as a failure at once.
 * Whatever throws while asking, reading or parsing counts as 'network', and only then is the
 * device checked again.
 */
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import { type LanManifest, lanProtocolVersion, parseLanManifest } from '../model/lanManifest.ts'
import type { LanPeer } from '../model/lanPeer.ts'
import type { LanSyncFailureKind } from '../model/lanSyncRun.ts'
import type { AskPeer } from './askPeer.ts'
import type { LanIdentity } from './lanIdentity.ts'

interface Needs {
  readonly log: Pick<Log, 'logBasic'>
  readonly identity: Pick<LanIdentity, 'accountId'>
  readonly askPeer: AskPeer
  /** The device may have gone. */
  readonly recheck: (peer: LanPeer) => void
}

/** Asks a device what it has. */
export async function fetchManifest(
  { log, identity, askPeer, recheck }: Needs,
  peer: LanPeer,
): Promise<LanManifest | LanSyncFailureKind> {
  const fail = (
    failure: LanSyncFailureKind,
    event: string,
    fields: Readonly<Record<string, string | number>>,
  ) => {
    log.logBasic('lan_sync', event, fields)
    return failure
  }
  try {
    const place = { address: peer.host, port: peer.port }
    const { status, body } = await askPeer(place, { path: '/manifest', silence: 10_000 })
    // Read before the status is looked at, because a refusal carries its reason in the body.
    const text = await readText(body)
    if (status === 401) return fail('notVerified', 'manifest refused by peer', { reason: reasonIn(text) })
    if (status !== 200) return fail('network', 'manifest http error', { status })
    const manifest = parseLanManifest(text)
    const { version, userId } = manifest
    // The account comes before the version: a manifest wrong in both is reported as
    // 'accountMismatch'.
    if (userId !== identity.accountId) return fail('accountMismatch', 'manifest of another account', {})
    if (version !== lanProtocolVersion)
      return fail('protocolMismatch', 'manifest of another protocol', { version })
    return manifest
  } catch (error) {
    recheck(peer)
    return fail('network', 'manifest fetch failed', { kind: classifyErrorKind(error) })
  }
}

async function readText(body: AsyncIterable<Uint8Array>): Promise<string> {
  const decoder = new TextDecoder()
  let text = ''
  // A character may be split between two parts, such as the two bytes of 'é'. `stream` holds the
  // first back until the second comes, and the last `decode()` gives out what is left.
  for await (const part of body) text += decoder.decode(part, { stream: true })
  return text + decoder.decode()
}

/**
 * `{"reason":"expired"}` gives 'expired'; a space after the colon or a reason with a hyphen gives
 * 'unknown'.
 */
const reasonIn = (text: string): string => /"reason":"(\w+)"/.exec(text)?.[1] ?? 'unknown'
