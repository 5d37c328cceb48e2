import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../song/model/songDisplayStyle.ts'
import { createDisplayLayouts } from './displayLayouts.ts'

function openLayouts() {
  const { needs, outbox, close } = openTestLibrary(createMemoryPlatform())
  onTestFinished(close)
  const layouts = createDisplayLayouts(needs)
  onTestFinished(layouts.displayLayouts.subscribe(() => {}))
  const names = () => layouts.displayLayouts.value.map(({ name }) => name)
  const idOf = (name: string) => layouts.displayLayouts.value.find((layout) => layout.name === name)!.id
  return { ...layouts, outbox, names, idOf }
}

const json = (changes: Parameters<typeof copySongDisplayStyle>[1]) =>
  encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, changes))

test('a layout keeps the look and leaves out what belongs to the song', () => {
  const { saveDisplayLayout, saveDefaultLayout, displayLayouts, defaultDisplayStyle, outbox } = openLayouts()
  const style = json({
    scale: 2,
    capo: 3,
    instrument: 'ukulele',
    tuningId: 'ukulele_low_g',
    theaterLayoutId: 'stage',
    chordFingeringAssignments: new Map([['G', 'own']]),
  })
  saveDisplayLayout('  Stage ', style, false)
  saveDisplayLayout('Ukulele', style, true)
  saveDisplayLayout('STAGE', json({ scale: 3 }), false)
  saveDisplayLayout('   ', style, true)
  saveDefaultLayout(style)
  saveDefaultLayout(style)

  const [stage, ukulele] = displayLayouts.value.map(({ name, settingsJson }) => ({
    name,
    ...parseSongDisplayStyle(settingsJson),
  }))
  expect(stage).toMatchObject({ name: 'STAGE', scale: 3 })
  expect(ukulele).toMatchObject({ scale: 2, capo: 0, instrument: 'ukulele', theaterLayoutId: null })
  expect(ukulele!.chordFingeringAssignments.size).toBe(0)
  expect(parseSongDisplayStyle(defaultDisplayStyle.value)).toMatchObject({ scale: 2, instrument: 'guitar' })
  // The default look stays on this device.
  expect(outbox()).toHaveLength(3)
})

test('layouts made in the same second can be put in another order, and no two have one name', () => {
  const { saveDisplayLayout, reorderDisplayLayouts, renameDisplayLayout, deleteDisplayLayout, names, idOf } =
    openLayouts()
  for (const name of ['A', 'B', 'C']) saveDisplayLayout(name, json({}), false)
  reorderDisplayLayouts(['C', 'A', 'B'].map(idOf))
  expect(names()).toEqual(['C', 'A', 'B'])

  renameDisplayLayout(idOf('A'), 'b')
  renameDisplayLayout(idOf('B'), ' b')
  renameDisplayLayout(idOf('C'), 'x'.repeat(40))
  deleteDisplayLayout(idOf('A'))
  expect(names()).toEqual(['x'.repeat(30), 'b'])
})

test('without a default look of the musician, songs have the one that the app came with', () => {
  const { saveDefaultLayout, resetDefaultLayout, defaultDisplayStyle } = openLayouts()
  saveDefaultLayout(json({ scale: 2 }))
  resetDefaultLayout()
  expect(defaultDisplayStyle.value).toBeNull()
})
