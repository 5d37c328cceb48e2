import type { SqliteConnection } from '../../platform/sqlite.ts'
import { createTableSql } from '../model/createTableSql.ts'
import type { TableDescriptor } from '../model/defineTable.ts'
import { tableColumnNames } from './tableColumnNames.ts'

/** Far more rows than there will ever be. At the largest number that there is, a table takes no more rows. */
export const largestNumber = 2 ** 50

/**
 * Gives a table exactly its declared form. What is no longer declared goes, with what it held. A row that does not fit
 * ends it, unless such rows are to be left out.
 */
export function rebuildTable(
  connection: SqliteConnection,
  table: TableDescriptor,
  { leavesOutMisfits = false } = {},
): void {
  const { name } = table
  const copy = `tmp_for_copy_${name}`
  const present = tableColumnNames(connection, name)
  const columns = table.columns.filter((column) => present.has(column.name))
  // An older file may hold nothing where a value is now needed.
  const values = columns.map((column) =>
    column.defaultSql && !column.nullable
      ? `COALESCE("${column.name}", ${column.defaultSql})`
      : `"${column.name}"`,
  )

  connection.exec(`DROP TABLE IF EXISTS "${copy}"`)
  connection.exec(createTableSql(table, copy))
  connection.exec(
    `INSERT ${leavesOutMisfits ? 'OR IGNORE' : ''} INTO "${copy}" (${columns.map((column) => `"${column.name}"`).join(', ')})
     SELECT ${values.join(', ')} FROM "${name}"
     ${leavesOutMisfits && table.key.constraint ? `WHERE "${table.key.name}" BETWEEN 1 AND ${largestNumber}` : ''}`,
  )
  connection.exec(`DROP TABLE "${name}"`)
  connection.exec(`ALTER TABLE "${copy}" RENAME TO "${name}"`)
}
