/*
 * Sends a request to another device together with a token made for its method and path, which
 * `answerPeers` checks on the other side.
 */
import type { Clock } from '../../platform/clock.ts'
import type { PeerAnswer, PeerPlace, PeerRoad } from '../../platform/peers.ts'
import type { Random } from '../../platform/random.ts'
import { lanAuthHeader, makeLanAuthToken } from './lanAuth.ts'
import type { LanIdentity } from './lanIdentity.ts'

interface Needs {
  readonly clock: Pick<Clock, 'now'>
  readonly random: Pick<Random, 'bytes'>
  readonly identity: LanIdentity
  readonly road: Pick<PeerRoad, 'ask'>
}

/**
 * The method is GET unless given. `silence` is handed on to the road unchanged.
 */
export type AskPeer = (
  place: PeerPlace,
  request: { readonly method?: 'GET' | 'POST'; readonly path: string; readonly silence: number },
) => Promise<PeerAnswer>

/** Asks a device of the account, and shows it that this is one too. */
export const createAskPeer =
  (needs: Needs): AskPeer =>
  (place, { method = 'GET', path, silence }) => {
    // The token is made anew for each request, from the same method and path that are sent below.
    // The default method is already filled in here, so the two cannot differ.
    const headers = { [lanAuthHeader]: makeLanAuthToken(needs, { method, path }) }
    return needs.road.ask(place, { method, path, headers }, silence)
  }
