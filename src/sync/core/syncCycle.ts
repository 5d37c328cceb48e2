import type { ReadonlySignal } from '@preact/signals-core'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { SafetyCopies } from '../../db/core/safetyCopies.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { SongEditNeeds } from '../../song/core/saveSongEdits.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { SyncNotice, SyncPhase } from '../model/syncStatus.ts'
import type { OwnRepair } from './finishRaise.ts'
import type { SyncServer } from './syncServer.ts'

/** What the push and the pull need of the app. */
export interface SyncNeeds extends SongEditNeeds {
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic' | 'logEvent' | 'logEventUngated'>
  readonly files: Files
  /** Keeps a text as a song of its own, queued for the server. Throws when it cannot: then nothing may be overwritten. */
  readonly keepConflictCopy: (songId: string, text: string) => { readonly id: string; readonly title: string }
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly tell: (notice: SyncNotice) => void
}

/** What may replace a library needs, too. */
export interface CareNeeds extends SyncNeeds {
  readonly safetyCopies: SafetyCopies
}

/** What one cycle has learned. It ends with the cycle: the next one asks again. */
export interface SyncCycle {
  readonly userId: string
  /** Rejects as soon as the cycle is aborted. */
  readonly server: SyncServer
  /** Aborted when the account changes, the core closes or nothing moves any more. Ask before each local write. */
  readonly signal: AbortSignal
  /** Without it, tables with encrypted columns wait. */
  readonly keyring: E2eeKeyring | undefined
  /** These are neither sent nor fetched. */
  readonly skippedTables: ReadonlySet<SyncedTableName>
  /** How far the server's clock is ahead of this device's, in milliseconds. */
  readonly clockOffset: number
  readonly generation: number
  /** A repair of this device that was cut off just before its end, and has ended with the beginning of this cycle. */
  readonly ownRepair?: OwnRepair
  /** Rows that this cycle has inserted, with the revision of each: they come back with the news. */
  readonly inserted: Map<string, number>
  /** Of rows that this cycle has written, by "table id": the newest revision that holds nothing unknown to this device. */
  readonly known: Map<string, number>
  /** What these markers have deleted may be inserted again, though this device has not read them: a repair brings it back. */
  readonly readPurges?: number
  /** Belongs after each answer that brought the work on: a cycle may take an hour, but not stand still. */
  readonly report: (phase: SyncPhase, done: number, total?: number) => void
}

export interface PushResult {
  /** Entries of the outbox that the server has taken. */
  readonly sent: number
  /** Why some still wait, in words for the log. */
  readonly problems: readonly string[]
}

export interface PullResult {
  /** Rows that were written or removed here. */
  readonly changed: number
  readonly problems: readonly string[]
}

export type PushChanges = (needs: SyncNeeds, cycle: SyncCycle) => Promise<PushResult>
export type PullChanges = (needs: SyncNeeds, cycle: SyncCycle) => Promise<PullResult>
