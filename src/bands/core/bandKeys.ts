import type { SupabaseClient } from '@supabase/supabase-js'
import type { Account } from '../../account/core/account.ts'
import { fromBase64 } from '../../account/core/e2eeKeyring.ts'
import { openSealedBox, sealBox } from '../../account/core/sealedBox.ts'
import type { X25519KeyPair } from '../../account/core/x25519.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { syncedTable } from '../../db/model/allTables.ts'
import { fromServerRow, type ServerRow } from '../../db/model/serverRow.ts'
import { bandKeys } from '../../db/model/tables/bandKeys.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Random } from '../../platform/random.ts'

export interface BandKeysNeeds extends SyncedWriteNeeds {
  readonly random: Random
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly account: Pick<Account, 'ensureBackendClient' | 'loadIdentityKeyPair' | 'signedInUserId'>
}

type Key = Uint8Array<ArrayBuffer>

/** A band's key as it lies on the server, closed for one of its members. */
interface Wrap {
  readonly id: string
  readonly wrappedKey: string
}

/** What was learned for one account must not serve the next one. */
interface Session {
  readonly userId: string
  readonly identity: X25519KeyPair
  readonly keys: Map<string, Key>
  confirmedAt: number
}

/** In milliseconds. */
const longestTrust = 10 * 60_000

const isTaken = (error: { readonly code?: string } | null) => error?.code === '23505'

/**
 * The key under which a band's songs are encrypted. The server has it closed for each member, and the sync brings these
 * wraps here. Whoever can open her own one closes the key for those who lack it, so that new members need not wait for the
 * owner. Who is removed finds no more songs to open, and so the key stays the same for the life of the band.
 */
