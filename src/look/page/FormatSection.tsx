/*
 * Wraps a group of settings in a collapsible section whose state lives in two shared preferences
 * and not in the component. A click computes the new preferences from the id and the current ones,
 * and their change comes back as a new state. When that state goes from closed to open, the
 * section is followed while it opens.
 */
import Pin from 'lucide-react/icons/pin'
import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { usePagePreferences, usePreferences } from '../../state/page/usePreference.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { followOpening } from '../../ui/page/followOpening.ts'
import { formatSectionState, toggleSidebarSection } from '../model/formatSections.ts'
import css from './FormatSection.module.css'

/**
 * Kept outside the component, so that each render passes the same array.
 */
const remembered = ['formatOpenSection', 'formatLockedSections'] as const

type Props = {
  /** Stored: which sections are open is remembered by it. */
  id: string
  title: string
  children: ReactNode
}

/** One group of settings. What is closed is not drawn, so that a slider has little to wait for. */
export function FormatSection({ id, title, children }: Props) {
  const sections = usePreferences(remembered)
  const { changePreferences } = usePagePreferences()
  const state = formatSectionState(id, sections)
  const section = useRef<HTMLDivElement>(null)
  // Starts from the first state, so a section that is already open when it mounts is not followed.
  const wasOpen = useRef(state !== 'closed')
  useLayoutEffect(() => {
    const isOpened = state !== 'closed' && !wasOpen.current
    wasOpen.current = state !== 'closed'
    // What followOpening returns serves as the effect's cleanup, which runs on the next change of
    // state or on unmount. Going from open to pinned starts nothing new, as wasOpen is already
    // true.
    return isOpened ? followOpening(section.current!, 'nearest') : undefined
  }, [state])

  return (
    <div ref={section} className={css.section} data-state={state}>
      <CollapsibleSection
        title={title}
        summary={
          state === 'pinned' && (
            <span className={css.pin}>
              <Pin aria-hidden />
            </span>
          )
        }
        open={state !== 'closed'}
        onOpenChange={() => void changePreferences(toggleSidebarSection(id, sections))}
      >
        {state !== 'closed' && children}
      </CollapsibleSection>
    </div>
  )
}
