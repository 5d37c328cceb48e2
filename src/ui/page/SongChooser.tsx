/*
 * Asks for one song in a dialog: the search text narrows the list, and a press on a row answers
 * with that song. The text as typed goes to the field, and a trimmed, lowercase and deferred form
 * of it goes to the filter and the list.
 */
import { useDeferredValue, useMemo, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from './Dialog.tsx'
import type { Dialogs } from './dialogs.ts'
import { EmptyStatePanel } from './EmptyStatePanel.tsx'
import { ListRow } from './ListRow.tsx'
import { SearchField } from './SearchField.tsx'
import css from './SongChooser.module.css'
import { VirtualList } from './VirtualList.tsx'

type Song = { readonly id: string; readonly title: string; readonly artist: string | null }

/**
 * Chosen keeps the caller's own song type, so the answer comes back with all its fields and not
 * just the three needed here.
 */
type Choice<Chosen extends Song> = { title: string; songs: readonly Chosen[] }

/** Gives the chosen song, or `undefined` when the dialog was left. */
export function showSongChooser<Chosen extends Song>(dialogs: Dialogs, choice: Choice<Chosen>) {
  return dialogs.show<Chosen>((answer) => <SongChooser {...choice} onAnswer={answer} />)
}

function SongChooser<Chosen extends Song>(props: Choice<Chosen> & { onAnswer(song: Chosen): void }) {
  const { title, songs, onAnswer } = props
  const t = useMessages()
  const [query, setQuery] = useState('')
  // The field follows each key at once, while the filtering may lag behind in a long list. "Abba "
  // and "abba" give the same search, so a space at the end filters nothing anew.
  const sought = useDeferredValue(query.trim().toLowerCase())
  // A blank search matches every title and shows all songs. A song without an artist is found by
  // its title alone.
  const found = useMemo(
    () =>
      songs.filter((song) => [song.title, song.artist].some((text) => text?.toLowerCase().includes(sought))),
    [songs, sought],
  )
  return (
    <Dialog title={title} size="list" leaveLabel={t('Close')}>
      <SearchField label={t('Search songs …')} value={query} onChange={setQuery} />
      <div className={css.songs}>
        {found.length === 0 ? (
          <EmptyStatePanel title={t('No matching songs.')} />
        ) : (
          // Another search begins at its first song.
          <VirtualList key={sought} label={title} items={found}>
            {(song) => (
              <ListRow
                title={song.title || '—'}
                detail={song.artist?.trim()}
                onPress={() => onAnswer(song)}
              />
            )}
          </VirtualList>
        )}
      </div>
    </Dialog>
  )
}
