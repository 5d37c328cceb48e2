import type { Sql } from '../database.ts'

export interface User {
  readonly id: string
  readonly email: string
  readonly encrypted_password: string | null
  readonly email_confirmed_at: Date | null
  readonly confirmation_sent_at: Date | null
  readonly recovery_sent_at: Date | null
  readonly last_sign_in_at: Date | null
  readonly banned_until: Date | null
  readonly raw_app_meta_data: object
  readonly raw_user_meta_data: Readonly<Record<string, unknown>>
  readonly created_at: Date
  readonly updated_at: Date
}

export async function findUser(sql: Sql, key: 'id' | 'email', value: string): Promise<User | undefined> {
  const [user] = await sql<User>(`select * from auth.users where ${key} = $1`, [value])
  return user
}

/** What the client sees of an account. */
export function describeUser(user: User) {
  const { id, email, created_at, updated_at, last_sign_in_at } = user
  const identity = {
    identity_id: id,
    id,
    user_id: id,
    identity_data: { sub: id, email, email_verified: Boolean(user.email_confirmed_at) },
    provider: 'email',
    last_sign_in_at,
    created_at,
    updated_at,
    email,
  }
  return {
    id,
    aud: 'authenticated',
    role: 'authenticated',
    email,
    phone: '',
    email_confirmed_at: user.email_confirmed_at ?? undefined,
    confirmed_at: user.email_confirmed_at ?? undefined,
    confirmation_sent_at: user.confirmation_sent_at ?? undefined,
    recovery_sent_at: user.recovery_sent_at ?? undefined,
    last_sign_in_at: last_sign_in_at ?? undefined,
    app_metadata: user.raw_app_meta_data,
    user_metadata: user.raw_user_meta_data,
    identities: [identity],
    created_at,
    updated_at,
    is_anonymous: false,
  }
}
