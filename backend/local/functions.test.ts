/*
 * Follows an account on a test server from the request for its deletion to the housekeeping that
 * removes it.
 */
import { expect, test } from 'vitest'
import { startTestServer } from './startTestServer.ts'

test('the housekeeping forgets an account whose time is up, with its files', async () => {
  const server = await startTestServer()
  const { client, id, email, password } = await server.addMusician('Ada')
  await client.storage.from('song-attachments').upload(`${id}/song/original.bin`, 'sheet')
  expect((await client.rpc('request_account_deletion', { transfers: {} })).error).toBeNull()
  const signIn = async () => (await client.auth.signInWithPassword({ email, password })).error?.code
  // This run comes before the time is up and must leave the account alone.
  await server.keepHouse()
  expect(await signIn()).toBeUndefined()

  // Moving the date into the past replaces the waiting.
  await server.transact('server', (sql) =>
    sql("update private.account_deletions set scheduled_for = now() - interval '1 minute'"),
  )
  await server.keepHouse()
  expect(await signIn()).toBe('invalid_credentials')
  // Any file left would show as an empty object, even without columns.
  expect(await server.transact('server', (sql) => sql('select from storage.objects'))).toEqual([])
  await server.close()
})
