import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { externalAddress } from '../../ui/model/externalAddress.ts'

type Needs = Pick<PageNeeds, 'asActions' | 'browser' | 'changePreferences' | 'core' | 'dialogs'>

export type News = ReturnType<typeof createNewsActions>

/** What a musician does with what the makers tell her. */
export function createNewsActions(needs: Needs) {
  const { core, browser, dialogs, asActions, changePreferences } = needs
  return asActions({
    openAnnouncements: async (): Promise<void> => {
      const { AnnouncementsDialog } = await import('./AnnouncementsDialog.tsx')
      void dialogs.show<void>(() => <AnnouncementsDialog />)
      await core.news.markAllNoticesSeen()
    },
    dismissNotice: core.news.dismissNotice,

    /** What is no address of the web or of a mail opens nothing. */
    openNoticeLink: (text: string | null): void => {
      const address = externalAddress(text)
      if (address) browser.openExternalUrl(address)
    },

    checkForAppUpdate: () => core.news.checkForAppUpdate(true),

    /** Leads to the newest version. */
    openUpdateTarget: async (): Promise<void> =>
      browser.openExternalUrl((await core.news.readUpdateTarget()).url),

    /** She hears of the next one. */
    dismissUpdateNotice: (version: string) => changePreferences({ dismissedUpdate: version }),
  })
}
