/*
 * Shows the complete report text in a section that starts closed. Opening it calls followOpening
 * on the surrounding element.
 */
import { useEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { followOpening } from '../../ui/page/followOpening.ts'
import css from './SupportRequestSheet.module.css'

/** All that goes out, word for word. */
export function ReportPreview({ text }: { text: string }) {
  const t = useMessages()
  const [isOpen, setOpen] = useState(false)
  const place = useRef<HTMLDivElement>(null)
  // What followOpening returns serves React as the cleanup when the section closes or unmounts.
  // The div is rendered in both states, so place.current is set by then.
  useEffect(() => (isOpen ? followOpening(place.current!, 'start') : undefined), [isOpen])
  return (
    <div ref={place}>
      <CollapsibleSection title={t('Preview diagnostics')} open={isOpen} onOpenChange={setOpen}>
        <pre className={css.preview}>{text}</pre>
      </CollapsibleSection>
    </div>
  )
}
