import type { SupabaseClient } from '@supabase/supabase-js'
import type { Random } from '../../platform/random.ts'
import { keyFingerprint } from '../model/keyFingerprint.ts'
import { type E2eeKeyring, fromBase64 } from './e2eeKeyring.ts'
import { type X25519KeyPair, x25519KeyPairFromSeed } from './x25519.ts'

interface Needs {
  readonly random: Pick<Random, 'bytes'>
  readonly client: () => Promise<SupabaseClient>
}

interface Escrow {
  readonly wrapped: string
  readonly public_key: string
}

/**
 * What bands close their keys for: every device of an account has the same pair. The server keeps it closed with the key
 * of the account's library, so whoever runs it can read no band's songs, and a device stores nothing of it.
 */
export function createIdentity({ random, client }: Needs) {
  let loaded: { readonly keyring: E2eeKeyring; readonly pair: Promise<X25519KeyPair> } | undefined

  const readEscrow = async (userId: string): Promise<Escrow | null> => {
    const escrows = (await client()).from('user_identity_escrow')
    const { data } = await escrows
      .select('wrapped, public_key')
      .eq('user_id', userId)
      .maybeSingle<Escrow>()
      .throwOnError()
    return data
  }

  const openEscrow = async (keyring: E2eeKeyring, { wrapped, public_key }: Escrow) => {
    const box = fromBase64(wrapped)
    const seed = box && (await keyring.decryptBytes(box))
    const pair = seed?.length === 32 ? await x25519KeyPairFromSeed(seed) : undefined
    return pair?.publicKey.toBase64() === public_key ? pair : undefined
  }

  /** A device that has not heard yet of the account's new key must not put its own identity in place of the new one. */
  const requirePresentKey = async (userId: string, keyring: E2eeKeyring) => {
    const profiles = (await client()).from('profiles')
    const { data } = await profiles
      .select('e2ee_key_fingerprint')
      .eq('id', userId)
      .single<{ e2ee_key_fingerprint: string | null }>()
      .throwOnError()
    if (data.e2ee_key_fingerprint !== keyFingerprint(keyring.bytes))
      throw new Error('The account has another key now.')
  }

  /** Of two devices that do this at once, the later one takes the other's. */
  const create = async (userId: string, keyring: E2eeKeyring, replaced: Escrow | null) => {
    await requirePresentKey(userId, keyring)
    const seed = random.bytes(32)
    const escrow: Escrow = {
      wrapped: (await keyring.encryptBytes(seed)).toBase64(),
      public_key: (await x25519KeyPairFromSeed(seed)).publicKey.toBase64(),
    }
    const escrows = (await client()).from('user_identity_escrow')
    if (replaced)
      await escrows.update(escrow).eq('user_id', userId).eq('wrapped', replaced.wrapped).throwOnError()
    else
      await escrows
        .upsert({ user_id: userId, ...escrow }, { onConflict: 'user_id', ignoreDuplicates: true })
        .throwOnError()
  }

  const publish = async (userId: string, publicKey: string) => {
    const profiles = (await client()).from('profiles')
    await profiles.update({ public_key: publicKey }).eq('id', userId).throwOnError()
  }

  const load = async (userId: string, keyring: E2eeKeyring): Promise<X25519KeyPair> => {
    for (let tries = 0; tries < 3; tries++) {
      const escrow = await readEscrow(userId)
      const pair = escrow && (await openEscrow(keyring, escrow))
      if (pair) {
        await publish(userId, escrow.public_key)
        return pair
      }
      await create(userId, keyring, escrow)
    }
    throw new Error('The identity of the account is being changed elsewhere.')
  }

  return {
    /** The pair of the account, which is made when it has none that its key opens. */
    loadIdentityKeyPair: (userId: string, keyring: E2eeKeyring): Promise<X25519KeyPair> => {
      if (loaded?.keyring === keyring) return loaded.pair
      const pair = load(userId, keyring)
      loaded = { keyring, pair }
      pair.catch(() => {
        if (loaded?.pair === pair) loaded = undefined
      })
      return pair
    },
  }
}
