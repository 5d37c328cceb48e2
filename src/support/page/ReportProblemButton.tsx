/*
 * Opens the support sheet from a button.
 */
import Bug from 'lucide-react/icons/bug'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useSupport } from './useSupport.ts'

/** Stands wherever somebody looks who needs help. */
export function ReportProblemButton() {
  const t = useMessages()
  const { openSupportRequestSheet } = useSupport()
  // Called without arguments, so that the click event is not taken for the category and the
  // default 'other' applies.
  return (
    <Button icon={Bug} onClick={() => openSupportRequestSheet()}>
      {t('Report a problem…')}
    </Button>
  )
}
