/*
 * Draws three buttons that pass their work to the help actions, and below them the tour entries,
 * if a context provides them. Each handler goes through leaveFor, so the work goes on without this
 * page. The page therefore keeps no state of its own and reads what it shows from the core and the
 * context.
 */
import BookOpen from 'lucide-react/icons/book-open'
import FileText from 'lucide-react/icons/file-text'
import Music from 'lucide-react/icons/music'
import { use } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useLeaveFor } from '../../ui/page/useLeaveFor.ts'
import css from './HelpSettingsPage.module.css'
import { TourEntriesContext } from './TourEntriesContext.ts'
import { useHelp } from './useHelp.ts'

/** Every way to an answer. Each closes the preferences, so that what it says can be tried. */
export function HelpSettingsPage() {
  const t = useMessages()
  const { openHelpBrowser, openUserManualPdf, downloadDemoSongs } = useHelp()
  // Read from the core, since the page closes on the press: opened again during a download, it
  // still shows the button as busy.
  const isDownloading = useValue(useCore().help.demoSongsState) === 'downloading'
  const leaveFor = useLeaveFor()
  // Without a provider the context is undefined; the empty object lets the destructuring pass.
  const { TourEntries } = use(TourEntriesContext) ?? {}
  return (
    <div className={css.help}>
      <div className={css.ways}>
        <Button icon={BookOpen} onClick={leaveFor(openHelpBrowser)}>
          {t('User guide')}
        </Button>
        <Button icon={FileText} onClick={leaveFor(openUserManualPdf)}>
          {t('PDF manual')}
        </Button>
        <Button icon={Music} busy={isDownloading} onClick={leaveFor(downloadDemoSongs)}>
          {isDownloading ? t('Downloading demo songs…') : t('Download demo songs', 'help')}
        </Button>
      </div>
      {TourEntries && <TourEntries />}
    </div>
  )
}
