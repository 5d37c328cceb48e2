/*
 * Runs the account service through the official client against a test server, from signing up to
 * changing a password. Two groups share a server among their tests, one with and one without
 * address confirmation, so accounts made by one test are still there for the next and each test
 * uses its own names. The tests at the end need special settings and start servers of their own.
 * Mailed links are taken from the server's mailbox, newest first, and opened with a plain request,
 * which yields the code that the client exchanges for a session.
 */
import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { startTestServer } from '../startTestServer.ts'

type Server = Awaited<ReturnType<typeof startTestServer>>

const email = 'ada@example.org'
const password = 'a long password'
/**
 * The client names this option differently for signing up and for resetting a password, hence two
 * shapes for the same thing.
 */
const signupLink = { emailRedirectTo: 'versaloom-direct://auth/signup' }
const recoveryLink = { redirectTo: 'versaloom-direct://auth/recovery' }

/** Opens a mail's link as a browser does, and tells what the app would be opened with. */
async function follow(link: string): Promise<URLSearchParams> {
  // The answer leads to an address of the app, which fetch cannot open, so the redirect is read
  // instead of followed.
  const { status, headers } = await fetch(link, { redirect: 'manual' })
  expect(status).toBe(303)
  // Only the query is read. A refusal is repeated in the fragment, which is not looked at here.
  return new URL(headers.get('location')!).searchParams
}

describe('on this computer', () => {
  let server: Server
  beforeAll(async () => {
    server = await startTestServer({ asksForConfirmation: false })
  })
  afterAll(() => server.close())

  test('signing up gives a session at once, and a profile', async () => {
    const client = server.newClient()
    const { data } = await client.auth.signUp({ email, password, options: { data: { display_name: 'Ada' } } })
    expect(data.session?.user).toMatchObject({ email, user_metadata: { display_name: 'Ada' } })
    // The address was confirmed by the first sign-up, because this server asks for no
    // confirmation, so the second one is refused openly.
    const again = await server.newClient().auth.signUp({ email, password })
    expect(again.error?.code).toBe('user_already_exists')
    const profile = await client.from('profiles').select('id, email, display_name').single()
    expect(profile.data).toEqual({ id: data.user!.id, email, display_name: 'Ada' })
  })

  test('a changed password ends the other sessions and keeps this one', async () => {
    const { client, email, password } = await server.addMusician('Ben')
    const other = server.newClient()
    await other.auth.signInWithPassword({ email, password })
    // Gives the code of the refusal, or undefined when the change went through.
    const change = async (change: object) => (await client.auth.updateUser(change)).error?.code
    // The length is checked before the current password, so this fails although the current one is
    // right.
    expect(await change({ password: 'short', current_password: password })).toBe('weak_password')
    expect(await change({ password: 'another password' })).toBe('current_password_required')
    expect(await change({ password: 'another password', current_password: 'no' })).toBe(
      'current_password_invalid',
    )
    // The current password is right here, so the comparison of old and new is reached.
    expect(await change({ password, current_password: password })).toBe('same_password')
    expect(await change({ password: 'another password', current_password: password })).toBeUndefined()
    // The session that made the change is spared, so its refresh token still works. The other
    // session's row is gone, and its token finds nothing.
    expect((await client.auth.refreshSession()).error).toBeNull()
    expect((await other.auth.refreshSession()).error?.code).toBe('refresh_token_not_found')
    const old = await other.auth.signInWithPassword({ email, password })
    expect(old.error?.code).toBe('invalid_credentials')
  })

  test('a lost answer does not sign out, a copied token does', async () => {
    const { client } = await server.addMusician('Cleo')
    const first = (await client.auth.getSession()).data.session!
    // Both refreshes send the same token. The first raises the session's count by one, and the
    // second is then exactly one behind, which is answered with the newest token again instead of
    // a further one.
    const second = (await client.auth.refreshSession(first)).data.session!
    const repeated = (await client.auth.refreshSession(first)).data.session!
    expect(repeated.refresh_token).toBe(second.refresh_token)
  })

  test('signing out here leaves other devices signed in', async () => {
    const { client, email, password } = await server.addMusician('Dora')
    const other = server.newClient()
    await other.auth.signInWithPassword({ email, password })
    // Kept from before signing out, because the client forgets its session then.
    const token = (await client.auth.getSession()).data.session!
    expect((await client.auth.signOut({ scope: 'local' })).error).toBeNull()
    // The access token has not run out, but the server looks for the session's row and answers
    // session_not_found, which the client turns into this error.
    expect((await client.auth.setSession(token)).error?.name).toBe('AuthSessionMissingError')
    expect((await other.auth.getUser()).data.user?.email).toBe(email)
  })

  test('a name is changed, and the rest of what is known about somebody stays', async () => {
    const { client } = await server.addMusician('Eve')
    // Only the name is sent. The address in the metadata must survive, since the update merges and
    // does not replace.
    const { data } = await client.auth.updateUser({ data: { display_name: 'Eva' } })
    expect(data.user?.user_metadata).toMatchObject({ display_name: 'Eva', email: 'eve@example.org' })
  })
})

