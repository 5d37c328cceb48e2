/*
 * Joins the run sheet's options to its document in the shared setlist print dialog. Changes go to
 * usePrinting rather than into local state.
 */
import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { PrintedSetlist } from './createPrinting.tsx'
import { RunSheetOptionsPanel } from './RunSheetOptionsPanel.tsx'
import { SetlistPrintDialog } from './SetlistPrintDialog.tsx'
import { usePrinting } from './usePrinting.ts'

/** The order of an evening on paper. */
export function RunSheetDialog({ setlist }: { setlist: PrintedSetlist }) {
  const t = useMessages()
  const { runSheetOptions, changeRunSheetOptions, runSheetDocument } = usePrinting()
  const options = useValue(runSheetOptions)
  // Memoised so that a render caused by an option keeps the same document signal, and the dialog
  // below stays subscribed to it.
  const document = useMemo(() => runSheetDocument(setlist), [runSheetDocument, setlist])
  return (
    <SetlistPrintDialog title={t('Print Setlist')} document={document}>
      <RunSheetOptionsPanel options={options} onChange={changeRunSheetOptions} />
    </SetlistPrintDialog>
  )
}
