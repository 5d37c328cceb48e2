import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongsToGo } from '../model/libraryCare.ts'
import css from './Question.module.css'

/** What she is about to give up, by its titles: a number alone says nothing. */
export function SongsToGoList({ songs: { count, titles } }: { songs: SongsToGo }) {
  const t = useMessages()
  const more = count - titles.length
  return (
    <ul className={css.titles}>
      {titles.map((title, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two songs may have one title
        <li key={index}>{title}</li>
      ))}
      {more > 0 && <li>{t('and {count} more', { count: more })}</li>}
    </ul>
  )
}
