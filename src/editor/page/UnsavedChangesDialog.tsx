import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export type UnsavedChangesChoice = 'save' | 'dontSave'

type Props = {
  songTitle: string
  onAnswer(choice: UnsavedChangesChoice): void
}

/** For a musician who saves by hand and goes on to another song. */
export function UnsavedChangesDialog({ songTitle, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Unsaved changes')}
      leaveLabel={t('Cancel')}
      actions={
        <>
          <Button onClick={() => onAnswer('dontSave')}>{t("Don't Save")}</Button>
          <Button look="primary" onClick={() => onAnswer('save')}>
            {t('Save')}
          </Button>
        </>
      }
    >
      {t('"{title}" has unsaved changes. What would you like to do?', { title: songTitle })}
    </Dialog>
  )
}
