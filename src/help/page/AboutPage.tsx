import { Suspense } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import css from './AboutPage.module.css'
import { useAbout } from './useAbout.ts'

const PackageLicences = lazyScreen(async () => (await import('./PackageLicences.tsx')).PackageLicences)

/** Which version this is, and whose work is in it. */
export function AboutPage() {
  const t = useMessages()
  const version = useValue(useAbout().version)
  return (
    <div className={css.about}>
      <header className={css.name}>
        <div>
          <h2 className={css.title}>Versaloom</h2>
          <p className={css.version}>{version && t('Version {version}', { version })}</p>
        </div>
        <img className={css.logo} src="/icon.svg" alt="" />
      </header>
      <CollapsibleSection title={t('View package licenses')} closedAtFirst>
        <Suspense>
          <PackageLicences />
        </Suspense>
      </CollapsibleSection>
    </div>
  )
}
