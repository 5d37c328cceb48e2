/*
 * Finds out what a caller may do by trying it on realtime.messages. For hearing, the server
 * inserts a row and the caller then tries to read it; for speaking, the caller inserts the row
 * herself.
 */
import { becomeCaller, type Caller, type Database } from '../database.ts'
import { isAllowed } from '../isAllowed.ts'

type Extension = 'broadcast' | 'presence'

/**
 * Who may hear and speak in a private channel: whoever could read, and write, a row of `realtime.messages` with its
 * topic.
 */
export function createRights(database: Database) {
  const insert = 'insert into realtime.messages (topic, extension, private) values ($1, $2, true)'
  // The last argument, true, limits the setting to the current transaction.
  const setTopic = "select set_config('realtime.topic', $1, true)"

  return {
    mayHear: (caller: Caller, topic: string, extension: Extension): Promise<boolean> =>
      isAllowed(database, 'server', async (sql) => {
        await sql(setTopic, [topic])
        await sql(insert, [topic, extension])
        // Only after the insert, since a caller who may hear need not be allowed to write.
        await becomeCaller(sql, caller)
        const rows = await sql('select from realtime.messages where topic = $1 and extension = $2', [
          topic,
          extension,
        ])
        return rows.length > 0
      }),

    maySpeak: (caller: Caller, topic: string, extension: Extension): Promise<boolean> =>
      isAllowed(database, caller, async (sql) => {
        await sql(setTopic, [topic])
        await sql(insert, [topic, extension])
        return true
      }),
  }
}
