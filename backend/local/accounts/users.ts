/*
 * Keeps accounts as rows of auth.users and shapes them for clients. The queries return whole rows,
 * password hash included, while describeUser picks the fields that go out. pretendNew sends an
 * altered copy of a known row through the same describeUser, so its answer has the shape of a real
 * one.
 */
import { randomUUID } from 'node:crypto'
import type { Sql } from '../database.ts'

/** What an account tells of itself, such as its name. */
export type UserData = Readonly<Record<string, unknown>>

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
  readonly raw_user_meta_data: UserData
  readonly created_at: Date
  readonly updated_at: Date
}

/**
 * `key` becomes part of the query text, since a column name cannot be a parameter, and its type
 * limits it to two columns. `value` travels as a parameter. Without a matching row the result is
 * undefined.
 */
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
  // Times that are null become undefined here, so JSON leaves them out; the identity above keeps a
  // null last_sign_in_at.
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

/**
 * `hash` is stored as it comes, so the caller must have hashed the password. The fixed fields
 * follow the spread of `data` and win: { name: 'Ada', email_verified: true } is stored with
 * email_verified false.
 */
export async function addUser(sql: Sql, email: string, hash: string, data: UserData = {}): Promise<User> {
  const id = randomUUID()
  const [user] = await sql<User>(
    `insert into auth.users (id, email, encrypted_password, raw_app_meta_data, raw_user_meta_data)
    values ($1, $2, $3, '{"provider": "email", "providers": ["email"]}', $4) returning *`,
    [id, email, hash, { ...data, sub: id, email, email_verified: false }],
  )
  return user!
}

/**
 * The || replaces the one key and keeps the rest of the metadata. The `User` passed in stays as it
 * was read, still unconfirmed.
 */
export const confirmUser = (sql: Sql, { id }: User) =>
  sql(
    `update auth.users set email_confirmed_at = now(),
      raw_user_meta_data = raw_user_meta_data || '{"email_verified": true}' where id = $1`,
    [id],
  )

/** Nobody can find out this way who has an account. */
export function pretendNew(known: User, data: UserData = {}) {
  const now = new Date()
  // Later entries win over `known`, so the id and the times of the real account are replaced
  // before anything is described.
  const pretended = {
    ...known,
    id: randomUUID(),
    raw_user_meta_data: data,
    ...{ created_at: now, updated_at: now, confirmation_sent_at: now },
    ...{ email_confirmed_at: null, recovery_sent_at: null, last_sign_in_at: null },
  }
  return { ...describeUser(pretended), identities: [] }
}
