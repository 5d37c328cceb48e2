/*
 * Answers the account requests of the client: signing up and in, refreshing, changing a user,
 * signing out and opening mailed links. A request is looked up by method and path, its body and
 * query are handed to a route, and the route does its database work in transactions, using the
 * helpers for links, sessions, users and passwords. Refusals travel as thrown faults and become
 * JSON answers, or, for a link opened in a browser, parameters of the address that leads back to
 * the app. The counts for the limits live as long as the created object.
 */
import type { Caller, Database, Sql } from '../database.ts'
import { createLimit } from '../limits.ts'
import type { Settings } from '../settings.ts'
import { AccountFault, answerFault } from './accountFault.ts'
import { changePassword } from './changePassword.ts'
import { type Challenge, createLinks } from './links.ts'
import { checkPassword, hashPassword, matchesPassword } from './passwords.ts'
import { allowedRedirect } from './redirects.ts'
import { createSessions, isBanned } from './sessions.ts'
import { addUser, confirmUser, describeUser, findUser, pretendNew, type UserData } from './users.ts'

interface Needs {
  readonly database: Database
  readonly settings: Settings
  /**
   * Signs access and refresh tokens. With another secret, refresh tokens already given out no
   * longer pass their check.
   */
  readonly secret: string
  readonly mailFolder: string
  /** Where this service is, as links and tokens name it. */
  readonly issuer: () => string
}

/**
 * One shape for the bodies of all routes, which is why every field is optional. The routes fill in
 * or refuse what is missing.
 */
interface Sent extends Challenge {
  readonly email?: string
  readonly password?: string
  readonly current_password?: string
  readonly data?: UserData
  readonly refresh_token?: string
  readonly auth_code?: string
  readonly code_verifier?: string
  readonly type?: string
}

interface Call {
  readonly sent: Sent
  readonly query: URLSearchParams
  readonly caller: Caller
}

/**
 * An object is sent as JSON, undefined as an empty answer with status 204.
 */
type Answer = object | undefined

