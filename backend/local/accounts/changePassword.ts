/*
 * Changes the password of a signed-in caller after a row of checks, any of which ends the change
 * with a fault. The checks run from the new password's length over the age of the session and the
 * current password to the comparison of old and new. Only then are the new hash stored and the
 * other sessions ended, together in one transaction.
 */
import type { Caller, Database } from '../database.ts'
import type { Settings } from '../settings.ts'
import { AccountFault } from './accountFault.ts'
import { checkPassword, hashPassword, matchesPassword } from './passwords.ts'
import type { Sessions } from './sessions.ts'

interface Needs {
  readonly database: Database
  readonly settings: Settings
  readonly sessions: Sessions
}

/**
 * In milliseconds: 24 × 60 × 60 × 1000.
 */
const day = 86_400_000

/** Ends all other sessions of the account. */
export async function changePassword(
  { database, settings, sessions }: Needs,
  caller: Caller,
  password: string,
  currentPassword?: string,
): Promise<void> {
  checkPassword(password, settings.minimumPasswordLength)
  const { user, session } = await database.transact('server', (sql) => sessions.require(sql, caller))
  // Counted from the sign-in. Refreshing does not change created_at, so it does not make a session
  // young again.
  if (settings.asksForReauthentication && Date.now() - session.created_at.getTime() > day)
    throw new AccountFault(400, 'reauthentication_needed', 'Password update requires reauthentication')
  // Whoever came through a mailed link has forgotten it.
  if (settings.asksForCurrentPassword && session.method !== 'recovery') {
    const required = 'Current password required when setting new password.'
    if (!currentPassword) throw new AccountFault(400, 'current_password_required', required)
    if (!(await matchesPassword(currentPassword, user.encrypted_password)))
      throw new AccountFault(400, 'current_password_invalid', required)
  }
  // Hashes of the same password differ by their salt, so the new password has to be tried against
  // the stored hash.
  if (await matchesPassword(password, user.encrypted_password))
    throw new AccountFault(422, 'same_password', 'New password should be different from the old password.')
  const hash = await hashPassword(password)
  // Emptying the time of the last recovery mail also lets a new one be asked for without waiting.
  await database.transact('server', async (sql) => {
    // Links that are on their way were asked for by somebody who knew the old one.
    await sql(
      `update auth.users set encrypted_password = $1, confirmation_token = '', recovery_token = '',
        recovery_sent_at = null, updated_at = now() where id = $2`,
      [hash, user.id],
    )
    await sessions.end(sql, session, 'others')
  })
}
