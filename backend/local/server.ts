import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { createAccounts } from './accounts/accounts.ts'
import { type Caller, openDatabase } from './database.ts'
import { createFunctions } from './functions.ts'
import { identify, type TokenFault } from './gateway.ts'
import { keepKeys, sign } from './keys.ts'
import { createLeases } from './leases.ts'
import { createChanges } from './realtime/changes.ts'
import { openRealtime } from './realtime/realtime.ts'
import { createRest } from './rest/rest.ts'
import { backendFolder, nameSchema, readSchema } from './schema.ts'
import { readSettings, type Settings } from './settings.ts'
import { createStorage } from './storage/storage.ts'
import { openWebServer } from './webServer.ts'

interface Options {
  /** Holds all that lasts. Whoever starts a server in it must hold its lock. */
  readonly folder: string
  readonly port?: number
  /** What differs from `config.toml`. */
  readonly settings?: Partial<Settings>
  /** When nobody has needed the server for a few seconds. */
  readonly whenAlone?: () => void
}

type Service = (request: Request, path: string, caller: Caller) => Promise<Response>

/** A server that does for one computer what the hosted one does for all, as far as the app calls it. */
export async function startServer({ folder, port = 0, settings: stated, whenAlone }: Options) {
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  const settings = { ...readSettings(join(backendFolder, 'supabase/config.toml')), ...stated }
  const keys = keepKeys(join(folder, 'keys.json'))
  const database = await openDatabase(folder)
  const mailFolder = join(folder, 'mails')
  let url = ''

  const accounts = createAccounts({
    database,
    settings,
    secret: keys.secret,
    mailFolder,
    issuer: () => `${url}/auth/v1`,
  })
  const storage = await createStorage({
    database,
    folder: join(folder, 'files'),
    // Of its own: the address of a file must not pass for the token of an account.
    secret: sign('addresses of files', keys.secret),
    fileSizeLimit: settings.fileSizeLimit,
  })
  const services = new Map<string, Service>([
    ['auth', accounts.handle],
    ['rest', await createRest({ database, rowLimit: settings.rowLimit })],
    ['storage', storage.handle],
  ])

  const changes = await createChanges(database)
  const schema = nameSchema(readSchema())
  const leases = createLeases({
    secret: keys.secret,
    patience: 5000,
    whenAlone: () => whenAlone?.(),
    isOutdated: () => nameSchema(readSchema()) !== schema,
  })

  const handle = async (request: Request): Promise<Response> => {
    const { pathname, searchParams } = new URL(request.url)
    if (pathname === '/lease') return leases.answer(searchParams)
    const [, name = '', path = ''] = /^\/(\w+)\/v1\/(.*?)\/?$/.exec(pathname) ?? []
    const file = decodeURIComponent(path)
    // Links and signed addresses carry their own proof.
    if (name === 'auth' && path === 'verify') return await accounts.followLink(searchParams)
    const signed = name === 'storage' && storage.handleSigned(request, file, searchParams.get('token'))
    if (signed) return await signed
    const caller = identify(keys, request.headers.get('apikey'), request.headers.get('authorization'))
    if (!caller) return refuseKey()
    // Each function asks for the caller itself.
    if (name === 'functions') return await functions.handle(request, path)
    const service = services.get(name)
    if (!service) return Response.json({ message: 'no Route matched with those values' }, { status: 404 })
    if (typeof caller === 'string') return refuseToken(name, caller)
    return await service(request, file, caller)
  }

  const web = await openWebServer({ port, mostBytes: settings.fileSizeLimit + 65_536, handle })
  url = `http://127.0.0.1:${web.port}`
  const realtime = openRealtime({ server: web.server, database, changes, keys })
  const functions = createFunctions({ url, serviceKey: keys.serviceKey })
  const chores = [
    repeat(functions.keepHouse, hour),
    repeat(database.vacuum, hour),
    repeat(database.checkpoint, hour / 12),
  ]

  return {
    url,
    port: web.port,
    publicKey: keys.publicKey,
    serviceKey: keys.serviceKey,
    mailFolder,
    addAccount: accounts.add,
    keepHouse: functions.keepHouse,
    /** For tests that need another time or state than clients can bring about. */
    transact: database.transact,
    close: async () => {
      for (const chore of chores) await chore.end()
      realtime.close()
      await changes.close()
      await web.close()
      leases.close()
      await database.close()
    },
  }
}

const hour = 3_600_000

/** Soon after the start too: many servers run for less than an hour. */
function repeat(work: () => Promise<unknown>, interval: number) {
  let running: Promise<unknown> = Promise.resolve()
  const run = () => {
    running = work().catch((error) => console.error(String(error)))
  }
  const first = setTimeout(run, 10_000)
  const next = setInterval(run, interval)
  return {
    end: async (): Promise<void> => {
      clearTimeout(first)
      clearInterval(next)
      await running
    },
  }
}

const refuseKey = () =>
  Response.json(
    { message: 'Invalid API key', hint: 'Double check your Supabase `anon` or `service_role` API key.' },
    { status: 401 },
  )

/** Each service has its own words for the same fault. */
function refuseToken(service: string, fault: TokenFault): Response {
  if (service === 'auth') {
    const message = `invalid JWT: unable to parse or verify signature, token is ${fault}`
    return Response.json(
      { code: 'bad_jwt', message },
      { status: 403, headers: { 'x-supabase-api-version': '2024-01-01' } },
    )
  }
  if (service === 'storage')
    return Response.json(
      { statusCode: '403', error: 'Unauthorized', message: `The token is ${fault}` },
      { status: 400 },
    )
  const [code, message] =
    fault === 'expired' ? ['PGRST303', 'JWT expired'] : ['PGRST301', 'No suitable key or wrong key type']
  return Response.json({ code, details: null, hint: null, message }, { status: 401 })
}
