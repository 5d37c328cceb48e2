import { signal } from '@preact/signals-core'
import Info from 'lucide-react/icons/info'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import { AboutContext } from './useAbout.ts'

const AboutPage = lazyScreen(async () => (await import('./AboutPage.tsx')).AboutPage)

/** What the app says of itself. */
export function createHelpFeature({ core }: Pick<PageNeeds, 'core'>) {
  const version = signal('', {
    watched: () => {
      core.app.about().then(
        (about) => {
          version.value = about.version
        },
        () => {},
      )
    },
  })
  return {
    parts: [part(AboutContext, { version })],
    settingsPages: [{ name: 'about', icon: Info, label: (t) => t('About'), Page: AboutPage }],
  } satisfies PageFeature
}
