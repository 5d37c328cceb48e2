/*
 * Puts together the devices of the account, the changes that were given up, and two actions:
 * checking the library against the server and repairing it across devices. Account and sync status
 * come from the core, while the actions come from a hook that is wrapped so that each card knows
 * when its own is running. While the core does some work other than a plain sync, both cards are
 * disabled and its progress stands below them.
 */
import RefreshCcwDot from 'lucide-react/icons/refresh-ccw-dot'
import SearchCheck from 'lucide-react/icons/search-check'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from '../../shell/page/SettingsPage.module.css'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { CareProgress } from './CareProgress.tsx'
import { DeviceList } from './DeviceList.tsx'
import { GivenUpChanges } from './GivenUpChanges.tsx'
import { useLibraryCare } from './useLibraryCare.ts'

/** The devices of an account, and what helps when their libraries differ. */
export function LibraryCarePage() {
  const t = useMessages()
  const core = useCore()
  const account = useValue(core.account.state)
  const status = useValue(core.sync.status)
  const { checkLibrary, repairLibrary } = useLibraryCare()
  // Two separate running states: a check that is under way makes its own card busy, not the one
  // for the repair.
  const [isChecking, check] = useRunning(checkLibrary)
  const [isPreparing, repair] = useRunning(repairLibrary)
  // Until both values have arrived nothing is drawn; otherwise someone signed in could briefly see
  // the note for those who are not.
  if (!account || !status) return null
  if (!account.user)
    return <p className={css.note}>{t('Once you are signed in, the devices of your account stand here.')}</p>

  // Work of null means that nothing runs, and a plain sync does not block the cards. Any other
  // kind of work does, whichever it is, so a new kind is covered without a change here.
  const isReplacing = status.work !== null && status.work !== 'sync'
  return (
    <div className={css.page}>
      <DeviceList canRemove />
      <GivenUpChanges />
      <ActionCard
        icon={SearchCheck}
        title={t('Check library against server')}
        description={t(
          'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.',
        )}
        buttonLabel={isChecking ? t('Checking…') : t('Check')}
        busy={isChecking}
        disabled={isReplacing}
        onPress={check}
      />
      <ActionCard
        icon={RefreshCcwDot}
        title={t('Repair library across devices')}
        description={t(
          'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.',
        )}
        buttonLabel={t('Repair…')}
        busy={isPreparing}
        disabled={isReplacing}
        onPress={repair}
      />
      {isReplacing && <CareProgress status={status} />}
    </div>
  )
}
