import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { SyncFailure } from './syncStatus.ts'

/**
 * Why no library was replaced. "overtaken": another device has repaired the library since the question was asked.
 * "notKeptSafe": the safety copy could not be made or is not whole.
 */
export type CareFailure = SyncFailure | 'overtaken' | 'notKeptSafe'

/** Songs that a musician is about to give up. They will stand in the safety copy. */
export interface SongsToGo {
  readonly count: number
  /** The first few of them. */
  readonly titles: readonly string[]
}

/** What to know before the library of this device becomes that of the account, and so of all its devices. */
export interface RepairQuestion {
  /** Belongs to the answer: when another device has repaired the library meanwhile, nothing happens. */
  readonly generation: number
  readonly songsHere: number
  /** Those that only the server has. */
  readonly songsToGo: SongsToGo
}

/** Another device has repaired the library. Until this one has taken it over, it does not sync. */
export interface CatchUpQuestion {
  readonly generation: number
  /** Those that only this device has. */
  readonly songsToGo: SongsToGo
  /** Records whose changes were never sent, and never will be. */
  readonly unsent: number
}

export type CareOutcome =
  /** The safety copy stands among the automatic backups under this name. */
  { readonly failure: null; readonly safetyCopy: string } | { readonly failure: CareFailure }

/** Something on this device that the account does not have on the server. */
export interface LeftItem {
  readonly table: SyncedTableName
  readonly id: string
  /** `null` for what has no name, or none that this device can read. */
  readonly title: string | null
  /** Of an entry, its setlist; of a song's tag, the tag. */
  readonly context: string | null
}

/**
 * Why it is only here: the server does not have it though it should, another account was signed in when it was made, or
 * the system brought it from another device with its own backup.
 */
export type LeftReason = 'notOnServer' | 'otherAccount' | 'deviceBackup'

export interface LeftItems {
  readonly reason: LeftReason
  readonly items: readonly LeftItem[]
}

/** "send": it belongs to the account from now on, and is sent. "delete": it is deleted on this device. */
export type LeftChoice = 'send' | 'delete' | 'leave'

export interface LeftOutcome {
  /** How many of the items the server has now, or were deleted here. */
  readonly done: number
  /** What keeps the others waiting. A device that only receives sends none, without a failure. */
  readonly failure: SyncFailure | null
}
