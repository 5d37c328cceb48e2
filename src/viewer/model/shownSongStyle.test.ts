/*
 * Checks how the look of a song is put together from its own style, the default one, a layout for
 * the stage and changes just made. Each row of the table replaces a few fields of `nothing`, which
 * has no song, layout or change, and names only the style fields that matter to it. The last test
 * keeps the layout for the stage out of the look that belongs to the song.
 */
import { expect, test } from 'vitest'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../song/model/songDisplayStyle.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { ownSongStyle, type StyleChanges, type StyleSources, shownSongStyle } from './shownSongStyle.ts'

const json = (changes: StyleChanges) =>
  encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, changes))
/**
 * The ukulele differs from the guitar of the built-in style, so a row can tell whether the
 * preferred instrument was used.
 */
const nothing: StyleSources = {
  song: null,
  defaultDisplayStyle: null,
  layouts: [],
  preferences: {
    ...defaultUiPreferences(),
    defaultSongInstrument: 'ukulele',
    defaultSongTuningId: 'ukulele_standard',
  },
  isTheater: false,
  changes: undefined,
}
const stage = { id: 'stage', settingsJson: json({ scale: 2, instrument: 'piano' }) }
/**
 * `layoutIncludesMusical` lets this layout bring its piano along. `stage` has a piano without it,
 * so there a song keeps its own instrument.
 */
const bigStage = {
  id: 'big',
  settingsJson: json({ scale: 3, instrument: 'piano', layoutIncludesMusical: true }),
}
const layouts = [stage, bigStage]
const useStage = { ...nothing.preferences, useTheaterLayout: true, theaterLayoutId: 'stage' }
/**
 * The capo stands beside the encoded look, and null counts as 0.
 */
const own = (changes: StyleChanges, capo: number | null = null) => ({ displaySettings: json(changes), capo })

test.each<[string, Partial<StyleSources>, StyleChanges]>([
  ['no song: preferred instrument', {}, { instrument: 'ukulele', capo: 0, scale: 1 }],
  [
    'no look of its own: the default one',
    { defaultDisplayStyle: json({ scale: 1.5, capo: 4 }), song: { displaySettings: null, capo: 2 } },
    { scale: 1.5, capo: 2, instrument: 'ukulele' },
  ],
  [
    'a default that brings its instrument',
    { defaultDisplayStyle: json({ instrument: 'piano', layoutIncludesMusical: true }) },
    { instrument: 'piano' },
  ],
  [
    'its own look before the default one',
    { song: own({ scale: 1.2 }), defaultDisplayStyle: json({ scale: 1.5 }) },
    { scale: 1.2 },
  ],
  ['the capo of the row, not that of the look', { song: own({ capo: 5 }, 1) }, { capo: 1 }],
  [
    'outside theater mode no layout for the stage',
    { song: own({ theaterLayoutId: 'stage' }), layouts },
    { scale: 1 },
  ],
  [
    'in theater mode the layout of the song',
    { isTheater: true, song: own({ theaterLayoutId: 'big' }), layouts, preferences: useStage },
    { scale: 3, instrument: 'piano', theaterLayoutId: 'big' },
  ],
  [
    'in theater mode the layout for all songs',
    { isTheater: true, song: own({}), layouts, preferences: useStage },
    { scale: 2, instrument: 'guitar' },
  ],
  [
    'a layout that is gone',
    { isTheater: true, song: own({ theaterLayoutId: 'gone', scale: 1.1 }), layouts },
    { scale: 1.1 },
  ],
  [
    'what was just changed, over all',
    { isTheater: true, song: own({}), layouts, preferences: useStage, changes: { scale: 2.5 } },
    { scale: 2.5 },
  ],
])('%s', (_, sources, expected) => {
  // The spread replaces whole fields: a row that gives `preferences` must give all of them, as
  // `useStage` does.
  expect(shownSongStyle({ ...nothing, ...sources })).toMatchObject(expected)
})

test('the layout for the stage does not become the own look of the song', () => {
  const sources = { ...nothing, isTheater: true, song: own({ scale: 1.2 }), layouts, preferences: useStage }
  // From the same sources `shownSongStyle` takes the scale 2 of `stage`. Were that returned here,
  // storing a change would lose the 1.2.
  expect(ownSongStyle(sources).scale).toBe(1.2)
})
