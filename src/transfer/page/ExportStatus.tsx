/*
 * Shows a labelled status while the core has progress of a library export to report, and renders
 * nothing the rest of the time.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TransferStatus } from './TransferStatus.tsx'

export function ExportStatus() {
  const t = useMessages()
  const progress = useValue(useCore().songExport.libraryExportProgress)
  return progress ? <TransferStatus label={t('Exporting library…')} {...progress} /> : null
}
