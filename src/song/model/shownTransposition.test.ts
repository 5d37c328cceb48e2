import { expect, test } from 'vitest'
import { shownTransposition } from './shownTransposition.ts'

test('a leader’s key is that of all who have not chosen their own', () => {
  const song = { id: 'amber', songKey: 'C', transposeSteps: 0, bandId: 'band' }
  const entry = {
    id: 'first',
    songId: 'amber',
    transposeSteps: 5,
    keyOverride: null,
    memberTransposeSteps: null,
  }
  const leader = { songId: 'amber', steps: 2 }
  expect(shownTransposition(song, undefined, leader).steps).toBe(2)
  expect(shownTransposition(song, entry, leader).steps).toBe(2)
  expect(shownTransposition(song, entry, { ...leader, songId: 'blue' }).steps).toBe(5)
  expect(shownTransposition({ ...song, hasOwnTransposition: true }, undefined, leader).steps).toBe(0)
  expect(shownTransposition(song, { ...entry, memberTransposeSteps: -3 }, leader).steps).toBe(-3)
})
