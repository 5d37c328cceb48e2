import type { Caller, Database, Sql } from '../database.ts'
import { type Catalog, type Relation, readCatalog } from './catalog.ts'
import { quote, readColumns, readCount, readFilters, readOrder, splitNames, Values } from './readQuery.ts'
import { faultOfPostgres, RestFault } from './restFault.ts'

interface Needs {
  readonly database: Database
  readonly rowLimit: number
}

interface Call {
  readonly request: Request
  readonly parameters: URLSearchParams
  readonly prefers: ReadonlySet<string>
  readonly sql: Sql
  readonly catalog: Catalog
}

interface Rows {
  /** JSON, as PostgreSQL writes it. */
  readonly body: string
  readonly count: number
  /** Of all rows that fit, when the caller asks for it. */
  readonly total?: number | null
}

/** Tables and procedures of "public", in the part of PostgREST's language that the app speaks. */
export async function createRest({ database, rowLimit }: Needs) {
  const catalog = await database.transact('server', readCatalog)

  return async (request: Request, path: string, caller: Caller): Promise<Response> => {
    const parameters = new URL(request.url).searchParams
    const prefers = new Set((request.headers.get('prefer') ?? '').split(',').map((wish) => wish.trim()))
    try {
      return await database.transact(caller, async (sql) => {
        const call = { request, parameters, prefers, sql, catalog }
        const procedure = /^rpc\/(.+)$/.exec(path)?.[1]
        if (procedure) return await callProcedure(call, procedure)
        const relation = catalog.findRelation(path)
        if (request.method === 'GET' || request.method === 'HEAD') return await readRows(call, relation)
        return await writeRows(call, relation)
      })
    } catch (error) {
      const fault = error instanceof RestFault ? error : faultOfPostgres(error, caller.role !== 'anon')
      if (!fault) throw error
      return Response.json(fault.body, { status: fault.status })
    }
  }

  async function readRows(call: Call, { name }: Relation): Promise<Response> {
    return answerRead(call, await select(call, `public.${quote(name)}`, new Values()))
  }

  async function callProcedure(call: Call, name: string): Promise<Response> {
    const given = JSON.parse((await call.request.text()) || '{}') as Record<string, unknown>
    const { parameters, returns, returnsSet } = call.catalog.findRoutine(name, Object.keys(given))
    const values = new Values()
    const sent = parameters.filter((parameter) => parameter.name in given)
    const passed = sent.map((parameter) => `${quote(parameter.name)} := sent.${quote(parameter.name)}`)
    const columns = sent.map((parameter) => `${quote(parameter.name)} ${parameter.type}`)
    const arguments_ = sent.length
      ? `json_to_record(${values.add(given)}::json) as sent(${columns}), lateral `
      : ''
    const result = `public.${quote(name)}(${passed})`
    if (returns === 'row') {
      // Named once, so that a count does not call it again.
      const rows = await select(
        call,
        quote(name),
        values,
        `select result.* from ${arguments_}${result} as result`,
      )
      return returnsSet ? answerRead(call, rows) : json(firstOf(rows))
    }
    const query = `select coalesce(json_agg(result.value), '[]')::text as body, count(*)::int as count
      from ${arguments_}${result} as result(value)`
    // Nothing can be selected from what returns nothing, except by calling it.
    const [rows] = await call.sql<Rows>(query, values.list)
    if (returns === 'nothing') return new Response(null, { status: 204 })
    return json(returnsSet ? rows!.body : firstOf(rows!))
  }

  async function select(call: Call, source: string, values: Values, definition?: string): Promise<Rows> {
    const { parameters, prefers, sql } = call
    const filters = readFilters(source, parameters, values)
    const limit = Math.min(readCount(parameters, 'limit') ?? rowLimit, rowLimit)
    const page = `limit ${limit} offset ${readCount(parameters, 'offset') ?? 0}`
    const [rows] = await sql<Rows>(
      `${definition ? `with ${source} as materialized (${definition})` : ''}
      select coalesce(json_agg(page), '[]')::text as body, count(*)::int as count,
        ${prefers.has('count=exact') ? `(select count(*)::int from ${source} ${filters})` : 'null::int'} as total
      from (
        select ${readColumns(source, parameters)} from ${source} ${filters} ${readOrder(source, parameters)} ${page}
      ) page`,
      values.list,
    )
    return rows!
  }
}

function answerRead({ request, parameters }: Call, rows: Rows): Response {
  const { body, count, total } = rows
  if (wantsOne(request)) return json(firstOf(rows))
  const offset = readCount(parameters, 'offset') ?? 0
  if (typeof total === 'number' && offset > total)
    throw new RestFault(416, 'PGRST103', 'Requested range not satisfiable', {
      details: `An offset of ${offset} was requested, but there are only ${total} rows.`,
    })
  const range = count ? `${offset}-${offset + count - 1}` : '*'
  const isPart = typeof total === 'number' && count < total
  return json(request.method === 'HEAD' ? null : body, isPart ? 206 : 200, {
    'content-range': `${range}/${total ?? '*'}`,
  })
}

