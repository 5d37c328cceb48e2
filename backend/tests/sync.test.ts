/*
 * Tries out the database functions through which devices sync: changes by column, inserts,
 * batches, repairs and the ordering of setlists. Each call through "as" commits on its own, so
 * rows outlive their test and later tests need ids that are still free. Ann is mostly the one who
 * writes, Ben the other account whose rows she must not reach. Much of what is checked is
 * sync_rev, the number by which a device finds what it has not read yet, and sync_purges, the
 * markers that deletions leave behind.
 */
import { beforeAll, describe, expect, test } from 'vitest'
import { onEachDatabase } from './onEachDatabase.ts'

onEachDatabase((database) => {
  const { as, addAccount } = database
  // Both stay empty until beforeAll has run, so read them inside a test, not while tests are being
  // declared.
  let ann = ''
  let ben = ''
  beforeAll(async () => {
    ann = await addAccount('Ann')
    ben = await addAccount('Ben')
  })

  /** The error's code, with the name of what was violated. */
  const refusalOf = async (attempt: Promise<unknown>) => {
    // Both handlers go into one then(): the failure thrown by the first does not reach the second.
    // With a catch() behind it, an attempt that succeeded would be taken for a refusal.
    const error = await attempt.then(
      () => expect.fail('It was not refused'),
      (error: { code: string; message: string }) => error,
    )
    // Only a quoted name at the very end of the message counts, as in a violated constraint, which
    // gives "23505 songs_pkey". Any other message is returned whole after its code.
    return `${error.code} ${/"([^"]*)"$/.exec(error.message)?.[1] ?? error.message}`
  }

  const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()

  // Minutes date the change relative to now, negative ones in the past. An expected revision of
  // null means that the clock decides; a number makes the revision decide.
  const change = async (
    who: string,
    id: string,
    fields: object,
    minutes = 0,
    expected: number | null = null,
  ) => {
    const [answer] = await as<{ written: boolean; sync_rev: number }>(
      who,
      "select * from apply_field_lww('songs', $1, $2, $3, null, $4)",
      id,
      JSON.stringify(fields),
      minutesFromNow(minutes),
      expected,
    )
    return answer!
  }

  // The row is dated an hour back, so that changes which a test dates 5 to 30 minutes back still
  // count as newer than it. The outcome is not looked at: a row that was refused shows only in
  // what the test does next.
  const addSong = async (who: string, id: string, columns: Record<string, unknown> = {}) => {
    const row = { id, title: id, updated_at: minutesFromNow(-60), ...columns }
    await as(who, 'select * from insert_if_absent($1, $2)', 'songs', JSON.stringify([row]))
  }

  // Row rules apply to the reader, so a song that this account cannot see comes back as undefined,
  // whatever the cast says.
  const song = async (who: string, id: string) => {
    const [row] = await as<Record<string, unknown>>(who, 'select * from songs where id = $1', id)
    return row as Record<string, unknown> & { sync_rev: number }
  }

  describe('of two devices that change a song', () => {
    test('the newest change of each column wins, and who lost gets a newer row to read', async () => {
      await addSong(ann, 'lww', { artist: 'nobody' })
      await change(ann, 'lww', { title: 'newer', rating: 3 }, -10)
      // This change is 20 minutes old. Its title loses to the one from 10 minutes ago, but its
      // artist wins, since that column was last set an hour ago. One call can thus win and lose at
      // once.
      const late = await change(ann, 'lww', { title: 'older', artist: 'Ann' }, -20)
      const row = await song(ann, 'lww')
      expect(row).toMatchObject({ title: 'newer', artist: 'Ann', rating: 3, sync_rev: late.sync_rev })

      // Nothing is written, yet the revision grows. That puts the row past the cursor of the
      // device that lost, which then reads the title that won.
      const lost = await change(ann, 'lww', { title: 'oldest' }, -30)
      expect(lost).toEqual({ written: false, sync_rev: expect.any(Number) })
      expect(lost.sync_rev).toBeGreaterThan(late.sync_rev)
      expect((await song(ann, 'lww')).title).toBe('newer')
    })

    test('a clock that is ahead wins for this moment only', async () => {
      await addSong(ann, 'clock')
      await change(ann, 'clock', { title: 'from the future' }, 120)
      // Had the first change kept its time two hours ahead, this one would lose, and the title
      // would be stuck until then. It wins because a time in the future is not kept as it was
      // sent.
      await change(ann, 'clock', { title: 'from now' }, 1)
      expect((await song(ann, 'clock')).title).toBe('from now')
    })

    test('a row that is written as a whole counts as changed then', async () => {
      await addSong(ann, 'whole')
      await as(ann, "update songs set title = 'all new' where id = 'whole'")
      // The plain update sets no time itself, but its title still beats a change from 5 minutes
      // ago. The capo of that same change is taken, so the update has renewed the time only of the
      // column it altered.
      await change(ann, 'whole', { title: 'before', capo: 2 }, -5)
      expect(await song(ann, 'whole')).toMatchObject({ title: 'all new', capo: 2 })
    })

    test('a compared text is written only over the one that it was compared with', async () => {
      await addSong(ann, 'text')
      const { sync_rev: read } = await song(ann, 'text')
      // Dated 90 minutes back, this is older than the row itself and is written all the same,
      // because the expected revision matches. The second one is dated now and fails, since the
      // first has moved the revision on. Unlike a change that loses by its time, it leaves the
      // revision as it was.
      const first = await change(ann, 'text', { chordpro_text: 'first' }, -90, read)
      expect(first.written).toBe(true)
      const second = await change(ann, 'text', { chordpro_text: 'second' }, 0, read)
      expect(second).toEqual({ written: false, sync_rev: first.sync_rev })
      expect((await song(ann, 'text')).chordpro_text).toBe('first')
    })
  })

  test('a change that cannot be written says why', async () => {
    await addSong(ben, 'of Ben')
    const apply = (table: string, id: string, fields: object) =>
      refusalOf(as(ann, 'select apply_field_lww($1, $2, $3)', table, id, JSON.stringify(fields)))
    // Ann cannot see Ben's row, so her change is tried as an insert and runs into the primary key.
    // With an unknown id the same insert fails for a required column that was not sent (23502).
    expect(await apply('songs', 'of Ben', { title: '' })).toBe('23505 songs_pkey')
    expect(await apply('songs', 'unknown', { title: '' })).toMatch(/^23502 /)
    expect(await apply('bands', 'unknown', { colour: '' })).toBe(
      '42703 column "colour" of relation "bands" does not exist',
    )
    expect(await apply('profiles', ann, { email: '' })).toMatch(/^42P01 /)
    // The table's name is looked up and not run: SQL inside it ends as an unknown table, and the
    // next line still finds the songs.
    expect(await apply('songs"; drop table songs; --', 'x', {})).toMatch(/^42P01 /)
    expect((await song(ben, 'of Ben')).title).toBe('of Ben')
  })

  test('an insert leaves alone what is there, and what was deleted for good unless the sender knows', async () => {
    await addSong(ben, "Ben's")
    await addSong(ann, 'old', { title: 'kept' })
    await addSong(ann, 'gone')
    await as(ann, "delete from songs where id = 'gone'")
    const [marker] = await as<{ sync_rev: number }>(
      ann,
      "select sync_rev from sync_purges where record_id = 'gone'",
    )

    // The number says up to which purge marker the sender has read. With 0 the deleted song stays
    // deleted; with the marker's own revision the sender is known to have seen the deletion, and
    // the song may come back.
    const insert = (seen: number, ...ids: string[]) =>
      as(
        ann,
        "select * from insert_if_absent('songs', $1, $2)",
        JSON.stringify(ids.map((id) => ({ id, title: 'new', transpose_steps: 1 }))),
        seen,
      )
    // Answers come in the order of the rows sent. "present" is a row of one's own, "taken" an id
    // that belongs to somebody else, and neither is overwritten.
    expect(await insert(0, 'old', 'gone', "Ben's", 'new')).toMatchObject([
      { id: 'old', outcome: 'present' },
      { id: 'gone', outcome: 'purged' },
      { id: "Ben's", outcome: 'taken' },
      { id: 'new', outcome: 'inserted' },
    ])
    expect((await song(ann, 'old')).title).toBe('kept')
    expect(await insert(marker!.sync_rev, 'gone')).toMatchObject([{ id: 'gone', outcome: 'inserted' }])
    // A device that was away must not delete the song that came back.
    expect(await as(ann, "select * from sync_purges where record_id = 'gone'")).toEqual([])
  })

  test('what is wrong with one row of many is said of it, and keeps no other waiting', async () => {
    await addSong(ann, 'tagged')
    await as(ann, "insert into tags (id, name) values ('tag', '')")
    const tag = (id: string, song_id: string, more = {}) => ({ id, song_id, tag_id: 'tag', ...more })
    // The first row names a song that does not exist, the last a version that is no number. The
    // good one stands between them to show that a refusal stops neither the rows before it nor
    // those after.
    const rows = [tag('lost', 'no song'), tag('kept', 'tagged'), tag('odd', 'tagged', { version: 'x' })]
    const answers = await as(ann, 'select * from insert_if_absent($1, $2)', 'song_tags', JSON.stringify(rows))
    expect(answers).toMatchObject([
      { outcome: 'refused', code: '23503', constraint_name: 'song_tags_song_id_fkey', revision: null },
      { outcome: 'inserted', code: null, revision: expect.any(Number) },
      { outcome: 'refused', code: '22P02' },
    ])

    await addSong(ben, 'far from Ann')
    const fields = { title: 'changed' }
    // In order: a song of Ben's, an unknown id, a null where a title is required, a revision that
    // does not match, a time older than the row's own (90 minutes against 60), and finally a
    // change that fits.
    const changes = [
      { id: 'far from Ann', fields },
      { id: 'unknown', fields },
      { id: 'tagged', fields: { title: null } },
      { id: 'tagged', fields, expected_rev: 0 },
      { id: 'tagged', fields, changed_at: minutesFromNow(-90) },
      { id: 'tagged', fields },
    ]
    const { sync_rev: known } = await song(ann, 'tagged')
    const told = await as<{ outcome: string; previous: number | null }>(
      ann,
      "select * from change_rows('songs', $1)",
      JSON.stringify(changes),
    )
    expect(told.map(({ outcome }) => outcome).join(' ')).toBe('taken missing refused newer newer written')
    // The third and the fourth both still find the revision known before the batch, so the refused
    // change has not touched the row.
    expect(told.map(({ previous }) => previous).slice(0, 4)).toEqual([null, null, known, known])
    expect((await song(ann, 'tagged')).title).toBe('changed')
  })

  test('the same thing from two devices stays one row, under the id that others know', async () => {
    await as(ann, "insert into bands (id, name) values ('two devices', '')")
    // The statement asks to replace the id as well. The server keeps the first one, "phone", and
    // takes only the rating, because other devices already refer to the row by that id.
    const save = (id: string, rating: number) =>
      as(
        ann,
        `insert into band_song_prefs (id, band_id, song_id, rating) values ($1, 'two devices', 'song', $2)
          on conflict (band_id, song_id, owner_id) do update set id = excluded.id, rating = excluded.rating`,
        id,
        rating,
      )
    await save('phone', 1)
    await save('tablet', 2)
    // No filter here: this holds only as long as no other test gives Ann preferences in a band.
    expect(await as(ann, 'select id, rating from band_song_prefs')).toEqual([{ id: 'phone', rating: 2 }])
  })

  test('a repair writes over everything but what others have changed since it began', async () => {
    await addSong(ben, 'of Ben too')
    for (const id of ['same', 'changed', 'purged']) await addSong(ann, id)
    await as(ann, "delete from songs where id = 'purged'")
    // This is where the repair begins. It is taken after the deletion and before the next change,
    // so the marker is not newer than it while the changed song is. It also relies on revisions
    // being comparable across tables, as a number from sync_purges is held against those of songs.
    const [{ last }] = (await as(ann, 'select max(sync_rev) as last from sync_purges')) as [{ last: number }]
    await change(ann, 'changed', { title: 'by a friend' })
    const rows = ['same', 'changed', 'purged', 'of Ben too'].map((id) => ({
      id,
      title: 'repaired',
      transpose_steps: 0,
    }))
    expect(await as(ann, "select * from replace_rows('songs', $1, $2)", JSON.stringify(rows), last)).toEqual([
      { id: 'same', outcome: 'written' },
      { id: 'changed', outcome: 'newer' },
      { id: 'purged', outcome: 'written' },
      { id: 'of Ben too', outcome: 'taken' },
    ])
    expect([(await song(ann, 'same')).title, (await song(ann, 'changed')).title]).toEqual([
      'repaired',
      'by a friend',
    ])
    const [{ generation }] = (await as(ann, 'select bump_user_library_generation() as generation')) as [
      object & { generation: number },
    ]
    // A new account starts at generation 1, and nothing else in these tests raises Ann's.
    expect(generation).toBe(2)
  })

  describe('setlists', () => {
    // Entries are named after the list and their first position, counted from 0: "ordered 2" began
    // as the third. The name stays when the entry moves, so the ids show the order.
    const addSetlist = async (
      who: string,
      id: string,
      songs: readonly string[],
      band: string | null = null,
    ) => {
      await as(who, 'insert into setlists (id, title, band_id) values ($1, $1, $2)', id, band)
      for (const [position, songId] of songs.entries())
        await as(
          who,
          'insert into setlist_songs (id, setlist_id, song_id, position) values ($1, $2, $3, $4)',
          `${id} ${position}`,
          id,
          songId,
          position,
        )
    }
    const entriesOf = async (who: string, setlist: string) =>
      (
        await as<{ id: string }>(
          who,
          'select id from setlist_songs where setlist_id = $1 order by position, id',
          setlist,
        )
      ).map(({ id }) => id)

    // Ann makes the band and belongs to it without being listed. The others get their roles from
    // the server, keyed by account id.
    const addBand = async (id: string, members: Record<string, string>) => {
      await as(ann, 'insert into bands (id, name) values ($1, $1)', id)
      for (const [account, role] of Object.entries(members))
        await as('server', 'select private.set_member($1, $2, $3, null)', id, account, role)
    }

    test('an order moves all its entries to a new revision, those that stay, too', async () => {
      await addSong(ann, 'in a list')
      await addSetlist(ann, 'ordered', ['in a list', 'in a list', 'in a list'])
      const [{ last }] = (await as(ann, 'select max(sync_rev) as last from setlist_songs')) as [
        { last: number },
      ]
      await as(ann, 'select reorder_setlist_songs($1, $2)', 'ordered', [
        'ordered 2',
        'ordered 1',
        'ordered 0',
      ])
      expect(await entriesOf(ann, 'ordered')).toEqual(['ordered 2', 'ordered 1', 'ordered 0'])
      // "ordered 1" keeps its position in the middle but must get a new revision too, hence three
      // rows and not two.
      const newer = await as(ann, 'select id from setlist_songs where sync_rev > $1', last)
      expect(newer).toHaveLength(3)
      expect(await refusalOf(as(ben, "select reorder_setlist_songs('ordered', '{}')"))).toBe(
        '42501 setlist_songs',
      )
    })

    test('a song that is purged leaves the setlists, but not those of a band that keeps its copy', async () => {
      await addBand('keepers', { [ben]: 'member' })
      await addSong(ann, 'shared')
      await addSetlist(ann, 'own list', ['shared'])
      // The entry names Ann's song, and so does the copy that the band gets next. That copy is
      // what keeps this entry when the song is deleted, while the one in her own list goes.
      await addSetlist(ann, "keepers' list", ['shared'], 'keepers')
      await as(
        ann,
        "insert into band_songs (id, band_id, song_id, payload) values ('copy', 'keepers', 'shared', '')",
      )
      await as(ann, "delete from songs where id = 'shared'")
      expect(await entriesOf(ann, 'own list')).toEqual([])
      expect(await entriesOf(ben, "keepers' list")).toEqual(["keepers' list 0"])
      expect(await refusalOf(addSetlist(ann, 'odd', ['nowhere']))).toBe('23503 setlist_songs_song_id_fkey')
      // The song itself is gone by now, but the band's copy still counts as the song for new rows
      // that refer to it. Once the copy is deleted, the same insert fails on its foreign key.
      await as(ann, "insert into song_sticky_notes (id, song_id) values ('in time', 'shared')")
      await as(ann, "delete from band_songs where id = 'copy'")
      const note = as(ann, "insert into song_sticky_notes (id, song_id) values ('too late', 'shared')")
      expect(await refusalOf(note)).toBe('23503 song_sticky_notes_song_id_fkey')
    })

    test('a setlist comes into a band with all its entries, and leaves nothing behind when it is taken out', async () => {
      const cat = await addAccount('Cat')
      await addBand('movers', { [ben]: 'admin', [cat]: 'member' })
      await addSong(ann, 'moving')
      await addSetlist(ann, 'moved', ['moving'])
      // Read as the server, so that it covers the entries of every account and not just those one
      // member can see.
      const [{ last }] = (await as('server', 'select max(sync_rev) as last from setlist_songs')) as [
        { last: number },
      ]
      const move = (who: string, band: string | null) =>
        as(who, "select apply_field_lww('setlists', 'moved', $1)", JSON.stringify({ band_id: band }))

      await move(ann, 'movers')
      // Cat could not see the entry when it was written. Without a new revision on the move, a
      // cursor already at "last" would pass over it for good.
      expect(await as(cat, 'select id from setlist_songs where sync_rev > $1', last)).toEqual([
        { id: 'moved 0' },
      ])
      // A plain member may not take the list out of the band; Ben, an admin, may.
      expect(await refusalOf(move(cat, null))).toBe('42501 setlists')
      // An admin takes out what somebody else made: it is hers again.
      await move(ben, null)
      expect(await entriesOf(ann, 'moved')).toEqual(['moved 0'])
      // Ben and Cat lose sight of the list and get a marker each; Ann made it, keeps it and gets
      // none. Moving it back must clear the markers, or devices would drop a list that is there
      // again.
      const marked = await as('server', "select owner_id from sync_purges where record_id = 'moved'")
      expect(marked.map(({ owner_id }) => owner_id).sort()).toEqual([ben, cat].sort())
      await move(ann, 'movers')
      expect(await as('server', "select owner_id from sync_purges where record_id = 'moved'")).toEqual([])
    })

    test('a band that is deleted leaves its setlists to those who made them, and a marker to each member', async () => {
      await addBand('short-lived', { [ben]: 'viewer' })
      await addSetlist(ann, 'survivor', [], 'short-lived')
      await as(ann, "delete from bands where id = 'short-lived'")
      // Deleting the band only empties band_id. The markers carry the band's own id and go to
      // everyone in it, down to a viewer, and to Ann who deleted it.
      expect(await as(ann, "select band_id from setlists where id = 'survivor'")).toEqual([{ band_id: null }])
      const marked = await as('server', "select owner_id from sync_purges where record_id = 'short-lived'")
      expect(marked.map(({ owner_id }) => owner_id).sort()).toEqual([ann, ben].sort())
    })
  })
})
