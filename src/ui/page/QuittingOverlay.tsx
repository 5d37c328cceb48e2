import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from './Dialog.tsx'
import { Spinner } from './Spinner.tsx'

/** Covers the app while it saves and closes: nothing can be pressed any more. */
export function QuittingOverlay() {
  const t = useMessages()
  return (
    <Dialog title={t('Closing Versaloom — saving your work…')} dismissible={false}>
      <Spinner />
    </Dialog>
  )
}
