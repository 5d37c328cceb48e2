/*
 * Draws the getting-started list from a set of finished milestones and a table of what a press on
 * an open one begins. A press does not tick anything in here: it calls into another feature, and
 * the tick comes back through milestonesDone, which renders the list again. So a step that was
 * begun and given up stays open.
 */
import ChevronRight from 'lucide-react/icons/chevron-right'
import Circle from 'lucide-react/icons/circle'
import CircleCheck from 'lucide-react/icons/circle-check'
import X from 'lucide-react/icons/x'
import { useId } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useHelp } from '../../help/page/useHelp.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSongImport } from '../../library/page/useSongImport.ts'
import { useShell } from '../../shell/page/useShell.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { type Milestone, milestones } from '../model/milestones.ts'
import css from './Checklist.module.css'
import { useGettingStarted } from './useGettingStarted.ts'

/** What to try first. A press on a step leads to where it is done. */
export function Checklist() {
  const t = useMessages()
  const title = useId()
  const { milestonesDone, dismissChecklist, openSongToTranspose, exploreHelp } = useGettingStarted()
  const { startSongImport } = useSongImport()
  const { downloadDemoSongs } = useHelp()
  const { showTab } = useShell()
  const done = useValue(milestonesDone)
  // Keyed by Milestone, so a new milestone does not compile until it has something to begin.
  // Results are dropped at the press, which is why the actions may return anything, promises
  // included.
  const begin: Readonly<Record<Milestone, () => unknown>> = {
    addSong: () => startSongImport('file'),
    transposeSong: openSongToTranspose,
    // Leads to the tab and no further. The tick comes when there is a setlist, not when the tab
    // was seen.
    createSetlist: () => showTab('setlists'),
    openHelp: exploreHelp,
    downloadDemos: downloadDemoSongs,
  }
  return (
    <section className={css.checklist} aria-labelledby={title}>
      <header className={css.header}>
        <h2 id={title} className={css.title}>
          {t('Getting started')}
        </h2>
        <IconButton icon={X} label={t('Dismiss', 'checklist')} onClick={dismissChecklist} />
      </header>
      <ul className={css.steps}>
        {milestones.map((milestone) => (
          <li key={milestone}>
            {done.has(milestone) ? (
              <span className={css.done}>
                <CircleCheck />
                <s>{labelOf(t, milestone)}</s>
              </span>
            ) : (
              <button type="button" className={css.step} onClick={() => void begin[milestone]()}>
                <Circle />
                <span className={css.label}>{labelOf(t, milestone)}</span>
                <ChevronRight />
              </button>
            )}
          </li>
        ))}
      </ul>
    </section>
  )
}

/**
 * Builds all the labels and picks one, so a milestone without a label is a type error. It may
 * stand below the component, because it is called at render, when the module has long been loaded.
 */
const labelOf = (t: Messages, milestone: Milestone): string =>
  ({
    addSong: t('Add your first song'),
    transposeSong: t('Transpose a song'),
    createSetlist: t('Create a setlist'),
    openHelp: t('Explore the help guide'),
    downloadDemos: t('Download demo songs', 'checklist'),
  })[milestone]
