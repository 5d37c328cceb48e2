/*
 * Gives a device its kinds of cycles, and reads and writes its disk directly where no cycle is
 * needed. The device runs syncs, repairs and sendsMissing over its own network, while backUp and
 * restore carry whole tables between the disk and memory. noteRepair follows a repair through
 * app_meta, and what it finds decides how givenUp marks the texts of safety copies. This state
 * lives outside the core, so a restart of the process does not lose it.
 */
import { allTables } from '../../src/db/model/allTables.ts'
import type { SqlRow } from '../../src/platform/sqlite.ts'
import { beginCycle, type CycleStart } from '../../src/sync/core/beginCycle.ts'
import { catchUp } from '../../src/sync/core/catchUp.ts'
import { createCyclePlans } from '../../src/sync/core/cyclePlans.ts'
import { findMissingItems } from '../../src/sync/core/findLeftItems.ts'
import type { OwnRepair } from '../../src/sync/core/finishRaise.ts'
import { repairLibrary } from '../../src/sync/core/repairLibrary.ts'
import { runSyncCycle } from '../../src/sync/core/runSyncCycle.ts'
import { settleItems } from '../../src/sync/core/settleItems.ts'
import type { CareNeeds } from '../../src/sync/core/syncCycle.ts'
import type { SyncDirections } from '../../src/sync/core/syncDirection.ts'
import { createMemorySafetyCopies } from '../fixtures/memorySafetyCopies.ts'
import type { Machine } from './machine.ts'

interface Needs {
  readonly machine: Machine
  /**
   * A function, as the device replaces its core at every restart.
   */
  readonly core: () => { readonly directions: SyncDirections }
  readonly tell: (words: string) => void
}

/**
 * A song's id stands in overwrittenIn only while the repair that made the copy is not known to
 * have ended well. Copies are matched by their place: the second one kept is "copy 2", so their
 * order must not change.
 */
export interface GivenUpText {
  readonly text: string
  /** The song is still there, with another text. */
  readonly overwrittenIn?: string
}

export type CycleWork = (needs: CareNeeds, start: CycleStart) => Promise<void>

