import type { SyncDirection } from '../../account/model/syncDirection.ts'
import type { SyncInterval } from './syncInterval.ts'

/** "keepingSafe": a copy is made of what is about to be replaced. */
export type SyncPhase = 'checking' | 'keepingSafe' | 'sending' | 'receiving'

/** What runs: most often the sync, now and then something that replaces a library. */
export type SyncWork = 'sync' | 'repair' | 'catchUp'

/**
 * "locked": the key of the account has to be opened first. "stuck": nothing moved for minutes. "refused": the server
 * did not take some changes. "repaired": another device has made its library that of the account. "outdated": the
 * makers have closed the sync to this version of the app.
 */
export type SyncFailure =
  | 'offline'
  | 'busy'
  | 'signedOut'
  | 'deviceRemoved'
  | 'locked'
  | 'stuck'
  | 'refused'
  | 'repaired'
  | 'outdated'
  | 'failed'

export interface SyncStatus {
  /** `null` while nothing runs. */
  readonly phase: SyncPhase | null
  readonly work: SyncWork | null
  /** How many rows of the running phase are done, and of how many where that is known. */
  readonly progress: { readonly done: number; readonly total: number | null } | null
  /** Milliseconds since 1970. */
  readonly lastSuccessAt: number | null
  /** What kept the last cycle from success. */
  readonly failure: SyncFailure | null
  /** Records whose changes wait for the server. */
  readonly waiting: number
  /** Changes on which the push gave up: they stand in the table `sync_dead_letter`. */
  readonly givenUp: number
  /** Rows on the server that the key of this device cannot read. */
  readonly unreadable: number
  readonly interval: SyncInterval
  readonly direction: SyncDirection
  /** This device only receives, and another one sends: what is changed here goes back to the state of the server. */
  readonly receivesOnly: boolean
}

/** What a musician should hear of once. */
export type SyncNotice =
  /** Two devices changed a song at once, or it was deleted elsewhere: the text of this one is a song of its own now. */
  | {
      readonly kind: 'conflictCopy'
      readonly songId: string
      readonly songTitle: string
      readonly copyId: string
      readonly copyTitle: string
    }
  /** A band's server says no to what was changed in one of its songs. What was typed is in the library. */
  | { readonly kind: 'bandRefused'; readonly songTitle: string }
  /** Songs that were deleted here for good are back: another device had changed them. */
  | { readonly kind: 'songsCameBack'; readonly titles: readonly string[] }
  /** This device only receives: so many records are as on the server again. Changed texts are kept as songs of their own. */
  | { readonly kind: 'changesReset'; readonly count: number }
  /** A phone or tablet that is new to the account, which has a device that sends, only receives from now on. */
  | { readonly kind: 'receivesOnly' }
  /** It fails again and again, or waits for a network with changes of hers. */
  | { readonly kind: 'failing'; readonly failure: SyncFailure }
  /** A newer version of the app has written what this one does not know. */
  | { readonly kind: 'newerVersion' }
