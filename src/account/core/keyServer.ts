/*
 * Reads and writes the wrapped data key in an account's profile, and collects samples of its
 * encrypted values. A write carries the state that the caller has read before and takes effect
 * only while that still holds, so two devices cannot overwrite each other unnoticed. The samples
 * come from the first table that has some.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import { syncedTables } from '../../db/model/allTables.ts'
import { encryptedColumns } from '../../db/model/encryptedColumns.ts'
import { looksLikeCiphertext } from '../../db/model/looksLikeCiphertext.ts'
import type { Clock } from '../../platform/clock.ts'
import type { DataKeyWrapState } from '../model/dataKeyWrapState.ts'
import type { KeyServer } from './accountKeys.ts'

const columns = {
  wrapped: 'e2ee_wrapped_dk',
  pending: 'e2ee_wrapped_dk_pending',
  version: 'e2ee_wrap_version',
  fingerprint: 'e2ee_key_fingerprint',
} as const

const probedRows = 64

/** The keys' part of the server, for accounts whose session the client has. */
interface Needs {
  readonly clock: Pick<Clock, 'now'>
  readonly client: () => Promise<SupabaseClient>
}

export function createKeyServer(needs: Needs): Omit<KeyServer, 'refreshSession' | 'readSessionId'> {
  const profileOf = async () => (await needs.client()).from('profiles')
  return {
    readWrapState: async (userId) => {
      // Each entry becomes an alias such as `wrapped:e2ee_wrapped_dk`, so the answer already has
      // the property names of `DataKeyWrapState`.
      const names = Object.entries(columns).map(([name, column]) => `${name}:${column}`)
      const { data } = await (await profileOf())
        .select(names.join(', '))
        .eq('id', userId)
        .single()
        .overrideTypes<DataKeyWrapState, { merge: false }>()
        .throwOnError()
      return data
    },

    writeWrapState: async (userId, seen, next) => {
      const change = Object.fromEntries(
        Object.entries(columns).map(([name, column]) => [column, next[name as keyof DataKeyWrapState]]),
      )
      let write = (await profileOf())
        .update({ ...change, e2ee_wrap_updated_at: new Date(needs.clock.now()).toISOString() })
        .eq('id', userId)
      // These conditions make the update a compare-and-swap. SQL's equality never matches null,
      // hence `is` for a value that was null when seen.
      for (const name of ['wrapped', 'pending'] as const)
        write = seen[name] === null ? write.is(columns[name], null) : write.eq(columns[name], seen[name])
      const { data } = await write.select('id').throwOnError()
      // No row back means that `wrapped` or `pending` had changed or the profile was not found;
      // the caller has to read again before another try.
      return data.length > 0
    },

    readCiphertexts: async (userId) => {
      const server = await needs.client()
      for (const [table, owner, column] of closedColumns()) {
        const { data } = await server
          .from(table)
          .select(`value:${column}`)
          .eq(owner, userId)
          .limit(probedRows)
          .overrideTypes<{ value: string | null }[], { merge: false }>()
          .throwOnError()
        // Null, empty and plain values are dropped, so a table whose sampled rows hold nothing
        // else passes the turn to the next one.
        const ciphertexts = data.flatMap(({ value }) => (value && looksLikeCiphertext(value) ? value : []))
        if (ciphertexts.length > 0) return ciphertexts
      }
      return []
    },
  }
}

/** One column of each table is enough: the name of a thing is always there. */
const closedColumns = (): readonly (readonly [table: string, owner: string, column: string])[] => [
  ...syncedTables().flatMap(({ name }) => {
    // Tables without an encrypted column are left out, as there is nothing in them to probe.
    const [column] = encryptedColumns(name)
    return column ? [[name, 'owner_id', column] as const] : []
  }),
  // Only the identity that the account's key closes opens these.
  ['band_keys', 'user_id', 'wrapped_key'],
]
