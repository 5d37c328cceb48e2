/*
 * Runs a test server and speaks to it as three signed-in musicians and as a client without an
 * account, checking the shape, status and error code of the answers. The server and Ann's band are
 * made once and shared, so the tests build on each other in the order written. Ben joins the band
 * and is removed again in the first test, and the second connects and disconnects him. The later
 * tests therefore find Ann alone in her band.
 */
import type { FunctionsHttpError } from '@supabase/supabase-js'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Musician, startTestServer } from '../local/startTestServer.ts'

/** What the app calls with the platform's own client, and what it relies on in the answers. */

let server: Awaited<ReturnType<typeof startTestServer>>
let ann: Musician
let ben: Musician
let cat: Musician
let band = ''

beforeAll(async () => {
  server = await startTestServer()
  ann = await server.addMusician('Ann')
  ben = await server.addMusician('Ben')
  cat = await server.addMusician('Cat')
  band = crypto.randomUUID()
  // The client reports a database error in its answer instead of throwing. Without throwOnError a
  // failed insert would surface only later, as puzzling refusals.
  await ann.client.from('bands').insert({ id: band, name: 'Band' }).throwOnError()
})
afterAll(() => server.close())

/** The answer, or the status and body of a refusal. */
async function invoke({ client }: Musician, name: string, body: object) {
  const { data, error } = await client.functions.invoke(name, { body })
  if (!error) return data
  // For an answer outside 2xx the context is the Response itself, whose body has not been read
  // yet. If the function could not be reached at all, there is no such body and the call to json
  // fails the test.
  const { context } = error as FunctionsHttpError
  return { status: context.status, ...(await context.json()) }
}

/**
 * Asked with the musician's own client. `single` makes an error of anything but exactly one row,
 * so this works while she has one membership.
 */
const membershipOf = async ({ client, id }: Musician) => {
  const { data } = await client
    .from('band_account_memberships')
    .select('id')
    .eq('user_id', id)
    .single()
    .throwOnError()
  return data.id
}

test('band-invites', async () => {
  const ask = (who: Musician, action: string, more: object) =>
    invoke(who, 'band-invites', { action, ...more })
  const create = (who: Musician, role = 'member') =>
    ask(who, 'create', { band_id: band, role, ttl_hours: 168 })
  const { code, expires_at } = await create(ann)
  expect(code).toMatch(/^[0-9A-Z]{6}$/)
  // The code was asked for 168 hours. Comparing with 167 leaves an hour for the time the call took
  // and for clocks that differ.
  expect(Date.parse(expires_at) - Date.now()).toBeGreaterThan(167 * 3_600_000)
  expect(await create(ben)).toMatchObject({ status: 403, error: 'forbidden', message: expect.any(String) })
  expect(await create(ann, 'owner')).toMatchObject({ status: 400, error: 'invalid_role' })

  const redeem = (who: Musician, typed: string) => ask(who, 'redeem', { code: typed })
  // Ann's own attempt must not use up the code, for Ben redeems the same one next.
  expect(await redeem(ann, code)).toMatchObject({ error: 'self_invite' })
  // A code such as ABC123 is typed as abc-123, so the server has to overlook both the hyphen and
  // the case.
  const typed = `${code.slice(0, 3)}-${code.slice(3)}`.toLowerCase()
  expect(await redeem(ben, typed)).toEqual({ band_id: band, role: 'member' })
  // Ben has used the code up. This is also the first of Cat's failed attempts, which the next
  // lines count on.
  expect(await redeem(cat, code)).toMatchObject({ status: 400, error: 'invite_invalid' })
  // One failure above and these four make five; the sixth attempt is the one that gets 429.
  for (let tries = 0; tries < 4; tries++) await redeem(cat, 'ZZZZZZ')
  expect(await redeem(cat, 'ZZZZZZ')).toMatchObject({ status: 429, error: 'rate_limited' })

  const membership_id = await membershipOf(ben)
  expect(await ask(ben, 'change_role', { membership_id, role: 'admin' })).toMatchObject({
    error: 'forbidden',
  })
  expect(await ask(ann, 'change_role', { membership_id, role: 'admin' })).toEqual({})
  const member = { band_id: band, role: 'viewer', member_name: 'Catherine', member_role: 'bass' }
  // Ann is the one who asks each time; `who` is the person to be added.
  const add = (who: Musician) => ask(ann, 'add_member', { ...member, target_user_id: who.id })
  expect(await add(ann)).toMatchObject({ error: 'self_add' })
  expect(await add(cat)).toMatchObject({ status: 403, error: 'not_connected' })
  expect(await ask(ann, 'remove_member', { membership_id })).toEqual({})
  // The owner cannot be removed, not even by herself.
  expect(await ask(ann, 'remove_member', { membership_id: await membershipOf(ann) })).toMatchObject({
    error: 'forbidden',
  })
  expect(await ask(ann, 'dance', {})).toMatchObject({ status: 400, error: 'invalid_request' })
})

