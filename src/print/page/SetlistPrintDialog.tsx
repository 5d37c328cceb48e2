/*
 * Puts the current setlist around a print dialog, with the caller's document and option controls.
 * It adds the setlist's title to the heading and a list of left-out songs above the options.
 * Without a setlist it shows a plain dialog saying so, and without entries it renders nothing yet.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import type { ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { LeftOutSongs } from './LeftOutSongs.tsx'
import { PrintDialog } from './PrintDialog.tsx'
import { PrintPreviewPane } from './PrintPreviewPane.tsx'
import type { PrintableDocument } from './printableDocument.ts'

type Props = {
  title: string
  /** Undefined when there is nothing to print. */
  document: ReadonlySignal<PrintableDocument | undefined>
  /** The entry to show. */
  wanted?: string | undefined
  tools?: ReactNode
  /** The options. */
  children: ReactNode
}

/** Prints the selected setlist, one way or another. */
export function SetlistPrintDialog({ title, document, wanted, tools, children }: Props) {
  const t = useMessages()
  const { currentSetlist, entries } = useSetlists()
  const setlist = useValue(currentSetlist)
  const list = useValue(entries)
  if (!setlist) {
    return (
      <Dialog title={title} leaveLabel={t('Close')}>
        {t('Setlist not found.')}
      </Dialog>
    )
  }
  if (!list) return undefined

  // One entry whose song is there is enough for a preview. This decides only what the preview side
  // shows: the buttons of PrintDialog depend on whether the document is defined.
  const hasSongs = list.some(({ songState }) => songState === 'there')
  return (
    <PrintDialog
      title={`${title} — ${setlist.title}`}
      document={document}
      preview={
        hasSongs ? (
          <PrintPreviewPane document={document} wanted={wanted} />
        ) : (
          <EmptyStatePanel title={t('This setlist has no songs to export.')} />
        )
      }
      tools={tools}
      options={
        <>
          <LeftOutSongs entries={list} />
          {children}
        </>
      }
    />
  )
}
