/*
 * Sets the scene for access tests: it makes an account per person, ties some of them to one band,
 * and prints what was found as an aligned text. The ids that addPeople returns are what tests act
 * as later.
 */
import type { TestDatabase } from './testDatabase.ts'

export type Person = 'owner' | 'admin' | 'member' | 'viewer' | 'former' | 'blocked' | 'stranger' | 'nobody'

/** Of one band, but for the last four. The owner has blocked one of them. */
export const people: Person[] = [
  'owner',
  'admin',
  'member',
  'viewer',
  'former',
  'blocked',
  'stranger',
  'nobody',
]

/** The owner leads it. */
export const session = '00000000-0000-4000-8000-000000000001'

/** Makes the accounts, their "band", and a few things of its owner. */
export async function addPeople(database: TestDatabase): Promise<Record<Person, string>> {
  const ids = { nobody: 'anon' } as Record<Person, string>
  // The slice leaves out 'nobody', who must stay last in the list: that one gets no account and
  // keeps 'anon'.
  for (const person of people.slice(0, -1)) ids[person] = await database.addAccount(person)
  const { owner } = ids
  await database.transact('server', async (sql) => {
    await sql("insert into bands (id, owner_id, name) values ('band', $1, 'Band')", owner)
    for (const role of ['admin', 'member', 'viewer'] as const)
      await sql("select private.set_member('band', $1, $2, null)", ids[role], role)
    // Joining first and being removed after leaves a membership with the status 'removed', whereas
    // 'stranger' has none at all.
    await sql("select private.set_member('band', $1, 'admin', null)", ids.former)
    await sql("update band_account_memberships set status = 'removed' where user_id = $1", ids.former)
    await sql('insert into user_blocks (blocker_id, blocked_id) values ($1, $2)', owner, ids.blocked)
    // These ids are fixed because tests name them in rows that refer to them.
    await sql("insert into songs (id, owner_id, title) values ('song', $1, '')", owner)
    await sql("insert into tags (id, owner_id, name) values ('tag', $1, '')", owner)
    await sql(
      "insert into chords (id, owner_id, root, quality, name, notes) values ('C_', null, 'C', '', 'C', '')",
    )
    await sql(
      "insert into setlists (id, owner_id, title, band_id) values ('setlist', $1, '', null), ('band setlist', $1, '', 'band')",
      owner,
    )
    await sql(
      "insert into band_live_sessions (id, band_id, leader_user_id) values ($1, 'band', $2)",
      session,
      owner,
    )
  })
  return ids
}

/** Lines of cells as a text whose differences can be read. */
export function tabulate(lines: readonly (readonly string[])[]): string {
  // The longest first cell sets the width; trimEnd drops the padding after the last cell, which an
  // expected text would not have.
  const width = Math.max(...lines.map(([name]) => name!.length))
  const text = lines.map(([name, ...cells]) =>
    [name!.padEnd(width), ...cells.map((cell) => cell.padEnd(8))].join(' ').trimEnd(),
  )
  return `\n${text.join('\n')}\n`
}
