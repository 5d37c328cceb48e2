/*
 * Turns POST, PATCH and DELETE into a single insert, update or delete and answers with the changed
 * rows if they are wanted. The body stays one JSON parameter that PostgreSQL unpacks with the
 * column types of the table, while column names are checked against the catalog before they enter
 * the text. Building the statement also fills the Values, so their list is complete only once
 * writeStatement is done. Errors are thrown and left to the handler in rest.ts, outside the
 * transaction.
 */
import { type Call, firstOf, json, type Rows, wantsOne } from './answer.ts'
import type { Relation } from './catalog.ts'
import { quote, readColumns, readFilters, splitNames, Values } from './readQuery.ts'
import { RestFault } from './restFault.ts'

export async function writeRows(call: Call, relation: Relation): Promise<Response> {
  const { request, parameters, prefers, sql } = call
  const table = `public.${quote(relation.name)}`
  const values = new Values()
  const statement = await writeStatement(call, relation, table, values)
  const isCreated = request.method === 'POST'
  // An empty list of rows or a change without columns is a success that never reaches the
  // database.
  if (!statement)
    return prefers.has('return=representation') ? json('[]') : new Response(null, { status: 204 })
  if (!prefers.has('return=representation')) {
    await sql(statement, values.list)
    return new Response(null, { status: isCreated ? 201 : 204 })
  }
  // The write sits in a "with" clause so that its returned rows can be collected and counted in
  // the same statement.
  const [rows] = await sql<Rows>(
    `with changed as (${statement} returning ${readColumns(table, parameters)})
    select coalesce(json_agg(changed), '[]')::text as body, count(*)::int as count from changed`,
    values.list,
  )
  const range = isCreated || !rows!.count ? '*/*' : `0-${rows!.count - 1}/*`
  // firstOf judges the number of rows after the write has run, so its refusal has to end the
  // transaction by being thrown.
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
  // Decided before the body is read: a deletion usually has none, and readBody refuses an empty
  // one.
  if (request.method === 'DELETE')
    return `delete from ${table} ${requireFilters('DELETE', table, parameters, values)}`
  const sent = await readBody(request)
  const columns = columnsOf(relation, parameters, sent)
  const names = columns.map(quote)
  if (request.method === 'PATCH') {
    if (!columns.length) return undefined
    // Only columns that were sent are set. The record made from the JSON has null in the others,
    // which would wipe them.
    const changes = names.map((name) => `${name} = sent.${name}`)
    // The body is added first and becomes $1, so the filters start at $2.
    return `update ${table} set ${changes} from json_populate_record(null::${table}, ${values.add(sent)}::json) sent
      ${requireFilters('UPDATE', table, parameters, values)}`
  }
  if (request.method !== 'POST')
    throw new RestFault(405, 'PGRST117', `Unsupported HTTP method: ${request.method}`)
  const rows = Array.isArray(sent) ? sent : [sent]
  if (!rows.length) return undefined
  if (!columns.length) return `insert into ${table} default values`
  // Columns outside the names get their defaults. A row that lacks one of the names gets null
  // there, because json_populate_recordset fills it in.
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
  // Without either wish there is no clause, and a duplicate fails with 23505.
  if (!isMerge && !prefers.has('resolution=ignore-duplicates')) return ''
  const stated = splitNames(parameters.get('on_conflict') ?? '')
  const key = (stated.length ? stated : primaryKey).map(quote)
  if (!key.length) return ''
  // "excluded" is PostgreSQL's name for the row that could not be inserted: "name" =
  // excluded."name" takes over the new value.
  const changes = names.map((name) => `${name} = excluded.${name}`)
  return `on conflict (${key}) do ${isMerge ? `update set ${changes}` : 'nothing'}`
}

/** The hosted server lets nobody change or delete a whole table by leaving the filter out. */
function requireFilters(verb: string, table: string, parameters: URLSearchParams, values: Values): string {
  // Reserved parameters are no filters, so a request with nothing but "select" is refused too.
  const filters = readFilters(table, parameters, values)
  if (!filters) throw new RestFault(400, '21000', `${verb} requires a WHERE clause`)
  return filters
}

async function readBody(request: Request): Promise<object> {
  try {
    const sent: unknown = JSON.parse(await request.text())
    // Lists pass as objects. Null, numbers and strings are valid JSON but fall through to the same
    // fault as broken text.
    if (sent && typeof sent === 'object') return sent
  } catch {}
  throw new RestFault(400, 'PGRST102', 'Empty or invalid json')
}

function columnsOf(relation: Relation, parameters: URLSearchParams, sent: object): string[] {
  const stated = splitNames(parameters.get('columns') ?? '')
  // Without "columns" the keys of the first row decide for the whole list.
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
