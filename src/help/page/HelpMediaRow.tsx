/*
 * Asks for the size of the downloaded help media when the row mounts and again after a clearing,
 * and keeps it as state. A measurement that yields nothing counts as 0, which hides the row.
 */
import { useCallback, useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { byteSize } from '../../ui/model/byteSize.ts'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { useHelp } from './useHelp.ts'

/** How much room the pictures and manuals take. Nothing shows while there are none. */
export function HelpMediaRow() {
  const t = useMessages()
  const { clearDownloadedHelp, measureDownloadedHelp } = useHelp()
  const [bytes, setBytes] = useState(0)
  // Stays the same function while measureDownloadedHelp does, so that storing a size does not set
  // off the effect again.
  const measure = useCallback(
    async () => setBytes((await measureDownloadedHelp()) ?? 0),
    [measureDownloadedHelp],
  )
  useEffect(() => void measure(), [measure])
  // Covers the first render too, before a size has come back.
  if (bytes < 1) return null
  return (
    <ListRow
      title={t('Help images & manuals')}
      detail={t('{size} downloaded', { size: byteSize(bytes) })}
      trailing={
        <Button look="quiet" onClick={() => clearDownloadedHelp().then(measure)}>
          {t('Clear downloaded help media')}
        </Button>
      }
    />
  )
}
