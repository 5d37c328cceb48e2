import { useReading } from '../../bridge/page/useValue.ts'
import { SongDesk } from '../../editor/page/SongDesk.tsx'
import css from './LibraryCentre.module.css'
import { useSongList } from './useSongList.ts'

/** The song that was chosen. Beside an empty list nothing asks for one. */
export function LibraryCentre() {
  const isEmpty = useReading(useSongList().filteredSongs, (found) => found?.all.length === 0)
  return (
    <div className={css.centre} data-empty={isEmpty || undefined}>
      <SongDesk />
    </div>
  )
}
