/*
 * Checks that a song deleted while open closes if the deletion is still pending, and stays if it
 * arrives already synced.
 */
import { signal } from '@preact/signals-core'
import { expect, test } from 'vitest'
import { pretendCore } from '../../../tests/pretendCore.ts'
import { Family } from '../../bridge/core/family.ts'
import { once } from '../../bridge/page/once.ts'
import { createSongScreen } from './createSongScreen.ts'

test.each([
  { by: 'this device', syncStatus: 'pending', stays: false },
  { by: 'another device', syncStatus: 'synced', stays: true },
])('an open song that $by deletes: stays $stays', async ({ syncStatus, stays }) => {
  // Starts outside the trash: a song already deleted when selected would stay readable in both
  // cases.
  const song = signal<object>({ id: 'a', deletedAt: null, syncStatus: 'synced' })
  const core = pretendCore({ songs: { song: new Family(() => song) } })
  const { selectSong, storedSong } = createSongScreen({ core, songEditDrafts: signal(new Map()) })
  const stopShowing = storedSong.subscribe(() => {})
  selectSong('a')
  await once(storedSong, (shown) => shown?.id === 'a')
  song.value = { id: 'a', deletedAt: 5, syncStatus }
  // Holds for a closed song too, since `undefined !== null`, so both cases get past this wait.
  await once(storedSong, (shown) => shown?.deletedAt !== null)
  expect(storedSong.value?.id).toBe(stays ? 'a' : undefined)
  stopShowing()
})
