/*
 * Checks the widths at which the action bar changes its form.
 */
import { expect, test } from 'vitest'
import { chooseActionBarLayout } from './chooseActionBarLayout.ts'

test('folds from labels to icons to a menu as the room shrinks', () => {
  const sizes = { gap: 4, icon: 36, aroundLabel: 48 }
  const layout = (width: number, labels = ['Print', 'Share', 'Delete']) =>
    chooseActionBarLayout(labels, width, (text) => text.length * 10, sizes)
  // Labels need 160 + 3 * 48 + 2 * 4 = 312, icons 3 * 36 + 8 = 116.
  expect([312, 311, 116, 115].map((width) => layout(width))).toEqual(['labels', 'icons', 'icons', 'menu'])
  expect(layout(10, ['Print'])).toBe('labels')
})
