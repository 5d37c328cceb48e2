/*
 * Asks whether this device should take over the library that another one has repaired, and shows
 * what that would cost. The question comes in with its counts already made, and the answer goes
 * out through `onAnswer`: the dialog itself changes nothing. The parts on lost songs and unsent
 * changes appear only where their count is above zero.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { CatchUpQuestion } from '../model/libraryCare.ts'
import { SongsToGoList } from './SongsToGoList.tsx'

type Props = { question: CatchUpQuestion; onAnswer(choice: 'catchUp' | 'notNow'): void }

/** Another device has repaired the library: what it costs this one to follow. */
export function CatchUpDialog({ question: { songsToGo, unsent }, onAnswer }: Props) {
  const t = useMessages()
  // Either kind of loss is enough for the last paragraph to speak of the safety copy. With no
  // songs to go but 3 unsent changes, the list is left out and the copy is still mentioned; with
  // both at zero it says that nothing is lost.
  const isLosing = songsToGo.count > 0 || unsent > 0
  return (
    <Dialog
      title={t("Update this device's library?")}
      dismissible="escape"
      actions={
        <>
          <Button look="quiet" onClick={() => onAnswer('notNow')}>
            {t('Not now', 'library repair')}
          </Button>
          <Button look="primary" onClick={() => onAnswer('catchUp')}>
            {t('Update now')}
          </Button>
        </>
      }
    >
      <p>
        {t(
          'You repaired your library on another device. This one syncs again as soon as it has taken that library over.',
        )}
      </p>
      {songsToGo.count > 0 && (
        <>
          <p>
            <strong>
              {t('{count} songs are only on this device and will be gone from it:', {
                count: songsToGo.count,
              })}
            </strong>
          </p>
          <SongsToGoList songs={songsToGo} />
        </>
      )}
      {unsent > 0 && (
        <p>{t('{count} changes that this device has not sent yet are taken back.', { count: unsent })}</p>
      )}
      <p>
        {isLosing
          ? t('A safety copy of the library as it is now stays on this device. You can go back to it.')
          : t('Nothing is lost. You can go on playing meanwhile.')}
      </p>
    </Dialog>
  )
}