test('direct-connect and share-transfer', async () => {
  const connect = (who: Musician, action: string, more = {}) =>
    invoke(who, 'direct-connect', { action, ...more })
  const share = (who: Musician, action: string, more = {}) =>
    invoke(who, 'share-transfer', { action, ...more })
  const sheet = new TextEncoder().encode('%PDF')
  const song = {
    kind: 'song',
    payload_json: { version: 1, kind: 'song', song: { title: 'Song' } },
    attachments: [{ index: 0, sha256: 'a'.repeat(64), bytes: sheet.length }],
  }
  // The changes are spread last, so a case replaces just the fields it names in an otherwise valid
  // send.
  const send = (changes = {}) => share(ann, 'send', { recipient_ids: [ben.id], ...song, ...changes })
  // Nobody is connected yet. The refusal names the recipient it is about.
  expect(await send()).toMatchObject({ status: 403, error: 'not_connected', user_id: ben.id })
  const { code } = await connect(ann, 'create', { ttl_hours: 168 })
  const connected = { user_id: ann.id, display_name: 'Ann', email: ann.email }
  expect(await connect(ben, 'redeem', { code })).toEqual(connected)
  // The first answer may be lost.
  expect(await connect(ben, 'redeem', { code })).toEqual(connected)
  // Redeeming the code also put Ben among Ann's artists, and doing it twice did not add a second
  // row.
  expect((await ann.client.from('artists').select('name, user_id')).data).toEqual([
    { name: 'Ben', user_id: ben.id },
  ])

  // Ann and Ben are connected by now, so what is refused is the body. In the last case 2 ** 30 is
  // 1,073,741,824 bytes, above the 26,214,400 allowed for a sheet. The JSON given to expect tells
  // which case failed.
  for (const wrong of [
    { kind: 'virus' },
    { payload_json: 'text' },
    { recipient_ids: 'all' },
    { attachments: [{ index: '../../etc', sha256: '', bytes: 1 }] },
    { attachments: [{ index: 0, sha256: 'a', bytes: 2 ** 30 }] },
  ])
    expect(await send(wrong), JSON.stringify(wrong)).toMatchObject({ status: 400, error: 'invalid_request' })

  const { shares } = await send()
  const [{ id, upload_urls }] = shares
  // The share is recorded, but Ben does not see it until its sheet has arrived.
  expect(await share(ben, 'list_incoming')).toEqual({ items: [] })
  // A plain fetch without a session: the signed address is all the sender needs.
  const uploaded = await fetch(upload_urls[0].signed_url, {
    method: 'PUT',
    body: sheet,
    headers: { 'content-type': 'application/pdf' },
  })
  expect(uploaded.status).toBe(200)
  const { items } = await share(ben, 'list_incoming')
  expect(items).toEqual([
    {
      id,
      sender_id: ann.id,
      sender_name: 'Ann',
      sender_email: ann.email,
      kind: 'song',
      preview: { title: 'Song' },
      attachment_count: 1,
      total_bytes: sheet.length,
      created_at: expect.any(String),
      expires_at: expect.any(String),
    },
  ])
  const accepted = await share(ben, 'accept', { id })
  expect(accepted).toMatchObject({
    id,
    sender_id: ann.id,
    sender_name: 'Ann',
    kind: 'song',
    payload: song.payload_json,
  })
  const download = await fetch(accepted.downloads[0].signed_url)
  expect(new Uint8Array(await download.arrayBuffer())).toEqual(sheet)
  // To Cat, who is not the recipient, the share looks like one that does not exist.
  expect(await share(cat, 'accept', { id })).toMatchObject({ status: 404, error: 'share_not_found' })
  expect(await share(ben, 'confirm', { id })).toEqual({})
  // Confirming removed the file, so even the address signed before it no longer yields the sheet.
  expect((await fetch(accepted.downloads[0].signed_url)).ok).toBe(false)
  // Without attachments there is nothing to upload, and the share can be settled at once. A new
  // one is needed each time, because the one before is settled.
  const [next] = (await send({ attachments: [] })).shares
  expect(await share(ben, 'decline', { id: next.id })).toEqual({})
  const [last] = (await send({ attachments: [] })).shares
  // The sender cancels, whereas the recipient confirms or declines.
  expect(await share(ann, 'cancel', { id: last.id })).toEqual({})
  expect(await connect(ann, 'disconnect', { user_id: ben.id })).toEqual({})
  // Ann disconnected, yet the row is gone from Ben's artists as well. One marker for it remains in
  // sync_purges.
  expect((await ben.client.from('artists').select()).data).toEqual([])
  const { data: markers } = await ben.client
    .from('sync_purges')
    .select('record_id')
    .eq('table_name', 'artists')
  expect(markers).toHaveLength(1)
})

