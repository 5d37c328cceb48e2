import { Suspense, useEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SettingsPage } from '../../shell/page/pageFeature.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import css from './SettingsSections.module.css'

type Props = {
  sections: readonly SettingsPage[]
  /** The one that is open at first. */
  first: string
}

/** One of them is open at a time, so that the others stay in sight. */
export function SettingsSections({ sections, first }: Props) {
  const t = useMessages()
  const [openSection, setOpenSection] = useState<string | undefined>(first)
  return (
    <div className={css.sections}>
      {sections.map(({ name, icon, label, Page }) => (
        <div key={name} className={css.section}>
          <CollapsibleSection
            icon={icon}
            title={label(t)}
            open={name === openSection}
            onOpenChange={(isOpen) => setOpenSection(isOpen ? name : undefined)}
          >
            <Suspense>
              {name === openSection && (
                <>
                  <Page />
                  <BringIntoView />
                </>
              )}
            </Suspense>
          </CollapsibleSection>
        </div>
      ))}
    </div>
  )
}

/** Brings the section that it stands in to the top, once its page has loaded and the one before it has closed. */
function BringIntoView() {
  const place = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    const section = place.current!.closest(`.${css.section}`)!
    const frames = [
      requestAnimationFrame(() => {
        frames.push(
          requestAnimationFrame(() => section.scrollIntoView({ block: 'start', behavior: 'smooth' })),
        )
      }),
    ]
    return () => frames.forEach(cancelAnimationFrame)
  }, [])
  return <span ref={place} hidden />
}
