import type { WebSocket } from 'ws'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { CoreMessage } from '../../bridge/model/protocol.ts'
import { checkLibrary } from '../../db/core/checkLibrary.ts'
import type { Platform } from '../../platform/platform.ts'
import type { Core } from '../core/core.ts'
import type { Diagnostics } from '../core/diagnostics.ts'
import { createStartProblem } from '../core/startProblem.ts'
import { joinSocket } from './joinSocket.ts'

interface Needs {
  readonly appVersion: string
  readonly platform: Platform
  readonly diagnostics: Diagnostics
  readonly transfers: Transfers
  /** Pages come back by themselves, and then find the core of that moment. */
  readonly dropPages: () => void
}

/**
 * Keeps a core running behind the pages: it says why when the core cannot start, and starts it anew with a restored
 * library, or when the library turns out to be damaged, which saves what can be read.
 */
export function createCoreRunner({ dropPages, ...needs }: Needs) {
  const { platform, diagnostics } = needs
  const { log, runEnding } = diagnostics
  let core: Pick<Core, 'connectPage' | 'close'> | undefined
  let started = Promise.withResolvers<void>()
  let isRunning = false
  let isChecking = false
  let hasRepaired = false

  /** Returns whether the core runs; if not, the window says why. */
  const startCore = async (damage: string | null): Promise<boolean> => {
    // A window that was opened between two attempts may ask once more.
    if (isRunning) return true
    try {
      const { createCore } = await import('../core/core.ts')
      core = createCore({ ...needs, damage, reportDamage: repair, startAnew: () => startAnew(null) })
      isRunning = true
      return true
    } catch (error) {
      core = createStartProblem({ error, platform, diagnostics, startAgain: () => startCore(damage) })
      return false
    }
  }

  const checkFirst = async (): Promise<string | null> => {
    isChecking = true
    try {
      return await checkLibrary(platform)
    } finally {
      isChecking = false
    }
  }

  /** Once: a disk that goes on damaging files must not keep the songs from being shown. */
  const repair = (damage: unknown): void => {
    if (hasRepaired) return
    hasRepaired = true
    log.logEventUngated('db', 'library damaged while open — starting anew', damage)
    startAnew(String(damage))
  }

  const startAnew = (damage: string | null): void => {
    started = Promise.withResolvers()
    // Whoever asked for it is in the middle of something.
    setImmediate(async () => {
      dropPages()
      try {
        core?.close()
      } catch (error) {
        diagnostics.errors.handleCoreError(error)
      }
      isRunning = false
      await startCore(damage)
      started.resolve()
    })
  }

  return {
    start: async (): Promise<void> => {
      // After a run that ended well the songs come first, and the check runs beside them.
      await startCore(runEnding.previousEnding === 'well' ? null : await checkFirst())
      started.resolve()
    },

    connectSocket: async (socket: WebSocket): Promise<void> => {
      // A page can be quicker than the core; what it asks waits in its socket.
      socket.pause()
      if (isChecking) socket.send(JSON.stringify({ type: 'checking' } satisfies CoreMessage))
      await started.promise
      if (socket.readyState === socket.OPEN) joinSocket(socket, core!.connectPage)
      socket.resume()
    },

    close: (): void => core?.close(),
  }
}
