/*
 * Shows the controls that open something above the page: menus with a submenu and groups, a
 * popover, a tooltip and a menu at the pointer. The chosen order is one state shared by the Sort
 * menu and the select at the bottom, so a choice in either shows in both. The plain entries have
 * empty handlers, so choosing one changes nothing in this component.
 */
import Copy from 'lucide-react/icons/copy'
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import Info from 'lucide-react/icons/info'
import Pencil from 'lucide-react/icons/pencil'
import Share2 from 'lucide-react/icons/share-2'
import Trash2 from 'lucide-react/icons/trash-2'
import { useState } from 'react'
import { Button } from '../../src/ui/page/Button.tsx'
import { IconButton } from '../../src/ui/page/IconButton.tsx'
import { Menu } from '../../src/ui/page/Menu.tsx'
import { MenuChoice } from '../../src/ui/page/MenuChoice.tsx'
import { MenuGroup } from '../../src/ui/page/MenuGroup.tsx'
import { MenuItem } from '../../src/ui/page/MenuItem.tsx'
import { Popover } from '../../src/ui/page/Popover.tsx'
import { Select } from '../../src/ui/page/Select.tsx'
import { Submenu } from '../../src/ui/page/Submenu.tsx'
import { Tooltip } from '../../src/ui/page/Tooltip.tsx'
import { Row } from '../Row.tsx'

/**
 * Both the Sort menu and the select take this list, and the order that is chosen at first,
 * 'title', is one of its values.
 */
const orders = [
  { value: 'title', label: 'Title' },
  { value: 'artist', label: 'Artist' },
  { value: 'played', label: 'Last played' },
]

export function Menus() {
  const [order, setOrder] = useState('title')
  // Null keeps the last menu without a place; a right click stores one here, and closing the menu
  // puts null back.
  const [at, setAt] = useState<{ x: number; y: number } | null>(null)
  return (
    <>
      <Row>
        <Menu trigger={<IconButton icon={EllipsisVertical} label="More actions" />}>
          <MenuItem icon={Pencil} shortcut={{ key: 'F2' }} onSelect={() => {}}>
            Rename
          </MenuItem>
          <MenuItem icon={Copy} disabled onSelect={() => {}}>
            Duplicate
          </MenuItem>
          <Submenu icon={Share2} label="Share">
            <MenuItem onSelect={() => {}}>As a file</MenuItem>
            <MenuItem onSelect={() => {}}>Over Wi-Fi</MenuItem>
          </Submenu>
          <MenuGroup>
            <MenuItem icon={Trash2} destructive onSelect={() => {}}>
              Delete
            </MenuItem>
          </MenuGroup>
        </Menu>
        <Menu trigger={<Button>Sort</Button>}>
          <MenuGroup label="Sort by">
            <MenuChoice options={orders} value={order} onChoose={setOrder} />
          </MenuGroup>
        </Menu>
        <Popover trigger={<Button>Panel</Button>} title="Capo">
          Chords are shown as they are played with the capo.
        </Popover>
        <Tooltip text={'What it does, in a sentence or two.\n\nAnd what it leaves alone.'}>
          <Button icon={Info}>Help</Button>
        </Tooltip>
        <Button
          onContextMenu={(event) => {
            // Keeps the browser from opening its own context menu at the same spot.
            event.preventDefault()
            // These coordinates count from the corner of the viewport, not of the document, so
            // scrolling the page does not change what they mean.
            setAt({ x: event.clientX, y: event.clientY })
          }}
        >
          Right click
        </Button>
        <Menu at={at} onClose={() => setAt(null)}>
          <MenuItem onSelect={() => {}}>At the pointer</MenuItem>
        </Menu>
      </Row>
      <Select label="Sort by" options={orders} value={order} onChange={setOrder} />
    </>
  )
}
