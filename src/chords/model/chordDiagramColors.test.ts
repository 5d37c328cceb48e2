/*
 * Checks how the colours of chord diagrams are derived: marks are kept apart from each other, the
 * brightness of the ink picks the light or dark set, and labels contrast with their fill.
 */
import { expect, test } from 'vitest'
import { darkColorPalettes, lightColorPalettes } from '../../ui/model/colorPalettes.ts'
import { chordDiagramColors, labelColorOn, resolveChordDiagramColors } from './chordDiagramColors.ts'

const light = lightColorPalettes[0]!
const dark = darkColorPalettes[0]!
const white = 0xffffffff
const black = 0xff000000

test('root and bass take their usual colours unless those would be confused with another mark', () => {
  const green = { dot: light.accent, root: 0xfff59e0b, bass: 0xff8b5cf6 }
  expect(resolveChordDiagramColors(light, 'light', {})).toEqual(green)

  // This dot lies too near the usual amber root, so the root moves on to the next candidate, while
  // the violet bass is still distinct and stays.
  const amberDots = resolveChordDiagramColors(light, 'light', { dot: 0xfff0a010 })
  expect(amberDots).toEqual({ dot: 0xfff0a010, root: 0xff0d9488, bass: 0xff8b5cf6 })

  // What the user picked stays, even when it can't be told apart.
  expect(resolveChordDiagramColors(light, 'light', { dot: black, root: black })).toMatchObject({
    root: black,
  })
})

test('the ink decides between the light and the dark look', () => {
  const picked = { light: { dot: 0xff000001 }, dark: { dot: 0xff000002 } }
  expect(chordDiagramColors({ ink: black }, light, picked)).toMatchObject({ dot: 0xff000001, line: black })
  // White ink without a line colour gives translucent lines, but the nut keeps the full ink.
  const onDark = chordDiagramColors({ ink: white }, dark, picked)
  expect(onDark).toMatchObject({ dot: 0xff000002, line: 0xb3ffffff, nut: white })

  // Matching dots take the line colour even over the colour that the user picked.
  const matching = chordDiagramColors({ ink: white, line: 0xff123456, dotsMatchLines: true }, dark, picked)
  expect(matching).toMatchObject({ dot: 0xff123456, root: 0xff123456, bass: 0xff123456, nut: 0xff123456 })
})

test('a label can be read on any fill', () => {
  expect(labelColorOn(light.accent, light)).toBe(light.onAccent)
  expect(labelColorOn(0xfffcd34d, light)).toBe(black)
  expect(labelColorOn(0xff8b5cf6, light)).toBe(white)
})