test('procedures', async () => {
  const { client } = ann
  // Gives the error code in place of the data, so that a refusal and an answer can be compared in
  // the same way.
  const call = async (name: string, parameters?: object) => {
    const { data, error } = await client.rpc(name, parameters)
    return error ? error.code : data
  }
  const now = new Date().toISOString()
  await client.from('songs').insert({ id: 'song', title: 'Song', updated_at: now }).throwOnError()
  const change = {
    p_table: 'songs',
    p_row_id: 'song',
    p_fields: { title: 'New' },
    p_updated_at: now,
    p_owner_id: ann.id,
  }
  expect(await call('apply_field_lww', change)).toEqual({ written: true, sync_rev: expect.any(Number) })
  // 23502 is PostgreSQL's code for a missing required value. An unknown row is thus an error, not
  // an answer with `written: false`.
  expect(await call('apply_field_lww', { ...change, p_row_id: 'unknown' })).toBe('23502')
  // 42703 means an undefined column: songs have no colour.
  expect(await call('apply_field_lww', { ...change, p_fields: { colour: 1 } })).toBe('42703')
  // The write above gave the row another revision than 0. A stale expectation is an ordinary
  // answer, and nothing is written.
  expect(await call('apply_field_lww', { ...change, p_expected_sync_rev: 0 })).toMatchObject({
    written: false,
  })
  const rows = { p_table: 'songs', p_rows: [{ id: 'song', title: 'Again' }] }
  // The song exists, so it is reported as present and keeps its title.
  expect(await call('insert_if_absent', { ...rows, p_seen_purge_rev: 0 })).toMatchObject([
    { id: 'song', outcome: 'present' },
  ])
  // The title is already "New" from the first call of apply_field_lww. The row still counts as
  // written and gets a revision.
  const changes = [{ id: 'song', fields: { title: 'New' } }]
  expect(await call('change_rows', { p_table: 'songs', p_changes: changes })).toMatchObject([
    { id: 'song', outcome: 'written', revision: expect.any(Number) },
  ])
  // The row has changed since revision 0, so the caller's older copy does not replace it.
  expect(await call('replace_rows', { ...rows, p_last_rev: 0 })).toEqual([{ id: 'song', outcome: 'newer' }])
  await client.from('setlists').insert({ id: 'setlist', title: '' }).throwOnError()
  // Nothing was put into this setlist. Ids it does not contain are no error.
  const order = { p_setlist_id: 'setlist', p_ordered_ids: ['a', 'b'] }
  expect(await call('reorder_setlist_songs', order)).toBeNull()
  // The first bump in this file gives 2, so another one before this line would break the
  // expectation.
  expect(await call('bump_user_library_generation')).toBe(2)

  expect(await call('band_member_public_key', { member: ben.id })).toBeNull()
  // Ben was removed in the first test, so nobody is left who could take over the band. That is why
  // the request below can go without transfers.
  expect(await call('bands_needing_transfer')).toEqual([])
  expect(Date.parse(await call('request_account_deletion', { transfers: {} }))).toBeGreaterThan(Date.now())
  expect(await call('account_deletion_status')).toEqual([
    { deleted_at: expect.any(String), scheduled_for: expect.any(String) },
  ])
  // Takes the request back, without which Ann's account would stay marked for deletion during the
  // tests that follow.
  expect(await call('restore_account')).toBeNull()
  expect(await call('account_deletion_status')).toEqual([])
  expect(await call('block_user', { p_target: cat.id, p_label: 'Cat' })).toBeNull()
  expect((await client.from('user_blocks').select('blocked_id, label')).data).toEqual([
    { blocked_id: cat.id, label: 'Cat' },
  ])
  expect(await call('unblock_user', { p_target: cat.id })).toBeNull()
  // The server's time comes in milliseconds, as Date.now() does, and may differ from it by less
  // than a minute here.
  expect(Math.abs((await call('live_session_now')) - Date.now())).toBeLessThan(60_000)

  const nobody = server.newClient()
  const usage = {
    p_usage_install_id: 'install',
    p_internal: false,
    p_platform: 'linux',
    p_app_version: '1.0.0',
    p_first_seen: null,
    p_last_seen: now,
    p_launches: 1,
    p_active_days: 1,
    p_songs_imported: 0,
    p_songs_rendered: 0,
    p_features: { band_live: 1 },
  }
  expect((await nobody.rpc('record_usage_ping', usage)).error).toBeNull()
  expect((await nobody.rpc('delete_usage_ping', { p_usage_install_id: 'install' })).error).toBeNull()
  // 42501 is PostgreSQL's code for insufficient privilege. Usage pings need no account, the clock
  // of live sessions does.
  expect((await nobody.rpc('live_session_now')).error?.code).toBe('42501')
  // A function that takes the caller as an argument is for the server only. Otherwise Ann could
  // act as Ben simply by naming him, as she tries to here.
  expect(
    (await client.rpc('redeem_band_invite', { p_caller: ben.id, p_address: '', p_code: '' })).error?.code,
  ).toBe('42501')
})

