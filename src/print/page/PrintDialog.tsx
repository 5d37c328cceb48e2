/*
 * Frames a print dialog: options and preview side by side on wide screens, one at a time on narrow
 * ones, with buttons to share, save and print. The parent supplies both sides as nodes and the
 * document as a signal. Buttons go through run, which marks the action as running, passes it the
 * current document and clears the mark when the action has finished. One running action disables
 * all the buttons, so two never overlap.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import Printer from 'lucide-react/icons/printer'
import Save from 'lucide-react/icons/save'
import Share2 from 'lucide-react/icons/share-2'
import { type ReactNode, use, useEffect, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog, DialogSlotContext } from '../../ui/page/Dialog.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import css from './PrintDialog.module.css'
import { canPrintPdf, canSharePdf, type PrintableDocument, type PrintableFile } from './printableDocument.ts'
import { usePrinting } from './usePrinting.ts'

type Props = {
  title: string
  options: ReactNode
  preview: ReactNode
  /** Paper and saved layouts. */
  tools?: ReactNode
  /** Undefined when there is nothing to print. */
  document: ReadonlySignal<PrintableDocument | undefined>
}

/** The frame of all dialogs that print: options beside the preview, and what can be done with the document. */
export function PrintDialog({ title, options, preview, tools, document }: Props) {
  const t = useMessages()
  const printing = usePrinting()
  // Subscribes to the signal, so the buttons become usable as soon as a document exists and are
  // disabled again when it goes away.
  const hasDocument = useValue(document) !== undefined
  const isNarrow = useMediaQuery('(width < 48rem)')
  const [side, setSide] = useState('preview')
  const [running, setRunning] = useState<'print' | 'save' | 'share'>()
  // Takes the name and the action first and returns the click handler, so that nothing runs during
  // rendering.
  const run =
    (name: NonNullable<typeof running>, action: (file: PrintableFile) => Promise<unknown>) => async () => {
      setRunning(name)
      // peek reads the document at the moment of the click without subscribing. The assertion
      // holds because the buttons are disabled while the document is undefined.
      await action(document.peek()!)
      setRunning(undefined)
    }
  // The context may be absent, in which case printing works but nothing is dismissed afterwards.
  const dismiss = use(DialogSlotContext)?.dismiss
  // A ref rather than state, because printPdf gets a function that asks for the value later, when
  // the closure of an old render would be out of date.
  const isShown = useRef(true)
  useEffect(() => {
    // Set again on mount, not just initially: in development, React's Strict Mode runs the cleanup
    // and then the effect once more, which would otherwise leave the value false.
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])
  const print = async (file: PrintableFile) => {
    // Whoever prints is done here.
    if (await printing.printPdf(file, () => isShown.current)) dismiss?.()
  }
  // Only the button whose action runs looks busy, but all are disabled meanwhile. During 'save',
  // for example, Save is busy and disabled, while Share and Print are just disabled.
  const button = (name: NonNullable<typeof running>) => ({
    busy: running === name,
    disabled: !hasDocument || Boolean(running),
  })

  // Placed above both sides when wide and inside the options side when narrow. On a narrow screen
  // the side not chosen is unmounted, so state kept inside it, such as the zoom of a preview,
  // starts afresh when it returns.
  const toolbar = tools && <div className={css.tools}>{tools}</div>
  return (
    <Dialog
      title={title}
      size="window"
      leaveLabel={t('Close')}
      actions={
        <>
          {canSharePdf() && (
            <Button icon={Share2} {...button('share')} onClick={run('share', printing.sharePdf)}>
              {t('Share PDF')}
            </Button>
          )}
          <Button icon={Save} {...button('save')} onClick={run('save', printing.savePdf)}>
            {t('Save PDF', 'print preview')}
          </Button>
          {canPrintPdf() && (
            <Button icon={Printer} look="primary" {...button('print')} onClick={run('print', print)}>
              {t('Print', 'print preview')}
            </Button>
          )}
        </>
      }
    >
      <div className={css.frame}>
        {!isNarrow && toolbar}
        {isNarrow && (
          <SegmentedChoice
            label={title}
            value={side}
            options={[
              { value: 'preview', label: t('Preview', 'run sheet') },
              { value: 'options', label: t('Options', 'print') },
            ]}
            onChange={setSide}
          />
        )}
        <div className={css.sides}>
          {(!isNarrow || side === 'options') && (
            <div className={css.options}>
              {isNarrow && toolbar}
              {options}
            </div>
          )}
          {(!isNarrow || side === 'preview') && <div className={css.preview}>{preview}</div>}
        </div>
      </div>
    </Dialog>
  )
}
