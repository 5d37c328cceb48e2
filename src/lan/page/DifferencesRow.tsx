/*
 * Tells how many files differ between the devices and opens the dialog in which they are decided.
 * It takes no space while there are none.
 */
import ArrowLeftRight from 'lucide-react/icons/arrow-left-right'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { useLan } from './useLan.ts'

/** Files that nobody but the musician can decide about. */
export function DifferencesRow() {
  const t = useMessages()
  const { reviewDifferences } = useLan()
  // A list that has not arrived counts as 0, so no warning shows before a difference is known.
  const count = useValue(useCore().lan.blobDivergences)?.length ?? 0
  if (count === 0) return null
  return (
    <Banner
      tone="warning"
      icon={ArrowLeftRight}
      actions={<Button onClick={reviewDifferences}>{t('Review', 'differing files')}</Button>}
    >
      {t('{count} files differ between your devices', { count })}
    </Banner>
  )
}
