import { allTables } from '../../src/db/model/allTables.ts'
import { createTableSql } from '../../src/db/model/createTableSql.ts'
import { nodeSqlite } from '../../src/platform/node/sqlite.ts'
import type { SqliteConnection } from '../../src/platform/sqlite.ts'

const free: SqliteConnection[] = []

/** An empty library. To make one takes longer than most runs, and so does the first use of each statement. */
export function takeDisk(): SqliteConnection {
  const used = free.pop()
  if (used) {
    used.exec(
      `DROP TABLE IF EXISTS unfinished_write; DELETE FROM sqlite_sequence;
       ${allTables.map(({ name }) => `DELETE FROM "${name}"`).join(';')}`,
    )
    return used
  }
  const disk = nodeSqlite.open(':memory:')
  for (const table of allTables) disk.exec(createTableSql(table))
  return disk
}

export const giveDiskBack = (disk: SqliteConnection): void => void free.push(disk)
