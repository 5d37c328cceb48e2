/*
 * Lists by name what came back from a damaged backup without its sheets or recordings. The names
 * serve as React keys too, so they have to differ from each other.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'

/** What a damaged backup could not give back. */
export function MissingFilesDialog({ names }: { names: readonly string[] }) {
  const t = useMessages()
  return (
    <Dialog title={t('Parts of the backup were damaged')} leaveLabel={t('Close')}>
      <p>
        {t(
          'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:',
        )}
      </p>
      <ul>
        {names.map((name) => (
          <li key={name}>{name}</li>
        ))}
      </ul>
    </Dialog>
  )
}
