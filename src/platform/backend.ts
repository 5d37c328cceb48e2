/** How the server is reached that keeps accounts and what they share. */
export interface BackendAddress {
  readonly url: string
  /** Named by every request. It is no secret on a hosted server; on this computer it keeps its other users away. */
  readonly publicKey: string
  /** The server runs on this computer, and so do the accounts: no other computer knows them. */
  readonly isLocal: boolean
}

export interface LocalMail {
  readonly to: string
  readonly subject: string
  readonly text: string
  readonly link: string
  readonly sent: Date
}

export interface Backend {
  /**
   * Where no other server is set, this starts one here, which takes some 300 MB: ask only for somebody who has an
   * account or wants one. Ask again when a request found nobody: the server starts anew, as a rule at its old address.
   */
  find(): Promise<BackendAddress>
  /** What the server of this computer would have mailed, newest first. A hosted one mails it. */
  readMails(): Promise<readonly LocalMail[]>
}