/** Accounts and their sessions, as the official client asks for them. */
export function createAccounts({ database, settings, secret, mailFolder, issuer }: Needs) {
  const links = createLinks({ settings, mailFolder, issuer })
  const sessions = createSessions({ ...settings, secret, issuer })
  // Signing up and signing in with a password share one count, refreshing and exchanging a code
  // share another, and opening links has its own.
  const limits = {
    signIn: createLimit(settings.signIns, 300),
    refresh: createLimit(settings.refreshes, 300),
    verify: createLimit(settings.verifications, 300),
  }

  const limit = (kind: keyof typeof limits) => {
    // The key is the same for everybody, so all callers draw on one count.
    if (!limits[kind]('this computer'))
      throw new AccountFault(429, 'over_request_rate_limit', 'Request rate limit reached')
  }

  // Each call is a transaction of its own, and a fault thrown inside undoes what was written. A
  // refusal whose changes must last has to be returned from the work and thrown afterwards.
  const asServer = <Result>(work: (sql: Sql) => Promise<Result>) => database.transact('server', work)

  // The keys are the method, a space and the path without a leading slash, just as the lookup
  // below joins them.
  const routes: Record<string, (call: Call) => Promise<Answer>> = {
    'POST signup': async ({ sent, query }) => {
      limit('signIn')
      const email = readAddress(sent.email)
      const password = sent.password ?? ''
      if (!password) throw new AccountFault(400, 'validation_failed', 'Signup requires a valid password')
      checkPassword(password, settings.minimumPasswordLength)
      // Hashing is slow on purpose, so it happens before the transaction is opened.
      const hash = await hashPassword(password)
      return await asServer(async (sql) => {
        const known = await findUser(sql, 'email', email)
        if (known?.email_confirmed_at) {
          // With confirmation, the answer must not reveal that the address is taken, so an
          // invented user is described and no mail is sent.
          if (settings.asksForConfirmation) return pretendNew(known, sent.data)
          throw new AccountFault(422, 'user_already_exists', 'User already registered')
        }
        const user = known ?? (await addUser(sql, email, hash, sent.data))
        // If the mail is refused by a limit, the fault also undoes the user that was just added.
        if (settings.asksForConfirmation) {
          await links.send(sql, 'signup', user, sent, allowedRedirect(query.get('redirect_to'), settings))
          // Read again, because sending has changed the row.
          return describeUser((await findUser(sql, 'id', user.id))!)
        }
        await confirmUser(sql, user)
        return await sessions.begin(sql, user.id, 'password')
      })
    },

    'POST resend': ({ sent, query }) =>
      asServer(async (sql) => {
        const user = await findUser(sql, 'email', readAddress(sent.email))
        // An unknown or already confirmed address, or another type, ends in the same empty object
        // as a mail that was sent.
        if (sent.type === 'signup' && user && !user.email_confirmed_at)
          await links.send(sql, 'signup', user, sent, allowedRedirect(query.get('redirect_to'), settings))
        return {}
      }),

    'POST recover': ({ sent, query }) =>
      asServer(async (sql) => {
        const user = await findUser(sql, 'email', readAddress(sent.email))
        // An account that is not yet confirmed gets this mail too. Opening its link confirms the
        // address.
        if (user)
          await links.send(sql, 'recovery', user, sent, allowedRedirect(query.get('redirect_to'), settings))
        return {}
      }),

    'POST token': async ({ sent, query }) => {
      // The kind of grant comes in the query, everything else in the body.
      switch (query.get('grant_type')) {
        case 'password':
          limit('signIn')
          return await signIn(sent)
        case 'refresh_token': {
          limit('refresh')
          const answer = await asServer((sql) => sessions.refresh(sql, sent.refresh_token ?? ''))
          // Thrown here, because what the refusal ended must stay ended.
          if (answer instanceof AccountFault) throw answer
          return answer
        }
        case 'pkce':
          limit('refresh')
          return await asServer(async (sql) => {
            // Spending the code and beginning the session share a transaction, so a failure leaves
            // the code usable. The method of the flow becomes that of the session, which later
            // decides whether the current password is asked for.
            const flow = await links.redeem(sql, sent.auth_code ?? '', sent.code_verifier ?? '')
            return await sessions.begin(sql, flow.user_id, flow.method)
          })
        default:
          throw new AccountFault(400, 'invalid_credentials', 'unsupported_grant_type')
      }
    },

    'GET user': ({ caller }) =>
      asServer(async (sql) => describeUser((await sessions.require(sql, caller)).user)),

    'PUT user': async ({ sent, caller }) => {
      // An empty string counts as sent and has to pass the length check like any other password.
      if (sent.password !== undefined)
        await changePassword({ database, settings, sessions }, caller, sent.password, sent.current_password)
      return await asServer(async (sql) => {
        const { user } = await sessions.require(sql, caller)
        // The unchanged address may be sent along without harm.
        if (sent.email !== undefined && sent.email !== user.email)
          throw new AccountFault(422, 'validation_failed', 'The address of an account cannot be changed')
        // The sent keys win over the stored ones, and a null removes its key: {name: 'Ada', town:
        // 'Ely'} with {name: 'Eva', town: null} becomes {name: 'Eva'}.
        await sql(
          `update auth.users set raw_user_meta_data = jsonb_strip_nulls(raw_user_meta_data || $1), updated_at = now()
          where id = $2`,
          [sent.data ?? {}, user.id],
        )
        return describeUser((await findUser(sql, 'id', user.id))!)
      })
    },

    'POST logout': ({ query, caller }) =>
      asServer(async (sql) => {
        const { session } = await sessions.require(sql, caller)
        // Without a scope, all sessions of the account end.
        await sessions.end(sql, session, query.get('scope') ?? 'global')
        return undefined
      }),
  }

  // The lookup and the new session are separate transactions, so that none stays open during the
  // slow hashing between them.
  const signIn = async ({ email, password = '' }: Sent): Promise<Answer> => {
    const user = await asServer((sql) => findUser(sql, 'email', readAddress(email)))
    // Also done for an unknown address, with null as the hash, so that the time taken does not
    // tell the two apart.
    const matches = await matchesPassword(password, user?.encrypted_password ?? null)
    if (!user || !matches) throw new AccountFault(400, 'invalid_credentials', 'Invalid login credentials')
    // A ban or a missing confirmation is told only to somebody who knows the password, so these
    // checks come after it.
    if (isBanned(user)) throw new AccountFault(400, 'user_banned', 'User is banned')
    if (!user.email_confirmed_at) throw new AccountFault(400, 'email_not_confirmed', 'Email not confirmed')
    return await asServer((sql) => sessions.begin(sql, user.id, 'password'))
  }

  /** Opened in a browser: whatever happens, it leads back to the app. */
  const followLink = async (query: URLSearchParams): Promise<Response> => {
    // Worked out before anything can be refused, since a refusal needs somewhere to lead as well.
    const target = new URL(allowedRedirect(query.get('redirect_to'), settings))
    const token = query.get('token') ?? ''
    const kind = query.get('type') ?? ''
    try {
      limit('verify')
      // Opening and issuing share a transaction: if no flow is found for the code, the link is not
      // used up either.
      const code = await asServer(async (sql) =>
        links.issueCode(sql, await links.open(sql, kind, token), kind),
      )
      target.searchParams.set('code', code)
    } catch (error) {
      // Other errors are no answer for the app and go on to whoever called.
      if (!(error instanceof AccountFault)) throw error
      const details = new URLSearchParams({
        error: error.status === 403 ? 'access_denied' : 'invalid_request',
        error_code: error.code,
        error_description: error.message,
      })
      for (const [name, value] of details) target.searchParams.set(name, value)
      target.hash = `${details}&sb=`
    }
    return new Response(null, { status: 303, headers: { location: target.href } })
  }

  return {
    handle: async (request: Request, path: string, caller: Caller): Promise<Response> => {
      try {
        const query = new URL(request.url).searchParams
        const route = routes[`${request.method} ${path}`]
        if (!route) return new Response('404 page not found', { status: 404 })
        // GET requests and some others have no body, and parsing an empty text would throw.
        const text = await request.text()
        const answer = await route({ sent: text ? JSON.parse(text) : {}, query, caller })
        return answer ? Response.json(answer) : new Response(null, { status: 204 })
      } catch (error) {
        if (error instanceof AccountFault) return answerFault(error)
        throw error
      }
    },

    followLink,

    /** For tests and tools: an account that needs no mail and counts towards no limit. */
    add: async (email: string, password: string, data?: UserData): Promise<string> => {
      const hash = await hashPassword(password)
      return await asServer(async (sql) => {
        const user = await addUser(sql, email, hash, data)
        await confirmUser(sql, user)
        return user.id
      })
    },
  }
}

function readAddress(email = ''): string {
  const address = email.trim().toLowerCase()
  if (!/^[^\s@]+@[^\s@]+$/.test(address))
    throw new AccountFault(400, 'validation_failed', 'Unable to validate email address: invalid format')
  return address
}
