import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export type UnsavedChangesChoice = 'save' | 'dontSave'

type Props = {
  /** The song, or how many songs have them. */
  of: string | number
  onAnswer(choice: UnsavedChangesChoice): void
}

/** For a musician who saves by hand and leaves what she has written. */
export function UnsavedChangesDialog({ of, onAnswer }: Props) {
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
      {typeof of === 'number'
        ? t('{count} songs have unsaved changes. What would you like to do?', { count: of })
        : t('"{title}" has unsaved changes. What would you like to do?', { title: of })}
    </Dialog>
  )
}
