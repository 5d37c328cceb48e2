import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import type { PrintedSetlist } from './createPrinting.tsx'
import { RunSheetOptionsPanel } from './RunSheetOptionsPanel.tsx'
import { SetlistPrintDialog } from './SetlistPrintDialog.tsx'
import { usePrinting } from './usePrinting.ts'

/** The order of an evening on paper. */
export function RunSheetDialog({ setlist }: { setlist: PrintedSetlist }) {
  const t = useMessages()
  const { runSheetOptions, changeRunSheetOptions, runSheetDocument } = usePrinting()
  const entries = useValue(useSetlists().entries)
  const options = useValue(runSheetOptions)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the core prints what it holds now
  const document = useMemo(() => runSheetDocument(setlist), [runSheetDocument, setlist, entries, options])
  return (
    <SetlistPrintDialog title={t('Print Setlist')} document={document}>
      <RunSheetOptionsPanel options={options} onChange={changeRunSheetOptions} />
    </SetlistPrintDialog>
  )
}
