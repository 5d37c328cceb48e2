/*
 * Draws the controls at a song's row. `SongActions` shows the stars for any song, then chooses
 * between two sets of buttons: a band's copy can be added to the library, while other songs can be
 * renamed, archived or deleted. Each press passes the whole row to `useSongActions`, and nothing
 * is stored here.
 */
import Archive from 'lucide-react/icons/archive'
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import BookPlus from 'lucide-react/icons/book-plus'
import Pencil from 'lucide-react/icons/pencil'
import Trash2 from 'lucide-react/icons/trash-2'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { StarRating } from '../../ui/page/StarRating.tsx'
import { isCopyOfBand, type SongListRow } from '../model/songListRow.ts'
import css from './SongActions.module.css'
import { useSongActions } from './useSongActions.ts'

/** Rates, archives and deletes the song of a row. One that only a band has can be taken into the library. */
export function SongActions({ song }: { song: SongListRow }) {
  // Rating does not depend on who owns the song, so it stays outside the choice made below.
  const { rateSong } = useSongActions()
  return (
    <div className={css.actions}>
      <StarRating rating={song.rating} onChange={(star) => rateSong(song, star)} />
      {isCopyOfBand(song) ? <AddToLibrary song={song} /> : <Moves song={song} />}
    </div>
  )
}

/**
 * Replaces the buttons for renaming, archiving and deleting, which a band's copy does not get
 * here.
 */
function AddToLibrary({ song }: { song: SongListRow }) {
  const t = useMessages()
  const { addBandSongToLibrary } = useSongActions()
  return (
    <span className={css.moves}>
      <IconButton icon={BookPlus} label={t('Add to library')} onClick={() => addBandSongToLibrary(song)} />
    </span>
  )
}

/**
 * The middle button follows the shelf: a song in the archive can be unarchived, one on any other
 * shelf can be archived. Renaming and deleting are offered either way.
 */
function Moves({ song }: { song: SongListRow }) {
  const t = useMessages()
  const { deleteSongFromList, renameSong, archiveSong, unarchiveSong } = useSongActions()
  return (
    <span className={css.moves}>
      <IconButton
        icon={Pencil}
        label={t("Edit this song's title and artist")}
        onClick={() => renameSong(song)}
      />
      {song.shelf === 'archive' ? (
        <IconButton icon={ArchiveRestore} label={t('Unarchive')} onClick={() => unarchiveSong(song)} />
      ) : (
        <IconButton icon={Archive} label={t('Archive')} onClick={() => archiveSong(song)} />
      )}
      <IconButton
        icon={Trash2}
        look="danger"
        label={t('Delete song')}
        onClick={() => deleteSongFromList(song)}
      />
    </span>
  )
}
