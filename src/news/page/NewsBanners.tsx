/*
 * Stacks the banners over the screens in the order closed services, pressing notice, newer
 * version. Each part reads its own values and draws nothing when it has nothing to say, so they
 * come and go independently. Pressing a closed service or the notice opens the announcements,
 * while the update is taken or dismissed in its own banner.
 */
import CloudOff from 'lucide-react/icons/cloud-off'
import Download from 'lucide-react/icons/download'
import X from 'lucide-react/icons/x'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { TopBanner } from '../../ui/page/TopBanner.tsx'
import { describeUpdate } from '../model/describeUpdate.ts'
import { pressingNotice } from '../model/noticeOrder.ts'
import { severityLooks } from './severityLooks.ts'
import { useClosedServices } from './useClosedServices.ts'
import { useNews } from './useNews.ts'
import { useNoticeText } from './useNoticeText.ts'

/** What cannot wait until she looks for it: services that are closed to her version, a warning, a newer version. */
export const NewsBanners = () => (
  <>
    <ClosedServiceBanners />
    <NoticeBanner />
    <UpdateBanner />
  </>
)

function ClosedServiceBanners() {
  const { openAnnouncements } = useNews()
  // No closed service gives an empty array and so no banner. These get no dismiss button, unlike
  // the two kinds below.
  return useClosedServices().map(({ service, text }) => (
    <TopBanner key={service} tone="danger" icon={CloudOff} onPress={openAnnouncements}>
      {text}
    </TopBanner>
  ))
}

function NoticeBanner() {
  const t = useMessages()
  const textOf = useNoticeText()
  const { openAnnouncements, dismissNotice } = useNews()
  // At most one notice, of severity 'warning' or above. With two open warnings and a critical one
  // the critical one is shown, and once it is dismissed the first warning follows.
  const notice = pressingNotice(useValue(useCore().news.notices) ?? [])
  if (!notice) return null
  const { id, severity, title, dismissible } = notice
  return (
    <TopBanner
      {...severityLooks[severity]}
      onPress={openAnnouncements}
      actions={
        dismissible && (
          <IconButton icon={X} label={t('Dismiss', 'general')} onClick={() => dismissNotice(id)} />
        )
      }
    >
      {textOf(title)}
    </TopBanner>
  )
}

function UpdateBanner() {
  const t = useMessages()
  const { openUpdateTarget, dismissUpdateNotice } = useNews()
  const outcome = useValue(useCore().news.updateCheck)?.outcome
  // Read before the early return, because hooks must run in the same order on each render.
  const dismissed = usePreference('dismissedUpdate')
  // Compared as plain text, so dismissing '1.2.0+10' hides that build alone and '1.2.0+11' is
  // announced again. The outcome is null while a check runs, which takes the banner away until the
  // result is there.
  if (outcome?.kind !== 'available' || outcome.version === dismissed) return null
  const { version } = outcome
  return (
    <TopBanner
      tone="accent"
      icon={Download}
      actions={
        <>
          <Button look="quiet" onClick={openUpdateTarget}>
            {t('Update')}
          </Button>
          <IconButton
            icon={X}
            label={t('Dismiss this update notice — it will reappear when a newer build is available')}
            onClick={() => dismissUpdateNotice(version)}
          />
        </>
      }
    >
      {describeUpdate(t, outcome)}
    </TopBanner>
  )
}
