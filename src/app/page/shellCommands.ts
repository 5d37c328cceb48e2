import type { Command } from '../../shell/model/keyMap.ts'
import type { Shell } from '../../shell/page/createShell.ts'
import type { Layers } from '../../ui/page/layers.ts'
import type { SnackBars } from '../../ui/page/snackBars.ts'

type Needs = Pick<Shell, 'toggleSidebar'> & Pick<Layers, 'closeTop' | 'hearsEscape'>

export const shellCommands = ({ toggleSidebar, closeTop, hearsEscape }: Needs): readonly Command[] => [
  { name: 'toggle_sidebar', keys: [{ key: 'l', control: true }], run: toggleSidebar },
  { name: 'close', keys: [{ key: 'w', control: true }], overPopups: true, run: closeTop },
  { name: 'close_esc', keys: [{ key: 'Escape' }], when: hearsEscape, run: closeTop },
]

/** While a notice offers to take something back, the key does that before it undoes anything in the open song. */
export const undoCommand = ({ isUndoShown, pressUndo }: SnackBars): Command => ({
  name: 'undo_shown',
  keys: [{ key: 'z', control: true }],
  notWhileTyping: true,
  when: isUndoShown,
  run: pressUndo,
})
