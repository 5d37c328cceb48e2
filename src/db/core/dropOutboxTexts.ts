import type { Clock } from '../../platform/clock.ts'
import { readAppMeta, writeAppMeta } from './appMeta.ts'
import type { Db } from './db.ts'
import { serveOthers } from './serveOthers.ts'

const entriesAtOnce = 200

/**
 * Earlier versions kept the text of each song that waits for the server a second time, which was half of the library's
 * file. A song that is gone lives on in its entry alone: that one stays whole.
 */
export async function dropOutboxTexts({ db, clock }: { db: Db; clock: Pick<Clock, 'after'> }): Promise<void> {
  if (readAppMeta(db, 'outbox_without_texts')) return
  const last = db.get<{ id: number | null }>('SELECT max(id) AS id FROM sync_change_logs')!.id ?? 0
  for (let first = 1; first <= last; first += entriesAtOnce) {
    if (first > 1) await serveOthers(clock)
    db.write(
      { sync_change_logs: 'any' },
      `UPDATE sync_change_logs SET payload = json_remove(payload, '$.chordpro_text')
       WHERE id BETWEEN ? AND ? AND table_name = 'songs' AND payload LIKE '%"chordpro_text":%' AND json_valid(payload)
       AND record_id IN (SELECT id FROM songs)`,
      first,
      first + entriesAtOnce - 1,
    )
  }
  writeAppMeta(db, 'outbox_without_texts', '1')
}
