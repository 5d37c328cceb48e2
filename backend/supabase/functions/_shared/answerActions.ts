import type { Needs } from './needs.ts'

export type Body = Readonly<Record<string, unknown>>

export interface Action {
  /** The account that asks. */
  readonly caller: string
  /** Where the request comes from, to limit how often codes are tried. */
  readonly address: string
  readonly body: Body
  readonly needs: Needs
}

export interface Refusal {
  readonly error: string
  readonly [detail: string]: unknown
}

/** A body that no app of ours sends. */
export class InvalidBody extends Error {}

const statusOf: Readonly<Record<string, number>> = {
  unauthenticated: 401,
  forbidden: 403,
  sharing_suspended: 403,
  not_connected: 403,
  rate_limited: 429,
  share_not_found: 404,
}

/** Answers a POST whose body names one of the actions. An answer with `error` is a refusal. */
export async function answerActions(
  request: Request,
  needs: Needs,
  actions: Readonly<Record<string, (action: Action) => Promise<object>>>,
): Promise<Response> {
  try {
    const caller = await needs.callerOf(request)
    if (!caller) return refuse({ error: 'unauthenticated' })
    const body = await readBody(request)
    const name = text(body, 'action')
    if (!Object.hasOwn(actions, name)) throw new InvalidBody(`There is no action "${name}".`)
    const answer = await actions[name]!({ caller, address: addressOf(request), body, needs })
    return 'error' in answer ? refuse(answer as Refusal) : Response.json(answer)
  } catch (error) {
    if (error instanceof InvalidBody) return refuse({ error: 'invalid_request', message: error.message })
    // Its text can quote what somebody sent: it belongs into no answer and no log.
    console.error('A request failed', (error as { code?: string }).code ?? (error as Error).name)
    return Response.json({ error: 'server_error', message: 'The server could not do this.' }, { status: 500 })
  }
}

const refuse = (refusal: Refusal) =>
  Response.json(
    { message: refusal.error.replaceAll('_', ' '), ...refusal },
    { status: statusOf[refusal.error] ?? 400 },
  )

const largestBody = 8_000_000

async function readBody(request: Request): Promise<Body> {
  const content = await request.text()
  if (content.length > largestBody) throw new InvalidBody('This is more than can be sent at once.')
  try {
    const body: unknown = JSON.parse(content)
    if (isObject(body)) return body
  } catch {}
  throw new InvalidBody('The body is no JSON object.')
}

const addressOf = ({ headers }: Request) =>
  headers.get('cf-connecting-ip') ?? headers.get('x-forwarded-for')?.split(',')[0]?.trim() ?? ''

export const isObject = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export function text(body: Body, key: string): string {
  const value = body[key]
  if (typeof value !== 'string' || !value) throw new InvalidBody(`"${key}" must be a text.`)
  return value
}

export function optional<Value>(read: (body: Body, key: string) => Value, body: Body, key: string) {
  return body[key] === undefined || body[key] === null ? undefined : read(body, key)
}

export function count(body: Body, key: string): number {
  const value = body[key]
  if (!Number.isSafeInteger(value) || (value as number) < 0)
    throw new InvalidBody(`"${key}" must be a whole number.`)
  return value as number
}

/** The server gives out codes of 0-9 and A-Z; people type dashes and small letters. */
export const code = (body: Body): string =>
  text(body, 'code')
    .toUpperCase()
    .replace(/[^0-9A-Z]/g, '')
