import { useEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { PrintedPage } from '../model/figure.ts'
import type { PrintableDocument } from './printableDocument.ts'

export interface Preview {
  /** Undefined before the first has come. */
  readonly pages: readonly PrintedPage[] | undefined
  readonly missingLetters: string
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
    ...{ pages: undefined, missingLetters: '', problem: undefined },
    isBusy: true,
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
    setPreview((shown) => ({ ...shown, isBusy: true }))
    if (current.isRunning) return
    current.isRunning = true
    void (async () => {
      let done: PrintableDocument | undefined
      while (done !== current.wanted && current.isShown) {
        done = current.wanted
        try {
          const { pages, missingLetters } = await done.layOut()
          if (done === current.wanted) {
            setPreview({ pages, missingLetters, problem: undefined, isBusy: false })
          }
        } catch (error) {
          const problem = userFacingErrorText(t, error)
          if (done === current.wanted) setPreview((shown) => ({ ...shown, problem, isBusy: false }))
        }
      }
      current.isRunning = false
    })()
  }, [document, t])

  return preview
}
