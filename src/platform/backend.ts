import type { SupabaseClientOptions } from '@supabase/supabase-js'

/** How the server is reached that keeps accounts and what they share. */
export interface BackendAddress {
  readonly url: string
  /** Named by every request. It is no secret on a hosted server; on this computer it keeps its other users away. */
  readonly publicKey: string
  /** The server runs on this computer, and so do the accounts: no other computer knows them. */
  readonly isLocal: boolean
  /**
   * For all requests of the client: a server of this computer that has ended starts anew for them, and passwords never
   * reach another program that has taken its place. A connection that was lost without a word ends after a while.
   */
  readonly fetch: NonNullable<NonNullable<SupabaseClientOptions<'public'>['global']>['fetch']>
}

export interface LocalMail {
  readonly to: string
  readonly subject: string
  readonly text: string
  readonly link: string
  readonly sent: Date
}

export interface Backend {
  /** Known without asking: it runs on this computer, and no other one knows its accounts. */
  readonly isLocal: boolean
  /**
   * Where no other server is set, this starts one here, which takes some 300 MB: ask only for somebody who has an
   * account or wants one. A server that had to move answers no more at its old address: then ask again.
   */
  find(): Promise<BackendAddress>
  /** What the server of this computer would have mailed, newest first. A hosted one mails it. */
  readMails(): Promise<readonly LocalMail[]>
}
