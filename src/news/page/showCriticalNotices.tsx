/*
 * Brings critical notices into dialogs, one at a time. `next` computes the id that is due, the
 * effect starts `show` for it, and `show` sets `showing` while its dialog is up. That holds `next`
 * on the same id until the answer; clearing `showing` lets it move on.
 */
import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { News } from './createNewsActions.tsx'

type Needs = Pick<PageNeeds, 'browser' | 'core' | 'dialogs' | 'perform' | 'onClose'> & {
  readonly isOnStage: ReadonlySignal<boolean>
  readonly news: Pick<News, 'openNoticeLink'>
}

/** Critical notices interrupt her once each, one after the other, and never on stage. */
export function showCriticalNotices(needs: Needs): void {
  const { browser, core, dialogs, perform, onClose, isOnStage, news } = needs
  const notices = mirrorOf(core.news.notices)
  // Keeps a notice from coming twice in this page, even if marking it in the core is late or
  // fails.
  const shown = new Set<string>()
  const showing = signal<string | undefined>()

  const next = computed(() => {
    // What is open stays, whatever becomes of the window.
    if (showing.value || isOnStage.value || !browser.isLastInFront.value) return showing.value
    return notices.value?.find(
      ({ id, severity, isOpen, wasShownAlone }) =>
        severity === 'critical' && isOpen && !wasShownAlone && !shown.has(id),
    )?.id
  })

  const show = async (id: string, owner: AbortSignal): Promise<void> => {
    const { CriticalNoticeDialog } = await import('./CriticalNoticeDialog.tsx')
    // The list may have changed during the import.
    const notice = notices.peek()!.find((notice) => notice.id === id)
    if (!notice) return
    const wantsLink = await dialogs.showQueuedDialog<true>((answer) => {
      // Noted only once the dialog is built: a notice given up before that stays due.
      shown.add(id)
      showing.value = id
      void perform('notice', () => core.news.markNoticeModalShown(id))
      return <CriticalNoticeDialog notice={notice} onOpenLink={() => answer(true)} />
    }, owner)
    showing.value = undefined
    if (wantsLink) await news.openNoticeLink(notice.ctaUrl)
  }

  onClose(
    effect(() => {
      const id = next.value
      if (!id) return
      const owner = new AbortController()
      void perform('notice', () => show(id, owner.signal))
      // Runs when `next` changes, for instance because the stage is entered before the dialog is
      // up.
      return () => owner.abort()
    }),
  )
}
