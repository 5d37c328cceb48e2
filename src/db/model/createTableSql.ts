/*
 * Turns a table's descriptor into its CREATE TABLE statement: a clause for each column, then the
 * primary key and the unique keys.
 */
import type { ColumnKind } from './columns.ts'
import type { ColumnDefinition, TableDescriptor } from './defineTable.ts'

const sqlTypes: Record<ColumnKind, string> = {
  text: 'TEXT',
  integer: 'INTEGER',
  real: 'REAL',
  boolean: 'INTEGER',
  time: 'INTEGER',
}

export function createTableSql(table: TableDescriptor, name: string = table.name): string {
  const clauses = table.columns.map(columnSql)
  // A table may have one primary key: a key column that declares it in its own constraint, as
  // `ownNumber` does, must not get a second clause.
  if (!table.key.constraint?.startsWith('PRIMARY KEY')) clauses.push(`PRIMARY KEY ("${table.key.name}")`)
  for (const key of table.uniqueKeys)
    clauses.push(`UNIQUE (${key.map(({ name }) => `"${name}"`).join(', ')})`)
  return `CREATE TABLE IF NOT EXISTS "${name}" (${clauses.join(', ')});`
}

export function columnSql({ name, kind, nullable, defaultSql, constraint }: ColumnDefinition): string {
  const clause = [`"${name}"`, sqlTypes[kind], nullable ? 'NULL' : 'NOT NULL']
  if (defaultSql !== undefined) clause.push('DEFAULT', defaultSql)
  // Booleans are stored as INTEGER, so this check keeps out other numbers.
  if (kind === 'boolean') clause.push(`CHECK ("${name}" IN (0, 1))`)
  if (constraint) clause.push(constraint)
  return clause.join(' ')
}
