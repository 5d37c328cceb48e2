/*
 * Builds a table of who gets an answer from which function, and compares it with the one written
 * below. The setup adds the rows that the calls refer to, so that a refusal comes from the
 * person's rights and not from something absent. The test then reads the list of functions from
 * the database and calls each as each person, in a transaction that is rolled back. As nothing
 * stays, every call meets the same rows, whatever was called before it.
 */
import { beforeAll, expect, test } from 'vitest'
import { onEachDatabase } from './onEachDatabase.ts'
import { addPeople, type Person, people, session, tabulate } from './people.ts'

/**
 * Whom each function obeys, asked about the band, or about something of its owner's. Of those that only the server can
 * call, it says for whom the server's handlers get an answer.
 *
 * A new function appears here by itself: say how it is called, and who may.
 */
const expectedRights = `
                               owner    admin    member   viewer   former   blocked  stranger nobody
accept_share                   yes      -        -        -        -        -        -        -
account_deletion_status        yes      yes      yes      yes      yes      yes      yes      -
add_band_member                yes      yes      -        -        -        -        -        -
apply_field_lww                yes      yes      -        -        -        -        -        -
approve_band_live_lead_request yes      -        -        -        -        -        -        -
band_member_public_key         yes      yes      yes      yes      -        -        -        -
bands_needing_transfer         yes      yes      yes      yes      yes      yes      yes      -
block_user                     yes      yes      yes      yes      yes      yes      yes      -
bump_user_library_generation   yes      yes      yes      yes      yes      yes      yes      -
cancel_band_live_lead_request  -        -        yes      -        -        -        -        -
change_band_role               yes      -        -        -        -        -        -        -
change_rows                    yes      yes      -        -        -        -        -        -
count_sync_news                yes      yes      yes      yes      yes      yes      yes      -
create_band_invite             yes      yes      -        -        -        -        -        -
create_connect_code            yes      yes      yes      yes      yes      yes      yes      -
delete_usage_ping              yes      yes      yes      yes      yes      yes      yes      yes
disconnect                     yes      yes      yes      yes      yes      yes      yes      -
files_to_remove                -        -        -        -        -        -        -        -
insert_if_absent               yes      yes      yes      -        -        -        -        -
list_incoming_shares           yes      yes      yes      yes      yes      yes      yes      -
live_session_now               yes      yes      yes      yes      yes      yes      yes      -
raise_library_generation       yes      yes      yes      yes      yes      yes      yes      -
read_sync_news                 yes      yes      yes      yes      yes      yes      yes      -
record_usage_ping              yes      yes      yes      yes      yes      yes      yes      yes
redeem_band_invite             -        yes      yes      yes      yes      -        yes      -
redeem_connect_code            -        yes      yes      yes      yes      -        yes      -
reject_band_live_lead_request  yes      -        -        -        -        -        -        -
remove_band_member             yes      yes      -        -        -        -        -        -
remove_expired                 -        -        -        -        -        -        -        -
reorder_setlist_songs          yes      yes      -        -        -        -        -        -
replace_rows                   yes      yes      -        -        -        -        -        -
request_account_deletion       yes      yes      yes      yes      yes      yes      yes      -
restore_account                yes      yes      yes      yes      yes      yes      yes      -
send_shares                    yes      yes      yes      yes      yes      yes      yes      -
settle_share                   yes      -        -        -        -        -        -        -
unblock_user                   yes      yes      yes      yes      yes      yes      yes      -
`

/**
 * Fixed ids, so that the setup and the text of the calls can name the same rows.
 */
const share = '00000000-0000-4000-8000-000000000002'
const request = '00000000-0000-4000-8000-000000000003'

