import type { FunctionsHttpError } from '@supabase/supabase-js'
import { expect, test } from 'vitest'
import { startTestServer } from './startTestServer.ts'

test('the functions run as they do on the hosted server', async () => {
  const server = await startTestServer()
  const ada = await server.addMusician('Ada')
  const ben = await server.addMusician('Ben')
  const invoke = async ({ client }: typeof ada, name: string, body: object) => {
    const { data, error } = await client.functions.invoke(name, { body })
    return error ? await (error as FunctionsHttpError).context.json() : data
  }
  const created = await invoke(ada, 'direct-connect', { action: 'create', ttl_hours: 168 })
  expect(created).toEqual({ code: expect.stringMatching(/^[0-9A-Z]{6}$/), expires_at: expect.any(String) })
  const redeemed = await invoke(ben, 'direct-connect', { action: 'redeem', code: created.code })
  expect(redeemed).toMatchObject({ user_id: ada.id, email: ada.email })

  const attachments = [{ index: 0, sha256: 'a'.repeat(64), bytes: 5 }]
  const song = { kind: 'song', payload_json: {}, attachments }
  const sent = await invoke(ada, 'share-transfer', { action: 'send', recipient_ids: [ben.id], ...song })
  const [{ id, upload_urls }] = sent.shares
  await fetch(upload_urls[0].signed_url, { method: 'PUT', body: 'notes' })
  const accepted = await invoke(ben, 'share-transfer', { action: 'accept', id })
  expect(await (await fetch(accepted.downloads[0].signed_url)).text()).toBe('notes')

  const nobody = { ...ada, client: server.newClient() }
  expect(await invoke(nobody, 'direct-connect', { action: 'create' })).toMatchObject({
    error: 'unauthenticated',
  })
  await server.keepHouse()
  await server.close()
})
