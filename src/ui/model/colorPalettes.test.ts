/*
 * Checks which palette a theme choice leads to, and what stands in for an unusable id.
 */
import { expect, test } from 'vitest'
import { activeColorPalette } from './colorPalettes.ts'

const ids = { lightThemeId: 'gruvboxLight', darkThemeId: 'githubDark' }

test('follows the system or the choice, each brightness with its own palette', () => {
  // The ids are what is stored, the labels what is shown: "githubDark" is labelled "deepsea-dark".
  expect(activeColorPalette({ themeMode: 'system', ...ids }, true).label).toBe('deepsea-dark')
  expect(activeColorPalette({ themeMode: 'system', ...ids }, false).label).toBe('terra-light')
  expect(activeColorPalette({ themeMode: 'light', ...ids }, true).id).toBe('gruvboxLight')
})

test('an id of the other brightness or of no palette gives the first one', () => {
  // "draculaDark" exists, but only among the dark palettes.
  const wrong = { lightThemeId: 'draculaDark', darkThemeId: 'gone' }
  expect(activeColorPalette({ themeMode: 'light', ...wrong }, true).id).toBe('vellarioLight')
  expect(activeColorPalette({ themeMode: 'dark', ...wrong }, false).id).toBe('vellarioDark')
})
