import { sqliteCodeOf } from '../../platform/sqlite.ts'
import type { Log } from './log.ts'

export type CaptureIncident = (
  area: string,
  message: string,
  error: unknown,
  stack?: string,
  serious?: boolean,
  category?: string,
) => void

/** What a page tells of an error that nobody caught there. */
export interface PageErrorReport {
  /** "platform" for a failed script or promise, "framework" for a screen that could not be drawn. */
  readonly source: 'platform' | 'framework'
  readonly name: string
  readonly message: string
  readonly stack?: string
  /** Where in the screens it happened. */
  readonly context?: string
}

/** The last station of errors: known harmless kinds are logged, everything else becomes an incident. */
export function createUncaughtErrors({
  log,
  captureIncident,
}: {
  log: Log
  captureIncident: CaptureIncident
}) {
  let quitting = false

  const isHarmless = (area: string, error: unknown): boolean => {
    if (isRecoverableAuthNetworkError(error)) {
      log.logEvent('auth', 'Supabase recoverable network error', error)
      return true
    }
    // A page was asking while the core ended; how that went is known already.
    if (error instanceof Error && error.name === 'InterruptedError') {
      log.logEvent('ui', 'call interrupted', error)
      return true
    }
    if (quitting) {
      log.logEventUngated(area, 'teardown error while quitting', error, undefined, stackOf(error))
      return true
    }
    return false
  }

  return {
    /** From now on errors belong to the closing of things. */
    startQuitting: (): void => {
      quitting = true
    },

    handleCoreError: (error: unknown): void => {
      if (isHarmless('async', error)) return
      captureIncident(
        'async',
        'Uncaught async error',
        error,
        stackOf(error),
        sqliteCodeOf(error) !== undefined,
      )
    },

    handlePageError: ({ source, name, message, stack, context }: PageErrorReport): void => {
      const error = Object.assign(new Error(message), { name, stack })
      if (isHarmless(source, error)) return
      const summary = source === 'platform' ? 'Uncaught page error' : `screen${context ? ` ${context}` : ''}`
      if (isLayoutNoise(message)) log.logEventUngated(source, summary, error, undefined, stack)
      else captureIncident(source, summary, error, stack)
    },
  }
}

const stackOf = (error: unknown) => (error instanceof Error ? error.stack : undefined)

// The account client tries these again by itself.
const isRecoverableAuthNetworkError = (error: unknown) =>
  error instanceof Error && error.name === 'AuthRetryableFetchError'

// Browsers report it when a size changed while sizes were being told; the next frame settles it.
const isLayoutNoise = (message: string) => message.includes('ResizeObserver loop')
