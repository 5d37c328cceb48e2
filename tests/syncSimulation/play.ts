import type { SyncedTableName } from '../../src/db/model/allTables.ts'
import type { RemoteRow, SyncServer } from '../../src/sync/core/syncServer.ts'
import { createDevice, type Device } from './device.ts'
import { judge } from './judge.ts'
import { ProcessEnded } from './machine.ts'
import { actions, type Scene } from './musician.ts'
import { openServerInMaps } from './serverInMaps.ts'
import { createWitness, watchedTables } from './witness.ts'

export interface Step {
  readonly device: number
  /** A place among `happenings`, and after them in the repertoire. */
  readonly event: number
  readonly which: number
  readonly number: number
}

export interface Play {
  /** How many hours the clock of each device is wrong. */
  readonly clocks: readonly number[]
  /** What the musicians do at all. Few things, often repeated, meet in more ways than many. */
  readonly repertoire: readonly string[]
  readonly steps: readonly Step[]
}

const day = 24 * 3_600_000

const losses = ['nothing', 'nothing', 'nothing', 'nothing', 'answer', 'request'] as const

const happenings = [
  'rests',
  ...Array<'syncs'>(24).fill('syncs'),
  ...Array<'addsWord'>(8).fill('addsWord'),
  'ends',
  'hurries',
] as const
export const eventCount = 52

/** Rare things that musicians do when their libraries disagree. They stand in a repertoire like others. */
export const careActions = [
  'repairs',
  'backsUp',
  'restores',
  'receivesOnly',
  'sendsAgain',
  'waitsForYears',
] as const

/** A new account on some server, whose clock is the given one. */
export type OpenAccount = (now: () => number) => Promise<Account>

export interface Account {
  readonly userId: string
  /** Four digits that no other account on this server has: ids of rows must not repeat. */
  readonly series?: string
  readonly server: SyncServer
  readonly rows: (table: SyncedTableName) => Promise<readonly RemoteRow[]> | readonly RemoteRow[]
}

/** Long past, so that no clock of a real server has to wait for it. */
const start = Date.UTC(2025, 0, 1)

/** Several devices share a library. Tells what happens, and what is wrong in the end. */
export async function play({ clocks, repertoire, steps }: Play, openAccount: OpenAccount = openServerInMaps) {
  let now = start
  const story: string[] = []
  const witness = createWitness()
  const { userId, series = '0000', server, rows } = await openAccount(() => now)
  const devices = clocks.map((hours, index) => {
    const letter = 'abcde'[index]!
    return createDevice({
      letter,
      series,
      server,
      witness,
      userId,
      start: start + hours * 3_600_000,
      tell: (words) => story.push(`${letter.toUpperCase()} ${words}`),
    })
  })
  const pass = (milliseconds: number) => {
    now += milliseconds
    for (const device of devices) device.advance(milliseconds)
  }

  let words = 0
  const take = async ({ device: place, event, which, number }: Step) => {
    const device = devices[place % devices.length]!
    const name = happenings[event] ?? repertoire[event % repertoire.length]!
    if (name === 'rests') return
    pass(1000 + (which % 4 ? 0 : number * 60_000))
    if (name === 'syncs') return device.sync(which % 12, losses[number % losses.length])
    if (name === 'ends') return device.core().process.end(which)
    if (name === 'hurries') return device.core().process.setSlowness(which % 2 ? 0 : 3)
    if (name === 'waitsForYears') return pass(400 * day)
    if (name === 'repairs') return device.repair()
    if (name === 'backsUp') return device.backUp()
    if (name === 'restores') return device.restore()
    if (name === 'receivesOnly' || name === 'sendsAgain')
      return device.turn(name === 'receivesOnly' ? 'receiveOnly' : 'bidirectional')
    const scene: Scene = {
      device,
      number,
      word: `w${device.letter}${++words}`,
      pick: (items) => items[which % items.length],
    }
    act(scene, name)
    return device.settle(number % 2 ? undefined : 1)
  }
  const act = (scene: Scene, name: string) => {
    try {
      const done = witness.act(() => actions[name]!(scene))
      if (done) story.push(`${scene.device.letter.toUpperCase()} ${done}`)
    } catch (error) {
      if (!(error instanceof ProcessEnded)) throw error
    }
  }

  for (const step of steps) await take(step)
  story.push('Now all sync until nothing is left to send.')
  const isCareful = careActions.some((name) => repertoire.includes(name))
  const faults = await syncAll(devices, () => pass(1000))
  if (isCareful) {
    for (const device of devices) {
      await device.turn('bidirectional')
      await device.sendMissing()
    }
    faults.push(...(await syncAll(devices, () => pass(1000))))
  }
  const found = await Promise.all(watchedTables.map(async (table) => [table, await rows(table)] as const))
  faults.push(...judge(devices, new Map(found), witness, isCareful))
  const logged = devices.flatMap((device) =>
    device.core().logged.filter((line) => /^(cycle|musician): /.test(line)),
  )
  for (const device of devices) device.close()
  return { story: [...story, ...faults, ...new Set(logged)].map(shorten), faults: faults.map(shorten) }
}

async function syncAll(devices: readonly Device[], pass: () => void): Promise<string[]> {
  for (const { core, settle, sync, isSyncing } of devices) {
    core().process.setSlowness(0)
    core().process.end(Number.POSITIVE_INFINITY)
    await settle()
    if (isSyncing()) await sync(1000)
  }
  for (let round = 0; round < 12; round++) {
    let writes = 0
    for (const { sync } of devices) {
      pass()
      writes += await sync(1000)
    }
    // Twice, so that all have read what all have written.
    if (!writes && round > 0) return []
  }
  return ['it never rests']
}

/** "a12" is the twelfth thing that the device A has made. */
const shorten = (line: string) => line.replace(/\b([a-e])000[\da-f]{4}-0000-4000-8000-0*(\d+)/g, '$1$2')
