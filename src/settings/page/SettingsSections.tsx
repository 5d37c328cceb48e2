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

const untilSettled = 500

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

/** Brings the section that it stands in, or what is marked as wanted in it, to the top, also while its page still loads and the one before it closes. */
function BringIntoView() {
  const place = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    const section = place.current!.closest(`.${css.section}`)!
    const moves = new ResizeObserver(() =>
      (section.querySelector('[data-wanted]') ?? section).scrollIntoView({ block: 'start' }),
    )
    moves.observe(section.parentElement!)
    // Later changes are those of the musician, who looks at what she changes.
    const timer = setTimeout(() => moves.disconnect(), untilSettled)
    return () => {
      clearTimeout(timer)
      moves.disconnect()
    }
  }, [])
  return <span ref={place} hidden />
}
