/*
 * Tries the realtime server from end to end with the official client: two musicians share one
 * server across all tests. Covered are table changes and who may see them, broadcasts, a private
 * channel whose membership is withdrawn, and presence. Messages arrive in their own time, so the
 * tests wait until a state is reached instead of for a fixed while.
 */
import type { RealtimeChannel, SupabaseClient } from '@supabase/supabase-js'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { type Musician, startTestServer } from '../startTestServer.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
let ada: Musician
let ben: Musician

beforeAll(async () => {
  server = await startTestServer()
  ada = await server.addMusician('Ada')
  ben = await server.addMusician('Ben')
})
afterAll(() => server.close())

/**
 * Resolves with the first status, as later calls of resolve have no effect. A refusal does not
 * reject but comes as text, "CHANNEL_ERROR: …", which a test can match.
 */
const join = (channel: RealtimeChannel) =>
  new Promise<string>((resolve) => {
    channel.subscribe((status, error) => resolve(error ? `${status}: ${error.message}` : status))
  })

/** What somebody hears of her devices. */
async function listen(client: SupabaseClient, filter?: string) {
  // Handed out while it still fills, so a test looks into it again later.
  const heard: object[] = []
  const channel = client
    .channel(`devices of ${filter}`)
    .on(
      'postgres_changes',
      { event: '*', schema: 'public', table: 'user_devices', ...(filter && { filter }) },
      ({ eventType, new: now, old }) => heard.push([eventType, now, old]),
    )
  // Changes made before the joining is through would not be heard.
  expect(await join(channel)).toBe('SUBSCRIBED')
  return heard
}

test('changes reach whoever may read the row, deletions everybody, with the key alone', async () => {
  // The owner of the row, somebody who may not read it, and the same person once more with a
  // filter on his own id.
  const [own, others, filtered] = await Promise.all([
    listen(ada.client, `user_id=eq.${ada.id}`),
    listen(ben.client),
    listen(ben.client, `user_id=eq.${ben.id}`),
  ])
  const devices = ada.client.from('user_devices')
  const { data } = await devices
    .insert({ user_id: ada.id, device_id: 'phone', platform: 'linux' })
    .select('id')
    .single()
  const id = data?.id
  await devices.update({ platform: 'android' }).eq('device_id', 'phone')
  await devices.delete().eq('device_id', 'phone')
  await vi.waitFor(() => expect(own).toHaveLength(3), { timeout: 10_000 })
  expect(own).toEqual([
    ['INSERT', expect.objectContaining({ id, device_id: 'phone', platform: 'linux' }), {}],
    [
      'UPDATE',
      expect.objectContaining({ platform: 'android' }),
      expect.objectContaining({ platform: 'linux' }),
    ],
    ['DELETE', {}, { id }],
  ])
  // The insert and the update fail the query for visibility, while a deletion is passed on without
  // one.
  expect(others).toEqual([['DELETE', {}, { id }]])
  // The filter comes before visibility: the deleted row bears Ada's user_id, so not even the
  // deletion gets through.
  expect(filtered).toEqual([])
})

test('broadcasts reach everybody in a channel but the speaker', async () => {
  // Both channels write into this one list, so a message that came back to its speaker would show
  // up as a double.
  const heard: unknown[] = []
  const [speaker, listener] = [ada, ben].map(({ client }) =>
    client.channel('rehearsal').on('broadcast', { event: 'tempo' }, ({ payload }) => heard.push(payload)),
  ) as [RealtimeChannel, RealtimeChannel]
  await Promise.all([join(speaker), join(listener)])
  // "ö" and "ß" take two bytes each in UTF-8, so this also shows that content arrives unchanged.
  await speaker.send({ type: 'broadcast', event: 'tempo', payload: { bpm: 96, word: 'Größer' } })
  await speaker.send({ type: 'broadcast', event: 'tempo', payload: { bpm: 97 } })
  await vi.waitFor(() => expect(heard).toEqual([{ bpm: 96, word: 'Größer' }, { bpm: 97 }]))
})

test('only members of a band come into its private channel, and stay until their next token', async () => {
  await ada.client.from('bands').insert({ id: 'band', name: 'The Band' }).throwOnError()
  const { data: session } = await ada.client
    .from('band_live_sessions')
    .insert({ band_id: 'band', leader_user_id: ada.id, leader_device_id: 'phone', state: 'running' })
    .select('id')
    .single()
    .throwOnError()
  const open = ({ client }: Musician) =>
    client.channel(`band_live_ui:${session.id}`, { config: { private: true } })
  expect(await join(open(ada))).toBe('SUBSCRIBED')
  expect(await join(open(ben))).toMatch(/^CHANNEL_ERROR: .*You do not have permissions/)

  // The first call inserts the membership; the second meets the same id and changes only its
  // status.
  const setStatus = (status: string) =>
    server.transact('server', (sql) =>
      sql(
        `insert into band_account_memberships (id, band_id, user_id, role, status)
        values ('ben', 'band', $1, 'member', $2) on conflict (id) do update set status = excluded.status`,
        [ben.id, status],
      ),
    )
  await setStatus('active')
  // Drops the refused channel, so that the next one starts afresh.
  await ben.client.removeAllChannels()
  const channel = open(ben)
  expect(await join(channel)).toBe('SUBSCRIBED')
  await setStatus('removed')
  // A token of the same second is the same token, and nobody sends it twice.
  await vi.waitFor(async () => {
    // The rights are asked again only when a new token reaches the channel, hence the refresh
    // within the loop.
    await ben.client.auth.refreshSession()
    expect(channel.state).toBe('closed')
  })
})

test('who is in a channel is known, until she leaves', async () => {
  const watcher = ada.client.channel('stage', { config: { presence: { key: 'ada', enabled: true } } })
  const visitor = ben.client.channel('stage', { config: { presence: { key: 'ben', enabled: true } } })
  await Promise.all([join(watcher), join(visitor)])
  await visitor.track({ plays: 'bass' })
  await vi.waitFor(() => expect(watcher.presenceState()).toMatchObject({ ben: [{ plays: 'bass' }] }))
  // The leaving sends a presence_diff that removes "ben". The watcher never tracked herself, so
  // nobody remains.
  await visitor.unsubscribe()
  await vi.waitFor(() => expect(watcher.presenceState()).toEqual({}))
})
