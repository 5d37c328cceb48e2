/*
 * Checks which changes wait for another account and which rows are stamped with the sender's id,
 * with `me` as the sender throughout.
 */
import { expect, test } from 'vitest'
import { foreignOwnerOfChange, foreignOwnerOfUserOwnedRow, stampRowOwnerId } from './rowOwner.ts'

test('a change of another account waits for it, a band row does not', () => {
  const yours = { owner_id: 'you' }
  expect(foreignOwnerOfChange('songs', yours, 'me')).toBe('you')
  // The recorded owner is looked at before the payload, so it decides here.
  expect(foreignOwnerOfChange('songs', { owner_id: '' }, 'me', 'you')).toBe('you')
  expect(foreignOwnerOfChange('bands', yours, 'me')).toBeUndefined()
  expect(foreignOwnerOfChange('setlists', yours, 'me')).toBe('you')
  // The band_id makes the setlist the band's, so its foreign owner no longer holds it back.
  expect(foreignOwnerOfChange('setlists', { ...yours, band_id: 'band' }, 'me')).toBeUndefined()
  expect(foreignOwnerOfUserOwnedRow('songs', yours, 'me')).toBe('you')
  expect(foreignOwnerOfUserOwnedRow('setlists', yours, 'me')).toBeUndefined()
})

test('a sent row names its account, except where it belongs to nobody or to a band', () => {
  const yours = { owner_id: 'you' }
  // Where rows always belong to an account, even a foreign owner is overwritten; a setlist is
  // stamped only while it has none.
  expect(stampRowOwnerId('songs', yours, 'me')).toEqual({ owner_id: 'me' })
  expect(stampRowOwnerId('setlists', yours, 'me')).toEqual(yours)
  expect(stampRowOwnerId('setlists', { owner_id: null }, 'me')).toEqual({ owner_id: 'me' })
  expect(stampRowOwnerId('chords', { id: 'C' }, 'me')).toEqual({ id: 'C' })
})
