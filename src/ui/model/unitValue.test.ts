/*
 * Checks how numbers become text in their unit, how typed text is read back, and how snapping
 * keeps a value inside its range. The last test sends typed text through the entry functions,
 * where the shown text is coarser than the value behind it.
 */
import { expect, test } from 'vitest'
import { commitEntry, startEntry, typeEntry } from './entry.ts'
import { formatUnitValue, parseTypedValue, snapToStep, unitValueEntry, valueWithUnit } from './unitValue.ts'

test('values are shown in their unit', () => {
  expect(valueWithUnit(1.2, 'percent')).toBe('120 %')
  expect(valueWithUnit(11.5, 'points')).toBe('12 pt')
  expect(valueWithUnit(3, 'raw')).toBe('3')
  expect(formatUnitValue(2.5, 'raw')).toBe('2.5')
  expect(formatUnitValue(0.1 + 0.2, 'raw')).toBe('0.3')
})

test('typed values are read with comma, point and per cent sign', () => {
  expect(parseTypedValue(' 125 % ', 'percent')).toBe(1.25)
  expect(parseTypedValue('11,5', 'points')).toBe(11.5)
  for (const text of ['', 'abc', '1.2.3', '-']) expect(parseTypedValue(text, 'raw')).toBeUndefined()
})

// The step for per cent is 0.05, counted from the minimum 0.5: 1.23 lies 14.6 steps up, which
// rounds to 15 and gives 1.25.
test('round values start at the lower end and stay inside', () => {
  const percent = { kind: 'percent', minimum: 0.5, maximum: 4 } as const
  expect(snapToStep(1.23, percent)).toBeCloseTo(1.25, 9)
  expect(snapToStep(9, percent)).toBe(4)
  expect(snapToStep(12.4, { kind: 'pixels', minimum: 0, maximum: 600 })).toBe(12.4)
})

test('a value finer than its text stays as it was typed', () => {
  const rules = unitValueEntry({ kind: 'points', minimum: 8, maximum: 40 }, false)
  const typed = commitEntry(typeEntry(startEntry('10'), '11,5'), rules)
  expect([typed.value, typed.entry.text]).toEqual([11.5, '12'])
  // Committing the untouched "12" yields no value, so 11.5 is not overwritten by its rounded text.
  expect(commitEntry(typed.entry, rules).value).toBeUndefined()
})
