import type { SqliteConnection } from '../../platform/sqlite.ts'

/** The columns that the file really has. */
export const tableColumnNames = (
  connection: Pick<SqliteConnection, 'all'>,
  table: string,
): ReadonlySet<string> =>
  new Set(connection.all('SELECT name FROM pragma_table_info(?)', [table]).map(({ name }) => String(name)))
