import { effect, type ReadonlySignal } from '@preact/signals-core'

interface Needs {
  readonly question: ReadonlySignal<string | undefined>
  readonly isOnStage: ReadonlySignal<boolean>
  /** Aborted when the question is no longer open: one that still waits for its turn need not be asked. */
  readonly ask: (question: string, owner: AbortSignal) => Promise<unknown>
}

/**
 * Asks by itself whatever is open, and never over a song on stage. One that was sent away comes back when something has
 * changed, not after each song. Returns how to end that.
 */
export function askOpenQuestion({ question, isOnStage, ask }: Needs): () => void {
  let answered: string | undefined
  return effect(() => {
    const open = question.value
    if (open !== answered) answered = undefined
    if (!open || open === answered || isOnStage.value) return
    const owner = new AbortController()
    void ask(open, owner.signal).then(() => {
      if (!owner.signal.aborted) answered = open
    })
    return () => owner.abort()
  })
}
