import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { PrintedSetlist } from './createPrinting.tsx'
import { DocumentPreview } from './DocumentPreview.tsx'
import { LeftOutSongs } from './LeftOutSongs.tsx'
import { PrintDialog } from './PrintDialog.tsx'
import { RunSheetOptionsPanel } from './RunSheetOptionsPanel.tsx'
import { usePrinting } from './usePrinting.ts'

/** The order of an evening on paper. */
export function RunSheetDialog({ setlist }: { setlist: PrintedSetlist }) {
  const t = useMessages()
  const { runSheetOptions, changeRunSheetOptions, runSheetDocument } = usePrinting()
  const entries = useValue(useCore().setlists.entries, setlist.id)
  const options = useValue(runSheetOptions)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the core prints what it holds now
  const document = useMemo(() => runSheetDocument(setlist), [runSheetDocument, setlist, entries, options])
  if (!entries) return undefined
  return (
    <PrintDialog
      title={`${t('Run sheet')} — ${setlist.title}`}
      document={document}
      preview={<DocumentPreview document={document} />}
      options={
        <>
          <LeftOutSongs entries={entries} />
          <RunSheetOptionsPanel options={options} onChange={changeRunSheetOptions} />
        </>
      }
    />
  )
}
