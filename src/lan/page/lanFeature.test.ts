/*
 * Tests what the page says and does after a sync notice, an answered offer and a request for one
 * sheet, against a pretended core and window. openWindow builds new mocks for each test, starts
 * the notices and returns what the test needs to set the core's answers, act, and compare the
 * calls and the texts in said.
 */
import { signal } from '@preact/signals-core'
import { expect, test, vi } from 'vitest'
import { pretendCore } from '../../../tests/pretendCore.ts'
import { pretendWindow } from '../../../tests/pretendWindow.ts'
import { CoreEvent } from '../../bridge/core/event.ts'
import { emptyResult, type FetchedSongFile, type LanSyncNotice } from '../model/lanSyncRun.ts'
import { createLanActions } from './createLanActions.tsx'
import { createLanNotices } from './createLanNotices.ts'

/** A window whose core says what the test wants. */
async function openWindow() {
  const lan = {
    lanSyncNotice: new CoreEvent<LanSyncNotice>(),
    dismissLanSyncOffer: vi.fn(),
    runLanSyncNow: vi.fn(async () => ({ ...emptyResult, copied: 3 })),
    fetchSongFile: vi.fn(async (): Promise<FetchedSongFile> => 'fetched'),
  }
  const sync = { syncNow: vi.fn(async () => null) }
  const { said, needs: window } = pretendWindow()
  const isOnStage = signal(false)
  const changePreferences = vi.fn(async () => {})
  // Holds just a part of the real needs, hence the cast: one that is missing here shows up when a
  // test runs, not when types are checked.
  const needs = {
    ...window,
    core: pretendCore({ lan, sync }),
    shell: { sidebarVisible: signal(true) },
    changePreferences,
    openSettingsPanel: () => {},
    isOnStage,
  } as unknown as Parameters<typeof createLanActions>[0] & Parameters<typeof createLanNotices>[0]
  createLanNotices(needs)
  // A timer runs after the promises that are already waiting, so a notice can get through before
  // said is read.
  const settle = () => new Promise((resolve) => setTimeout(resolve))
  await settle()
  return { lan, sync, actions: createLanActions(needs), changePreferences, isOnStage, said, settle }
}

test('what could not be copied is told once the song on stage is over', async () => {
  const { lan, isOnStage, said, settle } = await openWindow()
  isOnStage.value = true
  lan.lanSyncNotice.emit({ kind: 'storage', count: 1 })
  await settle()
  expect(said).toEqual([])
  // The notice was held back, not dropped. Its count of 1 turns "files" into "file".
  isOnStage.value = false
  await settle()
  expect(said).toEqual([expect.stringMatching(/^Wi-Fi sync could not save 1 file on this device/)])
})

// The columns are the answer, the preference it must save, how often sync must run and what must
// be said. "always" and "syncNow" both copy at once, but of these two just "always" is saved.
test.each([
  ['never', { lanSyncAutoMode: 'never' }, 0, /^Wi-Fi sync stays manual/],
  ['notNow', undefined, 0, /^$/],
  ['always', { lanSyncAutoMode: 'always' }, 1, /^Done — 3 copied/],
  ['syncNow', undefined, 1, /^Done — 3 copied/],
] as const)('an offer that is answered with "%s"', async (answer, preferences, runs, expected) => {
  const { lan, actions, changePreferences, said } = await openWindow()
  await actions.answerOffer(answer)
  expect(lan.dismissLanSyncOffer).toHaveBeenCalledOnce()
  expect(changePreferences.mock.calls).toEqual(preferences ? [[preferences]] : [])
  expect(lan.runLanSyncNow).toHaveBeenCalledTimes(runs)
  expect(said.join()).toMatch(expected)
})

// Each list holds the core's answers in turn. After "notOffered" the page syncs and asks again, so
// two answers mean one syncNow and one answer means none; a second "notOffered" ends the attempt.
test.each<[FetchedSongFile[], said: RegExp]>([
  [['fetched'], /^$/],
  // It may name another file there by now.
  [['notOffered', 'fetched'], /^$/],
  [['notOffered', 'notOffered'], /^None of your devices/],
  [['noPeer'], /^No other device found on this Wi-Fi/],
  [['differs'], /^1 file differs/],
])('a sheet that is asked for: %j', async (answers, expected) => {
  const { lan, sync, actions, said } = await openWindow()
  for (const answer of answers) lan.fetchSongFile.mockResolvedValueOnce(answer)
  await actions.fetchSongFile('song', 'sheet')
  expect(lan.fetchSongFile).toHaveBeenCalledTimes(answers.length)
  expect(sync.syncNow).toHaveBeenCalledTimes(answers.length - 1)
  expect(said.join()).toMatch(expected)
})
