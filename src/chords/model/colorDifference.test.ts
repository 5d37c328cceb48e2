/*
 * Compares the colour formula with known results, each pair in both orders, since a distance must
 * not depend on which colour comes first. Four decimals are checked, enough to tell 7.1792 from
 * 7.2195, where b differs by only 0.0002.
 */
import { expect, test } from 'vitest'
import { colorDifference } from './colorDifference.ts'

// Published test pairs of the formula: hues across 0°, opposite hues, greys and the blue region.
test.each([
  [[50, 2.6772, -79.7751], [50, 0, -82.7485], 2.0425],
  [[50, -1.3802, -84.2814], [50, 0, -82.7485], 1],
  [[50, 0, 0], [50, -1, 2], 2.3669],
  [[50, 2.49, -0.001], [50, -2.49, 0.0009], 7.1792],
  [[50, 2.49, -0.001], [50, -2.49, 0.0011], 7.2195],
  [[50, 2.5, 0], [73, 25, -18], 27.1492],
  [[50, 2.5, 0], [56, -27, -3], 31.903],
  [[90.8027, -2.0831, 1.441], [91.1528, -1.6435, 0.0447], 1.4441],
  [[2.0776, 0.0795, -1.135], [0.9033, -0.0636, -0.5514], 0.9082],
])('%j and %j are %d apart', (first, second, difference) => {
  expect(colorDifference(first, second)).toBeCloseTo(difference, 4)
  expect(colorDifference(second, first)).toBeCloseTo(difference, 4)
})
