import { useEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { DocumentPreview } from '../core/print.ts'
import type { PrintedPage } from '../model/figure.ts'
import { usePrinting } from './usePrinting.ts'

export interface Preview {
  /** Undefined before the first has come. */
  readonly pages: readonly PrintedPage[] | undefined
  readonly missingLetters: string
  readonly problem: string | undefined
  readonly isBusy: boolean
}

/**
 * Lays the document out again whenever `lay` is another function. One is under way at a time, and of those asked for
 * meanwhile only the last one follows.
 */
export function usePreview(lay: () => Promise<DocumentPreview>): Preview {
  const t = useMessages()
  const { loadPrintFonts } = usePrinting()
  const [preview, setPreview] = useState<Preview>({
    ...{ pages: undefined, missingLetters: '', problem: undefined },
    isBusy: true,
  })
  const state = useRef({ isRunning: false, wanted: lay, isShown: true })

  useEffect(() => {
    const current = state.current
    current.isShown = true
    return () => {
      current.isShown = false
    }
  }, [])

  useEffect(() => {
    const current = state.current
    current.wanted = lay
    setPreview((shown) => ({ ...shown, isBusy: true }))
    if (current.isRunning) return
    current.isRunning = true
    void (async () => {
      let done: typeof lay | undefined
      while (done !== current.wanted && current.isShown) {
        done = current.wanted
        try {
          const { pages, missingLetters, fonts } = await done()
          await loadPrintFonts(fonts)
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
  }, [lay, loadPrintFonts, t])

  return preview
}
