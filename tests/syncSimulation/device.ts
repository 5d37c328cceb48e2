/*
 * Simulates one device: the library's features on a machine's disk, and a sync whose requests wait
 * in a network until the caller lets them go. startCore builds what a process holds in memory,
 * while disk, platform and care outlive it. settle runs the work that is due and builds a new core
 * when the process has ended, so it follows the steps that may wake or end one. As a restart
 * replaces `core`, it is read anew at each use or handed on as a function.
 */
import { signal } from '@preact/signals-core'
import type { SyncDirection } from '../../src/account/model/syncDirection.ts'
import { createFingeringStore } from '../../src/chords/core/fingeringStore.ts'
import { openTestLibrary } from '../../src/db/core/openTestLibrary.ts'
import { takeBackUnfinishedWrite } from '../../src/db/core/takeBackUnfinishedWrite.ts'
import { english } from '../../src/l10n/model/messages.ts'
import { createLibrary } from '../../src/library/core/library.ts'
import { createDisplayLayouts } from '../../src/look/core/displayLayouts.ts'
import { createNotes } from '../../src/notes/core/notes.ts'
import { createMemoryPlatform } from '../../src/platform/memory/platform.ts'
import { openPreferencesStore } from '../../src/platform/preferencesStore.ts'
import { createBookLayouts } from '../../src/print/core/bookLayouts.ts'
import { createPrintLayouts } from '../../src/print/core/printLayouts.ts'
import { createSetlists } from '../../src/setlists/core/setlists.ts'
import { createSongs } from '../../src/song/core/songs.ts'
import { defaultUiPreferences } from '../../src/state/model/uiPreferences.ts'
import { createSyncDirection } from '../../src/sync/core/syncDirection.ts'
import type { SyncServer } from '../../src/sync/core/syncServer.ts'
import { describeRequest } from './describeRequest.ts'
import { type CycleWork, createDeviceCare } from './deviceCare.ts'
import { createMachine, ProcessEnded } from './machine.ts'
import { createNetwork, type Loss } from './network.ts'
import { plainKeyring } from './plainKeyring.ts'
import type { Witness } from './witness.ts'

interface Needs {
  readonly letter: string
  readonly series: string
  readonly start: number
  readonly server: SyncServer
  readonly witness: Witness
  readonly tell: (words: string) => void
  readonly userId: string
}

