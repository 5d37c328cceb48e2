import { expect, test } from 'vitest'
import { parseSongDisplayStyle } from './parseSongDisplayStyle.ts'
import type { SongDisplayStyle } from './songDisplayStyle.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle, encodeSongStyleJson } from './songDisplayStyle.ts'

const settingsOf = (style: SongDisplayStyle) => JSON.parse(encodeSongStyleJson(style))
const written = (text: string, changes: Parameters<typeof copySongDisplayStyle>[1] = {}) =>
  settingsOf(copySongDisplayStyle(parseSongDisplayStyle(text), changes))

test('the default style is written in its fixed form and read back the same', () => {
  const text = encodeSongStyleJson(defaultSongDisplayStyle)
  expect(text).toMatch(
    /^\{"scale":1,"lineSpacing":1.4,"chordSpacing":0.7,"chordSymbolStyle":\{"fontFamily":null,"fontSize":15,"bold":true,"italic":false\},/,
  )
  expect(text).toMatch(
    /"capo":0,"chordFingeringAssignments":\{\},"chordFingeringAssignmentsScoped":true,"chordChartPosition":"off","chordSymbolFontFamily":null\}$/,
  )
  expect(parseSongDisplayStyle(text)).toEqual(defaultSongDisplayStyle)
})

test('every one of the 66 settings is written and read back', () => {
  const changed = Object.fromEntries(
    Object.entries(defaultSongDisplayStyle).map(([name, value]) => {
      if (name.endsWith('Color') || name.endsWith('ColorDark')) return [name, 0xff123456]
      if (typeof value === 'number') return [name, value + 3]
      if (typeof value === 'boolean') return [name, !value]
      if (name === 'chordChartPosition') return [name, 'leftSide']
      if (typeof value === 'string' || value === null) return [name, 'other']
      if (name === 'customBlockStyles') return [name, new Map([['2', defaultSongDisplayStyle.verseStyle]])]
      if (name === 'chordFingeringAssignments') return [name, new Map([['__proto__', 'x']])]
      if (value instanceof Map) return [name, value]
      return [
        name,
        { ...(value as SongDisplayStyle['verseStyle']), lineHeight: 2, barColor: 7, fontFamily: 'Lora' },
      ]
    }),
  ) as unknown as SongDisplayStyle
  expect(Object.keys(settingsOf(changed))).toHaveLength(66)
  expect(parseSongDisplayStyle(encodeSongStyleJson(changed))).toEqual(changed)
})

test('what is missing takes its default', () => {
  expect(parseSongDisplayStyle('{}')).toEqual({
    ...defaultSongDisplayStyle,
    chordSpacing: 1.4,
    chordFingeringAssignmentsScoped: false,
  })
  expect(parseSongDisplayStyle('{"tabStyle":{"fontSize":9}}').tabStyle).toMatchObject({
    fontFamily: null,
    fontSize: 9,
  })
  for (const text of [null, '', '[]', '{', 'null'])
    expect(parseSongDisplayStyle(text)).toBe(defaultSongDisplayStyle)
})

test('the former switch for chord charts chooses the position and is not written again', () => {
  expect(written('{"showChordCharts":true}')).toMatchObject({ chordChartPosition: 'topOfEachLine' })
  expect(written('{"showChordCharts":true}')).not.toHaveProperty('showChordCharts')
})

test('a value that cannot be read comes back until its setting is changed or cleared', () => {
  const text =
    '{"scale":"big","chordChartPosition":"floating","chordDiagramDotColor":"red","capo":2.5,"verseStyle":{"bold":1},"later":[1]}'
  expect(parseSongDisplayStyle(text)).toMatchObject({ scale: 1, chordChartPosition: 'off', capo: 2 })
  expect(written(text, { useFlatNotation: true })).toMatchObject(JSON.parse(text))
  expect(written(text, { scale: 1.2, chordChartPosition: 'top' })).toMatchObject({
    scale: 1.2,
    chordChartPosition: 'top',
  })
  expect(written(text, { chordDiagramDotColor: null })).not.toHaveProperty('chordDiagramDotColor')
})

test('a custom block starts from the common custom style, and unreadable ones stay', () => {
  const text = '{"customBlockStyle":{"fontSize":20},"customBlockStyles":{"solo":{"bold":true},"9":7}}'
  expect(parseSongDisplayStyle(text).customBlockStyles.get('solo')).toMatchObject({
    fontSize: 20,
    bold: true,
  })
  expect(written(text).customBlockStyles).toMatchObject({ solo: { bold: true }, 9: 7 })
})

test('the 32 styles used last are kept', () => {
  const text = (scale: number) => `{"scale":${scale}}`
  const first = parseSongDisplayStyle(text(1))
  const second = parseSongDisplayStyle(text(2))
  for (let scale = 3; scale <= 32; scale++) parseSongDisplayStyle(text(scale))
  expect(parseSongDisplayStyle(text(1))).toBe(first)
  parseSongDisplayStyle(text(33))
  expect(parseSongDisplayStyle(text(1))).toBe(first)
  expect(parseSongDisplayStyle(text(2))).not.toBe(second)
})
