/*
 * Lists the songs shared with a band and, for those who may edit, adds a menu to each row. The
 * rows come from the core by band id and are drawn through `VirtualList`, which receives a drawing
 * function instead of finished children. Pressing a row opens the song, while `SongMenu` hands
 * relinking and removal to `useBands`.
 */
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import Link from 'lucide-react/icons/link'
import Music from 'lucide-react/icons/music'
import X from 'lucide-react/icons/x'
import { useCallback } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { VirtualList } from '../../ui/page/VirtualList.tsx'
import type { BandRow } from '../model/bandRow.ts'
import type { BandSongRow } from '../model/bandSongRow.ts'
import css from './BandSongs.module.css'
import { useBands } from './useBands.ts'

/** The repertoire that the members share. */
export function BandSongs({ band }: { band: BandRow }) {
  const t = useMessages()
  const { openBandSong } = useBands()
  const songs = useValue(useCore().bands.songsOfBand, band.id)
  // Memoised so that the list gets the same function until the band or `openBandSong` changes.
  // `band` has to be a dependency: `mayEdit` and the menu are read from it, and a stale one would
  // offer the wrong actions. An artist of spaces only trims to an empty text, so no detail is
  // shown.
  const draw = useCallback(
    (song: BandSongRow) => (
      <ListRow
        title={<bdi>{song.title || '—'}</bdi>}
        detail={song.artist.trim() && <bdi>{song.artist}</bdi>}
        onPress={() => openBandSong(song)}
        trailing={band.mayEdit && <SongMenu band={band} song={song} />}
      />
    ),
    [band, openBandSong],
  )
  // Undefined songs draw nothing; an empty array is truthy, passes this line and gets the empty
  // panel.
  if (!songs) return null
  // The band's id is part of the `remember` key, so what the list remembers for one band isn't
  // mixed with another's.
  return (
    <VirtualList
      label={t('Band songs')}
      items={songs}
      remember={`band songs ${band.id}`}
      empty={
        <EmptyStatePanel
          icon={Music}
          title={t(
            'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.',
          )}
        />
      }
    >
      {draw}
    </VirtualList>
  )
}

/**
 * Removal is always on offer here, while relinking and the notice beside the menu depend on
 * `isInTrash`. Both calls get the band too, because a share belongs to a song within one band.
 */
function SongMenu({ band, song }: { band: BandRow; song: BandSongRow }) {
  const t = useMessages()
  const { removeBandSong, relinkBandSong } = useBands()
  return (
    <>
      {song.isInTrash && (
        <Tooltip
          text={t(
            'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.',
          )}
        >
          <span className={css.trashed}>{t('Source in trash')}</span>
        </Tooltip>
      )}
      <Menu trigger={<IconButton icon={EllipsisVertical} label={t('More actions for this song')} />}>
        {song.isInTrash && (
          <MenuItem icon={Link} onSelect={() => relinkBandSong(band, song)}>
            {t('Relink to a library song')}
          </MenuItem>
        )}
        <MenuItem icon={X} destructive onSelect={() => removeBandSong(band, song)}>
          {t('Remove from band', 'band songs')}
        </MenuItem>
      </Menu>
    </>
  )
}
