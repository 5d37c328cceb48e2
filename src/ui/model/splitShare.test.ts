import { expect, test } from 'vitest'
import { splitSize } from './splitShare.ts'

test('panes keep their minimum as long as there is room', () => {
  expect(splitSize(0.45, 1000, 200)).toEqual({ size: 450, smallest: 200, largest: 800 })
  expect(splitSize(0.95, 1000, 200).size).toBe(800)
  expect(splitSize(0.9, 300, 200).size).toBe(150)
})