/** One of a musician's devices: the real library with the features that write into it, and the sync. */
export function createDevice({ letter, series, start, server, witness, tell, userId }: Needs) {
  // The disk is passed as a function because the machine is made only on the next line, and needs
  // this watcher itself. It must not be called before then.
  const watched = witness.watch(letter, () => machine.disk)
  const machine = createMachine(`${letter}000${series}`, start, watched)
  // Made once, outside startCore, so that files and preferences survive a restart as the disk
  // does.
  const platform = createMemoryPlatform()
  const store = openPreferencesStore(platform.files.support, () => {})

  const care = createDeviceCare({ machine, core: () => core, tell })

  // Counts over restarts too, since sync compares it before and after.
  let writes = 0

  const startCore = () => {
    const process = machine.startProcess()
    // Comes before anything reads the library: the last process may have ended within a write, and
    // its half would still stand on this disk.
    takeBackUnfinishedWrite(process.connection, { logEvent: () => {} })
    const { needs, logged } = openTestLibrary({
      ...platform,
      clock: process.clock,
      random: machine.random,
      sqlite: { open: () => process.connection },
    } as never)
    // What follows the two spreads wins over them, so the features share the clock of this process
    // and the store that outlives it.
    const common = {
      ...platform,
      ...needs,
      clock: process.clock,
      store,
      // What runs at the start has nothing to do in a new library.
      afterStart: () => {},
      appMessages: signal(english),
      uiPreferences: signal(defaultUiPreferences()),
      signedInUserId: signal<string | undefined>(userId),
    }
    const displayLayouts = createDisplayLayouts(common)
    const library = createLibrary({
      ...common,
      displayLayouts,
      appBuildLabel: '1',
      songOrder: signal({ field: 'title', ascending: true }),
    })
    const directions = createSyncDirection(common)
    const setlists = createSetlists({ ...common, ...directions })
    // A request whose name starts with "read" does not count as a write: readNews does not,
    // purgeRow does.
    const network = createNetwork(server, (name, given, loss) => {
      if (!name.startsWith('read')) writes++
      tell(describeRequest(name, given, loss))
    })
    return {
      process,
      logged,
      network,
      needs: common,
      directions,
      features: {
        library,
        displayLayouts,
        setlists: setlists.offered,
        songs: createSongs({
          ...common,
          transposeTargets: setlists,
        }),
        notes: createNotes(common),
        fingerings: createFingeringStore(common),
        printLayouts: createPrintLayouts(common),
        bookLayouts: createBookLayouts({ ...common, printExportOptions: signal('{}') }),
      },
      /** The present cycle, and how to end it. */
      cycle: undefined as AbortController | undefined,
    }
  }
  let core = startCore()

  /** Lets everything happen that needs no answer from the server. */
  const settle = async (turns = Number.POSITIVE_INFINITY): Promise<void> => {
    // Without an argument this goes on until no timer is due. With 0 it gives pending work a
    // single round and returns.
    for (let turn = 0; ; turn++) {
      // Promises that can go on do so before setImmediate calls back, so the checks below see
      // their results.
      await new Promise(setImmediate)
      // The loop does not stop here, as the start of the new core may have set timers of its own.
      if (!core.process.isAlive()) {
        tell('stops, and starts anew')
        watched.processEnded()
        core = startCore()
      }
      if (!core.process.hasDueTimers() || turn >= turns) return
      machine.advance(0)
    }
  }

  const startCycle = (work: CycleWork = care.syncs): void => {
    const ended = new AbortController()
    const { needs, network, features } = core
    // By the time the cycle ends, a restart may have replaced `core`. Its errors and its end
    // belong to the core that began it, or it would clear the cycle of the next one.
    const mine = core
    mine.cycle = ended
    const keepConflictCopy = (song: string, text: string) => {
      // Told before the copy is written, so that the witness knows of it even if the process ends
      // in that write.
      witness.copied(letter, song)
      const copy = features.library.keepConflictCopy(song, text)
      tell(`keeps the text of ${song} as ${copy.id}: ${text}`)
      return copy
    }
    // Not awaited: the work stops at its first request until sync or sendMissing carries it.
    work(
      { ...needs, ...care, keepConflictCopy, tell: () => {} },
      { userId, server: network.server, signal: ended.signal, keyring: plainKeyring, report: () => {} },
    )
      .catch((error) => {
        // The end of a process is part of the story. Other errors are noted in the log, because
        // nobody awaits this promise.
        if (!(error instanceof ProcessEnded)) mine.logged.push(`cycle: ${error.stack ?? error}`)
      })
      .finally(() => {
        mine.cycle = undefined
      })
  }

  return {
    letter,
    userId,
    disk: machine.disk,
    advance: machine.advance,
    settle,
    core: () => core,
    close: machine.close,

    /**
     * Starts a cycle if none runs, and lets so many of its requests go; the last one or its answer can get lost. Returns
     * how many of them could change something.
     */
    sync: async (requests: number, loss: Loss = 'nothing'): Promise<number> => {
      const before = writes
      if (!core.cycle) startCycle()
      await settle()
      // With sync(3, loss) and four requests in turn, two go through whole, the third suffers the
      // loss, and the fourth waits for the next call. If fewer than three are asked, nothing gets
      // lost.
      for (let left = requests; left > 0 && core.network.isAsked(); left--) {
        // Noted before the request as well, so that a repair standing on the disk is seen before
        // an answer can take it away.
        care.noteRepair()
        await core.network.carryNext(left === 1 ? loss : 'nothing')
        await settle()
        care.noteRepair()
      }
      return writes - before
    },
    isSyncing: () => core.cycle !== undefined,
    givenUp: care.givenUp,

    /** Makes its library that of the account. Its requests go with the next ones of a sync. */
    repair: (): void => {
      // Does nothing while another cycle runs.
      if (!core.cycle) startCycle(care.repairs)
    },
    /** What this device alone has, the server gets too. */
    sendMissing: async (): Promise<void> => {
      startCycle(care.sendsMissing)
      await settle()
      // Unlike sync, it goes on until no request waits, and loses none.
      for (; core.network.isAsked(); await settle()) await core.network.carryNext('nothing')
    },
    backUp: care.backUp,
    restore: async (): Promise<void> => {
      if (!care.hasBackup()) return
      core.process.end()
      await settle()
      care.restore()
      // A second start is needed: the core that settle has just built knows the library from
      // before the restore.
      core = startCore()
    },
    turn: async (direction: SyncDirection): Promise<void> => {
      tell(`turns ${direction}`)
      try {
        core.directions.setDirection(direction)
      } catch (error) {
        // The process may end while it writes the direction. That is no failure, and settle starts
        // it anew.
        if (!(error instanceof ProcessEnded)) throw error
      }
      await settle()
    },
  }
}

export type Device = ReturnType<typeof createDevice>
