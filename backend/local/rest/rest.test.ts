/*
 * Drives the REST interface through real clients and compares rows, statuses and error codes. One
 * server and two musicians are set up once and shared, and rows written by one test stay for the
 * next. The tests therefore use ids of their own, and the first one, which counts the whole table,
 * has to run before the others add to it. Only the last test starts a second server, since it
 * needs another setting.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Musician, startTestServer } from '../startTestServer.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
let ada: Musician
let ben: Musician

beforeAll(async () => {
  // Small enough that the twelve rows of a later test go beyond it.
  server = await startTestServer({ rowLimit: 10 })
  ada = await server.addMusician('Ada')
  ben = await server.addMusician('Ben')
})
afterAll(() => server.close())

/**
 * A function, so that each request begins with a fresh query.
 */
const genres = () => ada.client.from('genres')
const genre = (id: string, name = id) => ({ id, name })

test('rows are written, filtered, ordered and counted', async () => {
  // The last name has a comma, a space and parentheses, which also have a meaning in the list of
  // an "in" filter.
  const written = await genres().insert(
    ['folk', 'jazz', 'rock', 'rhythm, blues (all)'].map((name) => genre(name)),
  )
  expect(written).toMatchObject({ status: 201, data: null, error: null })

  const cases: [string, (string | null)[]][] = []
  // Keeps only the ids under the title of the case. A failed query counts as an empty list, so it
  // shows up as a difference in the comparison below, except where an empty list is expected.
  const read = async (title: string, query: PromiseLike<{ data: { id: string }[] | null }>) =>
    cases.push([title, ((await query).data ?? []).map(({ id }) => id)])
  const ids = () => genres().select('id')
  await read('eq', ids().eq('id', 'jazz'))
  await read('neq', ids().neq('id', 'jazz').order('id'))
  // Both bounds are on the same column and travel as two parameters of one name. "folk" is left
  // out by gt, "rock" is kept by lte.
  await read('gt and lte', ids().gt('id', 'folk').lte('id', 'rock').order('id', { ascending: false }))
  await read('in', ids().in('id', ['rock', 'rhythm, blues (all)']).order('id'))
  // An empty list must give no rows and not a syntax error.
  await read('in nothing', ids().in('id', []))
  // The range counts from zero and includes both ends: of the four ids in order, "folk" is skipped
  // and the next two are read.
  await read('is null', ids().is('deleted_at', null).order('id').range(1, 2))
  // From here on "folk" is the one row with a date, on which the next two cases depend.
  await genres().update({ deleted_at: '2026-12-30T12:00:00Z' }).eq('id', 'folk')
  // PostgreSQL puts nulls last when ascending; the second order settles the three rows without a
  // date, so "jazz" follows "folk".
  await read('nulls last', ids().order('deleted_at', { nullsFirst: false }).order('id').limit(2))
  await read('not null', ids().not('deleted_at', 'is', null))
  expect(Object.fromEntries(cases)).toEqual({
    eq: ['jazz'],
    neq: ['folk', 'rhythm, blues (all)', 'rock'],
    'gt and lte': ['rock', 'rhythm, blues (all)', 'jazz'],
    in: ['rhythm, blues (all)', 'rock'],
    'in nothing': [],
    'is null': ['jazz', 'rhythm, blues (all)'],
    'nulls last': ['folk', 'jazz'],
    'not null': ['folk'],
  })
  // One row of four is a part, hence 206, while the count still covers the whole table.
  expect(await genres().select('id', { count: 'exact' }).limit(1)).toMatchObject({ count: 4, status: 206 })
  // Without a body the count can only come from the content-range header.
  expect(await genres().select('*', { count: 'exact', head: true })).toMatchObject({ count: 4, data: null })
})

test('an answer ends at the limit of the settings', async () => {
  await genres().insert(Array.from({ length: 12 }, (_, index) => genre(`many ${index}`)))
  const all = () => genres().select('id').like('id', 'many%')
  // Twelve rows match and 100 are asked for, but the smaller of 100 and the setting of 10 counts.
  expect((await genres().select('id').gt('id', 'many').lte('id', 'many z').limit(100)).data).toHaveLength(10)
  // "like" is not among the operators that readQuery.ts knows, so the filter is refused as
  // unreadable.
  expect((await all()).error?.code).toBe('PGRST100')
})

test('one row, or none, or too many', async () => {
  await genres().insert([genre('one'), genre('two')])
  // Nothing is sent yet: a query of this client goes out when it is awaited, here after single()
  // has been added.
  const two = genres().select('name').in('id', ['one', 'two'])
  expect((await genres().select('name').eq('id', 'one').single()).data).toEqual({ name: 'one' })
  expect((await genres().select().eq('id', 'gone').maybeSingle()).data).toBeNull()
  expect((await two.single()).error).toMatchObject({
    code: 'PGRST116',
    message: 'Cannot coerce the result to a single JSON object',
    details: 'The result contains 2 rows',
  })
  // What was refused has changed nothing.
  await genres().update({ name: 'both' }).in('id', ['one', 'two']).select().single()
  // The update matched two rows where one was asked for, so the old name must still be there.
  expect((await genres().select('name').eq('id', 'one').single()).data).toEqual({ name: 'one' })
})

