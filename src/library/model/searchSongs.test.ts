/*
 * Checks that the shortcuts of the search never change what it finds: the score for a single
 * letter, the test by pairs of letters, and the hits shown before all texts are read. Each is held
 * against the slower way that it stands in for. A table of titles also pins down the scores
 * themselves.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { makeSong } from '../../../tests/fixtures/makeSong.ts'
import type { ListedSong } from './listedSong.ts'
import { letterBits, pairBits } from './pairBits.ts'
import { readSearch } from './readSearch.ts'
import { createSongSearch } from './searchSongs.ts'
import { createSearchTable } from './searchTable.ts'
import { withoutPunctuation } from './withoutPunctuation.ts'

// An empty field has no first letter, so its code is NaN; the score is 0 before that is looked at,
// as no letter bit is set.
test('one letter is ranked as any other text', () => {
  const { searchFieldScore, letterScore } = readSearch('a')
  for (const field of ['', 'a', 'b', 'ab', 'ba', 'über a', 'é', '[', 'abba'])
    expect(letterScore!(letterBits(field), field.charCodeAt(0), field.length)).toBe(
      searchFieldScore(field, 0),
    )
  for (const typed of ['é', '1', '[', 'ab']) expect(readSearch(typed).letterScore).toBeUndefined()
})

test.each([
  ['holy holy holy', 'Holy, Holy, Holy', 100],
  ['"holy, holy"', 'Holy Holy Holy', 85],
  ['dont stop', 'Don’t Stop!', 100],
  ['rock n roll', 'Rock-’n’-Roll (live)', 85],
  ['???', '???', 100],
  ['f#', 'Prelude in F#', 65],
])('"%s" finds "%s" as if both had no punctuation', (typed, title, score) => {
  expect(readSearch(typed).searchFieldScore(withoutPunctuation(title.toLowerCase()), 0)).toBe(score)
})

// It holds one way only: `canScore` may let through a field that then scores 0, but must not
// refuse one that scores. The few letters make repeated pairs frequent, and the quotation mark and
// the space bring in exact searches and several words.
test('no field that fits is passed over for the pairs of letters that it lacks', () => {
  const text = fc
    .array(fc.constantFrom(...'aabbcdé "'), { minLength: 1, maxLength: 9 })
    .map((all) => all.join(''))
  fc.assert(
    fc.property(text, text, text, (typed, before, after) => {
      const { searchFieldScore, canScore } = readSearch(typed)
      // Without its first letter, the typed text is often no longer contained whole, which leads
      // to the score for similar spelling.
      for (const field of [before, before + typed, typed + after, typed.slice(1) + after]) {
        const [low, high] = pairBits(field)
        if (searchFieldScore(field, 0) > 0) expect(canScore(low, high, field.length)).toBe(true)
      }
    }),
  )
})

test('what a search shows before it has read all texts stays where it is when the rest comes', () => {
  const searched = 2000
  const made = Array.from({ length: searched + 500 }, (_, number) => makeSong(number))
  const songs = made.map(({ title, artist }, number) => {
    const song = { searchedTitle: title.toLowerCase(), artist: artist.toLowerCase(), album: '' }
    return { ...song, id: `${number}`, row: { number } } as unknown as ListedSong
  })
  // The list runs against the order in memory, so its first 2000 entries are the places 2499 down
  // to 500. Mixing up a place with its position in the list would show.
  const places = songs.map((_, place) => place).reverse()
  const first = new Set(places.slice(0, searched))
  const readTable = createSearchTable()
  const shown = (typed: string) => {
    const hasWords = (number: number) => made[number]!.chordproText.toLowerCase().includes(typed)
    const search = createSongSearch(typed, readTable)
    const find = (texts: Parameters<typeof search>[0]['texts']) =>
      search({ places, songs, texts, keepOrder: false })
    const early = [
      find(undefined),
      find({ hasWords: (number) => first.has(number) && hasWords(number), searched }),
    ]
    // The same `search` has already run twice, so this also fails if scores from the texts linger
    // among those of the fields.
    const whole = find({ hasWords, searched: Number.POSITIVE_INFINITY })!
    // Too few hits give `undefined`, which counts as an empty start of the whole result.
    for (const found of early) expect(found ?? []).toEqual(whole.slice(0, found?.length ?? 0))
    return early.map((found) => found !== undefined)
  }
  // True means that at least `fullScreen` hits were certain: first from the fields alone, then
  // with the texts of the first 2000 songs.
  expect(shown('river')).toEqual([true, true])
  expect(shown('[am7]')).toEqual([false, true])
  expect(shown('nobody')).toEqual([false, false])
})
