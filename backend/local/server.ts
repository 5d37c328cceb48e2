import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { createAccounts } from './accounts/accounts.ts'
import { type Caller, openDatabase } from './database.ts'
import { identify, type TokenFault } from './gateway.ts'
import { keepKeys } from './keys.ts'
import { createLeases } from './leases.ts'
import { createRest } from './rest/rest.ts'
import { backendFolder } from './schema.ts'
import { readSettings, type Settings } from './settings.ts'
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
export async function startServer({ folder, port = 0, settings: changes, whenAlone }: Options) {
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  const settings = { ...readSettings(join(backendFolder, 'supabase/config.toml')), ...changes }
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
  const services: Record<string, Service> = {
    auth: accounts.handle,
    rest: await createRest({ database, rowLimit: settings.rowLimit }),
  }

  const leases = createLeases({ secret: keys.secret, patience: 5000, whenAlone: () => whenAlone?.() })

  const handle = async (request: Request): Promise<Response> => {
    const { pathname, searchParams } = new URL(request.url)
    if (pathname === '/lease') return leases.answer(searchParams)
    const [, name = '', path = ''] = /^\/(\w+)\/v1\/(.*?)\/?$/.exec(pathname) ?? []
    if (name === 'auth' && path === 'verify') return await accounts.followLink(searchParams)
    const service = services[name]
    if (!service) return Response.json({ message: 'no Route matched with those values' }, { status: 404 })
    const caller = identify(keys, request.headers.get('apikey'), request.headers.get('authorization'))
    if (!caller) return refuseKey()
    if (typeof caller === 'string') return refuseToken(name, caller)
    return await service(request, decodeURIComponent(path), caller)
  }

  const web = await openWebServer({ port, mostBytes: settings.fileSizeLimit + 65_536, handle })
  url = `http://127.0.0.1:${web.port}`

  return {
    url,
    port: web.port,
    publicKey: keys.publicKey,
    serviceKey: keys.serviceKey,
    mailFolder,
    addAccount: accounts.add,
    close: async () => {
      await web.close()
      leases.close()
      await database.close()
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
  const [code, message] =
    fault === 'expired' ? ['PGRST303', 'JWT expired'] : ['PGRST301', 'No suitable key or wrong key type']
  return Response.json({ code, details: null, hint: null, message }, { status: 401 })
}
