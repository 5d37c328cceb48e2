import type { Sql } from '../database.ts'
import type { Catalog } from './catalog.ts'
import { RestFault } from './restFault.ts'

export interface Call {
  readonly request: Request
  readonly parameters: URLSearchParams
  readonly prefers: ReadonlySet<string>
  readonly sql: Sql
  readonly catalog: Catalog
}

export interface Rows {
  /** JSON, as PostgreSQL writes it. */
  readonly body: string
  readonly count: number
  /** Of all rows that fit, when the caller asks for it. */
  readonly total?: number | null
}

export const wantsOne = (request: Request) =>
  (request.headers.get('accept') ?? '').includes('application/vnd.pgrst.object+json')

/** Thrown inside the transaction: a write that touched several rows is taken back. */
export function firstOf({ body, count }: Rows): string {
  if (count === 1) return body.slice(1, -1)
  throw new RestFault(406, 'PGRST116', 'Cannot coerce the result to a single JSON object', {
    details: `The result contains ${count} rows`,
  })
}

export const json = (body: string | null, status = 200, headers: Record<string, string> = {}) =>
  new Response(body, { status, headers: { 'content-type': 'application/json; charset=utf-8', ...headers } })
