/*
 * Sends the same random calls to the server in maps and to the local one, and expects equal
 * answers after each call. Both sides share user id and series, so ids agree, but their revisions
 * do not. So each side remembers the revisions it has told, and `ask` turns them into ranks before
 * the answers are compared. The local server is started once for the file, and each run opens a
 * new account on it.
 */
import '../../src/app/model/features.ts'
import fc from 'fast-check'
import { afterAll, beforeAll, expect, test } from 'vitest'
import type { SyncedTableName } from '../../src/db/model/allTables.ts'
import type { ServerRow } from '../../src/db/model/serverRow.ts'
import type { SyncServer } from '../../src/sync/core/syncServer.ts'
import { startLocalAccounts } from './localAccounts.ts'
import { createServerInMaps } from './serverInMaps.ts'

let local: Awaited<ReturnType<typeof startLocalAccounts>>
beforeAll(async () => {
  local = await startLocalAccounts()
})
afterAll(() => local.close())

const tables = {
  songs: (title) => ({ title }),
  tags: (name) => ({ name }),
  // The first two ids of a call name the song and the tag, with 0 for a missing one: ids [1] point
  // to song 1 and tag 0. Parents that were not inserted lead to a refusal, which is compared too.
  song_tags: (_, song, tag) => ({ song_id: `songs ${song}`, tag_id: `tags ${tag}` }),
  song_sticky_notes: (content, song) => ({ content, song_id: `songs ${song}` }),
} satisfies Partial<Record<SyncedTableName, (word: string, one: number, two: number) => ServerRow>>

/**
 * Three ids, two words and few tables make the calls of one run meet in the same rows.
 */
const call = fc.record({
  name: fc.constantFrom(
    'insertRows',
    'changeRows',
    'purgeRow',
    'readNews',
    'readRows',
    'readIds',
    'raiseGeneration',
  ),
  table: fc.constantFrom(...(Object.keys(tables) as (keyof typeof tables)[])),
  ids: fc.uniqueArray(fc.nat(2), { minLength: 1 }),
  word: fc.constantFrom('a', 'b'),
  /** Minutes from now. */
  time: fc.integer({ min: -3, max: 2 }),
  /** Which of the revisions that were seen. */
  revision: fc.option(fc.nat(20), { nil: undefined }),
})
type Call = typeof call extends fc.Arbitrary<infer Value> ? Value : never

/** One of the two servers, and the revisions that it has told. */
interface Side {
  readonly server: SyncServer
  readonly told: Set<number>
}

const revisionKeys = new Set(['sync_rev', 'revision', 'previous'])
const ownKeys = new Set([
  'now',
  'created_at',
  'updated_at',
  'owner_id',
  'field_updated_at',
  'sync_library_generation',
])

async function ask({ server, told }: Side, series: string, { name, table, ids, word, time, revision }: Call) {
  const known = [...told].sort((a, b) => a - b)
  // The same draw picks the same rank on both sides: with 4 and 9 told, 5 gives 5 % 2 = 1, so 9.
  // Before any is told the remainder is NaN, and `seen` stays undefined.
  const seen = revision === undefined ? undefined : known[revision % known.length]
  const changedAt = Date.now() + time * 60_000
  const [one = 0, two = 0] = ids
  const idOf = (of: string, number: number) => `${of} ${number} of ${series}`
  // References need the same ending as `idOf` gives, or no parent would be found.
  const columns = Object.fromEntries(
    Object.entries(tables[table](word, one, two)).map(([column, value]) => [
      column,
      column.endsWith('_id') ? `${value} of ${series}` : value,
    ]),
  )
  const rows = ids.map((number) => ({ id: idOf(table, number), ...columns }))
  const answer = await {
    insertRows: () =>
      server.insertRows(
        table,
        rows.map((row) => ({ ...row, updated_at: new Date(changedAt).toISOString() })),
        seen ?? 0,
      ),
    changeRows: () =>
      server.changeRows(
        table,
        rows.map(({ id }) => ({ id, fields: columns, changedAt, expectedRevision: seen })),
      ),
    purgeRow: () => server.purgeRow(table, rows[0]!.id, seen ?? 0),
    // The computed key comes later and replaces a 0 above it, but keeps that key's place in the
    // order of reading.
    readNews: () => server.readNews({ songs: 0, song_tags: 0, [table]: seen ?? 0, sync_purges: seen ?? 0 }),
    readRows: () =>
      server.readRows(
        table,
        'id',
        rows.map(({ id }) => id),
      ),
    readIds: () => server.readIds(table, time > 0 ? rows[0]!.id : '', { withDeleted: word === 'a' }),
    // An undefined answer could not pass through JSON below, so it gets a word.
    raiseGeneration: async () => (await server.raiseGeneration(1 + one, word)) ?? 'overtaken',
  }[name]()

  // Run only for its replacer, which visits nested keys too. All new revisions must be in `told`
  // before ranks are taken.
  JSON.stringify(answer, (key, value) => {
    if (revisionKeys.has(key) && value) told.add(value)
    return value
  })
  const ranks = [...told].sort((a, b) => a - b)
  // Each server counts in its own way: only the order of the numbers must be the same.
  return JSON.parse(
    JSON.stringify(answer, (key, value) => {
      if (ownKeys.has(key)) return undefined
      // If one side has told 12, 15 and 40 and the other 2, 3 and 7, both 15 and 3 become 1. A
      // revision of 0 is not told and stays 0.
      return revisionKeys.has(key) && value ? ranks.indexOf(value) : value
    }),
  )
}

test('the server in plain maps answers like the real one', async () => {
  const property = fc.asyncProperty(fc.array(call, { maxLength: 20, size: 'max' }), async (calls) => {
    const { userId, series = '', server } = await local.openAccount(Date.now)
    const real = { server, told: new Set<number>() }
    const inMaps = { server: createServerInMaps(Date.now, userId).server, told: new Set<number>() }
    for (const each of calls) expect(await ask(inMaps, series, each)).toEqual(await ask(real, series, each))
  })
  await fc.assert(property, { numRuns: 15, seed: 1 })
})
