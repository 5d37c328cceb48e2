/*
 * Asks for a last yes before the library of this device replaces those on the others. It shows how
 * many songs stay, which ones would go, and the list of devices, so that she can still sync them
 * first. The part about lost songs appears only when there are some.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { RepairQuestion } from '../model/libraryCare.ts'
import { DeviceList } from './DeviceList.tsx'
import { SongsToGoList } from './SongsToGoList.tsx'

/**
 * The answer can only be true: leaving the dialog calls nothing here, so whoever opens it has to
 * take a closed dialog without an answer as a no.
 */
type Props = { question: RepairQuestion; onAnswer(isSure: true): void }

/** What becomes of the songs on her other devices when they get the library of this one. */
export function RepairDialog({ question: { songsHere, songsToGo }, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Repair library across devices?')}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="danger" onClick={() => onAnswer(true)}>
          {t('Start repair')}
        </Button>
      }
    >
      <p>{t('All your devices get the library of this one, with {count} songs.', { count: songsHere })}</p>
      {songsToGo.count > 0 && (
        <>
          <p>
            <strong>
              {t('{count} songs are missing here and will be gone from your other devices too:', {
                count: songsToGo.count,
              })}
            </strong>
          </p>
          <SongsToGoList songs={songsToGo} />
          <p>
            {t(
              'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.',
            )}
          </p>
        </>
      )}
      <p>{t('What your other devices have not sent yet will be missing too: sync them first.')}</p>
      <DeviceList />
    </Dialog>
  )
}