/** What a musician does when her libraries disagree, and what she agrees to lose by it. */
export function createDeviceCare({ machine, core, tell }: Needs) {
  const { disk } = machine
  const { safetyCopies, kept } = createMemorySafetyCopies({ all: (sql) => disk.all(sql) as never })
  /** Texts of libraries that a restore has replaced. They are kept, as safety copies are. */
  const replaced: string[] = []
  /** Safety copies of the repairs that have ended well. */
  const ended = new Set<string>()
  // The last repair seen waiting. It stays here after its row has gone, since only then can its
  // generation be compared.
  let waits: OwnRepair | undefined
  // Rows by table. A later backup replaces this one, and restoring does not use it up.
  let backup: ReadonlyMap<string, readonly SqlRow[]> | undefined

  const songs = () => new Set(disk.all('SELECT id FROM songs').map(({ id }) => String(id)))

  const followRepair: CycleWork = async (needs, start) => {
    // Read before catchUp puts the repaired library in place, or both numbers in the story would
    // be the same.
    const old = songs()
    const outcome = await catchUp(needs, await beginCycle(needs, start))
    tell(`takes the repaired library over: ${JSON.stringify(outcome)}, ${old.size} to ${songs().size} songs`)
  }

  return {
    safetyCopies,

    /** All texts that stand in safety copies. A repair that came to nothing may have written over them, and no more. */
    givenUp: (): readonly GivenUpText[] => [
      ...replaced.map((text) => ({ text })),
      ...kept.flatMap(({ reason, songs }, index) =>
        [...songs].map(([id, text]) => ({
          text: String(text),
          ...(reason === 'repair' && !ended.has(`copy ${index + 1}`) && { overwrittenIn: id }),
        })),
      ),
    ],

    /** Belongs after each request: the last answer of a repair may come with any cycle. */
    noteRepair: (): void => {
      // The keys carry an ending after a colon, which the pattern leaves open.
      const read = (key: string) =>
        disk.get('SELECT value FROM app_meta WHERE key GLOB ?', [`${key}:*`])?.value
      const waiting = read('library_repair')
      // A repair from generation 4 has ended well once the library stands at 5. If it is still at
      // 4, or has no generation at all, which gives NaN, the copy stays among those of unfinished
      // repairs.
      if (waiting) waits = JSON.parse(String(waiting))
      else if (waits && Number(read('library_generation')) > waits.from) ended.add(waits.safetyCopy)
    },

    syncs: (async (needs, start) => {
      const plan = await createCyclePlans({
        ...needs,
        directions: core().directions,
        system: { platform: 'linux' },
        // Another device that syncs both ways and was seen just now, so the plan never takes this
        // one for the only one.
        readDevices: async () => [
          { isThis: false, syncDirection: 'bidirectional', lastSeen: needs.clock.now() } as never,
        ],
      })(start.userId)
      const { failure, reset } = await runSyncCycle(needs, start, plan.ways)
      if (reset) tell(`takes ${reset} changes back`)
      // After "repaired" the library of the account is taken over instead. With any other failure
      // the plan stays unfinished.
      if (failure === 'repaired') await followRepair(needs, start)
      else if (!failure) plan.finish()
    }) satisfies CycleWork,

    repairs: (async (needs, start) => {
      // Set before the first request, so it holds even if the process ends on the way.
      core().directions.setEffect(start.userId, 'paused')
      const { generation } = await start.server.readNews({})
      const outcome = await repairLibrary(needs, await beginCycle(needs, start), { generation })
      tell(`has repaired the library: ${JSON.stringify(outcome)}`)
    }) satisfies CycleWork,

    sendsMissing: (async (needs, start) => {
      const asked = await findMissingItems(needs, await beginCycle(needs, start))
      if (!asked.items.length) return
      tell(`sends what only it has: ${asked.items.map(({ id }) => id).join(', ')}`)
      // Answers for the musician that everything found is to be sent. The sync handed over next
      // does nothing, so no further cycle starts from here.
      const answer = { userId: start.userId, asked, choice: 'send', sends: true } as const
      await settleItems(needs, { ...answer, sync: async () => null })
    }) satisfies CycleWork,

    backUp: (): void => {
      // During an unfinished write the tables may be half changed, so no backup is made and one
      // from before stays.
      if (disk.get("SELECT 1 FROM sqlite_schema WHERE name = 'unfinished_write'")) return
      tell('makes a backup')
      // SQLite keeps the counters of its AUTOINCREMENT tables in sqlite_sequence. It comes last
      // because inserting rows moves them: with rows up to 7 and a saved counter of 9, only this
      // last step brings back the 9.
      const tables = [...allTables.map(({ name }) => name), 'sqlite_sequence']
      backup = new Map(tables.map((name) => [name, disk.all(`SELECT * FROM "${name}"`)]))
    },
    hasBackup: () => backup !== undefined,
    /** Nobody may have the library open. */
    restore: (): void => {
      // Needs a backup, so callers ask hasBackup first.
      tell('restores the backup')
      // Read before the tables are emptied. These texts count as given up, since the restore takes
      // them away.
      replaced.push(...disk.all('SELECT chordpro_text AS text FROM songs').map(({ text }) => String(text)))
      // It belongs to the library being replaced. Left there, the next start would take that write
      // back within the restored one.
      disk.exec('DROP TABLE IF EXISTS unfinished_write')
      for (const [table, rows] of backup!) {
        disk.exec(`DELETE FROM "${table}"`)
        for (const row of rows) {
          const names = Object.keys(row)
          const marks = names.map(() => '?').join(', ')
          disk.run(
            `INSERT INTO "${table}" (${names.map((name) => `"${name}"`).join(', ')}) VALUES (${marks})`,
            Object.values(row),
          )
        }
      }
      // Comes after the loop, which would sweep it away if it emptied this table later.
      disk.exec("INSERT OR REPLACE INTO app_meta (key, value) VALUES ('post_restore_purge_skip', 'head')")
    },
  }
}
