import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SectionLabel as Label } from '../model/sectionLabel.ts'
import { sectionNames } from '../model/sectionNames.ts'
import css from './SectionLabel.module.css'

/** Stays on one page with the line below it, if there is one. */
export function SectionLabel({ label, isAlone }: { label: Label; isAlone: boolean }) {
  const t = useMessages()
  return (
    <h3 className={css.label} data-line={isAlone ? '' : 'label'} dir="auto">
      {'text' in label ? label.text : [sectionNames(t)[label.type], label.number].join(' ').trimEnd()}
    </h3>
  )
}
