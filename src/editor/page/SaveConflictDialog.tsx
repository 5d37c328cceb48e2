/*
 * Lets the musician choose between two versions of a song's text that were changed independently.
 * It only reports the choice; carrying it out is up to whoever handles onAnswer.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export type SaveConflictChoice = 'keepMine' | 'takeNewer' | 'takeNewerCopyMine'

type Props = {
  songTitle: string
  onAnswer(choice: SaveConflictChoice): void
}

/** Two texts of one song, and only its musician can say which one counts. */
export function SaveConflictDialog({ songTitle, onAnswer }: Props) {
  const t = useMessages()
  // Each of the three buttons gives one answer. Leaving by "Decide later" calls no onAnswer from
  // here, so the conflict must not be taken as settled when the dialog goes.
  return (
    <Dialog
      title={t('This song was changed elsewhere')}
      leaveLabel={t('Decide later')}
      actions={
        <>
          <Button onClick={() => onAnswer('takeNewerCopyMine')}>{t('Use the newer one, copy mine')}</Button>
          <Button onClick={() => onAnswer('takeNewer')}>{t('Use the newer version')}</Button>
          <Button look="primary" onClick={() => onAnswer('keepMine')}>
            {t('Keep my version')}
          </Button>
        </>
      }
    >
      {t(
        'While you were editing "{title}", a newer version of its text arrived — from another device or a band member. Which version should be kept?',
        { title: songTitle },
      )}
    </Dialog>
  )
}
