import type { Command } from '../../shell/model/keyMap.ts'
import type { Shell } from '../../shell/page/createShell.ts'
import { closeTopmost } from './popups.ts'

export const shellCommands = ({ toggleSidebar }: Shell): readonly Command[] => [
  { name: 'toggle_sidebar', keys: [{ key: 'l', control: true }], run: toggleSidebar },
  { name: 'close', keys: [{ key: 'w', control: true }], overPopups: true, run: closeTopmost },
]