test('a live session', async () => {
  const { client } = ann
  // Each call builds a new insert, which is sent when it is awaited.
  const start = () =>
    client
      .from('band_live_sessions')
      .insert({ band_id: band, leader_user_id: ann.id, leader_device_id: 'tablet', state: 'idle' })
      .select(
        'id,band_id,leader_user_id,leader_device_id,state,current_setlist_id,current_setlist_song_id,updated_at',
      )
      .single()
  const { data: session } = await start().throwOnError()
  // A band can have one active session. 23505 is the code of every unique violation, so the name
  // of the index in the message is what tells this one apart.
  expect(await start()).toMatchObject({
    error: { code: '23505', message: expect.stringContaining('band_live_sessions_active_uidx') },
  })
  const heartbeat = () =>
    client
      .from('band_live_session_participants')
      .upsert(
        { session_id: session!.id, band_id: band, user_id: ann.id, updated_at: '2001-01-01T00:00:00Z' },
        { onConflict: 'session_id,user_id' },
      )
      .throwOnError()
  // The first heartbeat inserts the row and the second updates it. Both send a time in 2001, and
  // the row must still carry the server's time.
  await heartbeat()
  await heartbeat()
  const { data: participants } = await client.from('band_live_session_participants').select('updated_at')
  expect(participants).toHaveLength(1)
  expect(Date.now() - Date.parse(participants![0]!.updated_at)).toBeLessThan(60_000)
  // An ended session no longer counts for the index, so the band can start another.
  await client
    .from('band_live_sessions')
    .update({ state: 'ended', ended_at: new Date() })
    .eq('id', session!.id)
    .throwOnError()
  expect((await start()).error).toBeNull()
})

test('notices, reports and devices', async () => {
  const nobody = server.newClient()
  // An empty list, not null: someone without an account may read the table, which is merely empty.
  // A refusal would leave the data null.
  expect((await nobody.from('app_notices').select()).data).toEqual([])
  expect((await nobody.from('app_service_gates').select()).data).toEqual([])
  const report = {
    id: 'report',
    user_id: null,
    payload: 'help',
    client_meta: {},
    attachment_paths: ['anon/1_0_a.png'],
  }
  expect((await nobody.from('support_reports').insert(report)).error).toBeNull()
  // The same id a second time is a unique violation, so whoever repeats a report can tell that the
  // first one arrived.
  expect((await nobody.from('support_reports').insert(report)).error?.code).toBe('23505')
  // Without a session nobody can file a report in Ann's name.
  expect((await nobody.from('support_reports').insert({ user_id: ann.id })).error?.code).toBe('42501')
  const device = { user_id: ann.id, device_id: 'phone', platform: 'linux', sync_direction: 'bidirectional' }
  // The second pass meets the row of the first, by user and device, and overwrites its generation.
  // One row with 2 remains.
  for (const acknowledged_generation of [1, 2])
    await ann.client
      .from('user_devices')
      .upsert({ ...device, acknowledged_generation }, { onConflict: 'user_id,device_id' })
      .throwOnError()
  expect((await ann.client.from('user_devices').select('acknowledged_generation')).data).toEqual([
    { acknowledged_generation: 2 },
  ])
})
