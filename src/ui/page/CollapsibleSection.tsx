import { Collapsible } from '@base-ui/react/collapsible'
import type { LucideIcon } from 'lucide-react'
import ChevronDown from 'lucide-react/icons/chevron-down'
import type { ReactNode } from 'react'
import css from './CollapsibleSection.module.css'

type Props = {
  title: string
  icon?: LucideIcon
  /** What the closed section holds, in a word: the chosen value, a count. */
  summary?: ReactNode
  closedAtFirst?: boolean
  /** Given by an owner who opens and closes the section. */
  open?: boolean
  /** For those who remember which sections are open. */
  onOpenChange?(open: boolean): void
  children: ReactNode
}

/** What is inside keeps its state while the section is closed. */
export function CollapsibleSection(props: Props) {
  const { title, icon: Icon, summary, closedAtFirst, open, onOpenChange, children } = props
  return (
    <Collapsible.Root defaultOpen={!closedAtFirst} open={open} onOpenChange={onOpenChange}>
      <h3 className={css.heading}>
        <Collapsible.Trigger className={css.trigger}>
          {Icon && <Icon />}
          <span className={css.text}>
            <span className={css.title}>{title}</span>
            {summary && <span className={css.summary}>{summary}</span>}
          </span>
          <ChevronDown className={css.arrow} />
        </Collapsible.Trigger>
      </h3>
      <Collapsible.Panel className={css.panel} keepMounted>
        <div className={css.content}>{children}</div>
      </Collapsible.Panel>
    </Collapsible.Root>
  )
}
