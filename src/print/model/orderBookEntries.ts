/*
 * Gives the songs of a book in their printed order and leaves the given array as it was.
 */
import type { CompareTexts } from '../../l10n/model/textOrder.ts'
import type { SongPrintEntry } from './layOutBook.ts'
import type { BookOrder } from './printExportOptions.ts'

export function orderBookEntries<Song extends Omit<SongPrintEntry, 'content'>>(
  songs: readonly Song[],
  order: BookOrder,
  compareTexts: CompareTexts,
): readonly Song[] {
  if (order === 'setlist') return songs
  // With 'alphabeticalByTitle' this is the same text for every song, so the titles decide alone.
  const sortText = ({ artist, key }: Song) =>
    order === 'alphabeticalByArtist' ? (artist ?? '') : order === 'groupedByKey' ? (key ?? '') : ''
  return songs.toSorted(
    (one, other) => compareTexts(sortText(one), sortText(other)) || compareTexts(one.title, other.title),
  )
}
