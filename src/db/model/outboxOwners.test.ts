/*
 * Checks how a change of account extends or prunes the ledger, how entries find their account, and
 * which texts are refused.
 */
import { expect, test } from 'vitest'
import { ownerOfEntry, parseOutboxOwners, rangesOf, recordOutboxOwner } from './outboxOwners.ts'

const ledger = (...items: [account: string, from: number][]) =>
  items.map(([account, from]) => ({ from, account }))

// When B takes over at 41, A's range ends there: it stays while entry 30 is unsent and goes when
// nothing is. When A returns at 41, B's range from 41 to 41 is empty and drops out, and the two
// items of A merge into one.
test.each([
  ['the first account owns all', undefined, 'A', { next: 9 }, ledger(['A', 0])],
  ['the same account again', ledger(['A', 0]), 'A', { next: 9 }, ledger(['A', 0])],
  ['another account', ledger(['A', 0]), 'B', { next: 41, oldestUnsent: 30 }, ledger(['A', 0], ['B', 41])],
  ['another account, all sent', ledger(['A', 0]), 'B', { next: 41 }, ledger(['B', 41])],
  [
    'back, nothing written between',
    ledger(['A', 0], ['B', 41]),
    'A',
    { next: 41, oldestUnsent: 30 },
    ledger(['A', 0]),
  ],
  ['back, all sent', ledger(['A', 0], ['B', 41]), 'A', { next: 41 }, ledger(['A', 41])],
] as const)('%s', (_, before, account, entries, after) => {
  expect(recordOutboxOwner(before, account, entries)).toEqual(after)
})

test('entries belong to the account that was signed in', () => {
  const owners = ledger(['A', 1], ['B', 10], ['A', 20])
  // Entry 0 lies before the first item and has no owner; 9 is A's last before B starts at 10.
  expect([0, 1, 9, 10, 25].map((entry) => ownerOfEntry(owners, entry))).toEqual([
    undefined,
    'A',
    'A',
    'B',
    'A',
  ])
  // The end is exclusive, and toEqual ignores the undefined `to` of the open range.
  expect(rangesOf(owners, 'A')).toEqual([{ from: 1, to: 10 }, { from: 20 }])
  expect(parseOutboxOwners(JSON.stringify(owners))).toEqual(owners)
})

test.each([
  '',
  '[]',
  '{}',
  '[1]',
  '[{"from":1,"account":""}]',
  '[{"from":2,"account":"A"},{"from":1,"account":"B"}]',
])('%s is no ledger', (text) => expect(parseOutboxOwners(text)).toBeUndefined())
