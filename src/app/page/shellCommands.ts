import type { Command } from '../../shell/model/keyMap.ts'
import type { Shell } from '../../shell/page/createShell.ts'
import type { SnackBars } from '../../ui/page/snackBars.ts'
import { closeTopmost } from './popups.ts'

export const shellCommands = ({ toggleSidebar }: Shell): readonly Command[] => [
  { name: 'toggle_sidebar', keys: [{ key: 'l', control: true }], run: toggleSidebar },
  { name: 'close', keys: [{ key: 'w', control: true }], overPopups: true, run: closeTopmost },
]

/** While a notice offers to take something back, the key does that before it undoes anything in the open song. */
export const undoCommand = ({ isUndoShown, pressUndo }: SnackBars): Command => ({
  name: 'undo_shown',
  keys: [{ key: 'z', control: true }],
  notWhileTyping: true,
  when: isUndoShown,
  run: pressUndo,
})
