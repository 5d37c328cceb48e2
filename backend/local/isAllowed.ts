import type { Caller, Database, Sql } from './database.ts'

/** Thrown to take back what was only tried. */
class Tried extends Error {
  readonly answer: boolean
  constructor(answer: boolean) {
    super('This was only tried')
    this.answer = answer
  }
}

/** Does something and takes it back, which says whether row rules let the caller do it. */
export async function isAllowed(
  database: Database,
  caller: Caller | 'server',
  attempt: (sql: Sql) => Promise<boolean>,
): Promise<boolean> {
  try {
    return await database.transact(caller, async (sql) => {
      throw new Tried(await attempt(sql))
    })
  } catch (error) {
    if (error instanceof Tried) return error.answer
    if ((error as { code?: string }).code === '42501') return false
    throw error
  }
}
