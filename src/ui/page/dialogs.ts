import { signal } from '@preact/signals-core'
import type { ReactNode } from 'react'

/** Draws a dialog that ends with an answer. */
type AskWith<Answer> = (answer: (value: Answer) => void) => ReactNode

type ShownDialog = {
  readonly id: number
  readonly content: ReactNode
  readonly open: boolean
  readonly dismiss: () => void
}

export type Dialogs = ReturnType<typeof createDialogs>

/** The dialogs of one window: `await dialogs.show(…)` opens one and gives its answer. */
export function createDialogs() {
  const shown = signal<readonly ShownDialog[]>([])
  const gateKeepers = new Set<Promise<unknown>>()
  let lastInQueue: Promise<unknown> = Promise.resolve()
  let count = 0

  /** Gives `undefined` when the dialog was left without an answer. */
  function show<Answer>(ask: AskWith<Answer>, owner?: AbortSignal): Promise<Answer | undefined> {
    return new Promise((resolve) => {
      count += 1
      const id = count
      const close = (answer?: Answer) => {
        shown.value = shown.value.map((dialog) => (dialog.id === id ? { ...dialog, open: false } : dialog))
        resolve(answer)
      }
      const dialog = { id, content: ask(close), open: true, dismiss: () => close() }
      shown.value = [...shown.value, dialog]
      owner?.addEventListener('abort', () => close())
    })
  }

  /**
   * For dialogs that appear by themselves: each one waits until those queued before it are closed. When the reason for
   * it has gone (`owner` aborted), it closes, or never shows.
   */
  function showQueuedDialog<Answer>(ask: AskWith<Answer>, owner?: AbortSignal): Promise<Answer | undefined> {
    const answer = lastInQueue.then(async () => {
      while (gateKeepers.size > 0) await Promise.allSettled(gateKeepers)
      return owner?.aborted ? undefined : show(ask, owner)
    })
    lastInQueue = answer.catch(() => {})
    return answer
  }

  /** Holds back the queued dialogs while the operation runs. */
  async function runUnderDialogGate<Result>(operation: () => Promise<Result>): Promise<Result> {
    const running = operation()
    gateKeepers.add(running)
    try {
      return await running
    } finally {
      gateKeepers.delete(running)
    }
  }

  function remove(id: number) {
    shown.value = shown.value.filter((dialog) => dialog.id !== id)
  }

  return { shown, show, showQueuedDialog, runUnderDialogGate, remove }
}
