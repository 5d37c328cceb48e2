/*
 * A dropdown for one value out of a list. The owner keeps the chosen value, and only whether the
 * list is open is kept here. That state goes to Base UI as a controlled prop, so each opening or
 * closing comes through onOpenChange or through the callback given to useLayer.
 */
import { Select as BaseSelect } from '@base-ui/react/select'
import Check from 'lucide-react/icons/check'
import ChevronDown from 'lucide-react/icons/chevron-down'
import { type ReactNode, useState } from 'react'
import popup from './popup.module.css'
import css from './Select.module.css'
import { useLayer } from './useLayer.ts'

type Props<Value extends string | number | boolean> = {
  /** What is chosen here: read aloud, and not shown. */
  label: string
  /**
   * The same list goes to Base UI as items, where the closed field finds the label for the value.
   * Values must also differ as text, since String(value) is the row's key: 1 and "1" together
   * would clash.
   */
  options: readonly { readonly value: Value; readonly label: string; readonly mark?: ReactNode }[]
  value: Value
  /**
   * NoInfer leaves the type to options and value, so a handler that takes something wider cannot
   * widen it.
   */
  onChange(value: NoInfer<Value>): void
  disabled?: boolean
}

/** One of many. Up to four short ones fit in a SegmentedChoice, where they can be seen at once. */
export function Select<Value extends string | number | boolean>(props: Props<Value>) {
  const { label, options, value, onChange, disabled } = props
  const [isOpen, setOpen] = useState(false)
  const mayClose = useLayer(isOpen, () => setOpen(false))
  return (
    <BaseSelect.Root
      open={isOpen}
      onOpenChange={(open, details) => {
        // Opening is never questioned. A close that mayClose turns down leaves isOpen true, and
        // the list stays where it is.
        if (open || mayClose(details)) setOpen(open)
      }}
      items={options}
      value={value}
      onValueChange={(next) => onChange(next as Value)}
      disabled={disabled}
    >
      <BaseSelect.Trigger className={css.field} aria-label={label}>
        {options.find((option) => option.value === value)?.mark}
        <BaseSelect.Value className={css.value} />
        <BaseSelect.Icon render={<ChevronDown />} />
      </BaseSelect.Trigger>
      <BaseSelect.Portal>
        <BaseSelect.Positioner
          className={popup.place}
          alignItemWithTrigger={false}
          sideOffset={4}
          collisionPadding={8}
        >
          <BaseSelect.Popup className={css.options}>
            <BaseSelect.List>
              {options.map((option) => (
                <BaseSelect.Item key={String(option.value)} value={option.value} className={css.option}>
                  <BaseSelect.ItemText className={css.value}>{option.label}</BaseSelect.ItemText>
                  <BaseSelect.ItemIndicator render={<Check />} />
                  {option.mark}
                </BaseSelect.Item>
              ))}
            </BaseSelect.List>
          </BaseSelect.Popup>
        </BaseSelect.Positioner>
      </BaseSelect.Portal>
    </BaseSelect.Root>
  )
}
