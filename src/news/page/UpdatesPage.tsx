/*
 * Shows the settings for app updates: a switch for the check on start, a button that starts a
 * check by hand, and the result. The page keeps no state of its own: a click calls an action, and
 * progress and outcome come back through the core's `updateCheck` value. The outcome's `kind` then
 * picks the banner's icon and tone, and decides whether a download button and release notes go
 * with it.
 */
import CircleAlert from 'lucide-react/icons/circle-alert'
import CircleCheck from 'lucide-react/icons/circle-check'
import Download from 'lucide-react/icons/download'
import Info from 'lucide-react/icons/info'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { Markdown } from '../../ui/page/Markdown.tsx'
import { describeUpdate } from '../model/describeUpdate.ts'
import type { UpdateOutcome } from '../model/updateCheck.ts'
import css from './UpdatesPage.module.css'
import { useNews } from './useNews.ts'

/**
 * Looked up by `outcome.kind`, so a new kind of outcome needs an entry here.
 */
const looks = {
  available: { icon: Download, tone: 'accent' },
  upToDate: { icon: CircleCheck, tone: 'plain' },
  unavailable: { icon: Info, tone: 'plain' },
  closed: { icon: CircleAlert, tone: 'danger' },
  unreachable: { icon: CircleAlert, tone: 'danger' },
} as const

/** Whether there is a newer version, and who looks for it. */
export function UpdatesPage() {
  const t = useMessages()
  const { checkForAppUpdate } = useNews()
  // Without a value both names are undefined: the button is not busy and no status block is drawn.
  const { checking, outcome } = useValue(useCore().news.updateCheck) ?? {}
  return (
    <div className={css.page}>
      <PreferenceSwitch name="autoCheckForUpdates" label={t('Check for updates on start')} />
      <Button icon={RefreshCw} busy={checking} onClick={checkForAppUpdate}>
        {checking ? t('Checking for updates…') : t('Check now')}
      </Button>
      {outcome && <UpdateStatusBlock outcome={outcome} />}
    </div>
  )
}

function UpdateStatusBlock({ outcome }: { outcome: UpdateOutcome }) {
  const t = useMessages()
  const { openUpdateTarget } = useNews()
  // A `closed` outcome offers the download as well. For the other kinds `update` is `false`, which
  // leaves the banner without a button.
  const isWanted = outcome.kind === 'available' || outcome.kind === 'closed'
  const update = isWanted && (
    <Button icon={Download} onClick={openUpdateTarget}>
      {t('Download', 'general')}
    </Button>
  )
  return (
    <>
      <Banner {...looks[outcome.kind]} actions={update}>
        {describeUpdate(t, outcome)}
      </Banner>
      {outcome.kind === 'available' && outcome.releaseNotes && (
        <div className={css.notes}>
          <Markdown>{outcome.releaseNotes}</Markdown>
        </div>
      )}
    </>
  )
}
