/*
 * Carries out the way from a mailed link to a code and from there to a known user. Sending stores
 * a secret with the user and, if the client sent a challenge, a flow that remembers it. Opening
 * the link spends the secret, then the newest flow of that user and kind is marked as issued and
 * its code handed out. Redeeming compares the client's verifier with the remembered challenge and
 * deletes the flow. The caller supplies the transaction for each step.
 */
import { createHash } from 'node:crypto'
import type { Sql } from '../database.ts'
import { isSame, newSecret } from '../keys.ts'
import { createLimit } from '../limits.ts'
import { writeMail } from '../mailbox.ts'
import type { Settings } from '../settings.ts'
import { AccountFault } from './accountFault.ts'
import type { User } from './users.ts'

interface Needs {
  readonly settings: Settings
  readonly mailFolder: string
  readonly issuer: () => string
}

/** What a client sends along, so that only itself can use the code to which a link leads. */
export interface Challenge {
  readonly code_challenge?: string
  readonly code_challenge_method?: string
}

type LinkKind = 'signup' | 'recovery'

/**
 * The token and sent entries are column names of auth.users that go straight into the SQL text.
 * They may come only from this table, never from a request.
 */
const mails = {
  signup: {
    token: 'confirmation_token',
    sent: 'confirmation_sent_at',
    subject: 'Confirm your address',
    text: 'Open this link to confirm your address and finish signing up for Versaloom:',
  },
  recovery: {
    token: 'recovery_token',
    sent: 'recovery_sent_at',
    subject: 'Choose a new password',
    text: 'Open this link to choose a new password for Versaloom. If you did not ask for it, do nothing:',
  },
} as const

// In seconds, from the moment when the link was opened.
const codeLifetime = 300

interface Flow extends Required<Challenge> {
  readonly auth_code: string
  readonly user_id: string
  readonly method: LinkKind
  /**
   * Null until the link has been opened. Until then the code counts as unknown.
   */
  readonly issued_at: Date | null
}

/** Links in mails, and the codes that a client gets through them. */
export function createLinks({ settings, mailFolder, issuer }: Needs) {
  // One count for the mails of all accounts together.
  const takeMail = createLimit(settings.mailsPerHour, 3600)

  return {
    send: async (sql: Sql, kind: LinkKind, user: User, challenge: Challenge, redirect: string) => {
      const { token, sent, subject, text } = mails[kind]
      // With an interval of 60 and a mail sent 20.5 seconds ago, 39.5 are left, rounded up to 40.
      // Without an earlier mail the time counts as 0, which makes the result far below zero.
      const wait = Math.ceil(settings.mailInterval - (Date.now() - Number(user[sent] ?? 0)) / 1000)
      if (wait > 0)
        throw new AccountFault(
          429,
          'over_email_send_rate_limit',
          `For security purposes, you can only request this after ${wait} seconds.`,
        )
      // Asked after the wait, so that a request refused there does not use up one of the hour's
      // mails.
      if (!takeMail('all'))
        throw new AccountFault(429, 'over_email_send_rate_limit', 'email rate limit exceeded')
      const secret = `${challenge.code_challenge ? 'pkce_' : ''}${newSecret()}`
      // There is one token per kind, so a new mail makes the link of the earlier one useless.
      await sql(`update auth.users set ${token} = $1, ${sent} = now() where id = $2`, [secret, user.id])
      // Clears away flows whose links were never opened or whose codes were never redeemed.
      await sql("delete from auth.flow_state where created_at < now() - interval '1 day'")
      if (challenge.code_challenge)
        await sql(
          `insert into auth.flow_state (user_id, method, code_challenge, code_challenge_method)
          values ($1, $2, $3, $4)`,
          [user.id, kind, challenge.code_challenge, challenge.code_challenge_method],
        )
      const query = new URLSearchParams({ token: secret, type: kind, redirect_to: redirect })
      // Written last, so that a failed statement above leaves no mail with a token that nobody
      // knows.
      writeMail(mailFolder, { to: user.email, subject, text, link: `${issuer()}/verify?${query}` })
    },

    /** Uses the link up. */
    open: async (sql: Sql, kind: string, secret: string): Promise<User> => {
      // A wrong kind, an unknown or used token and one that is too old all get the same fault.
      const invalid = new AccountFault(403, 'otp_expired', 'Email link is invalid or has expired')
      if (kind !== 'signup' && kind !== 'recovery') throw invalid
      const { token, sent } = mails[kind]
      // Finding and emptying the token is one statement, so of two openings at once only one gets
      // the user. Used tokens are stored as '', which is why an empty one must not match. Either
      // kind of link proves the address, and coalesce keeps the time of an earlier confirmation.
      const [user] = await sql<User>(
        `update auth.users
        set ${token} = '', email_confirmed_at = coalesce(email_confirmed_at, now()),
          raw_user_meta_data = raw_user_meta_data || '{"email_verified": true}'
        where ${token} = $1 and $1 <> '' and ${sent} > now() - make_interval(secs => $2) returning *`,
        [secret, settings.mailLifetime],
      )
      if (!user) throw invalid
      return user
    },

    // Several mails leave several flows, and the newest belongs to the only link that still opens.
    // Setting issued_at starts the lifetime of the code.
    issueCode: async (sql: Sql, user: User, kind: string): Promise<string> => {
      const [flow] = await sql<Flow>(
        `update auth.flow_state set issued_at = now() where auth_code = (
          select auth_code from auth.flow_state where user_id = $1 and method = $2 order by created_at desc limit 1
        ) returning *`,
        [user.id, kind],
      )
      if (!flow)
        throw new AccountFault(
          400,
          'flow_state_not_found',
          'No associated flow state found. No valid flow state found for user.',
        )
      return flow.auth_code
    },

    /** Tells whose code it is. It can be used once, and by the client that asked for the mail. */
    redeem: async (sql: Sql, code: string, verifier: string): Promise<Flow> => {
      // Compared as text, so a made-up code of any form finds nothing instead of failing as a
      // malformed value.
      const [flow] = await sql<Flow>('select * from auth.flow_state where auth_code::text = $1', [code])
      if (!flow?.issued_at)
        throw new AccountFault(404, 'flow_state_not_found', 'invalid flow state, no valid flow state found')
      if (Date.now() - flow.issued_at.getTime() > codeLifetime * 1000)
        throw new AccountFault(422, 'flow_state_expired', 'invalid flow state, flow state has expired')
      // With s256 the client sent the hash of its verifier, otherwise the verifier itself.
      const hashes = flow.code_challenge_method.toLowerCase() === 's256'
      const answer = hashes ? createHash('sha256').update(verifier).digest('base64url') : verifier
      // A wrong verifier leaves the flow in place, so the right client can still use the code.
      if (!isSame(answer, flow.code_challenge))
        throw new AccountFault(
          400,
          'bad_code_verifier',
          'code challenge does not match previously saved code verifier',
        )
      await sql('delete from auth.flow_state where auth_code = $1', [flow.auth_code])
      return flow
    },
  }
}