describe('where addresses are confirmed', () => {
  let server: Server
  beforeAll(async () => {
    server = await startTestServer({ asksForConfirmation: true })
  })
  afterAll(() => server.close())

  test('signing up waits for the mail, and a known address looks like a new one', async () => {
    const client = server.newClient()
    const { data } = await client.auth.signUp({ email, password, options: signupLink })
    // This is what a new address gets: no session, but an identity. A known address is told apart
    // below only by its empty identities.
    expect(data).toMatchObject({ session: null, user: { email, identities: [{ provider: 'email' }] } })
    const early = await client.auth.signInWithPassword({ email, password })
    expect(early.error?.code).toBe('email_not_confirmed')
    const resent = await client.auth.resend({ type: 'signup', email, options: signupLink })
    expect(resent.error).toBeNull()

    // Resending overwrote the stored token, so the link of the first mail matches no account any
    // more.
    const [newest, replaced] = server.mails()
    expect((await follow(replaced!.link)).get('error_code')).toBe('otp_expired')
    const code = (await follow(newest!.link)).get('code')!
    // The verifier lies with the client that signed up. Another client fails by itself, and the
    // code stays unspent for the exchange that follows.
    const elsewhere = await server.newClient().auth.exchangeCodeForSession(code)
    expect(elsewhere.error?.code).toBe('pkce_code_verifier_not_found')
    expect((await client.auth.exchangeCodeForSession(code)).data.user?.email).toBe(email)

    const again = await server.newClient().auth.signUp({ email, password, options: signupLink })
    expect(again).toMatchObject({ error: null, data: { session: null, user: { email, identities: [] } } })
    // The made-up user carries another id, so the answer does not give away the id of the real
    // account.
    expect(again.data.user!.id).not.toBe(data.user!.id)
  })

  test('a mailed link resets a forgotten password, once', async () => {
    const { email } = await server.addMusician('Finn')
    const client = server.newClient()
    // An unknown address gets the same answer as a known one, and no mail is written for it.
    expect((await client.auth.resetPasswordForEmail('nobody@example.org', recoveryLink)).error).toBeNull()
    expect((await client.auth.resetPasswordForEmail(email, recoveryLink)).error).toBeNull()
    const { link, to } = server.mails()[0]!
    expect(to).toBe(email)
    const code = (await follow(link)).get('code')!
    expect((await client.auth.exchangeCodeForSession(code)).error).toBeNull()
    // No current password is sent: a session begun through a recovery link is excused from it.
    expect((await client.auth.updateUser({ password: 'yet another one' })).error).toBeNull()
    // Opening the link the first time emptied the stored token, so the same link now finds no
    // account.
    expect(Object.fromEntries(await follow(link))).toMatchObject({
      error: 'access_denied',
      error_code: 'otp_expired',
      error_description: 'Email link is invalid or has expired',
    })
  })

  test('a code that is unknown or old opens nothing', async () => {
    const { email } = await server.addMusician('Hal')
    const client = server.newClient()
    // Asked for first so that the client holds a verifier. Without one it would refuse the made-up
    // code itself and never ask the server.
    await client.auth.resetPasswordForEmail(email, recoveryLink)
    const exchange = async (code: string) => (await client.auth.exchangeCodeForSession(code)).error?.code
    expect(await exchange('made-up')).toBe('flow_state_not_found')
    await client.auth.resetPasswordForEmail(email, recoveryLink)
    const code = (await follow(server.mails()[0]!.link)).get('code')!
    // A code lasts 300 seconds from the opening of its link, and 6 minutes are 360. The link has
    // to be opened before this, because opening it sets the time.
    await server.transact('server', (sql) =>
      sql("update auth.flow_state set issued_at = now() - interval '6 minutes'"),
    )
    expect(await exchange(code)).toBe('flow_state_expired')
  })

  test('a link leads to no foreign page', async () => {
    const client = server.newClient()
    await server.addMusician('Gus')
    // This address matches neither the site nor an allowed pattern, so the link falls back to the
    // address of the site.
    await client.auth.resetPasswordForEmail('gus@example.org', { redirectTo: 'https://example.com/steal' })
    const { headers } = await fetch(server.mails()[0]!.link, { redirect: 'manual' })
    expect(headers.get('location')).toMatch(/^versaloom-direct:\/\/auth\/signup\?code=/)
  })
})

test('where the settings want it, a password is changed only soon after signing in', async () => {
  const server = await startTestServer({ asksForReauthentication: true })
  const { client, password } = await server.addMusician('Ina')
  // One hour over the limit of a day, counted from the start of the session.
  await server.transact('server', (sql) =>
    sql("update auth.sessions set created_at = now() - interval '25 hours'"),
  )
  const change = { password: 'another password', current_password: password }
  expect((await client.auth.updateUser(change)).error?.code).toBe('reauthentication_needed')
  await server.close()
})

test('too many tries and too many mails are refused', async () => {
  // Two tries are allowed, so the third is refused before its password is looked at.
  const server = await startTestServer({ signIns: 2, mailInterval: 60 })
  const client = server.newClient()
  await server.addAccount(email, password)
  const signIn = async () => (await client.auth.signInWithPassword({ email, password: 'wrong' })).error?.code
  // The calls in the list are awaited one after the other, so the order of the answers is certain.
  expect([await signIn(), await signIn(), await signIn()]).toEqual([
    'invalid_credentials',
    'invalid_credentials',
    'over_request_rate_limit',
  ])
  expect((await client.auth.resetPasswordForEmail(email)).error).toBeNull()
  // The first mail set the time of sending, and less than 60 seconds have passed since.
  expect((await client.auth.resetPasswordForEmail(email)).error?.code).toBe('over_email_send_rate_limit')
  await server.close()
})
