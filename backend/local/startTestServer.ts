import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createClient, type SupabaseClient } from '@supabase/supabase-js'
import { readMails } from './mailbox.ts'
import { startServer } from './server.ts'
import type { Settings } from './settings.ts'

const password = 'correct horse battery'

export interface Musician {
  readonly id: string
  readonly email: string
  readonly password: string
  /** Signed in. */
  readonly client: SupabaseClient
}

/** A server in a fresh folder, on a free port. */
export async function startTestServer(settings?: Partial<Settings>) {
  const folder = await mkdtemp(join(tmpdir(), 'versaloom-server-'))
  const server = await startServer({ folder, settings: { ...unlimited, ...settings } })
  const clients: SupabaseClient[] = []

  const newClient = (key = server.publicKey): SupabaseClient => {
    const client = createClient(server.url, key, { auth: { ...createMemory(), flowType: 'pkce' } })
    clients.push(client)
    return client
  }

  return {
    ...server,
    newClient,
    mails: () => readMails(server.mailFolder),

    /** An account that is signed in on one device. Each name has one. */
    addMusician: async (name: string): Promise<Musician> => {
      const email = `${name.toLowerCase()}@example.org`
      const id = await server.addAccount(email, password, { display_name: name })
      const client = newClient()
      const { error } = await client.auth.signInWithPassword({ email, password })
      if (error) throw error
      return { id, email, password, client }
    },

    close: async () => {
      for (const client of clients) {
        await client.auth.stopAutoRefresh()
        await client.removeAllChannels()
        client.realtime.disconnect()
      }
      await server.close()
      await rm(folder, { recursive: true })
    },
  }
}

// Many accounts are made within a moment here. Tests of the limits set their own.
const unlimited = { signIns: 1e6, refreshes: 1e6, verifications: 1e6, mailsPerHour: 1e6, mailInterval: 0 }

/** Each client is a device of its own. */
function createMemory() {
  const items = new Map<string, string>()
  const storage = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => void items.set(key, value),
    removeItem: (key: string) => void items.delete(key),
  }
  return { storage, persistSession: true, autoRefreshToken: false }
}
