/*
 * Keeps one row for each sign-in and makes the two tokens that go with it. The access token
 * carries claims about user and session and runs out after a set time. The refresh token names the
 * session and its count of refreshes, signed, so no token has to be stored. Beginning or
 * refreshing a session gives a new pair, while requiring one turns the claims of a caller back
 * into rows, so that a deleted session is refused at once.
 */
import type { Caller, Sql } from '../database.ts'
import { isSame, sign } from '../keys.ts'
import { type Claims, writeToken } from '../tokens.ts'
import { AccountFault } from './accountFault.ts'
import { describeUser, findUser, type User } from './users.ts'

interface Needs {
  readonly secret: string
  /** In seconds. */
  readonly tokenLifetime: number
  /**
   * Also in seconds, counted from the last refresh.
   */
  readonly tokenReuseInterval: number
  readonly issuer: () => string
}

export interface Session {
  readonly id: string
  readonly user_id: string
  /**
   * How the session began: 'password', or the kind of the mailed link.
   */
  readonly method: string
  /**
   * Goes up by one with each refresh that brings the newest token.
   */
  readonly refreshes: number
  readonly created_at: Date
  readonly refreshed_at: Date
}

export type Sessions = ReturnType<typeof createSessions>

/** Who is signed in where. A session lasts until it is ended; its access token has to be renewed. */
export function createSessions({ secret, tokenLifetime, tokenReuseInterval, issuer }: Needs) {
  /** Names its session and how often that was refreshed: the newest one is the one that counts. */
  const refreshToken = ({ id, refreshes }: Session) => {
    // The same session and count always give the same text, so the newest token can be made again
    // at any time.
    const text = `${id}.${refreshes}`
    return `${text}.${sign(text, secret)}`
  }

  const describe = (user: User, session: Session) => {
    // Claims count in whole seconds, Date.now() in milliseconds.
    const now = Math.floor(Date.now() / 1000)
    const expiry = now + tokenLifetime
    const claims: Claims = {
      iss: issuer(),
      sub: user.id,
      aud: 'authenticated',
      exp: expiry,
      iat: now,
      email: user.email,
      phone: '',
      app_metadata: user.raw_app_meta_data,
      user_metadata: user.raw_user_meta_data,
      role: 'authenticated',
      aal: 'aal1',
      amr: [{ method: session.method, timestamp: Math.floor(session.created_at.getTime() / 1000) }],
      session_id: session.id,
      is_anonymous: false,
    }
    return {
      access_token: writeToken(claims, secret),
      token_type: 'bearer',
      expires_in: tokenLifetime,
      expires_at: expiry,
      refresh_token: refreshToken(session),
      user: describeUser(user),
    }
  }

  return {
    begin: async (sql: Sql, userId: string, method: string) => {
      // Done before the user is read below, so the answer is made from the updated row.
      await sql('update auth.users set last_sign_in_at = now() where id = $1', [userId])
      const [session] = await sql<Session>(
        'insert into auth.sessions (user_id, method) values ($1, $2) returning *',
        [userId, method],
      )
      return describe((await findUser(sql, 'id', userId))!, session!)
    },

    /**
     * Whoever lost the answer comes again with the token before the newest one, and gets the newest. An older one was
     * stolen or copied, which ends the session, except right after a refresh, when several ask at once.
     */
    refresh: async (sql: Sql, token: string) => {
      // Refusals are returned here, not thrown, because a throw would undo the deletion at the
      // end. The caller throws them after the transaction.
      const unknown = new AccountFault(
        400,
        'refresh_token_not_found',
        'Invalid Refresh Token: Refresh Token Not Found',
      )
      const [id = '', count = '', signature = ''] = token.split('.')
      // Checked before the id is used in a query, so only ids that were signed here get that far.
      if (!isSame(signature, sign(`${id}.${count}`, secret))) return unknown
      const [session] = await sql<Session>('select * from auth.sessions where id = $1', [id])
      if (!session) return unknown
      const user = (await findUser(sql, 'id', session.user_id))!
      if (isBanned(user)) return new AccountFault(400, 'user_banned', 'Invalid Refresh Token: User Banned')
      // With the session at 4, a token with 4 is the newest, one with 3 is the one before, and one
      // with 1 is 3 behind and ends the session unless the last refresh was recent.
      const behind = session.refreshes - Number(count)
      if (behind === 0) {
        const [refreshed] = await sql<Session>(
          'update auth.sessions set refreshes = refreshes + 1, refreshed_at = now() where id = $1 returning *',
          [id],
        )
        return describe(user, refreshed!)
      }
      const isRecent = Date.now() - session.refreshed_at.getTime() < tokenReuseInterval * 1000
      // The count stays as it is, so clients that ask at the same time all end up with the same
      // refresh token.
      if (behind === 1 || isRecent) return describe(user, session)
      await sql('delete from auth.sessions where id = $1', [id])
      return new AccountFault(400, 'refresh_token_already_used', 'Invalid Refresh Token: Already Used')
    },

    /** An access token outlives its session for up to an hour: here it does not. */
    require: async (sql: Sql, { claims }: Caller): Promise<{ user: User; session: Session }> => {
      if (!claims?.sub) throw new AccountFault(403, 'bad_jwt', 'invalid claim: missing sub claim')
      const user = await findUser(sql, 'id', String(claims.sub))
      if (!user) throw new AccountFault(403, 'user_not_found', 'User from sub claim in JWT does not exist')
      // A valid access token is not enough: its session must still have a row, which signing out
      // or a changed password removes.
      const [session] = await sql<Session>('select * from auth.sessions where id = $1', [claims.session_id])
      if (!session)
        throw new AccountFault(
          403,
          'session_not_found',
          'Session from session_id claim in JWT does not exist',
        )
      if (isBanned(user)) throw new AccountFault(403, 'user_banned', 'User is banned')
      return { user, session }
    },

    // 'local' ends this session, 'others' all but this one, and any other scope all sessions of
    // the user, this one included.
    end: async (sql: Sql, { id, user_id }: Session, scope: string): Promise<void> => {
      if (scope === 'local') await sql('delete from auth.sessions where id = $1', [id])
      else if (scope === 'others')
        await sql('delete from auth.sessions where user_id = $1 and id <> $2', [user_id, id])
      else await sql('delete from auth.sessions where user_id = $1', [user_id])
    },
  }
}

/**
 * A ban whose time has passed no longer counts, and null means there is none.
 */
export const isBanned = ({ banned_until }: User) => banned_until !== null && banned_until > new Date()
