import { Menu } from '@base-ui/react/menu'
import Check from 'lucide-react/icons/check'
import css from './MenuChoice.module.css'

type Props<Value extends string | number> = {
  options: readonly { readonly value: Value; readonly label: string }[]
  value: Value | null
  /** Also called for the value that is chosen already: choosing a sort order again may turn it round. */
  onChoose(value: NoInfer<Value>): void
}

/** Lines of a menu of which one is ticked. */
export function MenuChoice<Value extends string | number>({ options, value, onChoose }: Props<Value>) {
  return (
    <Menu.RadioGroup value={value}>
      {options.map((option) => (
        <Menu.RadioItem
          key={option.value}
          value={option.value}
          className={css.item}
          closeOnClick
          onClick={() => onChoose(option.value)}
        >
          <span className={css.mark}>
            <Menu.RadioItemIndicator render={<Check />} />
          </span>
          {option.label}
        </Menu.RadioItem>
      ))}
    </Menu.RadioGroup>
  )
}
