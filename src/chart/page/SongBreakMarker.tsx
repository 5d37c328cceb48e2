import Columns2 from 'lucide-react/icons/columns-2'
import SeparatorHorizontal from 'lucide-react/icons/separator-horizontal'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './SongBreakMarker.module.css'

/** Shows where the song's text breaks a page or a column. */
export function SongBreakMarker({ isPageBreak }: { isPageBreak: boolean }) {
  const t = useMessages()
  const Icon = isPageBreak ? SeparatorHorizontal : Columns2
  return (
    <div className={css.marker}>
      <Icon />
      {isPageBreak ? t('Page break') : t('Column break')}
    </div>
  )
}
