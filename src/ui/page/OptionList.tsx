import { Radio } from '@base-ui/react/radio'
import { RadioGroup } from '@base-ui/react/radio-group'
import Circle from 'lucide-react/icons/circle'
import CircleDot from 'lucide-react/icons/circle-dot'
import css from './OptionList.module.css'

type Props<Id extends string | number> = {
  /** What is chosen: read aloud, and not shown. */
  label: string
  options: readonly { readonly id: Id; readonly label: string; readonly help?: string }[]
  /** `null` while nothing is chosen. */
  selected: Id | null
  onSelect(id: NoInfer<Id>): void
}

/** A few things of which one is chosen. */
export function OptionList<Id extends string | number>({ label, options, selected, onSelect }: Props<Id>) {
  return (
    <RadioGroup aria-label={label} value={selected} onValueChange={(id) => onSelect(id as Id)}>
      {options.map(({ id, label, help }) => (
        <Radio.Root key={id} value={id} className={css.option}>
          {id === selected ? <CircleDot /> : <Circle />}
          <span>
            {label}
            {help && <span className={css.help}>{help}</span>}
          </span>
        </Radio.Root>
      ))}
    </RadioGroup>
  )
}
