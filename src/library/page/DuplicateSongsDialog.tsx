/*
 * Scans the library as soon as it opens and offers two groups of duplicates for deletion: those
 * with the same song settings, and those with different ones. Each deletion is followed by a new
 * scan, so the numbers shown are always those of the last scan. One `busy` text serves both as the
 * message and as the lock on the buttons.
 */
import { useCallback, useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import type { Duplicate, DuplicateScanResult } from '../model/duplicateSongs.ts'
import { useMaintenance } from './useMaintenance.ts'

/** Finds songs that are there more than once, and removes them but for the newest. */
export function DuplicateSongsDialog() {
  const t = useMessages()
  const { scanDuplicateSongs, confirmAndDeleteDuplicates } = useMaintenance()
  const [found, setFound] = useState<DuplicateScanResult>()
  // How many the last deletion removed. It decides between "deleted" and "none found" once a scan
  // finds nothing more.
  const [removed, setRemoved] = useState(0)
  // Busy from the first render, because the effect below starts a scan at once.
  const [busy, setBusy] = useState<string | undefined>(t('Scanning library …'))

  // Ends the busy state for the first scan and for deletions alike, so whoever sets `busy` has to
  // let a scan follow.
  const scan = useCallback(async () => {
    setFound(await scanDuplicateSongs())
    setBusy(undefined)
  }, [scanDuplicateSongs])
  useEffect(() => void scan(), [scan])

  const remove = async (duplicates: readonly Duplicate[], title: string, message: string) => {
    setBusy(t('Deleting duplicates …'))
    // Without a number as the answer, 0 is kept, and an earlier count does not linger.
    setRemoved((await confirmAndDeleteDuplicates(duplicates, { title, message }, scan)) ?? 0)
    await scan()
  }
  // One group with its count and button; an empty group keeps its row, but its button is disabled.
  const row = (duplicates: readonly Duplicate[], title: string, message: string) => (
    <SettingRow label={`${title}: ${duplicates.length}`}>
      <Button
        look="danger"
        aria-label={`${t('Delete', 'library')}: ${title}`}
        disabled={duplicates.length === 0 || busy !== undefined}
        onClick={() => remove(duplicates, title, message)}
      >
        {t('Delete', 'library')}
      </Button>
    </SettingRow>
  )

  // Undefined before the first scan has answered, so that neither the result nor the rows show too
  // early.
  const isTidy = found && found.sameSettings.length + found.differentSettings.length === 0
  return (
    <Dialog title={t('Delete duplicate songs')} leaveLabel={t('Close')}>
      {busy && (
        <p role="status">
          <Spinner /> {busy}
        </p>
      )}
      {isTidy && !busy && (
        <p role="status">
          {removed > 0
            ? t('{count} duplicates deleted.', 'maintenance', { count: removed })
            : t('No duplicates found.')}
        </p>
      )}
      {found && !isTidy && (
        <>
          {row(
            found.sameSettings,
            t('Same song, same song settings'),
            t(
              'This deletes every duplicate that shares title, artist, content AND song settings with another song. The most recently edited version is kept. Continue?',
            ),
          )}
          {row(
            found.differentSettings,
            t('Same song, different song settings'),
            t(
              'This deletes every duplicate that shares title, artist and content but has different song settings (key, capo, transpose, layout, …). The most recently edited version is kept. Continue?',
            ),
          )}
        </>
      )}
    </Dialog>
  )
}
