import {
  type OutboxOwnersLedger,
  parseOutboxOwners,
  rangesOf,
  recordOutboxOwner,
} from '../model/outboxOwners.ts'
import { readAppMeta, writeAppMeta } from './appMeta.ts'
import type { Db } from './db.ts'

export const readOutboxOwnersLedger = (db: Db): OutboxOwnersLedger | undefined =>
  parseOutboxOwners(readAppMeta(db, 'outbox_owners') ?? '')

/** Makes sure that what is written from now on counts as the account's. */
export function updateOutboxOwnersLedger(db: Db, account: string): OutboxOwnersLedger {
  return db.transaction(() => {
    const stored = readOutboxOwnersLedger(db)
    const { next, oldestUnsent } = db.get<{ next: number; oldestUnsent: number | null }>(`
      SELECT (SELECT max(seq) FROM sqlite_sequence WHERE name = 'sync_change_logs') + 1 AS next,
        (SELECT min(id) FROM sync_change_logs WHERE synced_at IS NULL) AS oldestUnsent`)!
    const ledger = recordOutboxOwner(stored, account, {
      next: next ?? 1,
      oldestUnsent: oldestUnsent ?? undefined,
    })
    if (ledger !== stored) writeAppMeta(db, 'outbox_owners', JSON.stringify(ledger))
    return ledger
  })
}

/** True for the entries of the account that wrote last, as a condition in SQL. */
export function ownEntriesCondition(db: Db): string {
  const ledger = readOutboxOwnersLedger(db)
  if (!ledger || ledger.length === 1) return 'TRUE'
  const ranges = rangesOf(ledger, ledger.at(-1)!.account)
  return `(${ranges.map(({ from, to }) => (to === undefined ? `id >= ${from}` : `id BETWEEN ${from} AND ${to - 1}`)).join(' OR ')})`
}
