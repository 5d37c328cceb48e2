/*
 * Plays out in SQL what accounts may do to each other, from invitations and roles through shares
 * and live sessions to the deletion of an account. `as` runs a statement in the name of an account
 * or a role, and "server" arranges what an account could not, such as a code that has already
 * expired. Functions called through `ask` return a refusal as an object with "error". A statement
 * that an account runs itself either fails with 42501 or touches no rows, and the tests tell these
 * two apart. Each test adds accounts of its own.
 */
import { expect, test } from 'vitest'
import { onEachDatabase } from './onEachDatabase.ts'

onEachDatabase((database) => {
  const { as, addAccount } = database

  /** Calls a function as the server's handlers do. */
  const ask = async (name: string, parameters: Record<string, unknown>) => {
    // Keys and values of an object come in the same order, so the nth name meets the nth value.
    // The list of names turns into text with commas: `p_caller => $1,p_code => $2`.
    const names = Object.keys(parameters)
    const [row] = await as<{ answer: Record<string, string> }>(
      'service_role',
      `select ${name}(${names.map((parameter, index) => `${parameter} => $${index + 1}`)}) as answer`,
      ...Object.values(parameters),
    )
    return row!.answer
  }

  const invite = (caller: string, band: string, role = 'member') =>
    ask('create_band_invite', { p_caller: caller, p_band_id: band, p_role: role })
  const join = (caller: string, { code }: Record<string, string>, address = 'home') =>
    ask('redeem_band_invite', { p_caller: caller, p_address: address, p_code: code })

  // The second person redeems the code of the first, so the answer describes the first.
  const connect = async (one: string, other: string) => {
    const { code } = await ask('create_connect_code', { p_caller: one })
    return ask('redeem_connect_code', { p_caller: other, p_address: 'home', p_code: code })
  }

  // Members get in by real invitations, one after the other and with the role "member". Whoever
  // inserts the band owns it.
  const addBand = async (owner: string, ...members: string[]) => {
    const id = crypto.randomUUID()
    await as(owner, "insert into bands (id, name) values ($1, 'Band')", id)
    for (const member of members) await join(member, await invite(owner, id))
    return id
  }

  // Read as the account itself, and the first row is taken, so the result is clear only while the
  // account has a single membership.
  const membershipOf = async (account: string) => {
    const [row] = await as<{ id: string }>(
      account,
      'select id from band_account_memberships where user_id = $1',
      account,
    )
    return row!.id
  }

  // Only PostgreSQL's "insufficient privilege" passes; a mistake in the statement has another code
  // and fails the test. It does not fit an update that finds no permitted row, since that succeeds
  // with an empty result.
  const isRefused = (attempt: Promise<unknown>) => expect(attempt).rejects.toMatchObject({ code: '42501' })

  test('an invitation makes one person a member', async () => {
    const [ann, ben, cat] = [await addAccount('Ann1'), await addAccount('Ben1'), await addAccount('Cat1')]
    const band = await addBand(ann)
    // Not the default role, so that the answer below shows the role comes from the invitation.
    const invitation = await invite(ann, band, 'viewer')
    expect(invitation).toEqual({
      code: expect.stringMatching(/^[0-9A-Z]{6}$/),
      expires_at: expect.any(String),
    })
    // An attempt by its maker leaves the code valid, for Ben can still use it.
    expect(await join(ann, invitation)).toEqual({ error: 'self_invite' })
    expect(await join(ben, invitation)).toEqual({ band_id: band, role: 'viewer' })
    // Joining also lists Ben in the band under the name of his account.
    expect(await as(ben, 'select name, account_role from band_members')).toEqual([
      { name: 'Ben1', account_role: 'viewer' },
    ])
    // The code is used up, which reads differently from one that has run out, as the end of this
    // test shows.
    expect(await join(cat, invitation)).toEqual({ error: 'invite_invalid' })
    expect(await invite(ben, band)).toEqual({ error: 'forbidden' })
    expect(await invite(ann, band, 'owner')).toEqual({ error: 'invalid_role' })

    const late = await invite(ann, band)
    await as(
      'server',
      "update private.band_invites set expires_at = now() - interval '1 s' where code = $1",
      late.code,
    )
    expect(await join(cat, late)).toEqual({ error: 'invite_expired' })
  })

  test('who guesses codes is stopped, alone and with others behind one address', async () => {
    // Returns how many wrong codes were answered before the limit struck: 5 means that the sixth
    // was refused. Whoever is not stopped within 100 tries gets Infinity, so a missing limit fails
    // the comparison and does not loop for ever.
    const guess = async (account: string, address: string) => {
      for (let tries = 0; tries < 100; tries++)
        if ((await join(account, { code: 'AAAAAA' }, address)).error === 'rate_limited') return tries
      return Number.POSITIVE_INFINITY
    }
    const hasty = await addAccount('Eve0')
    // Thirty attempts at the same moment. If the count were read and raised in separate steps
    // without a lock, several could pass on the same count, and more than five would get through.
    const atOnce = await Promise.all(
      Array.from({ length: 30 }, () => join(hasty, { code: 'AAAAAA' }, 'a train')),
    )
    expect(atOnce.filter(({ error }) => error === 'invite_invalid')).toHaveLength(5)
    expect(await guess(await addAccount('Eve1'), 'her home')).toBe(5)
    // Five tries for each account, and twenty for the address: Eve2 to Eve5 use up 4 * 5 = 20 in
    // the bar, so Eve6 is refused at her first. They must go one after the other for these numbers
    // to hold, and at an address that the attempts above did not use.
    const tries = []
    for (const name of ['Eve2', 'Eve3', 'Eve4', 'Eve5', 'Eve6'])
      tries.push(await guess(await addAccount(name), 'a bar'))
    expect(tries).toEqual([5, 5, 5, 5, 0])
  })

  test('whoever leaves a band or is removed has nothing of it any more', async () => {
    const [ann, ben, cat] = [await addAccount('Ann2'), await addAccount('Ben2'), await addAccount('Cat2')]
    const band = await addBand(ann, ben, cat)
    // Both get a key first, so that the checks below can show it is taken from them.
    for (const account of [ben, cat])
      await as(
        ann,
        "insert into band_keys (id, band_id, user_id, wrapped_key, wrapped_by) values (gen_random_uuid(), $1, $2, '', $3)",
        band,
        account,
        ann,
      )
    // Returns the rows that were changed. An account that may not leave gets an empty list and no
    // error.
    const leave = (account: string) =>
      as(
        account,
        "update band_account_memberships set status = 'removed' where user_id = $1 returning id",
        account,
      )
    expect(await leave(ben)).toHaveLength(1)
    // The owner cannot leave her band, and the two calls of `remove` in her case and Cat's show
    // that she cannot be removed either.
    expect(await leave(ann)).toEqual([])
    const remove = (caller: string, membership: string) =>
      ask('remove_band_member', { p_caller: caller, p_membership_id: membership })
    expect(await remove(cat, await membershipOf(ann))).toEqual({ error: 'forbidden' })
    expect(await remove(ann, await membershipOf(ann))).toEqual({ error: 'forbidden' })
    expect(await remove(ann, await membershipOf(cat))).toEqual({})
    // Ben left by himself and Cat was removed. Both ways must end in the same state.
    for (const account of [ben, cat])
      for (const table of ['bands', 'band_members', 'band_keys'])
        expect(await as(account, `select id from ${table}`)).toEqual([])
    // So that her devices know.
    expect(await as(ben, 'select status from band_account_memberships')).toEqual([{ status: 'removed' }])
    // The owner still sees rows that are marked as deleted, so the filter asks for live ones.
    expect(await as(ann, 'select id from band_keys where deleted_at is null')).toEqual([])
    // Ann has no row of her own here: owning a band does not list her among band_members.
    expect(await as(ann, 'select id from band_members where deleted_at is null')).toEqual([])
    // No new key can be stored for someone who is out of the band, not even by its owner.
    await isRefused(
      as(
        ann,
        "insert into band_keys (id, band_id, user_id, wrapped_key, wrapped_by) values ('again', $1, $2, '', $3)",
        band,
        ben,
        ann,
      ),
    )
  })

  test('roles hold, whatever an app sends', async () => {
    const [ann, ben, cat] = [await addAccount('Ann3'), await addAccount('Ben3'), await addAccount('Cat3')]
    const band = await addBand(ann, ben, cat)
    // The membership is looked up as the account concerned, because the caller's view of it is not
    // what is tested. The role is then changed as the caller.
    const changeRole = (caller: string, account: string, role: string) =>
      membershipOf(account).then((id) =>
        ask('change_band_role', { p_caller: caller, p_membership_id: id, p_role: role }),
      )
    expect(await changeRole(ben, ben, 'admin')).toEqual({ error: 'forbidden' })
    // The role of owner can be neither given up nor given away by this function, whoever asks.
    expect(await changeRole(ann, ann, 'viewer')).toEqual({ error: 'invalid_role' })
    expect(await changeRole(ann, ben, 'owner')).toEqual({ error: 'invalid_role' })
    expect(await changeRole(ann, ben, 'admin')).toEqual({})
    // Ben is an admin by now. That lets him edit the band, but not change roles.
    expect(await changeRole(ben, cat, 'viewer')).toEqual({ error: 'forbidden' })

    // The same attempts without the function, straight on the tables. Cat may change her name in
    // her own row, but not her role in it.
    await isRefused(as(cat, "update band_account_memberships set role = 'owner' where user_id = $1", cat))
    await isRefused(as(cat, "update band_members set account_role = 'owner' where user_id = $1", cat))
    expect(
      await as(cat, "update band_members set name = 'Catherine' where user_id = $1 returning name", cat),
    ).toHaveLength(1)
    // No condition is needed, as Ben can reach a single band. An admin may rename it; deleting,
    // archiving and taking it over are refused below.
    expect(await as(ben, "update bands set name = 'Better' returning name")).toEqual([{ name: 'Better' }])
    await isRefused(as(ben, 'update bands set deleted_at = now()'))
    await isRefused(as(ben, 'update bands set archived_at = now()'))
    // Other devices look at one of them only.
    for (const archived of ['now()', 'null']) {
      // Archiving sets deleted_at as well, and clearing archived_at clears it again. "null" comes
      // last, so the band is live for the rest of the test.
      await as(ann, `update bands set archived_at = ${archived}`)
      const [seen] = await as(ben, 'select deleted_at is null as "isLive" from bands')
      expect(seen).toEqual({ isLive: archived === 'null' })
    }
    await isRefused(as(ben, 'update bands set owner_id = $1', ben))

    // Inserted while Cat is still a member. The row remains hers when she becomes a viewer.
    await as(
      cat,
      "insert into band_songs (id, band_id, song_id, payload) values ('of Cat', $1, 's', '')",
      band,
    )
    await isRefused(as(ben, 'update band_songs set owner_id = $1', ben))
    await changeRole(ann, cat, 'viewer')
    // As a viewer Cat cannot change even her own row. The update finds nothing and raises no
    // error, whereas Ben, an admin, can change the same row.
    expect(await as(cat, "update band_songs set payload = 'x' returning id")).toEqual([])
    expect(await as(ben, "update band_songs set payload = 'x' returning id")).toEqual([{ id: 'of Cat' }])
  })

  test('a member learns the name of fellows and the key that seals for them, never what unlocks their songs', async () => {
    const [ann, ben, eve] = [await addAccount('Ann4'), await addAccount('Ben4'), await addAccount('Eve')]
    await addBand(ann, ben)
    // An update without a condition reaches only Ann's own profile. The second value is the one
    // that must not show up for anybody else.
    await as(ann, "update profiles set public_key = 'public', e2ee_wrapped_dk = 'secret'")
    await isRefused(as(ann, "update profiles set email = 'ben4@example.org'"))
    const keyFor = async (caller: string) =>
      (await as(caller, 'select band_member_public_key($1) as key', ann))[0]!.key
    // Ben shares a band with Ann. Eve does not, and gets null, not an error.
    expect([await keyFor(ben), await keyFor(eve)]).toEqual(['public', null])
    // All columns are selected on purpose of the check: one more column in fellow_members would
    // make it fail.
    expect(await as(ben, 'select * from fellow_members where id = $1', ann)).toEqual([
      { id: ann, display_name: 'Ann4', email: 'ann4@example.org' },
    ])
    // The profile itself, with the wrapped key in it, stays hidden even from a fellow member.
    expect(await as(ben, 'select * from profiles where id = $1', ann)).toEqual([])
  })

  test('connected musicians send each other songs and add each other to bands, until one blocks the other', async () => {
    const [ann, ben] = [await addAccount('Ann5'), await addAccount('Ben5')]
    const send = (payload: object = { song: { title: 'Song' } }) =>
      ask('send_shares', {
        p_caller: ann,
        p_recipient_ids: [ben],
        p_kind: 'song',
        p_payload: JSON.stringify(payload),
        p_attachments: '[]',
      })
    const band = await addBand(ann)
    const add = () =>
      ask('add_band_member', {
        p_caller: ann,
        p_band_id: band,
        p_target_user_id: ben,
        p_role: 'member',
        p_member_role: 'bass',
      })
    // Both functions refuse strangers, but only send_shares says which recipient it means. The
    // first of the two is expected again after the block.
    const strangers = [{ error: 'not_connected', user_id: ben }, { error: 'not_connected' }]
    expect([await send(), await add()]).toEqual(strangers)

    expect(await connect(ann, ben)).toEqual({ user_id: ann, display_name: 'Ann5', email: 'ann5@example.org' })
    expect(await as(ann, 'select name, user_id from artists')).toEqual([{ name: 'Ben5', user_id: ben }])
    expect(await add()).toEqual({})
    // The role here is what the person plays, taken from p_member_role. The rights are in
    // account_role.
    expect(await as(ben, 'select name, role from band_members')).toEqual([{ name: 'Ben5', role: 'bass' }])
    // `ask` declares all answers as texts, so a nested one needs the detour through unknown.
    const { shares } = (await send()) as unknown as { shares: { id: string }[] }
    const inbox = async () => (await ask('list_incoming_shares', { p_caller: ben })).items
    // The preview is drawn from the payload: the title of the song in it.
    expect(await inbox()).toMatchObject([
      { id: shares[0]!.id, sender_name: 'Ann5', preview: { title: 'Song' } },
    ])

    // One block by Ben undoes the connection for both. The waiting share leaves his inbox, and
    // each disappears from the other's artists.
    await as(ben, 'select block_user($1, $2)', ann, 'Ann')
    expect(await inbox()).toEqual([])
    expect([await as(ann, 'select id from artists'), await as(ben, 'select id from artists')]).toEqual([
      [],
      [],
    ])
    // A fresh code from Ann does not get round the block. The answer is the one for an invalid
    // code and does not mention the block.
    expect([await send(), (await connect(ann, ben)).error]).toEqual([strangers[0], 'code_invalid'])
    await as(ben, 'select unblock_user($1)', ann)
    expect((await connect(ann, ben)).user_id).toBe(ann)
  })

  test('a share is there until it is settled, and only for those whom it concerns', async () => {
    const [ann, ben, eve] = [await addAccount('Ann6'), await addAccount('Ben6'), await addAccount('Eve6b')]
    await connect(ann, ben)
    // One attachment is announced, but nothing is uploaded yet, which is what the first accept
    // below depends on.
    const sent = await ask('send_shares', {
      p_caller: ann,
      p_recipient_ids: [ben],
      p_kind: 'song',
      p_payload: '{}',
      p_attachments: JSON.stringify([{ index: 0, sha256: '', bytes: 5 }]),
    })
    const [{ id }] = sent.shares as unknown as [{ id: string }]
    const accept = (caller: string) => ask('accept_share', { p_caller: caller, p_id: id })
    const settle = (caller: string, state: string) =>
      ask('settle_share', { p_caller: caller, p_id: id, p_state: state })
    const unknown = { error: 'share_not_found' }
    // Its sheet is still on the way.
    expect(await accept(ben)).toEqual(unknown)
    // xmin is the transaction that wrote the present version of a row. It changes with any update,
    // even one that leaves the columns as they were.
    const version = async () =>
      (await as('server', 'select xmin::text as version from shares where id = $1', id))[0]!.version
    const before = await version()
    // Stands for a finished upload. The name must be the share's id and the index, the path that
    // the handler signs.
    await as('server', "insert into storage.objects (bucket_id, name) values ('shares', $1)", `${id}/0`)
    // Whoever listens to her shares hears of a change only when a row is written.
    expect(await version()).not.toBe(before)
    // Eve has nothing to do with the share, and Ben, its recipient, cannot cancel what Ann sent.
    // All three get the answer for a share that does not exist.
    expect([await accept(eve), await settle(eve, 'taken'), await settle(ben, 'cancelled')]).toEqual([
      unknown,
      unknown,
      unknown,
    ])
    // Accepting does not use the share up: it can be repeated until the share is settled.
    expect([await accept(ben), await accept(ben)]).toMatchObject([{ id, kind: 'song' }, { id }])
    expect([await settle(ben, 'taken'), await settle(ben, 'taken')]).toMatchObject([
      { attachments: [{}] },
      {},
    ])
    // Once the share is taken, Ben cannot accept it again and Ann cannot cancel it.
    expect([await accept(ben), await settle(ann, 'cancelled')]).toEqual([unknown, unknown])
    // No handler took the file away here, so it waits in the list of files to remove.
    expect(await as('service_role', 'select * from files_to_remove()')).toEqual([
      { bucket: 'shares', path: `${id}/0` },
    ])
  })

  test('one member leads a live session, and hands it over', async () => {
    const [ann, ben, cat] = [await addAccount('Ann7'), await addAccount('Ben7'), await addAccount('Cat7')]
    const band = await addBand(ann, ben, cat)
    // The time in 2001 would make the leader look long gone if the database believed it. Ann's
    // attempt to take over below is refused because the server puts its own time there.
    const start = (who: string) =>
      as<{ id: string }>(
        who,
        "insert into band_live_sessions (band_id, leader_user_id, leader_key, updated_at) values ($1, $2, 'key', '2001-01-01') returning *",
        band,
        who,
      )
    const [session] = await start(ben)
    // Ben's session is still active, and the unique index allows the band no second one.
    await expect(start(cat)).rejects.toMatchObject({
      code: '23505',
      message: expect.stringContaining('band_live_sessions_active_uidx'),
    })
    const lead = (who: string) =>
      as(who, 'update band_live_sessions set leader_user_id = $1 where id = $2', who, session!.id)
    await isRefused(as(cat, "update band_live_sessions set state = 'paused'"))
    await isRefused(lead(cat))
    // Ann runs the band, but its leader is there: the server's clock says so, not his.
    await isRefused(lead(ann))

    const request = async () => {
      const [made] = await as<{ id: string }>(
        cat,
        'insert into band_live_session_lead_requests (session_id, band_id, requester_user_id) values ($1, $2, $3) returning id',
        session!.id,
        band,
        cat,
      )
      return made!.id
    }
    const first = await request()
    // Cat cannot approve her own request, and Ben cannot cancel it for her: approving belongs to
    // the leader, cancelling to the one who asked.
    await isRefused(as(cat, 'select approve_band_live_lead_request($1)', first))
    await isRefused(as(ben, 'select cancel_band_live_lead_request($1)', first))
    await as(cat, 'select cancel_band_live_lead_request($1)', first)
    // The first request was cancelled, so a new one is needed.
    await as(ben, 'select approve_band_live_lead_request($1)', await request())
    // The key belonged to Ben's lead and is cleared when Cat takes over.
    const leader = await as(ann, 'select leader_user_id, leader_key from band_live_sessions')
    expect(leader).toEqual([{ leader_user_id: cat, leader_key: null }])

    // The trigger would replace the time set on the next line by the present one. It is off just
    // long enough to make the leader look silent for 31 seconds.
    await as('server', 'alter table band_live_sessions disable trigger take_server_time')
    await as('server', "update band_live_sessions set updated_at = now() - interval '31 s'")
    await as('server', 'alter table band_live_sessions enable trigger take_server_time')
    // With the leader silent, the owner of the band may take over, but an ordinary member still
    // may not.
    await isRefused(lead(ben))
    await lead(ann)
    // A band does not wait for somebody who has left.
    await as('server', 'update band_live_sessions set leader_user_id = $1', ben)
    await as(ben, "update band_account_memberships set status = 'removed' where user_id = $1", ben)
    // The session of a leader who has left no longer blocks the band, so Cat's insert gets past
    // the index that stopped her before.
    expect(await start(cat)).toHaveLength(1)
  })

  test('the channel of a live session admits the members of its band', async () => {
    const [ann, ben, eve] = [await addAccount('Ann8'), await addAccount('Ben8'), await addAccount('Eve8')]
    const band = await addBand(ann, ben)
    const [session] = await as<{ id: string }>(
      ann,
      'insert into band_live_sessions (band_id, leader_user_id) values ($1, $2) returning id',
      band,
      ann,
    )
    const topic = `band_live_ui:${session!.id}`
    // The policies of Realtime read the topic from this setting. The `true` keeps it to the
    // current transaction, so setting it and inserting the message must happen in the same one.
    const speak = (who: string) =>
      database.transact(who, async (sql) => {
        await sql("select set_config('realtime.topic', $1, true)", topic)
        return sql(
          "insert into realtime.messages (topic, extension) values ($1, 'broadcast') returning topic",
          topic,
        )
      })
    expect(await speak(ben)).toEqual([{ topic }])
    await isRefused(speak(eve))
    await isRefused(speak('anon'))
  })

  test('stored files are open to their owner alone', async () => {
    const [ann, ben] = [await addAccount('Ann9'), await addAccount('Ben9')]
    // The first folder of the path is what decides whose file it is.
    const upload = (who: string, bucket: string, folder: string) =>
      as(
        who,
        'insert into storage.objects (bucket_id, name) values ($1, $2)',
        bucket,
        `${folder}/song/original.bin`,
      )
    await upload(ann, 'song-attachments', ann)
    // Ben is refused in Ann's folder, and someone without an account has no place in this bucket
    // at all.
    await isRefused(upload(ben, 'song-attachments', `${ann}/x`))
    await isRefused(upload('anon', 'song-attachments', 'anon'))
    // Even in a folder of her own Ann cannot write to the shares directly; files get there by
    // signed addresses.
    await isRefused(upload(ann, 'shares', ann))
    // Files for support are accepted from anyone, with or without an account.
    await upload('anon', 'support-attachments', 'anon')
    await upload(ann, 'support-attachments', ann)
    const seen = async (who: string) => (await as(who, 'select bucket_id from storage.objects')).length
    // Ann stored two files and sees one: what went to support cannot be read back by its sender.
    expect([await seen(ann), await seen(ben), await seen('anon')]).toEqual([1, 0, 0])
  })

  test('a deleted account leaves its bands to others, and its name nowhere', async () => {
    const [ann, ben, cat] = [await addAccount('Ann10'), await addAccount('Ben10'), await addAccount('Cat10')]
    // Three cases: a band of Ann's with two possible heirs, a band of Ben's in which she is a
    // member, and one of hers without anybody else.
    const band = await addBand(ann, ben, cat)
    const another = await addBand(ben, ann)
    const alone = await addBand(ann)
    await connect(ann, ben)
    await as(ann, "insert into songs (id, title) values ('last', '')")
    // The first setlist belongs to the band and must outlive her account; the second is her own.
    await as(
      ann,
      "insert into setlists (id, title, band_id) values ('theirs', '', $1), ('hers', '', null)",
      band,
    )
    await as(
      ann,
      "insert into setlist_songs (id, setlist_id, song_id, position) values ('e', 'theirs', 'last', 0)",
    )
    // Ann owns a copy in her band and another in Ben's, so the two can end up with different
    // heirs.
    await as(
      ann,
      "insert into band_songs (id, band_id, song_id, payload) values ('c', $1, 'last', ''), ('d', $2, 'last', '')",
      band,
      another,
    )
    await as(ann, 'insert into user_devices (device_id) values ($1)', 'phone')
    await as(ann, 'insert into support_reports (payload) values ($1)', 'help')
    await as(ann, 'select bump_user_library_generation()')

    // Ben's band is not hers to hand over, and the one without other members has no candidate, so
    // a single band is listed.
    expect(await as(ann, 'select * from bands_needing_transfer()')).toEqual([
      { band_id: band, band_name: 'Band', default_new_owner: ben, candidate_count: 2 },
    ])
    // The heirs are given as an object from the id of a band to the id of its new owner.
    const request = (heirs: object) =>
      as(ann, 'select request_account_deletion($1) as time', JSON.stringify(heirs))
    // An account outside the band cannot inherit it.
    await isRefused(request({ [band]: await addAccount('Eve10') }))
    await request({ [band]: cat })
    await as(ann, 'select restore_account()')
    expect(await as(ann, 'select * from account_deletion_status()')).toEqual([])
    // Restoring withdrew the first request, so it has to be made again.
    await request({ [band]: cat })
    await as('service_role', 'select remove_expired()')
    // The time is not up yet, so remove_expired leaves the account alone.
    expect(await as('server', 'select id from auth.users where id::text = $1', ann)).toHaveLength(1)

    // Moves the end of the waiting time into the past, so that the next call really deletes.
    await as('server', "update private.account_deletions set scheduled_for = now() - interval '1 s'")
    await as('service_role', 'select remove_expired()')
    // Cat was chosen, not the proposed Ben. Both the band's owner and her role in the membership
    // have to change.
    const owners = await as(
      cat,
      'select bands.owner_id, role from bands join band_account_memberships on band_id = bands.id where user_id = $1',
      cat,
    )
    expect(owners).toEqual([{ owner_id: cat, role: 'owner' }])
    // The entry in the band's setlist stays, although the account that made it is gone.
    expect(await as(cat, 'select id from setlist_songs')).toEqual([{ id: 'e' }])
    // Each copy goes to the owner of the band it lies in: "c" to Cat, "d" to Ben.
    expect(await as(ben, 'select id, owner_id from band_songs order by id')).toEqual([
      { id: 'c', owner_id: cat },
      { id: 'd', owner_id: ben },
    ])
    expect(await as('server', 'select id from bands where id = $1', alone)).toEqual([])

    // The catalogue names the tables, so a new one is searched too. `%I` quotes a name where SQL
    // requires it.
    const tables = await as<{ name: string }>(
      'server',
      "select format('%I.%I', schemaname, tablename) as name from pg_tables where schemaname in ('public', 'private', 'auth')",
    )
    const naming = []
    for (const { name } of tables) {
      // The whole row is searched as JSON text, so her account's id is found in whatever column it
      // stands, also inside nested data.
      const rows = await as(
        'server',
        `select 1 from ${name} as row where to_jsonb(row)::text like $1`,
        `%${ann}%`,
      )
      if (rows.length) naming.push(name)
    }
    // The names of the tables are collected first, so a failure lists every place where the id
    // remains.
    expect(naming).toEqual([])
  })
})
