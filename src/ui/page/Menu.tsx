import { Menu as BaseMenu } from '@base-ui/react/menu'
import { type ReactElement, type ReactNode, useState } from 'react'
import type { Point } from '../model/dragGesture.ts'
import css from './Menu.module.css'
import popup from './popup.module.css'
import { useLayer } from './useLayer.ts'

type Props = {
  /** MenuItem, MenuChoice, MenuGroup, Submenu. */
  children: ReactNode
  /** What has the focus when the menu has closed, in place of its button. */
  focusAfterwards?: () => HTMLElement | null
} & (
  | { /** The button that opens the menu. */ trigger: ReactElement }
  | {
      /** Where the menu opens by itself: a point such as that of a right click, or an element. `null` closes it. */
      at: Point | Element | null
      onClose(): void
    }
)

export function Menu({ children, focusAfterwards, ...opener }: Props) {
  const [isPressed, setPressed] = useState(false)
  const isOpen = 'trigger' in opener ? isPressed : opener.at !== null
  const change = (open: boolean) => {
    if ('trigger' in opener) setPressed(open)
    else if (!open) opener.onClose()
  }
  const mayClose = useLayer(isOpen, () => change(false))
  const root = {
    open: isOpen,
    onOpenChange: (open: boolean, details: Parameters<typeof mayClose>[0]) => {
      if (open || mayClose(details)) change(open)
    },
  }
  if ('trigger' in opener) {
    return (
      <BaseMenu.Root {...root}>
        <BaseMenu.Trigger render={opener.trigger} />
        <MenuSurface focusAfterwards={focusAfterwards}>{children}</MenuSurface>
      </BaseMenu.Root>
    )
  }
  const { at } = opener
  const anchor =
    at === null || at instanceof Element ? at : { getBoundingClientRect: () => new DOMRect(at.x, at.y) }
  return (
    <BaseMenu.Root {...root}>
      <MenuSurface anchor={anchor} focusAfterwards={focusAfterwards}>
        {children}
      </MenuSurface>
    </BaseMenu.Root>
  )
}

type SurfaceProps = Pick<BaseMenu.Positioner.Props, 'anchor' | 'side'> &
  Pick<Props, 'children' | 'focusAfterwards'>

export function MenuSurface({ children, focusAfterwards, ...place }: SurfaceProps) {
  return (
    <BaseMenu.Portal>
      <BaseMenu.Positioner
        sideOffset={4}
        {...place}
        className={popup.place}
        align="start"
        collisionPadding={8}
      >
        <BaseMenu.Popup className={css.menu} finalFocus={focusAfterwards}>
          {children}
        </BaseMenu.Popup>
      </BaseMenu.Positioner>
    </BaseMenu.Portal>
  )
}