async function writeRows(call: Call, relation: Relation): Promise<Response> {
  const { request, parameters, prefers, sql } = call
  const table = `public.${quote(relation.name)}`
  const values = new Values()
  const statement = await writeStatement(call, relation, table, values)
  const isCreated = request.method === 'POST'
  if (!statement)
    return prefers.has('return=representation') ? json('[]') : new Response(null, { status: 204 })
  if (!prefers.has('return=representation')) {
    await sql(statement, values.list)
    return new Response(null, { status: isCreated ? 201 : 204 })
  }
  const [rows] = await sql<Rows>(
    `with changed as (${statement} returning ${readColumns(table, parameters)})
    select coalesce(json_agg(changed), '[]')::text as body, count(*)::int as count from changed`,
    values.list,
  )
  const range = isCreated || !rows!.count ? '*/*' : `0-${rows!.count - 1}/*`
  return json(wantsOne(request) ? firstOf(rows!) : rows!.body, isCreated ? 201 : 200, {
    'content-range': range,
  })
}

/** Returns nothing where there is nothing to write. */
async function writeStatement(
  { request, parameters, prefers }: Call,
  relation: Relation,
  table: string,
  values: Values,
): Promise<string | undefined> {
  if (request.method === 'DELETE')
    return `delete from ${table} ${requireFilters('DELETE', table, parameters, values)}`
  const sent = await readBody(request)
  const columns = columnsOf(relation, parameters, sent)
  const names = columns.map(quote)
  if (request.method === 'PATCH') {
    if (!columns.length) return undefined
    const changes = names.map((name) => `${name} = sent.${name}`)
    return `update ${table} set ${changes} from json_populate_record(null::${table}, ${values.add(sent)}::json) sent
      ${requireFilters('UPDATE', table, parameters, values)}`
  }
  if (request.method !== 'POST')
    throw new RestFault(405, 'PGRST117', `Unsupported HTTP method: ${request.method}`)
  const rows = Array.isArray(sent) ? sent : [sent]
  if (!rows.length) return undefined
  if (!columns.length) return `insert into ${table} default values`
  return `insert into ${table} (${names})
    select ${names} from json_populate_recordset(null::${table}, ${values.add(rows)}::json)
    ${onConflict(relation, parameters, prefers, names)}`
}

function onConflict(
  { primaryKey }: Relation,
  parameters: URLSearchParams,
  prefers: ReadonlySet<string>,
  names: readonly string[],
): string {
  const isMerge = prefers.has('resolution=merge-duplicates')
  if (!isMerge && !prefers.has('resolution=ignore-duplicates')) return ''
  const stated = splitNames(parameters.get('on_conflict') ?? '')
  const key = (stated.length ? stated : primaryKey).map(quote)
  if (!key.length) return ''
  const changes = names.map((name) => `${name} = excluded.${name}`)
  return `on conflict (${key}) do ${isMerge ? `update set ${changes}` : 'nothing'}`
}

/** The hosted server lets nobody change or delete a whole table by leaving the filter out. */
function requireFilters(verb: string, table: string, parameters: URLSearchParams, values: Values): string {
  const filters = readFilters(table, parameters, values)
  if (!filters) throw new RestFault(400, '21000', `${verb} requires a WHERE clause`)
  return filters
}

async function readBody(request: Request): Promise<object> {
  try {
    const sent: unknown = JSON.parse(await request.text())
    if (sent && typeof sent === 'object') return sent
  } catch {}
  throw new RestFault(400, 'PGRST102', 'Empty or invalid json')
}

function columnsOf(relation: Relation, parameters: URLSearchParams, sent: object): string[] {
  const stated = splitNames(parameters.get('columns') ?? '')
  const names = stated.length ? stated : Object.keys(Array.isArray(sent) ? (sent[0] ?? {}) : sent)
  for (const name of names)
    if (!relation.columns.includes(name))
      throw new RestFault(
        400,
        'PGRST204',
        `Could not find the '${name}' column of '${relation.name}' in the schema cache`,
      )
  return names
}

const wantsOne = (request: Request) =>
  (request.headers.get('accept') ?? '').includes('application/vnd.pgrst.object+json')

/** Thrown inside the transaction: a write that touched several rows is taken back. */
function firstOf({ body, count }: Rows): string {
  if (count === 1) return body.slice(1, -1)
  throw new RestFault(406, 'PGRST116', 'Cannot coerce the result to a single JSON object', {
    details: `The result contains ${count} rows`,
  })
}

const json = (body: string | null, status = 200, headers: Record<string, string> = {}) =>
  new Response(body, { status, headers: { 'content-type': 'application/json; charset=utf-8', ...headers } })
