/*
 * Holds one shortcut as plain data: S with Control and Shift.
 */
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'

export const syncShortcut: Shortcut = { key: 's', control: true, shift: true }
