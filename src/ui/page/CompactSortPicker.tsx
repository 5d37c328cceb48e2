/*
 * Pairs a select for the sort order with a button for the direction. It holds no state: both
 * values come from the owner and both changes go back there. An order missing from `options` is
 * shown as the first option, without a call to `onOrderChange`.
 */
import ArrowDown from 'lucide-react/icons/arrow-down'
import ArrowUp from 'lucide-react/icons/arrow-up'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './CompactSortPicker.module.css'
import { IconButton } from './IconButton.tsx'
import { Select } from './Select.tsx'

type Props<Order extends string> = {
  /**
   * Needs at least one entry, since the fallback reads the value of the first.
   */
  options: readonly { readonly value: Order; readonly label: string }[]
  order: Order
  ascending: boolean
  onOrderChange(order: Order): void
  /**
   * Carries no value; the owner flips `ascending`.
   */
  onDirectionChange(): void
}

export function CompactSortPicker<Order extends string>(props: Props<Order>) {
  const { options, order, ascending, onOrderChange, onDirectionChange } = props
  const t = useMessages()
  // An order that this list does not offer, as one remembered from another list.
  const value = options.some((option) => option.value === order) ? order : options[0]!.value
  return (
    <div className={css.picker}>
      <Select label={t('Sort by')} options={options} value={value} onChange={onOrderChange} />
      <IconButton
        icon={ascending ? ArrowUp : ArrowDown}
        label={ascending ? t('Ascending — tap for descending') : t('Descending — tap for ascending')}
        onClick={onDirectionChange}
      />
    </div>
  )
}
