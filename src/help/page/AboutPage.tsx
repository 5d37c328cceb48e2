/*
 * Draws the version of the app, the ways to get support, and the legal texts and licences. The
 * long texts are lazy screens inside collapsible parts, and a part draws its content only while it
 * is open, so the page itself appears without waiting for them.
 */
import { type ReactNode, Suspense, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { maker } from '../../l10n/model/maker.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { buildLabel, distributionChannelLabel } from '../../log/model/buildFacts.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import type { LegalTextName } from '../../site/page/LegalText.tsx'
import { ReportProblemButton } from '../../support/page/ReportProblemButton.tsx'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { Section } from '../../ui/page/Section.tsx'
import css from './AboutPage.module.css'
import { HelpMediaRow } from './HelpMediaRow.tsx'
import { useAbout } from './useAbout.ts'

const LegalText = lazyScreen(async () => (await import('../../site/page/LegalText.tsx')).LegalText)
const PackageLicences = lazyScreen(async () => (await import('./PackageLicences.tsx')).PackageLicences)

/**
 * Each name picks the text and serves as the key of its part; the order here is the order on the
 * page. The labels are functions because this list is made before the messages are known, and they
 * are called anew at each drawing.
 */
const legalTexts: readonly (readonly [LegalTextName, (t: Messages) => string])[] = [
  ['licence', (t) => t('End User License Agreement')],
  ['privacy', (t) => t('Privacy Policy')],
  ['terms-of-use', (t) => t('Terms of use')],
]

/** Which version this is, where help is to be had, and under which conditions. */
export function AboutPage() {
  const t = useMessages()
  // The header leaves out the version and the channel while this is empty.
  const build = useValue(useAbout().build)
  const { supportSite } = maker
  return (
    <div className={css.about}>
      <header className={css.name}>
        <div>
          <h2 className={css.title}>Versaloom</h2>
          <p className={css.version}>
            {build && (
              <>
                {t('Version {version}', { version: buildLabel(build) })}
                <br />
                {t(distributionChannelLabel(build.channel))}
              </>
            )}
          </p>
        </div>
        <img className={css.logo} src="/icon.svg" alt="" />
      </header>

      <div className={css.support}>
        <ReportProblemButton />
        <p>
          {t('You get more support here: {supportSite}', { supportSite: '' })}
          <a href={supportSite} target="_blank" rel="noreferrer">
            {new URL(supportSite).host}
          </a>
        </p>
      </div>

      <HelpMediaRow />

      <Section title={t('LEGAL')}>
        {legalTexts.map(([name, label]) => (
          <Part key={name} title={label(t)}>
            <LegalText name={name} />
          </Part>
        ))}
      </Section>

      <Section title={t('THIRD-PARTY LICENSES')}>
        <Part title="FluidR3 Mono GM">
          <LegalText name="sounds" />
        </Part>
        <Part title={t('Fonts', 'font browser')}>
          <PackageLicences kind="fonts" />
        </Part>
        <Part title={t('View package licenses')}>
          <PackageLicences kind="programs" />
        </Part>
      </Section>
    </div>
  )
}

/** Long texts, which load when they are opened. */
function Part({ title, children }: { title: string; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false)
  // The Suspense stands inside the section, so the title stays in place while the content loads.
  // It has no fallback, and the space below is empty until then.
  return (
    <CollapsibleSection title={title} open={isOpen} onOpenChange={setOpen}>
      <Suspense>{isOpen && children}</Suspense>
    </CollapsibleSection>
  )
}
