/*
 * Shows the open notices as cards below a banner for each service that is closed to this version.
 * The notices come from the core and pass through openNotices, which drops the dismissed ones and
 * sorts the rest, while useNews supplies the actions that the buttons call. No state is kept here,
 * so a dismissed card goes away only when the core's notices change.
 */
import CloudOff from 'lucide-react/icons/cloud-off'
import Download from 'lucide-react/icons/download'
import ExternalLink from 'lucide-react/icons/external-link'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Markdown } from '../../ui/page/Markdown.tsx'
import type { ShownNotice } from '../model/appNotice.ts'
import { openNotices } from '../model/noticeOrder.ts'
import css from './AnnouncementsDialog.module.css'
import { severityLooks } from './severityLooks.ts'
import { useClosedServices } from './useClosedServices.ts'
import { useNews } from './useNews.ts'
import { useNoticeText } from './useNoticeText.ts'

/** All that the makers say at present. */
export function AnnouncementsDialog() {
  const t = useMessages()
  const { openUpdateTarget } = useNews()
  // While the core has no value yet, the empty list keeps openNotices from failing on a missing
  // one.
  const notices = openNotices(useValue(useCore().news.notices) ?? [])
  const closed = useClosedServices()
  // The Update button appears only while a service is closed, since its gate asks for a newer
  // version.
  return (
    <Dialog
      title={t('Announcements')}
      size="wide"
      leaveLabel={t('Close')}
      actions={
        closed.length > 0 && (
          <Button look="primary" icon={Download} onClick={openUpdateTarget}>
            {t('Update')}
          </Button>
        )
      }
    >
      {closed.map(({ service, text }) => (
        <Banner key={service} tone="danger" icon={CloudOff}>
          {text}
        </Banner>
      ))}
      {notices.map((notice) => (
        <NoticeCard key={notice.id} notice={notice} />
      ))}
      {notices.length === 0 && <p className={css.none}>{t('No announcements right now.')}</p>}
    </Dialog>
  )
}

/**
 * Draws one notice. The row of buttons is left out when there is neither a link nor leave to
 * dismiss, and a link whose label comes out empty is called 'Open link'.
 */
function NoticeCard({ notice }: { notice: ShownNotice }) {
  const t = useMessages()
  const textOf = useNoticeText()
  const { dismissNotice, openNoticeLink } = useNews()
  const { id, severity, title, body, ctaLabel, ctaUrl, dismissible } = notice
  // Renamed with a capital because JSX takes a lowercase tag for an HTML element.
  const { icon: Icon, tone } = severityLooks[severity]
  // undefined leaves data-dismissible out; false would be written as the text "false", which a
  // selector for the bare attribute also matches.
  return (
    <article className={css.card} data-tone={tone} data-dismissible={dismissible || undefined}>
      <Icon className={css.icon} />
      <h3 className={css.title}>{textOf(title)}</h3>
      <div className={css.body}>
        <Markdown>{textOf(body)}</Markdown>
      </div>
      {(ctaUrl || dismissible) && (
        <div className={css.actions}>
          {ctaUrl && (
            <Button look="quiet" icon={ExternalLink} onClick={() => openNoticeLink(ctaUrl)}>
              {textOf(ctaLabel) || t('Open link')}
            </Button>
          )}
          {dismissible && (
            <Button look="quiet" onClick={() => dismissNotice(id)}>
              {t('Dismiss', 'general')}
            </Button>
          )}
        </div>
      )}
    </article>
  )
}
