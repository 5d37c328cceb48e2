/*
 * Turns the search parameters of a request into pieces of SQL: conditions, columns, order and page
 * numbers. Compared values go into a shared Values and leave a placeholder behind, while names are
 * written as quoted identifiers. The caller joins the pieces into one statement and must pass the
 * list of the same Values along with it, because the placeholders count positions in that list.
 * What cannot be parsed is thrown as a RestFault.
 */
import { RestFault } from './restFault.ts'

/** Pieces of SQL with their values apart: what a caller sends is never part of the text. */
export class Values {
  readonly list: unknown[] = []
  /**
   * The length is read after the push, so the first value becomes $1.
   */
  add(value: unknown): string {
    this.list.push(value)
    return `$${this.list.length}`
  }
}

/**
 * An inner quotation mark is doubled, a"b becoming "a""b"; otherwise it would end the identifier
 * early.
 */
export const quote = (name: string): string => `"${name.replaceAll('"', '""')}"`

const reserved = ['select', 'order', 'limit', 'offset', 'on_conflict', 'columns']

/**
 * A Map knows nothing but its entries, whereas a plain object would also answer to names such as
 * "constructor".
 */
const operators = new Map(Object.entries({ eq: '=', neq: '<>', gt: '>', gte: '>=', lt: '<', lte: '<=' }))

/** "id=eq.7" and its like, joined by "and". */
export function readFilters(source: string, parameters: URLSearchParams, values: Values): string {
  // A name given twice makes two conditions: id=gt.a&id=lte.b asks for both bounds.
  const conditions = [...parameters]
    .filter(([name]) => !reserved.includes(name))
    .map(([name, filter]) => readFilter(`${source}.${quote(name)}`, filter, values))
  return conditions.length ? `where ${conditions.join(' and ')}` : ''
}

function readFilter(column: string, filter: string, values: Values): string {
  // The operator ends at its first dot, so the value may hold dots itself. Without a match the
  // operator is empty, which readCondition turns down.
  const [, not, operator = '', value = ''] = /^(not\.)?(\w+)\.(.*)$/s.exec(filter) ?? []
  const condition = readCondition(column, operator, value, values)
  if (!condition)
    throw new RestFault(400, 'PGRST100', `"failed to parse filter (${filter})" (line 1, column 1)`, {
      details: `unexpected "${filter[0] ?? ''}" expecting "not" or operator (eq, gt, ...)`,
    })
  // In SQL "not" binds more loosely than comparisons, "in" and "is", but more tightly than "and",
  // so no parentheses are needed.
  return not ? `not ${condition}` : condition
}

function readCondition(column: string, operator: string, value: string, values: Values): string | undefined {
  if (operator === 'in') {
    const list = /^\((.*)\)$/s.exec(value)?.[1]
    if (list === undefined) return undefined
    const members = readList(list)
    // PostgreSQL does not accept "in ()", so an empty list becomes a condition that no row meets.
    return members.length
      ? `${column} in (${members.map((member) => values.add(member)).join(', ')})`
      : 'false'
  }
  // The word after "is" cannot be a placeholder and enters the text, hence the fixed choice of
  // words.
  if (operator === 'is')
    return /^(null|not_null|true|false|unknown)$/i.test(value)
      ? `${column} is ${value.replace('_', ' ')}`
      : undefined
  const comparison = operators.get(operator)
  return comparison && `${column} ${comparison} ${values.add(value)}`
}

/** `a,"b,c","say \"d\""` */
function readList(text: string): string[] {
  return [...text.matchAll(/(?:^|,)(?:"((?:[^"\\]|\\.)*)"|([^,]*))/gs)]
    .map(([, quoted, plain]) => quoted?.replace(/\\(.)/gs, '$1') ?? plain ?? '')
    .filter((_, __, { length }) => text || length > 1)
}

/** "id,title", "*", "name:title" */
export function readColumns(source: string, parameters: URLSearchParams): string {
  return splitNames(parameters.get('select') || '*')
    .map((part) => {
      if (part === '*') return `${source}.*`
      if (part.includes('('))
        throw new RestFault(
          400,
          'PGRST200',
          `Could not find a relationship between ${source} and '${part}' in the schema cache`,
        )
      // "name:title::text" gives the alias name, the column title and the type text. The lookahead
      // keeps the "::" of "title::text" from being taken for the end of an alias.
      const [, alias, name = '', type] = /^(?:([^:]+):(?!:))?(.+?)(?:::(\w+))?$/s.exec(part) ?? []
      const column = `${source}.${quote(name)}`
      return `${type ? `${column}::${quote(type)}` : column} as ${quote(alias ?? name)}`
    })
    .join(', ')
}

/** "title.asc.nullslast,id" */
export function readOrder(source: string, parameters: URLSearchParams): string {
  const terms = splitNames(parameters.get('order') ?? '').map((term) => {
    // The name matches as little as possible, which leaves ".asc" and ".nullslast" to the groups
    // after it.
    const [, name, direction, nulls] = /^(.+?)(?:\.(asc|desc))?(?:\.nulls(first|last))?$/.exec(term) ?? []
    return [`${source}.${quote(name!)}`, direction, nulls && `nulls ${nulls}`].filter(Boolean).join(' ')
  })
  return terms.length ? `order by ${terms.join(', ')}` : ''
}

/** Commas inside quotation marks belong to a name. */
export function splitNames(text: string): string[] {
  return (text.match(/(?:"[^"]*"|[^,"])+/g) ?? []).map((name) => name.trim().replace(/^"(.*)"$/, '$1'))
}

export function readCount(parameters: URLSearchParams, name: 'limit' | 'offset'): number | undefined {
  const text = parameters.get(name)
  if (text === null) return undefined
  const count = Number(text)
  // The number is later written into the statement as text, so anything but a whole number stops
  // here.
  if (!Number.isSafeInteger(count))
    throw new RestFault(400, 'PGRST100', `"failed to parse ${name} parameter (${text})" (line 1, column 1)`)
  return count
}
