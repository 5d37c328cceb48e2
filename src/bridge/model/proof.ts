/**
 * Before page and core tell each other anything, both prove that they share a secret, without sending it: another
 * program can stand at the address of a core that has ended. Each signs both challenges, and the address keeps that
 * program from passing the proof on to a core elsewhere.
 */
export const pageClaim = (address: string, challenges: Challenges) => claim('page', address, challenges)
export const coreClaim = (address: string, challenges: Challenges) => claim('core', address, challenges)

interface Challenges {
  readonly ofCore: string
  readonly ofPage: string
}

const claim = (side: string, address: string, { ofCore, ofPage }: Challenges) =>
  [side, address, ofCore, ofPage].join(' ')

/** The core begins: `challenge`. The page answers with a proof for each secret that it may have. */
export interface PageProof {
  readonly challenge: string
  readonly proofs: readonly string[]
}

/** The core proves the secret that it knew, and hands over those for later connections. */
export type CoreProof = { readonly proof: string } & (Secrets | Move)

interface Secrets {
  /** Serves every window of this browser, until the core ends. */
  readonly session: string
  /**
   * Serves a page that is open while the core ends and another one starts. Only the page's memory holds it: whoever
   * takes the address meanwhile can read all that the browser stores for it.
   */
  readonly comeback: string
}

/** For a page of an earlier run. Whoever had its address meanwhile may have left something there that listens. */
interface Move {
  /** Where the page is to go on. The address lets it in. */
  readonly movedTo: string
}

/** The socket's code for a page that proved nothing. */
export const refusedCode = 4403
