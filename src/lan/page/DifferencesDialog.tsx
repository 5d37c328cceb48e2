/*
 * Lists the files that differ between devices, one card for each, in a dialog. The list is read
 * from the core, and the cards carry out the decisions themselves.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import css from './DifferenceCard.module.css'
import { DifferenceCard } from './DifferenceCard.tsx'

/** Two devices have different files for one song: which of them stays here. */
export function DifferencesDialog() {
  const t = useMessages()
  // No value yet and an empty list are two cases: the first shows the spinner, and only the second
  // may say that nothing is left to review.
  const differences = useValue(useCore().lan.blobDivergences)
  return (
    <Dialog title={t('Review differences')} leaveLabel={t('Close')}>
      {!differences ? (
        <Spinner />
      ) : differences.length === 0 ? (
        t('Nothing to review.')
      ) : (
        <>
          <p className={css.explanation}>
            {t(
              'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.',
            )}
          </p>
          {differences.map((difference) => (
            <DifferenceCard key={difference.key} difference={difference} />
          ))}
        </>
      )}
    </Dialog>
  )
}