onEachDatabase((database) => {
  // Filled by beforeAll. The arguments below contain these ids, so they are built by a function at
  // the time of the call, not while the tests are being collected.
  let ids: Record<Person, string>
  let friend = ''
  beforeAll(async () => {
    ids = await addPeople(database)
    friend = await database.addAccount('friend')
    await database.transact('server', async (sql) => {
      // The last of the people is nobody, who has no account to put into a row. The others and the
      // friend each get an artist row for the other, which makes them connected; without it
      // send_shares would refuse them all as strangers.
      for (const person of people.slice(0, -1))
        await sql(
          "insert into artists (id, owner_id, user_id, name) values (gen_random_uuid(), $1, $2, ''), (gen_random_uuid(), $2, $1, '')",
          friend,
          ids[person],
        )
      // Without a key the answer would be null for everybody, and null counts as a refusal further
      // down.
      await sql("update profiles set public_key = 'key' where id = $1", ids.owner)
      // The row that replace_rows is to overwrite. insert_if_absent is given "copy of another
      // song" instead, an id that does not exist yet.
      await sql(
        "insert into band_songs (id, owner_id, band_id, song_id, payload) values ('copy of song', $1, 'band', 'song', '')",
        ids.owner,
      )
      // The member is the one who asks to lead, hence the single "yes" for cancelling in the
      // member's column.
      await sql(
        "insert into band_live_session_lead_requests (id, session_id, band_id, requester_user_id) values ($1, $2, 'band', $3)",
        request,
        session,
        ids.member,
      )
      // The share goes to the owner, so accepting and settling it succeed in the owner's column
      // alone.
      await sql(
        "insert into shares (id, sender_id, recipient_id, kind, payload_json) values ($1, $2, $3, 'song', '{}')",
        share,
        friend,
        ids.owner,
      )
      // Both codes are made by the owner, who cannot redeem her own. That is why her column has
      // "-" for the two redeem functions.
      const codes = "values ('INVITE', 'band', 'member', $1, now() + interval '1 day')"
      await sql(
        `insert into private.band_invites (code, band_id, role, created_by, expires_at) ${codes}`,
        ids.owner,
      )
      await sql(
        "insert into private.connect_codes (code, created_by, expires_at) values ('FRIEND', $1, now() + interval '1 day')",
        ids.owner,
      )
    })
  })

  /** How each is called. Those of the server name the caller first. */
  const calls = (): Record<string, string> => {
    // The viewer is the one whose role is changed and who is removed. The id is looked up inside
    // the call, as part of its arguments.
    const membership = `(select id from band_account_memberships where user_id = '${ids.viewer}')`
    // The first two arguments of a call that writes a band's copy of a song: the table, and a list
    // with one row.
    const copyOf = (song: string) =>
      `'band_songs', '[{"id": "copy of ${song}", "band_id": "band", "song_id": "${song}", "payload": "new"}]'`
    return {
      accept_share: `caller, '${share}'`,
      account_deletion_status: '',
      add_band_member: `caller, 'band', '${friend}', 'member'`,
      apply_field_lww: `'bands', 'band', '{"name": "New"}'`,
      approve_band_live_lead_request: `'${request}'`,
      band_member_public_key: `'${ids.owner}'`,
      bands_needing_transfer: '',
      block_user: `'${friend}'`,
      bump_user_library_generation: '',
      cancel_band_live_lead_request: `'${request}'`,
      change_band_role: `caller, ${membership}, 'member'`,
      change_rows: `'bands', '[{"id": "band", "fields": {"name": "New"}}]'`,
      count_sync_news: `'{"songs": 0}'`,
      create_band_invite: `caller, 'band', 'member'`,
      create_connect_code: 'caller',
      delete_usage_ping: `'install'`,
      disconnect: `caller, '${friend}'`,
      files_to_remove: '',
      insert_if_absent: copyOf('another song'),
      list_incoming_shares: 'caller',
      live_session_now: '',
      raise_library_generation: `1, 'a repair'`,
      read_sync_news: `'{"songs": 0}'`,
      record_usage_ping: `'install'`,
      redeem_band_invite: `caller, '', 'INVITE'`,
      redeem_connect_code: `caller, '', 'FRIEND'`,
      reject_band_live_lead_request: `'${request}'`,
      remove_band_member: `caller, ${membership}`,
      remove_expired: '',
      reorder_setlist_songs: `'band setlist', '{}'`,
      replace_rows: `${copyOf('song')}, 1000000`,
      request_account_deletion: '',
      restore_account: '',
      send_shares: `caller, array['${friend}'], 'song', '{}', '[]'`,
      settle_share: `caller, '${share}', 'declined'`,
      unblock_user: `'${friend}'`,
    }
  }

  test('each function obeys those who may ask for it, and nobody else', async () => {
    // The catalogue is asked, so a function cannot be forgotten. `hasAnswer` is false for those
    // that return void, where an empty answer is a success. The order by name is also that of the
    // table above.
    const functions = await database.as<{ name: string; hasAnswer: boolean }>(
      'server',
      `select proname as name, prorettype <> 'void'::regtype as "hasAnswer"
        from pg_proc where pronamespace = 'public'::regnamespace order by proname`,
    )
    const lines = [['', ...people]]
    for (const { name, hasAnswer } of functions) {
      const parameters = calls()[name]
      const cells = []
      for (const person of people) {
        // A function without an entry in `calls` gets question marks, which the expected table
        // does not contain, so the test fails until somebody describes it.
        if (parameters === undefined) cells.push('?')
        else {
          const answer = await call(ids[person], name, parameters)
          // Three things count as a refusal: an error for lack of rights, an answer that says so,
          // and null from a function that ought to return something.
          cells.push(answer === undefined || (hasAnswer && answer === null) ? '-' : 'yes')
        }
      }
      lines.push([name, ...cells])
    }
    // Compared as one text, spaces and line breaks included, so a failure shows the rows that
    // differ.
    expect(tabulate(lines)).toBe(expectedRights)
  })

  /** Nothing of it stays. `undefined` for a refusal. */
  async function call(person: string, name: string, parameters: string): Promise<unknown> {
    // Arguments that begin with "caller" mark a function of the server. It runs in the server's
    // role, with the person passed as an argument. Nobody has no id to pass and keeps the role
    // "anon". All other functions run as the person, which is why files_to_remove and
    // remove_expired show "-" throughout.
    const isOfServer = parameters.startsWith('caller') && person !== 'anon'
    let answer: unknown
    try {
      await database.transact(isOfServer ? 'service_role' : person, async (sql) => {
        // `replace` with a string changes the first occurrence only, which is the word at the
        // start.
        const [row] = await sql(`select ${name}(${parameters.replace('caller', `'${person}'`)}) as answer`)
        // Being allowed to ask and finding nothing is still a "yes", so an empty result gets a
        // value of its own, different from null.
        answer = row ? row.answer : 'no rows'
        // An error is what makes the transaction roll back. The answer was stored outside it
        // before and survives.
        throw new Error('Take it back')
      })
    } catch (error) {
      // Errors other than these, such as an argument of the wrong type, are thrown on. They would
      // otherwise pass for refusals and hide a wrong call.
      const { code, message } = error as { code?: string; message: string }
      // 23505: what she does not see counts as somebody else's.
      if (code !== '42501' && code !== '23505' && message !== 'Take it back') throw error
    }
    // Some refusals arrive as ordinary answers: an object with "error", or the outcome of a row,
    // as in (band,refused,). After a thrown refusal the answer is still undefined, for which
    // JSON.stringify gives undefined too, hence the empty text.
    return /"error"|,(taken|refused|missing)\b/.test(JSON.stringify(answer) ?? '') ? undefined : answer
  }
})
