/*
 * Draws the sidebar button that opens the announcements, with a mark while an open notice is
 * unread.
 */
import Megaphone from 'lucide-react/icons/megaphone'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { openNotices } from '../model/noticeOrder.ts'
import css from './AnnouncementsEntry.module.css'
import { useNews } from './useNews.ts'

/** Stands in the sidebar while the makers have something to say. */
export function AnnouncementsEntry() {
  const t = useMessages()
  const { news } = useCore()
  const { openAnnouncements } = useNews()
  const notices = openNotices(useValue(news.notices) ?? [])
  const closed = useValue(news.closedServices) ?? []
  // A closed service alone keeps the button there, even with no notice open.
  if (notices.length + closed.length === 0) return null
  const label = t('Announcements')
  // Closed services are not counted: with two unread notices and one closed service the spoken
  // label ends in ': 2'.
  const unread = notices.filter(({ isSeen }) => !isSeen).length
  return (
    <button
      type="button"
      className={css.entry}
      aria-label={unread ? `${label}: ${unread}` : label}
      onClick={openAnnouncements}
    >
      <Megaphone />
      <span>{label}</span>
      {unread > 0 && <i className={css.unread} />}
    </button>
  )
}
