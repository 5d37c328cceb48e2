/*
 * Checks the chord book through a whole test window: stepping through history, typing, tunings per
 * instrument, and the capo. Stored values reach the page asynchronously, so some expectations
 * poll.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'

/**
 * The subscriptions keep the tuning and capo signals observed for the whole test, along with what
 * they read; each is ended when the test finishes.
 */
function openChordBook() {
  const appWindow = openTestWindow()
  const { chordBook } = appWindow
  for (const value of [chordBook.chordTuning, chordBook.chordCapo]) onTestFinished(value.subscribe(() => {}))
  return { appWindow, ...chordBook }
}

test('steps back and forward through the chords that were looked up, each with its bass', () => {
  const { selectedChordSymbol, canStepHistory, stepHistory, selectLibraryChord } = openChordBook()
  // The history already holds C, the chord at the start. After these two calls it is C, Dm/F, E7.
  selectLibraryChord({ root: 'D', quality: 'minor', bass: 'F' })
  selectLibraryChord({ root: 'E', quality: '7', bass: null })
  stepHistory(-1)
  expect([selectedChordSymbol.value, canStepHistory.value]).toEqual(['Dm/F', { back: true, forward: true }])
  stepHistory(-1)
  // Already at the first entry, so this step changes nothing.
  stepHistory(-1)
  expect([selectedChordSymbol.value, canStepHistory.value]).toEqual(['C', { back: false, forward: true }])
  stepHistory(1)
  expect(selectedChordSymbol.value).toBe('Dm/F')
})

test('a chord that is typed letter by letter is one step', () => {
  const { selectedChordSymbol, stepHistory, typeChord } = openChordBook()
  const type = (root: string, quality: string, isFirst = false) =>
    typeChord({ root, quality, bass: null }, isFirst)
  // A first letter opens a new entry and the next ones replace it: A, Am and Am7 leave one entry,
  // C and C7 another. The history ends as C, Am7, C7.
  type('A', 'major', true)
  type('A', 'minor')
  type('A', 'min7')
  type('C', 'major', true)
  type('C', '7')
  const seen = [selectedChordSymbol.value]
  // One step more than there are entries to go back to, hence C twice.
  for (let step = 0; step < 3; step++) {
    stepHistory(-1)
    seen.push(selectedChordSymbol.value)
  }
  expect(seen).toEqual(['C7', 'Am7', 'C', 'C'])
})

test('each instrument keeps its tuning; one that is deleted gives way to the usual one', async () => {
  const { appWindow, chordTuning, setChordInstrument, setChordTuningForInstrument } = openChordBook()
  // Before the stored choices have arrived, and still not lost to them.
  setChordTuningForInstrument('guitar_drop_d')
  setChordInstrument('ukulele')
  expect(chordTuning.value.id).toBe('ukulele_standard')
  setChordInstrument('guitar')
  expect(chordTuning.value.id).toBe('guitar_drop_d')

  const id = await appWindow.core.chords.addCustomTuning('guitar', 'Low', [0, 7, 0, 5, 9, 2])
  setChordTuningForInstrument(id)
  await expect.poll(() => chordTuning.value.name).toBe('Low')
  // The stored choice still names the deleted id; the lookup no longer finds it and falls back.
  await appWindow.core.chords.removeCustomTuning(id)
  await expect.poll(() => chordTuning.value.id).toBe('guitar_standard')
})

test('the capo is that of the open song until the musician sets one', async () => {
  const { appWindow, chordCapo, setChordCapo } = openChordBook()
  const song = await appWindow.openNewSong('[G]Amber')
  await appWindow.core.songs.setSongCapo(song.id, 3)
  await expect.poll(() => chordCapo.value).toBe(3)
  // This also ends following the song, so 5 wins over the song's 3.
  setChordCapo(5)
  expect(chordCapo.value).toBe(5)
})
