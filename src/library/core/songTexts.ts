import { computed, type ReadonlySignal } from '@preact/signals-core'
import type { Db } from '../../db/core/db.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SearchedTexts } from '../model/searchSongs.ts'
import { sortArtistOf } from '../model/sortArtist.ts'
import { flagOf, selectTexts } from './listedTexts.ts'
import { createTextIndex, type TextIndexNeeds } from './textIndex.ts'

/** What lists need of the songs' texts, which stay in the file. */
export interface SongTexts {
  /** Under whom a text wants its song sorted, by the song's number. */
  readonly sortArtists: ReadonlySignal<ReadonlyMap<number, string>>
  /**
   * Which texts hold the lower-cased words; `undefined` while they are looked for. `first` gives the numbers of the songs
   * whose texts should be looked through before the others.
   */
  readonly find: (words: string, first: () => readonly number[]) => ReadonlySignal<SearchedTexts | undefined>
}

// So many texts are read in the time of a frame, and need no index.
const fewSongs = 300

export function createSongTexts(needs: TextIndexNeeds & Pick<Lifetime, 'afterStart'>): SongTexts {
  const { db, afterStart } = needs
  const index = createTextIndex(needs)
  const tables = ['songs', 'shared_songs'] as const
  const hasFew = db.live(tables, () => {
    const { count } = db.get<{ count: number }>(
      `SELECT count(*) AS count FROM (${selectTexts('id')} LIMIT ${fewSongs + 1})`,
    )!
    return count <= fewSongs
  })
  const isIndexed = computed(() => !hasFew.value && !index.isLost.value)
  const namedInTexts = db.live(tables, () => readSortArtists(db))
  afterStart('search index', async () => index.start())

  return {
    sortArtists: computed(() => (isIndexed.value ? index.sortArtists.value : namedInTexts.value)),

    find: (words, first) => {
      // Whoever searches right after the start must not wait for what else follows it.
      if (isIndexed.peek()) index.start()
      const inIndex = index.find(words, first)
      const inTexts = db.live(tables, () => findInTexts(db, words))
      return computed(() => {
        const found = isIndexed.value
          ? inIndex.value
          : { flags: inTexts.value, searched: Number.POSITIVE_INFINITY }
        return found && { hasWords: (number) => found.flags[flagOf(number)] === 1, searched: found.searched }
      })
    },
  }
}

interface Text {
  readonly number: number
  readonly text: string | null
}

function findInTexts(db: Db, words: string): Readonly<Record<number, 1>> {
  const texts = db.all<Text>(selectTexts('chordpro_text AS text'))
  const found = texts.filter(({ text }) => text?.toLowerCase().includes(words))
  return Object.fromEntries(found.map(({ number }) => [flagOf(number), 1]))
}

function readSortArtists(db: Db): ReadonlyMap<number, string> {
  const named = db.all<Text>(selectTexts('chordpro_text AS text', "chordpro_text LIKE '%sortartist%'"))
  return new Map(
    named.flatMap(({ number, text }) => {
      const artist = sortArtistOf(text!.toLowerCase())
      return artist === undefined ? [] : [[number, artist]]
    }),
  )
}
