/*
 * Turns a request from another device into a reply, once its token has been checked. A request
 * that fails the check ends in `refuse`; one that passes is reported as a contact and then matched
 * by method and path. It can ask for the manifest, fetch a blob by its hash, or tell that its
 * files have changed. The handler keeps one piece of state between requests, the number of
 * refusals for each reason, which decides how prominently the next one is logged.
 */
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { HeardRequest, PeerReply } from '../../platform/peers.ts'
import { type LanManifest, lanProtocolVersion } from '../model/lanManifest.ts'
import { createLanAuthVerifier, lanAuthHeader } from './lanAuth.ts'
import type { LanIdentity } from './lanIdentity.ts'
import type { ServedBlobs } from './servedBlobs.ts'

interface Needs {
  readonly identity: LanIdentity
  /**
   * Not read here, but `needs` goes to `createLanAuthVerifier` as a whole.
   */
  readonly clock: Pick<Clock, 'now'>
  readonly log: Pick<Log, 'logBasic' | 'logAdvanced'>
  readonly served: Pick<ServedBlobs, 'list' | 'open'>
  /** Another device says that it has other files now. */
  readonly onPeerChange: () => void
  /** Tells from where a device of the account has asked. */
  readonly onContact: (address: string) => void
}

/**
 * Serves the replies that carry a JSON body, errors included; a blob is sent as raw parts instead.
 */
const json = (status: number, content: object): PeerReply => ({
  status,
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(content),
})

/** Answers the other devices of the account. Anybody on the network can ask, and nobody else gets anything. */
export function answerPeers(needs: Needs): (request: HeardRequest) => Promise<PeerReply> {
  const { identity, log, served, onPeerChange, onContact } = needs
  const verify = createLanAuthVerifier(needs)
  // Counted by reason and not by address, so a growing number of askers does not make the map
  // grow.
  const refusals = new Map<string, number>()

  // Three refusals for the same reason are logged with the counts 1, 2 and 3, and only the first
  // goes to `logBasic`. Another reason starts again at 1.
  const refuse = (reason: string): PeerReply => {
    const count = (refusals.get(reason) ?? 0) + 1
    refusals.set(reason, count)
    // Whoever keeps trying does not fill the log.
    const write = count === 1 ? log.logBasic : log.logAdvanced
    // Called without the `log` object in front, so both log functions must work without `this`.
    write('lan_sync', 'request refused', { reason, count })
    return json(401, { error: 'unauthorized', reason })
  }

  const sendManifest = async (): Promise<PeerReply> => {
    // Listed anew for each request, so the manifest shows what is served at that moment.
    const blobs = await served.list()
    log.logAdvanced('lan_sync', 'manifest served', { entries: blobs.length })
    // With the version and the account in it, the asking device can compare both with its own
    // before it uses the list.
    const manifest: LanManifest = { version: lanProtocolVersion, userId: identity.accountId, blobs }
    return json(200, manifest)
  }

  const sendBlob = async (hash: string): Promise<PeerReply> => {
    const file = await served.open(hash)
    // `open` answers with a string when it has no file to give. `file-changed` becomes 409, any
    // other string 404, and the string itself goes along as the error.
    if (typeof file === 'string') return json(file === 'file-changed' ? 409 : 404, { error: file })
    const headers = { 'content-type': 'application/octet-stream', 'content-length': String(file.size) }
    // The parts are still to be read when this returns, so `close` travels with the reply, and the
    // file is not closed here.
    return { status: 200, headers, body: file.parts, close: file.close }
  }

  return async (request) => {
    // Checked before the path is looked at: without a valid token even an unknown path gets 401
    // and not 404, and no contact is reported.
    const verdict = verify(request, request.headers[lanAuthHeader])
    if (verdict !== 'ok') return refuse(verdict)
    onContact(request.address)
    const { method, path } = request
    // `/blob/abc` gives `abc`. `/blob/` and `/blob/a/b` give undefined and end in the 404 below.
    const hash = /^\/blob\/([^/]+)$/.exec(path)?.[1]
    if (method === 'GET' && path === '/manifest') return sendManifest()
    if (method === 'GET' && hash) return sendBlob(hash)
    if (method === 'POST' && path === '/notify') {
      log.logBasic('lan_sync', 'peer notified change')
      // Called before the reply is made and without waiting for whatever it sets going.
      onPeerChange()
      return json(200, { ok: true })
    }
    // A known path with the wrong method ends here too, such as a POST to `/manifest`.
    return json(404, { error: 'not-found' })
  }
}
