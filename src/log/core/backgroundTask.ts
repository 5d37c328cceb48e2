import type { Log } from './log.ts'

/** Starts work that nobody waits for. A failure is logged and never reaches the caller. */
export function createRunBackgroundTask(log: Pick<Log, 'logEvent'>) {
  return (task: Promise<unknown>, name: string, area = 'bootstrap'): void =>
    void task.catch((error) =>
      log.logEvent(
        area,
        `background task failed: ${name}`,
        error,
        undefined,
        (error as Error | undefined)?.stack,
      ),
    )
}

export type RunBackgroundTask = ReturnType<typeof createRunBackgroundTask>
