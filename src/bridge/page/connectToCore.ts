/*
 * Opens a socket to the core and lets it be used only after both sides have proved that they know
 * a common secret. Each attempt gathers the secrets at hand, waits for the core's challenge, sends
 * a proof for each secret and compares the answer with the proofs it expects. The order matters,
 * since a message that comes while nobody listens is lost.
 */
import { type CoreProof, coreClaim, type PageProof, pageClaim, refusedCode } from '../model/proof.ts'

const patience = 5000
const sessionKey = 'session'

/** Opens sockets to the core that served this page, also after it has started anew. */
export function createConnectToCore(): () => Promise<WebSocket | 'refused'> {
  // Taking it clears the hash, so this happens once, and later attempts use the kept value.
  const ticket = takeTicket()
  let comeback: string | undefined

  return async () => {
    const secrets = [ticket, comeback, localStorage.getItem(sessionKey)].filter((secret) => secret != null)
    // Only the leading `http` is replaced, so `https` becomes `wss`.
    const socket = new WebSocket(`${location.origin.replace(/^http/, 'ws')}/core`)
    try {
      const admitted = await greet(socket, secrets)
      if (!admitted) return 'refused'
      localStorage.setItem(sessionKey, admitted.session)
      comeback = admitted.comeback
      return socket
    } catch (error) {
      socket.close()
      throw error
    }
  }
}

/** The address that opens a window ends in a ticket, which works once and must not stay in sight. */
function takeTicket(): string | undefined {
  const [ticket] = location.hash.slice(1).split('&')
  if (!ticket) return undefined
  // The path alone remains: the hash goes, and so does a query.
  history.replaceState(history.state, '', location.pathname)
  return ticket
}

async function greet(socket: WebSocket, secrets: readonly string[]): Promise<CoreProof | undefined> {
  const { challenge: ofCore } = (await nextMessage(socket)) as { challenge: string }
  const ofPage = encode(crypto.getRandomValues(new Uint8Array(32)))
  const signAll = (claim: typeof pageClaim) =>
    Promise.all(secrets.map((secret) => sign(secret, claim(location.host, { ofCore, ofPage }))))
  const proofs = await signAll(pageClaim)
  // Signing is asynchronous, so the expected proofs must be ready before the core is asked to
  // answer.
  const expected = await signAll(coreClaim)
  socket.send(JSON.stringify({ challenge: ofPage, proofs } satisfies PageProof))

  // Nothing may take time from here on: the core goes on speaking, to whoever listens by then.
  const answer = (await nextMessage(socket)) as CoreProof | 'refused'
  if (answer === 'refused') return undefined
  // One match is enough, whichever of the secrets the core knew.
  if (!expected.includes(answer.proof)) throw new Error('Another program stands at the address of the core')
  return answer
}

const nextMessage = (socket: WebSocket) =>
  new Promise<unknown>((resolve, reject) => {
    const timeout = setTimeout(() => reject(new Error('The core does not answer')), patience)
    const end = new AbortController()
    // Removes both listeners along with the timer, so the following message is left to whoever
    // listens next.
    const settle = (act: () => void) => {
      clearTimeout(timeout)
      end.abort()
      act()
    }
    const { signal } = end
    socket.addEventListener('message', ({ data }) => settle(() => resolve(JSON.parse(data))), { signal })
    socket.addEventListener(
      'close',
      ({ code }) =>
        settle(() => (code === refusedCode ? resolve('refused') : reject(new Error('The core is gone')))),
      { signal },
    )
  })

async function sign(secret: string, claim: string): Promise<string> {
  const encoder = new TextEncoder()
  const algorithm = { name: 'HMAC', hash: 'SHA-256' }
  const key = await crypto.subtle.importKey('raw', encoder.encode(secret), algorithm, false, ['sign'])
  return encode(new Uint8Array(await crypto.subtle.sign('HMAC', key, encoder.encode(claim))))
}

const encode = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes))
