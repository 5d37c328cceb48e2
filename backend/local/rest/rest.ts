/*
 * Answers requests for tables and procedures by building one SQL statement for each and letting
 * PostgreSQL produce the JSON. The catalog is read once at the start; after that every request
 * runs in a transaction under its caller. A path under "rpc/" calls a procedure, GET and HEAD read
 * a table, and other methods go to writeRows. Reads of tables and of procedures that return rows
 * share select and answerRead, so filters, order and pages work alike for both. Faults thrown on
 * the way become JSON answers in one place.
 */
import type { Caller, Database } from '../database.ts'
import { type Call, firstOf, json, type Rows, wantsOne } from './answer.ts'
import { type Relation, readCatalog } from './catalog.ts'
import { quote, readColumns, readCount, readFilters, readOrder, Values } from './readQuery.ts'
import { faultOfPostgres, RestFault } from './restFault.ts'
import { writeRows } from './writeRows.ts'

interface Needs {
  readonly database: Database
  readonly rowLimit: number
}

/** Tables and procedures of "public", in the part of PostgREST's language that the app speaks. */
export async function createRest({ database, rowLimit }: Needs) {
  const catalog = await database.transact('server', readCatalog)

  return async (request: Request, path: string, caller: Caller): Promise<Response> => {
    const parameters = new URL(request.url).searchParams
    // "count=exact, return=representation" becomes two wishes, which are later looked up by their
    // exact text.
    const prefers = new Set((request.headers.get('prefer') ?? '').split(',').map((wish) => wish.trim()))
    try {
      // The catch stands outside the transaction: a refusal leaves it as a thrown error, not as a
      // finished answer.
      return await database.transact(caller, async (sql) => {
        const call = { request, parameters, prefers, sql, catalog }
        const procedure = /^rpc\/(.+)$/.exec(path)?.[1]
        if (procedure) return await callProcedure(call, procedure)
        const relation = catalog.findRelation(path)
        if (request.method === 'GET' || request.method === 'HEAD') return await readRows(call, relation)
        return await writeRows(call, relation)
      })
    } catch (error) {
      // PostgreSQL's own errors are translated here; whoever is not signed in gets 401 instead of
      // 403 for a missing privilege.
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
    // Parameters that were not given are left out of the call, so that their defaults in SQL
    // apply.
    const sent = parameters.filter((parameter) => parameter.name in given)
    // For a single integer argument "given" the pieces become: json_to_record($1::json) as
    // sent("given" integer), lateral public."name"("given" := sent."given"). All arguments travel
    // as one JSON value, and PostgreSQL converts them to the declared types.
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
    // Naming the column "value" lets json_agg collect bare values: [3], not [{"value":3}].
    const query = `select coalesce(json_agg(result.value), '[]')::text as body, count(*)::int as count
      from ${arguments_}${result} as result(value)`
    // Nothing can be selected from what returns nothing, except by calling it.
    const [rows] = await call.sql<Rows>(query, values.list)
    // Checked after the query, since the procedure must run even if it returns nothing.
    if (returns === 'nothing') return new Response(null, { status: 204 })
    return json(returnsSet ? rows!.body : firstOf(rows!))
  }

  async function select(call: Call, source: string, values: Values, definition?: string): Promise<Rows> {
    const { parameters, prefers, sql } = call
    // Built once though the text may use it twice, for the page and for the total: a placeholder
    // can be repeated, while a second call would add its values again. If a definition has already
    // taken $1, the filters go on with $2.
    const filters = readFilters(source, parameters, values)
    // The setting is both the usual limit and the upper bound: with 10 set, 100 gives 10 and 3
    // gives 3.
    const limit = Math.min(readCount(parameters, 'limit') ?? rowLimit, rowLimit)
    const page = `limit ${limit} offset ${readCount(parameters, 'offset') ?? 0}`
    // "count" is the size of the page, "total" that of everything the filters match, and null
    // unless asked for. An aggregate without grouping gives one row even when nothing matches, so
    // rows is present.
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
  // Needs the total, so without an exact count an offset too large gives an empty page. With a
  // total of 4, offset 4 is still an empty page and offset 5 is refused.
  if (typeof total === 'number' && offset > total)
    throw new RestFault(416, 'PGRST103', 'Requested range not satisfiable', {
      details: `An offset of ${offset} was requested, but there are only ${total} rows.`,
    })
  // Both ends are included: offset 1 with two rows is "1-2", and with a total of 4 the header
  // reads "1-2/4" and the status is 206.
  const range = count ? `${offset}-${offset + count - 1}` : '*'
  const isPart = typeof total === 'number' && count < total
  return json(request.method === 'HEAD' ? null : body, isPart ? 206 : 200, {
    'content-range': `${range}/${total ?? '*'}`,
  })
}
