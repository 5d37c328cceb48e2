/*
 * Checks that held keys come in one fixed order, that a single letter is shown as a capital, and
 * that long key names are shortened.
 */
import { expect, test } from 'vitest'
import { shortcutLabel } from './shortcutLabel.ts'

test.each([
  [{ key: 's', shift: true, control: true }, 'Ctrl+Shift+S'],
  [{ key: 'k', shift: true, meta: true, control: true, alt: true }, 'Ctrl+Alt+Shift+Win+K'],
  [{ key: 'ArrowRight', alt: true }, 'Alt+Right'],
  [{ key: ' ' }, 'Space'],
  [{ key: 'Escape' }, 'Esc'],
  [{ key: ',', control: true }, 'Ctrl+,'],
  [{ key: 'F2' }, 'F2'],
])('%o is called %s', (shortcut, label) => expect(shortcutLabel(shortcut)).toBe(label))
