/*
 * Builds the actions that open the help browser and the PDF manual, look after downloaded help
 * media and fetch demo songs. The core does the fetching; the code here decides what is shown and
 * said. The actions pass through asActions in three groups, because the manual and the demo songs
 * each bring a failure text of their own.
 */
import { createPdfActions } from '../../print/page/createPdfActions.ts'
import { canPrintPdf, canSharePdf } from '../../print/page/printableDocument.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { loadHelpTopics } from './loadHelpTopics.ts'

export type Needs = PageNeeds & {
  readonly songScreen: Pick<SongScreen, 'selectSong'>
}

export type Help = ReturnType<typeof createHelp>

/** In milliseconds. What takes longer says what it does. */
const patience = 300

/** The answers that the app has for its musician, and songs to try it with. */
export function createHelp(needs: Needs) {
  const { core, dialogs, messages, snackBars, shell, songScreen, maySend } = needs
  const { sharePdf, savePdf } = createPdfActions(needs)
  const say = (message: string) =>
    snackBars.showAppSnackBar({ area: 'help', message, milliseconds: 4000, replace: true })

  const openUserManualPdf = async (): Promise<void> => {
    const t = messages.peek()
    // An answer after 100 ms clears the timer before its 300 are over, and nothing is said.
    // Clearing it in finally covers a failure as well: no download is announced after the attempt
    // has ended.
    const slow = setTimeout(() => say(t('Downloading the user manual…')), patience)
    const address = await core.help.openUserManual().finally(() => clearTimeout(slow))
    const manual = {
      title: t('Versa_Loom_User_Manual'),
      nameWithoutTitle: 'manual',
      // The document is already there, so sharing and saving both get the same address without
      // asking the core again.
      makePdf: async () => address,
    }
    // Sharing goes first. Otherwise a new window is tried where PDFs can be printed; window.open
    // returns null when it is blocked, and then the manual is saved.
    if (canSharePdf()) await sharePdf(manual)
    // A browser that shows documents saves and prints them too.
    else if (!canPrintPdf() || !window.open(address, '_blank')) await savePdf(manual)
  }

  return {
    ...needs.asActions({
      /** Without a topic it begins with the first. */
      openHelpBrowser: async (topicId?: string): Promise<void> => {
        // The dialog's code and the texts load side by side, and not before help is asked for.
        const [{ HelpBrowser }, topics] = await Promise.all([
          import('./HelpBrowser.tsx'),
          loadHelpTopics(messages.peek().locale),
        ])
        // Kept and awaited last, so that the pictures can be fetched while the dialog is open. The
        // action ends when it closes.
        const closed = dialogs.show<void>(() => <HelpBrowser topics={topics} firstTopicId={topicId} />)
        // Nobody waits for them: where there are none, the pages show without.
        afterPaint(() => void core.help.fetchHelpPictures().catch(() => {}))
        await closed
      },

      /** What draws the texts. */
      loadHelpPage: () => import('./HelpPage.tsx'),

      clearDownloadedHelp: core.help.clearDownloadedHelp,
      measureDownloadedHelp: core.help.downloadedHelpSize,
    }),

    ...needs.asActions({ openUserManualPdf }, (t) => t('Could not open the PDF manual.')),

    ...needs.asActions(
      {
        downloadDemoSongs: async (): Promise<void> => {
          if (!maySend('importSongs')) return
          const result = await core.help.downloadDemoSongs()
          // No result ends the action silently, unlike a result that counts no songs.
          if (!result) return
          const { added, alreadyPresent, firstAddedSongId } = result
          // With 0 added and 0 present there is nothing to show, so this counts as a failure. With
          // 0 added and 5 present it goes on, and without a first added song the notice says that
          // all are there.
          if (added + alreadyPresent === 0) throw new Error('None of the demo songs has come')
          const t = messages.peek()
          if (!firstAddedSongId) return say(t('All demo songs are already in your library.'))
          shell.showTab('songs')
          songScreen.selectSong(firstAddedSongId)
          say(t('Added {count} demo songs to your library.', { count: added }))
        },
      },
      (t) => t('Download failed — check your connection and try again.'),
    ),
  }
}
