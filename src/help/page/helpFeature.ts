/*
 * Puts the help feature together from one set of actions, which is returned and also handed out
 * through two contexts. The settings pages load lazily, and the command opens the help browser
 * with the same action that the contexts carry.
 */
import { signal } from '@preact/signals-core'
import CircleHelp from 'lucide-react/icons/circle-question-mark'
import Info from 'lucide-react/icons/info'
import { DemoSongsContext } from '../../library/page/useDemoSongs.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { createHelp, type Needs } from './createHelp.tsx'
import { AboutContext } from './useAbout.ts'
import { HelpContext } from './useHelp.ts'

const AboutPage = lazyScreen(async () => (await import('./AboutPage.tsx')).AboutPage)

const HelpSettingsPage = lazyScreen(async () => (await import('./HelpSettingsPage.tsx')).HelpSettingsPage)

/** What the app says of itself, and how to use it. */
export function createHelpFeature(needs: Needs) {
  const { core } = needs
  const help = createHelp(needs)
  // The core is asked when the signal gets its first subscriber, and again when one comes after
  // all have left. A failed request leaves the value as it was, so facts once received are kept.
  const build = signal<BuildFacts | undefined>(undefined, {
    watched: () => {
      core.app.about().then(
        (about) => {
          build.value = about
        },
        () => {},
      )
    },
  })
  return {
    ...help,
    parts: [part(AboutContext, { build }), part(HelpContext, help), part(DemoSongsContext, help)],
    settingsPages: [
      { name: 'help', icon: CircleHelp, label: (t) => t('Help'), Page: HelpSettingsPage },
      { name: 'about', icon: Info, label: (t) => t('About'), Page: AboutPage },
    ],
    commands: [
      {
        name: 'open_help',
        keys: [{ key: 'F1' }, { key: '?', meta: true }],
        // Called without arguments, so that nothing passed to run is taken for a topic id.
        run: () => void help.openHelpBrowser(),
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
