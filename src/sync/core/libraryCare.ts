import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { countUnsyncedInRanges } from '../../db/core/outbox.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { rangesOf } from '../../db/model/outboxOwners.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type {
  CareOutcome,
  CatchUpQuestion,
  LeftChoice,
  LeftItems,
  LeftOutcome,
  LeftReason,
  RepairQuestion,
} from '../model/libraryCare.ts'
import type { SyncFailure } from '../model/syncStatus.ts'
import type { CycleStart } from './beginCycle.ts'
import type { CareNeeds, SyncCycle } from './syncCycle.ts'
import type { SyncDirections } from './syncDirection.ts'
import type { createSyncRunner } from './syncRunner.ts'

interface Needs extends CareNeeds {
  readonly runner: Pick<ReturnType<typeof createSyncRunner>, 'alone' | 'failure'>
  readonly sync: () => Promise<SyncFailure | null>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly directions: SyncDirections
  /** Tells the other devices which library this one has. */
  readonly registerThisDevice: () => Promise<unknown>
  readonly onClose: (release: () => void) => void
}

type Failure = { readonly failure: SyncFailure }

/** What a musician decides when the libraries of her devices disagree. What does the work is loaded with it. */
export function createLibraryCare(needs: Needs) {
  const { db, log, runner, sync, directions, signedInUserId, registerThisDevice, onClose } = needs
  const catchUpQuestion = signal<CatchUpQuestion | null>(null)
  const leftItems = signal<LeftItems | null>(null)
  let checked: LeftItems | undefined
  let lookedFor: string | undefined

  onClose(
    effect(() => {
      void signedInUserId.value
      catchUpQuestion.value = null
      leftItems.value = null
      checked = undefined
    }),
  )

  /** Asks the server while no sync runs. */
  const ask = async <Result extends object>(
    job: (cycle: SyncCycle) => Promise<Result>,
    work: 'sync' | 'repair' | 'catchUp' = 'sync',
  ): Promise<Result | Failure> => {
    const result = await runner.alone(work, async (start: CycleStart) => {
      const { beginCycle } = await import('./beginCycle.ts')
      return job(await beginCycle(needs, start))
    })
    if (typeof result === 'object') return result
    return { failure: result ?? 'signedOut' }
  }

  const tellDevices = (): void =>
    void registerThisDevice().catch((error) =>
      log.logBasic('device_registry', 'gen_stamp_err', errorLogFields(error)),
    )

  let replacing: Promise<CareOutcome> | undefined
  /** Whoever presses twice, or in two windows, wants it once. */
  const replaceOnce = (...work: Parameters<typeof replace>): Promise<CareOutcome> => {
    replacing ??= replace(...work).finally(() => {
      replacing = undefined
    })
    return replacing
  }
  const replace = async (
    work: 'repair' | 'catchUp',
    job: (cycle: SyncCycle) => Promise<CareOutcome>,
  ): Promise<CareOutcome> => {
    const outcome = await ask(job, work)
    log.logEvent('library_repair', `${work} ended`, undefined, { failure: outcome.failure })
    if (outcome.failure === null || outcome.failure === 'overtaken') {
      catchUpQuestion.value = null
      tellDevices()
      // What others have sent since, and what is left to delete there.
      void sync()
    }
    return outcome
  }

  const isBehind = () => runner.failure.peek() === 'repaired'

  const askToCatchUp = async (): Promise<void> => {
    const { compareSongs } = await import('./songsToGo.ts')
    const question = await ask(async (cycle): Promise<CatchUpQuestion> => {
      const { onlyHere } = await compareSongs(db, cycle)
      const ranges = rangesOf(updateOutboxOwnersLedger(db, cycle.userId), cycle.userId)
      return {
        generation: cycle.generation,
        songsToGo: onlyHere,
        unsent: countUnsyncedInRanges(db, ranges),
      }
    })
    if (!('failure' in question)) catchUpQuestion.value = question
  }

  /** After a restore each start reminds her of what the server lacks, until she has decided or nothing is left. */
  const forgetMissing = (): void => {
    if (leftItems.peek()?.reason === 'notOnServer') leftItems.value = null
    writeAppMeta(db, 'post_restore_outbox_reconcile_pending', undefined)
  }

  const lookForLeftItems = async (userId: string): Promise<void> => {
    const { findForeignItems, findMissingItems, findRestoredItems } = await import('./findLeftItems.ts')
    if (readAppMeta(db, 'post_restore_outbox_reconcile_pending') === '1') {
      const missing = await ask((cycle) => findMissingItems(needs, cycle))
      if ('failure' in missing) return
      checked = missing
      if (missing.items.length) leftItems.value = missing
      else forgetMissing()
    }
    const found = (await findForeignItems(needs, userId)) ?? (await findRestoredItems(needs, userId))
    if (signedInUserId.peek() !== userId) return
    leftItems.value ??= found ?? null
    lookedFor = userId
  }

  return {
    /** Belongs after each sync: what it has found out can be a question. */
    noteSync: async (): Promise<void> => {
      const userId = signedInUserId.peek()
      try {
        if (!userId) return
        // A device that only sends takes nothing over until its direction is another.
        if (isBehind()) await (directions.direction.peek() === 'sendOnly' || askToCatchUp())
        else if (runner.failure.peek() === null && lookedFor !== userId) await lookForLeftItems(userId)
      } catch (error) {
        log.logEvent('reconcile', 'look failed', error)
      }
    },

    offered: {
      prepareRepair: async (): Promise<RepairQuestion | Failure> => {
        const { compareSongs } = await import('./songsToGo.ts')
        return ask(async (cycle) => {
          const { songsHere, onlyThere } = await compareSongs(db, cycle)
          return { generation: cycle.generation, songsHere, songsToGo: onlyThere }
        })
      },

      /** Every device of the account gets the library of this one. */
      repairLibrary: async (question: RepairQuestion): Promise<CareOutcome> => {
        const { repairLibrary } = await import('./repairLibrary.ts')
        // Until all of it has gone out, the device sends. After that it receives again, if that is its direction.
        const userId = signedInUserId.peek()
        if (userId) directions.setEffect(userId, 'paused')
        return replaceOnce('repair', (cycle) => repairLibrary(needs, cycle, question))
      },

      catchUpQuestion: catchUpQuestion as ReadonlySignal<CatchUpQuestion | null>,

      /** This device gets the library that another one has repaired. */
      catchUp: async (): Promise<CareOutcome> => {
        const { catchUp } = await import('./catchUp.ts')
        return replaceOnce('catchUp', (cycle) => catchUp(needs, cycle))
      },

      /** The next sync asks again. */
      postponeCatchUp: (): void => {
        catchUpQuestion.value = null
      },

      /** What this device takes for sent, and the server does not have. */
      checkAgainstServer: async (): Promise<LeftItems | Failure> => {
        const { findMissingItems } = await import('./findLeftItems.ts')
        const found = await ask((cycle) => findMissingItems(needs, cycle))
        if ('failure' in found) return found
        checked = found
        if (!found.items.length) forgetMissing()
        return found
      },

      leftItems: leftItems as ReadonlySignal<LeftItems | null>,

      /** For what `leftItems` asks, or the last check has found. */
      settleLeftItems: async (reason: LeftReason, choice: LeftChoice): Promise<LeftOutcome> => {
        const userId = signedInUserId.peek()
        const asked = [checked, leftItems.peek()].find((each) => each?.reason === reason)
        if (leftItems.peek()?.reason === reason) leftItems.value = null
        if (reason === 'notOnServer') forgetMissing()
        if (!asked || !userId) return { done: 0, failure: userId ? null : 'signedOut' }
        const { settleItems } = await import('./settleItems.ts')
        return settleItems(needs, { userId, asked, choice, sends: !directions.receivesOnly.peek(), sync })
      },
    },
  }
}
