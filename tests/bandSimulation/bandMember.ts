/*
 * Runs one device's exchange with the band over a network that carries one request at a time. The
 * returned `exchange` starts a run if the device's present core has none, then carries as many
 * requests as it may. What is still asked then waits for the next call, so other events can fall
 * into the middle of a run. A run reads the band, and either retires it for a user who is no
 * member, or stores the news and goes on to `shareSongs`.
 */
import { createRetirement } from '../../src/bands/core/retireBand.ts'
import { shareSongs } from '../../src/bands/core/shareSongs.ts'
import { readRow } from '../../src/db/core/readRows.ts'
import { upsertRow } from '../../src/db/core/writeRows.ts'
import { syncedTable } from '../../src/db/model/allTables.ts'
import { fromServerRow } from '../../src/db/model/serverRow.ts'
import { bands } from '../../src/db/model/tables/bands.ts'
import type { RemoteRow } from '../../src/sync/core/syncServer.ts'
import { describeRequest } from '../syncSimulation/describeRequest.ts'
import type { Device } from '../syncSimulation/device.ts'
import { ProcessEnded } from '../syncSimulation/machine.ts'
import { createNetwork, type Loss } from '../syncSimulation/network.ts'
import { type BandInMaps, type BandServer, bandId } from './bandInMaps.ts'
import { plainBandKeyring } from './plainBandKeyring.ts'

/** One device of a musician who may play in the band: what it hears of the band, and what it tells. */
export function createBandMember(device: Device, band: BandInMaps, tell: (words: string) => void) {
  const { userId } = device
  let hasKey = true
  let writes = 0
  let running:
    | { readonly core: ReturnType<Device['core']>; readonly network: ReturnType<typeof createNetwork> }
    | undefined

  const exchange = async (core: ReturnType<Device['core']>, server: BandServer, signal: AbortSignal) => {
    const { needs, features } = core
    const { db } = needs
    const { memberships, copies } = await server.readBand()
    const write = (table: string, row: RemoteRow) => {
      const descriptor = syncedTable(table)!
      upsertRow(db, descriptor, { ...fromServerRow(descriptor, row), id: row.id, syncStatus: 'synced' })
    }
    // Without a membership the device lets go of the band. If it has no row of the band, there is
    // nothing to retire.
    if (!memberships.some((each) => each.user_id === userId)) {
      if (!readRow(db, bands, 'WHERE id = ?', bandId)) return
      const keys = { getBandKey: async () => new Uint8Array(32), forgetBandKey: () => {} }
      await createRetirement({ ...needs, keys }).retireBand(bandId, userId)
      return
    }
    // Memberships are replaced as a whole, because a removed one is simply absent from the news.
    // Copies need only an upsert: one that was taken out still comes, with its `deleted_at`.
    db.transaction(() => {
      upsertRow(db, bands, { id: bandId, name: 'The Ambers', ownerId: 'ann', syncStatus: 'synced' })
      db.write({ band_account_memberships: 'any' }, 'DELETE FROM band_account_memberships')
      for (const row of memberships) write('band_account_memberships', row)
      for (const row of copies) write('band_songs', row)
    })
    const keepConflictCopy = (song: string, text: string) => {
      const copy = features.library.keepConflictCopy(song, text)
      tell(`keeps its text of ${song} as ${copy.id}: ${JSON.stringify(text)}`)
      return copy
    }
    await shareSongs(
      {
        ...needs,
        keepConflictCopy,
        keyringOf: async () => (hasKey ? plainBandKeyring : undefined),
        confirmKeys: async () => {},
        tell: ({ kind }) => tell(`is told: ${kind}`),
      },
      { server, userId, signal },
    )
  }

  const start = () => {
    const core = device.core()
    const network = createNetwork(band.serverOf(userId) as never, (name, given, loss) => {
      if (!name.startsWith('read')) writes++
      tell(`${name === 'readBand' ? 'asks for the band' : describeRequest(name, given, loss)}`)
    })
    const mine = { core, network }
    running = mine
    exchange(core, network.server as unknown as BandServer, new AbortController().signal)
      .catch((error) => {
        // An ended process and a lost connection are part of the play. Other errors are logged
        // with the prefix `cycle:`, by which `playBand` picks out faults.
        if (!(error instanceof ProcessEnded) && error.failure !== 'offline')
          core.logged.push(`cycle: ${error.stack ?? error}`)
      })
      .finally(() => {
        // A run of an earlier core may end after a new one has begun, and must not clear the new
        // one.
        if (running === mine) running = undefined
      })
  }

  return {
    device,
    /** Without the band's key, nothing can be opened or told. */
    setKey: (isThere: boolean): void => {
      hasKey = isThere
    },

    /** As `Device.sync`, with the band. */
    exchange: async (requests: number, loss: Loss = 'nothing'): Promise<number> => {
      const before = writes
      if (running?.core !== device.core()) start()
      await device.settle()
      // Only the last allowed request can be lost. With 3 requests and the loss `answer`, two are
      // carried with `nothing` lost and the third with `answer`; if the run asks only twice, the
      // loss never comes.
      for (let left = requests; left > 0 && running?.network.isAsked(); left--) {
        await running.network.carryNext(left === 1 ? loss : 'nothing')
        await device.settle()
      }
      return writes - before
    },
    isExchanging: () => running !== undefined && running.core === device.core(),
  }
}

export type BandMember = ReturnType<typeof createBandMember>
