/*
 * Checks that turning the bands preference off puts People in the place of Bands, while the other
 * three areas keep their names and order.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'

test('where bands are hidden, people have their area alone', async () => {
  const { homeAreas, changePreferences, messages } = openTestWindow()
  const names = () => homeAreas.value.map(({ label }) => label(messages.peek()))
  expect(names()).toEqual(['Songs', 'Chords', 'Setlists', 'Bands'])
  await changePreferences({ bandsFeatureEnabled: false })
  expect(names()).toEqual(['Songs', 'Chords', 'Setlists', 'People'])
})
