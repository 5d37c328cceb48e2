/*
 * Draws a row of tabs and their panels from one list, while the owner keeps which tab is chosen. A
 * tab and its panel belong together by value, which is also the React key, so no value may occur
 * twice.
 */
import { Tabs as BaseTabs } from '@base-ui/react/tabs'
import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './Tabs.module.css'

type Props<Value extends string> = {
  /** What the tabs divide: read aloud, and not shown. */
  label: string
  /**
   * The owner builds the content of all tabs, but Base UI mounts just the chosen panel by default,
   * so state kept inside a panel is lost on a change of tab.
   */
  tabs: readonly { value: Value; label: string; icon?: LucideIcon; content: ReactNode }[]
  value: Value
  onChange(value: Value): void
}

export function Tabs<Value extends string>({ label, tabs, value, onChange }: Props<Value>) {
  return (
    <BaseTabs.Root className={css.tabs} value={value} onValueChange={(next) => onChange(next as Value)}>
      <BaseTabs.List className={css.list} aria-label={label}>
        {tabs.map(({ value, label, icon: Icon }) => (
          <BaseTabs.Tab key={value} className={css.tab} value={value}>
            {Icon && <Icon />}
            {label}
          </BaseTabs.Tab>
        ))}
        <BaseTabs.Indicator className={css.indicator} />
      </BaseTabs.List>
      {tabs.map(({ value, content }) => (
        <BaseTabs.Panel key={value} className={css.panel} value={value}>
          {content}
        </BaseTabs.Panel>
      ))}
    </BaseTabs.Root>
  )
}
