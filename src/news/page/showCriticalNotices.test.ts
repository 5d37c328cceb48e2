/*
 * Runs `showCriticalNotices` with a pretend core and window, and flips `isOnStage` to see when
 * dialogs open and in which order. The list `marked` records which notices were really shown.
 */
import { signal } from '@preact/signals-core'
import { expect, test, vi } from 'vitest'
import { pretendCore } from '../../../tests/pretendCore.ts'
import { pretendWindow } from '../../../tests/pretendWindow.ts'
import { showCriticalNotices } from './showCriticalNotices.tsx'

test('critical notices wait until the stage is left, and for each other', async () => {
  const notice = { severity: 'critical', isOpen: true, wasShownAlone: false }
  const notices = signal([
    { ...notice, id: 'mild', severity: 'warning' },
    { ...notice, id: 'first' },
    { ...notice, id: 'dismissed', isOpen: false },
    { ...notice, id: 'second' },
  ])
  const marked: string[] = []
  // Writes the mark back into the signal, so the list changes while the dialog is still open.
  const markNoticeModalShown = (id: string) => {
    marked.push(id)
    notices.value = notices.value.map((each) => (each.id === id ? { ...each, wasShownAlone: true } : each))
  }
  const { needs: window } = pretendWindow()
  const isOnStage = signal(true)
  showCriticalNotices({
    ...window,
    core: pretendCore({ news: { notices, markNoticeModalShown } }),
    browser: { isLastInFront: signal(true) },
    isOnStage,
    news: { openNoticeLink: vi.fn() },
  } as unknown as Parameters<typeof showCriticalNotices>[0])
  const open = () => window.dialogs.shown.value.filter((dialog) => dialog.open)

  // What must not happen cannot be awaited, so some time passes before the list is checked.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(marked).toEqual([])
  isOnStage.value = false
  // 'mild' is no critical notice, so 'first' is the first that qualifies.
  await vi.waitFor(() => expect(marked).toEqual(['first']), 10_000)
  // What she reads stays.
  isOnStage.value = true
  expect(open()).toHaveLength(1)
  open()[0]!.dismiss()
  // On stage again, the closed dialog must not make room for 'second' yet.
  await new Promise((resolve) => setTimeout(resolve, 100))
  expect(marked).toEqual(['first'])
  isOnStage.value = false
  await vi.waitFor(() => expect(marked).toEqual(['first', 'second']), 10_000)
  expect(open()).toHaveLength(1)
})
