/**
 * Which account wrote which entries of the outbox: each item owns the entries from its number up to the next
 * item's.
 */
export type OutboxOwnersLedger = readonly { readonly from: number; readonly account: string }[]

/** Numbers of entries; without `to` the range is open. */
export interface EntryRange {
  readonly from: number
  readonly to?: number
}

/** Anything but a sound ledger counts as none. */
export function parseOutboxOwners(text: string): OutboxOwnersLedger | undefined {
  try {
    const ledger = JSON.parse(text) as OutboxOwnersLedger
    const isSound = ledger.every(
      ({ from, account }, index) =>
        Number.isInteger(from) &&
        typeof account === 'string' &&
        account !== '' &&
        from >= (ledger[index - 1]?.from ?? from),
    )
    return isSound && ledger.length ? ledger : undefined
  } catch {
    return undefined
  }
}

/** Notes that the account writes all entries from the next one on, and forgets owners who have nothing left to send. */
export function recordOutboxOwner(
  ledger: OutboxOwnersLedger | undefined,
  account: string,
  { next, oldestUnsent = Number.POSITIVE_INFINITY }: { next: number; oldestUnsent?: number },
): OutboxOwnersLedger {
  if (!ledger) return [{ from: 0, account }]
  const last = ledger.at(-1)!
  if (last.account === account) return ledger
  const items = [...ledger, { from: Math.max(next, last.from), account }]
  return items
    .filter(({ from }, index) => {
      const end = items[index + 1]?.from ?? Number.POSITIVE_INFINITY
      return index === items.length - 1 || (end > from && end > oldestUnsent)
    })
    .filter((item, index, kept) => item.account !== kept[index - 1]?.account)
}

export const ownerOfEntry = (ledger: OutboxOwnersLedger, entry: number): string | undefined =>
  ledger.findLast(({ from }) => from <= entry)?.account

export const rangesOf = (ledger: OutboxOwnersLedger, account: string): EntryRange[] =>
  ledger.flatMap((item, index) =>
    item.account === account ? [{ from: item.from, to: ledger[index + 1]?.from }] : [],
  )