test('an upsert merges or leaves what is there', async () => {
  await genres().insert(genre('blues', 'Blues'))
  // "blues" exists and takes the new name, "soul" is inserted; both come back.
  const merged = await genres()
    .upsert([genre('blues', 'Delta Blues'), genre('soul')])
    .select('id, name')
  expect(merged.data).toEqual([genre('blues', 'Delta Blues'), genre('soul')])
  // A row that is skipped is not returned by the statement, hence the empty list.
  const ignored = await genres().upsert(genre('blues', 'Other'), { ignoreDuplicates: true }).select('id')
  expect(ignored.data).toEqual([])
  // PostgreSQL needs a unique constraint on the columns of "on conflict"; 42P10 says that "name"
  // has none.
  const partial = await genres().upsert(genre('blues'), { onConflict: 'name' })
  expect(partial.error?.code).toBe('42P10')
})

test('changes and deletions give their rows back when asked, and need a filter', async () => {
  await genres().insert([genre('a'), genre('b')])
  const changed = await genres().update({ name: 'B' }).eq('id', 'b').select('id, name')
  expect(changed.data).toEqual([genre('b', 'B')])
  expect(await genres().delete().eq('id', 'a')).toMatchObject({ data: null, error: null })
  expect((await genres().delete().eq('id', 'b').select('id')).data).toEqual([{ id: 'b' }])
  // Refused by requireFilters before any statement is sent.
  expect((await genres().delete()).error?.code).toBe('21000')
})

test('others see nothing and change nothing', async () => {
  await genres().insert(genre('mine'))
  const theirs = ben.client.from('genres')
  // Rows of another musician look as if they did not exist: an empty list, not an error.
  expect((await theirs.select().eq('id', 'mine')).data).toEqual([])
  expect((await theirs.update({ name: 'taken' }).eq('id', 'mine').select()).data).toEqual([])
  // Without signing in, the table itself is denied, with PostgreSQL's code for a missing
  // privilege.
  const nobody = server.newClient().from('genres')
  expect((await nobody.select()).error?.code).toBe('42501')
  const foreign = server.newClient('sb_publishable_guessed').from('genres')
  expect(await foreign.select()).toMatchObject({ status: 401, data: null })
})

test('what is wrong has the code and the names that the hosted server gives', async () => {
  await genres().insert(genre('twice'))
  const songTag = { id: 'x', song_id: 'no such song', tag_id: 'no such tag' }
  // The requests run at the same time, but Promise.all keeps their order, so each answer below is
  // matched by position.
  const faults = await Promise.all([
    genres().insert(genre('twice')),
    genres().insert({ id: 'nameless' }),
    ada.client.from('song_tags').insert(songTag),
    ada.client.from('songbooks').select(),
    genres().insert({ ...genre('x'), colour: 'red' }),
    genres().select('colour'),
    ada.client.rpc('no_such_procedure', { given: 1 }),
  ])
  expect(faults.map(({ error, status }) => [status, error?.code, error?.message])).toEqual([
    [409, '23505', expect.stringContaining('"genres_pkey"')],
    [400, '23502', expect.stringContaining('"name" of relation "genres"')],
    [409, '23503', expect.stringContaining('"song_tags_song_id_fkey"')],
    [404, 'PGRST205', "Could not find the table 'public.songbooks' in the schema cache"],
    [400, 'PGRST204', "Could not find the 'colour' column of 'genres' in the schema cache"],
    [400, '42703', 'column genres.colour does not exist'],
    [404, 'PGRST202', 'Could not find the function public.no_such_procedure(given) in the schema cache'],
  ])
})

test('an expired token is refused', async () => {
  // With a lifetime below zero a token has already expired when it is issued.
  const brief = await startTestServer({ tokenLifetime: -1 })
  const { email, password } = ada
  // The second server has accounts of its own, so Ada must be added there before she can sign in.
  await brief.addAccount(email, password)
  const answer = await fetch(`${brief.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    headers: { apikey: brief.publicKey },
    body: JSON.stringify({ email, password }),
  })
  const { access_token } = (await answer.json()) as { access_token: string }
  const headers = { apikey: brief.publicKey, authorization: `Bearer ${access_token}` }
  const refused = await fetch(`${brief.url}/rest/v1/genres`, { headers })
  // The key is valid and only the token is not. The answer comes from refuseToken in server.ts,
  // before the REST service is called.
  expect(refused.status).toBe(401)
  expect(await refused.json()).toMatchObject({ code: 'PGRST303', message: 'JWT expired' })
  await brief.close()
})
