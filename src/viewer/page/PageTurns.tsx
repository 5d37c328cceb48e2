/*
 * Draws buttons for the previous and the next page and asks the theater for the turn. The page
 * shown is read back from theaterPagePosition, so the number moves only when the theater reports a
 * new position.
 */
import ChevronLeft from 'lucide-react/icons/chevron-left'
import ChevronRight from 'lucide-react/icons/chevron-right'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import css from './PageTurns.module.css'
import { useTheater } from './useTheater.ts'

/** Turns the pages of the song in theater mode with a finger, and says which one is shown where there is room. */
export function PageTurns({ hasRoom }: { hasRoom: boolean }) {
  const t = useMessages()
  const { theaterMode, theaterPagePosition, requestTheaterPage } = useTheater()
  // Pages count from 0: the last of 3 is page 2, reads "3 / 3" and disables the next button.
  const { page, pageCount } = useValue(theaterPagePosition)
  const isScrolling = usePreference('theaterAdvanceMode') === 'autoscroll'
  // The hook stands first in the condition, so the other tests cannot skip it. A single page has
  // nothing to turn, and autoscroll moves on without pages.
  if (!useValue(theaterMode) || isScrolling || pageCount < 2) return null
  return (
    <div className={css.turns}>
      <IconButton
        icon={ChevronLeft}
        label={t('Previous page')}
        disabled={page === 0}
        onClick={() => requestTheaterPage('previous')}
      />
      {hasRoom && (
        <output className={css.number}>
          {page + 1} / {pageCount}
        </output>
      )}
      <IconButton
        icon={ChevronRight}
        label={t('Next page')}
        disabled={page === pageCount - 1}
        onClick={() => requestTheaterPage('next')}
      />
    </div>
  )
}
