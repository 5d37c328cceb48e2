/*
 * Tests the sync notices and the permission question together in one pretended window. The core is
 * made of plain signals and an event, so a test moves the status, the stage or the connection by
 * hand and then looks at what was said or which dialogs are open. After such a change it must let
 * pending work run, with settle or waitFor, before it checks anything.
 */
import { signal } from '@preact/signals-core'
import { expect, test, vi } from 'vitest'
import { pretendCore } from '../../../tests/pretendCore.ts'
import { pretendWindow } from '../../../tests/pretendWindow.ts'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { SyncPermissionChoice, SyncRequestKind } from '../model/syncPermission.ts'
import type { SyncNotice, SyncStatus } from '../model/syncStatus.ts'
import { askSyncPermission } from './askSyncPermission.tsx'
import { createSyncNotices } from './createSyncNotices.ts'

/** A window whose core says what the test wants. */
async function openWindow() {
  const core = {
    status: signal<Partial<SyncStatus>>({ phase: null }),
    notices: new CoreEvent<SyncNotice>(),
    permissionAsked: signal<SyncRequestKind | null>(null),
    answerPermission: vi.fn((_: SyncPermissionChoice) => {
      // Answering clears the question, so the effect that asked it aborts its owner and does not
      // ask again.
      core.permissionAsked.value = null
    }),
  }
  const { said, last, needs: window } = pretendWindow()
  const isOnStage = signal(false)
  const isOnline = signal(true)
  const isTyping = vi.fn(() => false)
  const selectSong = vi.fn()
  const needs = {
    ...window,
    core: pretendCore({ sync: core }),
    browser: { isInFront: signal(true), isOnline, isTyping, restingFor: () => 10_000 },
    shell: { showTab: () => {}, bringCentreToFront: () => {} },
    songScreen: { selectSong },
    isOnStage,
    isReading: isOnStage,
  } as unknown as Parameters<typeof createSyncNotices>[0] & Parameters<typeof askSyncPermission>[0]
  createSyncNotices(needs)
  askSyncPermission(needs)
  // A timer without delay fires after the promise callbacks already queued, so their results can
  // be checked afterwards.
  const settle = () => new Promise((resolve) => setTimeout(resolve))
  await settle()
  return {
    ...core,
    said,
    last,
    isOnStage,
    isOnline,
    isTyping,
    selectSong,
    settle,
    dialogs: window.dialogs,
  }
}

const copyOf = (song: string): SyncNotice => ({
  kind: 'conflictCopy',
  songId: song,
  songTitle: song,
  copyId: `copy of ${song}`,
  copyTitle: `${song} (conflict copy)`,
})

test('what became of her songs is told once the song on stage is over, and opens there', async () => {
  const { notices, status, said, last, isOnStage, selectSong, settle } = await openWindow()
  isOnStage.value = true
  notices.emit(copyOf('Amber Road'))
  // This failure arrives on stage, so it must be missing from the exact list that is checked after
  // the song.
  notices.emit({ kind: 'failing', failure: 'failed' })
  await settle()
  expect(said).toEqual([])
  isOnStage.value = false
  await settle()
  expect(said).toEqual([expect.stringContaining('yours is kept as a new song, "Amber Road (conflict copy)"')])
  // Runs the action of the last snack bar, which must select the copy and not the original song.
  last.run?.()
  expect(selectSong).toHaveBeenCalledWith('copy of Amber Road')

  // While a phase is set the two copies are held back; at null they come as one message that
  // counts 2.
  status.value = { phase: 'receiving' }
  notices.emit(copyOf('Harbour'))
  notices.emit(copyOf('Tide'))
  await settle()
  expect(said).toHaveLength(1)
  status.value = { phase: null }
  await settle()
  expect(said.slice(1)).toEqual([expect.stringMatching(/^2 songs were changed elsewhere/)])
})

test('whether to sync is asked when it can be done and nobody types, and never over a song on stage', async () => {
  const window = await openWindow()
  const { permissionAsked, answerPermission, isOnStage, isOnline, isTyping, settle, dialogs } = window
  const open = () => dialogs.shown.value.filter((dialog) => dialog.open)
  isOnline.value = false
  isTyping.mockReturnValue(true)
  permissionAsked.value = 'localChanges'
  await settle()
  // The stage is taken before the connection returns. The other way round, the question would be
  // possible for a moment and the wait would begin.
  isOnStage.value = true
  isOnline.value = true
  await settle()
  // isTyping is asked only while waiting for a quiet moment, so no call proves that the wait has
  // not begun.
  expect(isTyping).not.toHaveBeenCalled()
  isOnStage.value = false
  await vi.waitFor(() => expect(isTyping).toHaveBeenCalled())
  expect(open()).toEqual([])
  isTyping.mockReturnValue(false)
  // The wait looks again only every 250 milliseconds and the dialog is imported after it, hence
  // the long limit.
  await vi.waitFor(() => expect(open()).toHaveLength(1), 60_000)
  // Dismissing gives no choice, which must reach the core as 'notNow'.
  open()[0]!.dismiss()
  await vi.waitFor(() => expect(answerPermission).toHaveBeenCalledExactlyOnceWith('notNow'))

  // Answered in another window.
  permissionAsked.value = 'backOnline'
  await vi.waitFor(() => expect(open()).toHaveLength(1), 60_000)
  permissionAsked.value = null
  await vi.waitFor(() => expect(open()).toEqual([]))
  // Still the one call from before: a question settled elsewhere closes its dialog without sending
  // an answer.
  expect(answerPermission).toHaveBeenCalledTimes(1)
})