export function createBandKeys(needs: BandKeysNeeds) {
  const { db, random, log, account } = needs
  let current: Session | undefined

  /** `undefined` while nobody is signed in, or her own key is locked. */
  const openSession = async (): Promise<Session | undefined> => {
    const userId = account.signedInUserId.peek()
    if (current && current.userId !== userId) current = undefined
    if (!userId) return undefined
    const identity = await account.loadIdentityKeyPair()
    if (!identity || account.signedInUserId.peek() !== userId) return undefined
    // With a new key of the account comes a new identity.
    if (current?.identity !== identity) current = { userId, identity, keys: new Map(), confirmedAt: 0 }
    return current
  }

  const wrapsOf = (bandId: string, userId: string, condition: string): Wrap[] =>
    db.all(
      `SELECT id, wrapped_key AS wrappedKey FROM band_keys WHERE band_id = ? AND user_id = ? AND ${condition}
       ORDER BY updated_at DESC`,
      bandId,
      userId,
    )

  const openOne = async ({ identity }: Session, wraps: readonly Wrap[]): Promise<Key | undefined> => {
    for (const { wrappedKey } of wraps) {
      const key = await openSealedBox(identity, wrappedKey, needs)
      if (key?.length === 32) return key
    }
    return undefined
  }

  /** Stored at once: what is known here is not sent again. */
  const store = (wrap: Wrap, bandId: string, userId: string, wrappedBy: string) =>
    upsertRow(db, bandKeys, { ...wrap, bandId, userId, wrappedBy, syncStatus: 'synced' })

  /** Tells whether the account had no wrap, and has this one now. */
  const addWrap = async (
    { userId: sender }: Session,
    server: SupabaseClient,
    bandId: string,
    userId: string,
    publicKey: Key,
    key: Key,
  ): Promise<boolean> => {
    const wrap = { id: random.uuid(), wrappedKey: await sealBox(key, publicKey, needs) }
    const row = {
      id: wrap.id,
      band_id: bandId,
      user_id: userId,
      wrapped_key: wrap.wrappedKey,
      wrapped_by: sender,
    }
    const { error } = await server.from('band_keys').insert(row)
    // Somebody else was quicker; the sync brings hers.
    if (isTaken(error)) return false
    if (error) throw error
    store(wrap, bandId, userId, sender)
    return true
  }

  /**
   * Asks the others for a new wrap. An identity that the account has replaced must not do that: the wrap is closed for
   * the new one, which another device has.
   */
  const withdraw = async (
    { userId, identity }: Session,
    server: SupabaseClient,
    { id }: Wrap,
  ): Promise<void> => {
    const { data } = await server
      .from('profiles')
      .select('public_key')
      .eq('id', userId)
      .single<{ public_key: string | null }>()
      .throwOnError()
    if (data.public_key !== identity.publicKey.toBase64()) return
    const deleted_at = new Date(needs.clock.now()).toISOString()
    await server.from('band_keys').update({ deleted_at }).eq('id', id).is('deleted_at', null).throwOnError()
    db.write({ band_keys: [id] }, 'UPDATE band_keys SET deleted_at = unixepoch() WHERE id = ?', id)
    log.logEvent('band_keys', 'own wrap did not open, asked for another')
  }

  const readMembers = (bandId: string) =>
    db.all<{ userId: string; hasWrap: number }>(
      `SELECT user_id AS userId, EXISTS (SELECT 1 FROM band_keys AS wrap WHERE wrap.band_id = member.band_id
         AND wrap.user_id = member.user_id AND wrap.deleted_at IS NULL) AS hasWrap
       FROM band_account_memberships AS member
       WHERE band_id = ? AND status = 'active' AND deleted_at IS NULL`,
      bandId,
    )

  const provideBand = async (session: Session, bandId: string, isOwner: boolean): Promise<void> => {
    const { userId, identity, keys } = session
    const server = await account.ensureBackendClient()
    const [own] = wrapsOf(bandId, userId, 'deleted_at IS NULL')
    let key = own && (await openOne(session, [own]))
    if (own && !key) return withdraw(session, server, own)
    const others = readMembers(bandId).filter((member) => member.userId !== userId)
    if (!key) {
      // One of those who have the key closes it for her.
      if (!isOwner || others.some(({ hasWrap }) => hasWrap)) return
      key = keys.get(bandId) ?? random.bytes(32)
      if (!(await addWrap(session, server, bandId, userId, identity.publicKey, key))) return
      log.logEvent('band_keys', 'a band has got its key')
    }
    keys.set(bandId, key)
    for (const member of others) {
      if (member.hasWrap) continue
      const { data } = await server.rpc('band_member_public_key', { member: member.userId }).throwOnError()
      const publicKey = fromBase64(String(data ?? ''))
      // She has never opened the app with this account, or her songs are locked: she gets it later.
      if (publicKey?.length === 32) await addWrap(session, server, bandId, member.userId, publicKey, key)
    }
  }

  return {
    /**
     * `undefined` when this account has none: it may come with the next sync. Rejects when that cannot be known now.
     * `withdrawn` finds the one of a band that she does not belong to any more.
     */
    getBandKey: async (bandId: string, { withdrawn = false } = {}): Promise<Key | undefined> => {
      const session = await openSession()
      if (!session) throw new BandKeysLockedError()
      const { keys, userId } = session
      const known = keys.get(bandId)
      if (known) return known
      const key = await openOne(session, wrapsOf(bandId, userId, withdrawn ? 'TRUE' : 'deleted_at IS NULL'))
      if (key && !withdrawn) keys.set(bandId, key)
      return key
    },

    /**
     * Belongs before anything is closed for a band: another device may have got another key, and what only this one can
     * read is of no use to anybody.
     */
    confirmKeys: async (): Promise<void> => {
      const session = await openSession()
      if (!session || needs.clock.now() - session.confirmedAt < longestTrust) return
      const server = await account.ensureBackendClient()
      const { data } = await server.from('band_keys').select('*').eq('user_id', session.userId).throwOnError()
      db.transaction(() => {
        const table = syncedTable('band_keys')!
        for (const row of data as (ServerRow & { readonly id: string })[])
          upsertRow(db, table, { ...fromServerRow(table, row), id: row.id, syncStatus: 'synced' })
      })
      session.keys.clear()
      session.confirmedAt = needs.clock.now()
    },

    forgetBandKey: (bandId: string): void => void current?.keys.delete(bandId),

    /** Belongs after a sync, which has brought who is a member and who has a wrap. */
    provideKeys: async (): Promise<void> => {
      const session = await openSession()
      if (!session) return
      const bands = db.all<{ bandId: string; role: string }>(
        `SELECT band_id AS bandId, role FROM band_account_memberships
         WHERE user_id = ? AND status = 'active' AND deleted_at IS NULL`,
        session.userId,
      )
      for (const { bandId, role } of bands) {
        // One band that fails must not keep the others from their keys.
        await provideBand(session, bandId, role === 'owner').catch((error) =>
          log.logBasic('band_keys', 'not provided', { kind: classifyErrorKind(error) }),
        )
      }
    },
  }
}

export type BandKeys = ReturnType<typeof createBandKeys>

export class BandKeysLockedError extends Error {
  override readonly name = 'BandKeysLockedError'
}
