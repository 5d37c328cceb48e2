import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertSongRow, selectSongById } from '../../db/core/songRows.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../song/model/songDisplayStyle.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { createDisplayLayouts } from './displayLayouts.ts'

function openLayouts() {
  const { needs, db, outbox, close } = openTestLibrary(createMemoryPlatform())
  onTestFinished(close)
  const layouts = createDisplayLayouts({ ...needs, uiPreferences: signal(defaultUiPreferences()) })
  onTestFinished(layouts.displayLayouts.subscribe(() => {}))
  const names = () => layouts.displayLayouts.value.map(({ name }) => name)
  const idOf = (name: string) => layouts.displayLayouts.value.find((layout) => layout.name === name)!.id
  return { ...layouts, needs, db, outbox, names, idOf }
}

const json = (changes: Parameters<typeof copySongDisplayStyle>[1]) =>
  encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, changes))

test('a layout keeps the look and leaves out what belongs to the song', () => {
  const { saveDisplayLayout, saveDefaultLayout, displayLayouts, defaultDisplayStyle, outbox } = openLayouts()
  const style = json({
    ...{ scale: 2, capo: 3, instrument: 'ukulele', tuningId: 'ukulele_low_g', theaterLayoutId: 'stage' },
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
  expect(ukulele).toMatchObject({ ...{ scale: 2, capo: 0, instrument: 'ukulele', theaterLayoutId: null } })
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

test('songs that get a layout keep their capo, their instrument and their shapes', async () => {
  const { saveDisplayLayout, applyLayoutToSongs, idOf, needs, db, outbox } = openLayouts()
  const own = {
    instrument: 'ukulele',
    theaterLayoutId: 'stage',
    chordFingeringAssignments: new Map([['G', 'x']]),
  }
  insertSongRow(needs, { id: 'dressed', title: 'A', capo: 3, displaySettings: json(own) })
  insertSongRow(needs, { id: 'bare', title: 'B' })
  saveDisplayLayout('Stage', json({ scale: 2, showChords: false }), false)
  const before = outbox().length
  await applyLayoutToSongs(['dressed', 'bare', 'gone'], idOf('Stage'))

  const lookOf = (id: string) => parseSongDisplayStyle(selectSongById(db, id)!.displaySettings)
  expect(lookOf('dressed')).toMatchObject({ ...own, scale: 2, showChords: false, capo: 3 })
  expect(lookOf('bare')).toMatchObject({ scale: 2, showChords: false, instrument: 'guitar' })
  expect(outbox().slice(before)).toHaveLength(1)
})
