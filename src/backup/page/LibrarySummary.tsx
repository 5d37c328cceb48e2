/*
 * Turns the counts of a library into a list of labelled numbers, for the dialog that makes a
 * backup and the one that restores it. The rows follow the order of libraryCategories, and deleted
 * songs come last in a row of their own, since they are no category.
 */
import { libraryCategories } from '../../db/model/libraryCategory.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { LibraryCounts } from '../core/libraryCounts.ts'
import css from './LibrarySummary.module.css'

/** What a library or a backup holds. What it has none of is left out. */
export function LibrarySummary({
  heading,
  counts: { categories, deletedSongCount },
}: {
  heading: string
  counts: LibraryCounts
}) {
  const t = useMessages()
  // Needs a label for each key in libraryCategories, as the rows look theirs up by that key.
  const labels = {
    songs: t('Songs', 'library'),
    sheet_songs: t('Sheet songs'),
    setlists: t('Setlists', 'general'),
    bands: t('Bands', 'general'),
    members: t('Band members', 'general'),
    tags: t('Tags', 'filter'),
    layouts: t('Layouts'),
    print_layouts: t('Print layouts'),
  }
  // With 12 songs, 0 setlists and 2 tags, just the rows for songs and tags remain.
  const shown = libraryCategories.filter(({ key }) => categories[key] > 0)
  return (
    <section>
      <h3 className={css.heading}>{heading}</h3>
      <dl className={css.counts}>
        {shown.map(({ key }) => (
          <div key={key} className={css.row}>
            <dt>{labels[key]}</dt>
            <dd>{categories[key]}</dd>
          </div>
        ))}
        {deletedSongCount > 0 && (
          <div className={css.row}>
            <dt>{t('Deleted songs (tombstones)')}</dt>
            <dd>{deletedSongCount}</dd>
          </div>
        )}
      </dl>
      {categories.songs + categories.sheet_songs > 0 && (
        <p className={css.note}>
          {t(
            '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.',
          )}
        </p>
      )}
    </section>
  )
}
