/*
 * Draws the user guide as a dialog with a searchable list of topics and the page of the chosen
 * one. The chosen id, the topics and the width of the window decide at each drawing which topic is
 * shown and whether the list is visible. useSearchMatches gets refs to the drawn list and page,
 * and both the search form and the navigator step through its matches. The code that draws a page
 * arrives later, and the list can be used before that.
 */
import BookOpen from 'lucide-react/icons/book-open'
import Bug from 'lucide-react/icons/bug'
import ChevronDown from 'lucide-react/icons/chevron-down'
import ChevronUp from 'lucide-react/icons/chevron-up'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { ReportProblemButton } from '../../support/page/ReportProblemButton.tsx'
import { useSupport } from '../../support/page/useSupport.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import { filterHelpTopics, type HelpTopic } from '../model/helpTopic.ts'
import css from './HelpBrowser.module.css'
import { useHelp } from './useHelp.ts'
import { type SearchMatches, useSearchMatches } from './useSearchMatches.ts'

type Props = {
  topics: readonly HelpTopic[]
  firstTopicId: string | undefined
}

/** The list of the help pages beside the chosen one; where there is no room for both, one after the other. */
export function HelpBrowser({ topics, firstTopicId }: Props) {
  const t = useMessages()
  const { openUserManualPdf } = useHelp()
  const { openSupportRequestSheet } = useSupport()
  const [query, setQuery] = useState('')
  // firstTopicId counts only when the guide is mounted; a later change of it leaves the choice as
  // it is.
  const [chosen, setChosen] = useState(firstTopicId)
  const isNarrow = useMediaQuery('(width < 45rem)')
  // An id that no topic has counts as no choice. A wide window then shows the first topic, a
  // narrow one the list alone.
  const shown = topics.find(({ id }) => id === chosen) ?? (isNarrow ? undefined : topics[0])
  // A narrow window has either the list or a page. When this is false a topic is shown, which is
  // why its title can be read below without a check.
  const showsList = !isNarrow || !shown
  // In a wide window the shown topic stays while it is among the results, and otherwise the first
  // result takes its place. In a narrow one the choice is left alone, since a chosen page would
  // replace the list while somebody types.
  const search = (query: string) => {
    setQuery(query)
    // Uses the text just typed, because the state holds the former query until the next drawing.
    const found = filterHelpTopics(topics, query)
    // The best answer stands beside the list at once.
    if (!isNarrow && found[0] && !found.some((topic) => topic === shown)) setChosen(found[0].id)
  }

  const list = useRef<HTMLDivElement>(null)
  const page = useRef<HTMLElement>(null)
  const HelpPage = useHelpPage()
  // The content is undefined until the drawing code is here, so the hook gets a new value when
  // that arrives and when the topic changes.
  const matches = useSearchMatches({ list, page, query, content: HelpPage && shown })
  // The same article element serves one topic after the other and would keep its scroll position.
  // A layout effect runs before the browser paints, so the new page is not seen halfway down
  // first.
  useLayoutEffect(() => {
    if (shown) page.current?.scrollTo(0, 0)
  }, [shown])

  return (
    <Dialog
      title={showsList ? t('User guide') : shown.title}
      size="window"
      // From a page that has the window to itself, the way out leads by the list.
      leaveLabel={showsList ? t('Close') : t('Back')}
      onDismiss={showsList ? undefined : () => setChosen(undefined)}
      actions={
        isNarrow ? (
          <>
            <IconButton icon={Bug} label={t('Report a problem…')} onClick={() => openSupportRequestSheet()} />
            <IconButton icon={BookOpen} label={t('PDF manual')} onClick={openUserManualPdf} />
          </>
        ) : (
          <>
            <ReportProblemButton />
            <Button icon={BookOpen} onClick={openUserManualPdf}>
              {t('PDF manual')}
            </Button>
          </>
        )
      }
    >
      <div className={css.browser}>
        {showsList && (
          <div className={css.topics}>
            <form
              onSubmit={(event) => {
                // Without this, Enter would submit the form and load the page anew; here it goes
                // to the next match.
                event.preventDefault()
                matches.showNext()
              }}
            >
              <SearchField label={t('Search topics…')} value={query} onChange={search} />
            </form>
            <div ref={list} className={css.list}>
              {filterHelpTopics(topics, query).map((topic) => (
                <ListRow
                  key={topic.id}
                  title={topic.title}
                  detail={isNarrow && topic.excerpt}
                  selected={topic === shown}
                  onPress={() => setChosen(topic.id)}
                />
              ))}
            </div>
          </div>
        )}
        {shown && (
          <div className={css.reading}>
            {query.trim() && <MatchNavigator matches={matches} />}
            {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it */}
            <article ref={page} className={css.page} lang="en" tabIndex={0}>
              {!isNarrow && <h2 className={css.title}>{shown.title}</h2>}
              {HelpPage && <HelpPage text={shown.text} onOpen={setChosen} />}
            </article>
          </div>
        )}
        <PictureDownload />
      </div>
    </Dialog>
  )
}

/** What draws the texts is large, and the guide opens without it. Below a Suspense they would come 300 ms later. */
function useHelpPage() {
  const { loadHelpPage } = useHelp()
  // Holds the loaded object and not the component in it: React would take a bare function for an
  // updater and call it.
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof loadHelpPage>>>()
  // void makes the effect return undefined, as React expects a cleanup function or nothing, not a
  // promise.
  useEffect(() => void loadHelpPage().then(setLoaded), [loadHelpPage])
  return loaded?.HelpPage
}

/**
 * Stands above the page while the query holds more than blanks. With a count of 0 both buttons are
 * disabled.
 */
function MatchNavigator({ matches }: { matches: SearchMatches }) {
  const t = useMessages()
  const { current, count, showNext, showPrevious } = matches
  return (
    <div className={css.matches}>
      <span>
        {current}/{count}
      </span>
      <IconButton icon={ChevronUp} label={t('Previous match')} disabled={!count} onClick={showPrevious} />
      <IconButton icon={ChevronDown} label={t('Next match')} disabled={!count} onClick={showNext} />
    </div>
  )
}

/**
 * Reads the progress in a component of its own, so a report of progress need not redraw the whole
 * guide.
 */
function PictureDownload() {
  const t = useMessages()
  const progress = useValue(useCore().help.imagePackProgress)
  // The progress is null while nothing is downloaded, but 0 is a real value at the start, so the
  // type is checked and not the truth of it.
  if (typeof progress !== 'number') return null
  return (
    <p className={css.download} role="status">
      {t('Downloading help images… {percent}%', { percent: Math.round(progress * 100) })}
    </p>
  )
}
