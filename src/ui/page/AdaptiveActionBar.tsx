/*
 * Draws the same actions in one of three forms, chosen again at each render. The labels, the width
 * and text measure from `useTextRoom`, and sizes scaled by `rem` go to `chooseActionBarLayout`,
 * and its answer decides which branch draws. Each branch passes `onPress` on under the handler
 * name that its component takes.
 */
import type { LucideIcon } from 'lucide-react'
import Ellipsis from 'lucide-react/icons/ellipsis'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { chooseActionBarLayout } from '../model/chooseActionBarLayout.ts'
import css from './AdaptiveActionBar.module.css'
import { Button } from './Button.tsx'
import { IconButton } from './IconButton.tsx'
import { Menu } from './Menu.tsx'
import { MenuItem } from './MenuItem.tsx'
import { useTextRoom } from './useTextRoom.ts'

type BarAction = Readonly<{
  icon: LucideIcon
  /**
   * Serves as the React key in all three forms, so it must be unique within one bar.
   */
  label: string
  disabled?: boolean
  onPress(): void
}>

/** Actions on one line: with labels where there is room, else as icons, else in one menu. */
export function AdaptiveActionBar({ actions }: { actions: readonly BarAction[] }) {
  const t = useMessages()
  const bar = useRef<HTMLDivElement>(null)
  const { width, measure, rem } = useTextRoom(bar)
  const labels = actions.map(({ label }) => label)
  // As the style sheets of the buttons have it.
  const sizes = { gap: 0.25 * rem, icon: Math.max(2.75 * rem, 44), aroundLabel: 3.75 * rem }
  // At a `rem` of 16 the sizes are 4, 44 and 60; at 20 they are 5, 55 and 75. Below 16 the icon
  // size stays at 44.
  const layout = chooseActionBarLayout(labels, width, measure, sizes)
  return (
    <div ref={bar} className={css.bar}>
      {layout === 'labels' &&
        actions.map(({ label, onPress, ...action }) => (
          <Button key={label} look="quiet" {...action} onClick={onPress}>
            {label}
          </Button>
        ))}
      {layout === 'icons' &&
        actions.map(({ onPress, ...action }) => (
          <IconButton key={action.label} {...action} onClick={onPress} />
        ))}
      {layout === 'menu' && (
        <Menu trigger={<IconButton icon={Ellipsis} label={t('More actions')} />}>
          {actions.map(({ label, onPress, ...action }) => (
            <MenuItem key={label} {...action} onSelect={onPress}>
              {label}
            </MenuItem>
          ))}
        </Menu>
      )}
    </div>
  )
}
