import { useEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { DocumentPages, PrintableDocument } from './printableDocument.ts'

export interface Preview {
  /** Undefined before the first has come. */
  readonly shown: DocumentPages | undefined
  readonly problem: string | undefined
  readonly isBusy: boolean
}

/**
 * Lays out whatever document it is given. One is under way at a time, and of those that come meanwhile only the last one
 * follows.
 */
export function usePreview(document: PrintableDocument): Preview {
  const t = useMessages()
  const [preview, setPreview] = useState<Preview>({
    ...{ shown: undefined, problem: undefined, isBusy: true },
  })
  const state = useRef({ isRunning: false, wanted: document, isShown: true })

  useEffect(() => {
    const current = state.current
    current.isShown = true
    return () => {
      current.isShown = false
    }
  }, [])

  useEffect(() => {
    const current = state.current
    current.wanted = document
    setPreview((before) => ({ ...before, isBusy: true }))
    if (current.isRunning) return
    current.isRunning = true
    void (async () => {
      let done: PrintableDocument | undefined
      while (done !== current.wanted && current.isShown) {
        done = current.wanted
        try {
          const shown = await done.layOut()
          if (done === current.wanted) setPreview({ shown, problem: undefined, isBusy: false })
        } catch (error) {
          const problem = userFacingErrorText(t, error)
          if (done === current.wanted) setPreview((before) => ({ ...before, problem, isBusy: false }))
        }
      }
      current.isRunning = false
    })()
  }, [document, t])

  return preview
}
