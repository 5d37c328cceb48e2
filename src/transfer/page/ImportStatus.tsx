/*
 * Shows how far a running import has come, with a way to cancel it, and renders nothing while the
 * importer has no progress.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TransferStatus } from './TransferStatus.tsx'
import { useImporter } from './useImporter.ts'

export function ImportStatus() {
  const t = useMessages()
  const progress = useValue(useImporter().importProgress)
  if (!progress) return null
  const { done, total, cancel } = progress
  return <TransferStatus label={t('Importing...')} done={done} total={total} onCancel={cancel} />
}
