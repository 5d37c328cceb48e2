import { effect, type ReadonlySignal, untracked } from '@preact/signals-core'
import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { DocumentPages, PrintableDocument, ShowStart } from './printableDocument.ts'

export interface Preview {
  /** Undefined before the first has come. */
  readonly shown: DocumentPages | undefined
  readonly problem: string | undefined
  readonly isBusy: boolean
}

/** Follows a document that changes. */
export function usePreview(document: ReadonlySignal<PrintableDocument | undefined>): Preview {
  const t = useMessages()
  const [preview, setPreview] = useState<Preview>({ shown: undefined, problem: undefined, isBusy: true })
  useEffect(() => {
    let isEmpty = true
    const showStart: ShowStart = (shown) => setPreview({ shown, problem: undefined, isBusy: true })
    return layOutLatest(document, ({ layOut }) => {
      setPreview((before) => ({ ...before, isBusy: true }))
      const laying = layOut(isEmpty ? showStart : undefined)
      isEmpty = false
      return laying.then(
        (shown) => () => setPreview({ shown, problem: undefined, isBusy: false }),
        (error) => () =>
          setPreview((before) => ({ ...before, problem: userFacingErrorText(t, error), isBusy: false })),
      )
    })
  }, [document, t])
  return preview
}

/**
 * Begins with the change itself, not with the next picture of the screen. One is under way at a time, and of those that
 * come meanwhile only the last one follows. What has been overtaken shows nothing.
 */
function layOutLatest(
  document: ReadonlySignal<PrintableDocument | undefined>,
  follow: (document: PrintableDocument) => Promise<() => void>,
): () => void {
  let isRunning = false
  let isOver = false
  const run = async () => {
    isRunning = true
    for (let done: PrintableDocument | undefined; !isOver; ) {
      const wanted = document.peek()
      if (!wanted || wanted === done) break
      const show = await follow(wanted)
      if (!isOver && wanted === document.peek()) show()
      done = wanted
    }
    isRunning = false
  }
  const release = effect(() => {
    if (document.value && !isRunning) untracked(() => void run())
  })
  return () => {
    isOver = true
    release()
  }
}
