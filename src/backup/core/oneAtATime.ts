/*
 * Runs one piece of work at a time and shares its progress in a signal. `runAlone` hands the work
 * an abort signal, `cancel` triggers it, and `report` fills the progress, which goes back to null
 * when the work ends in whatever way.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { BackupStage } from '../model/backupFormat.ts'

export interface BackupProgress {
  readonly kind: 'backup' | 'restore'
  readonly done: number
  /** 0 while it is not known. */
  readonly total: number
  readonly stage: BackupStage
}

class BackupBusyError extends Error {
  override name = 'BackupBusyError'
  override message = 'A backup or restore is running already'
}

/** Backups and restores write to the same places, so only one of them runs. */
export function createOneAtATime({ log }: { readonly log: Pick<Log, 'logBasic'> }) {
  const progress = signal<BackupProgress | null>(null)
  let running: AbortController | undefined

  return {
    progress: progress as ReadonlySignal<BackupProgress | null>,

    report:
      (kind: BackupProgress['kind']) =>
      (done: number, total: number, stage: BackupStage): void => {
        progress.value = { kind, done, total, stage }
      },

    /** Gives `undefined` when it was cancelled. */
    runAlone: async <Result>(
      area: 'backup' | 'restore' | 'auto_restore',
      work: (cancelled: AbortSignal) => Promise<Result>,
    ): Promise<Result | undefined> => {
      // No await stands between this check and the assignment, so two calls cannot both pass. The
      // second one gets a rejected promise; it does not wait.
      if (running) throw new BackupBusyError()
      const current = new AbortController()
      running = current
      log.logBasic(area, 'start')
      try {
        // Work that finishes in spite of a cancel still gives its result.
        const result = await work(current.signal)
        log.logBasic(area, 'ok')
        return result
      } catch (error) {
        // After a cancel every error counts as its consequence, whatever its kind.
        const isCancelled = current.signal.aborted
        log.logBasic(area, isCancelled ? 'cancel' : 'err', { kind: classifyErrorKind(error) })
        if (isCancelled) return undefined
        throw error
      } finally {
        progress.value = null
        running = undefined
      }
    },

    // Only asks the work to stop. Until it has ended, a new run is still refused.
    cancel: (): void => running?.abort(),
  }
}

export type OneAtATime = ReturnType<typeof createOneAtATime>
