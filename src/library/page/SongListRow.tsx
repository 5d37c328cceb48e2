import Square from 'lucide-react/icons/square'
import SquareCheckBig from 'lucide-react/icons/square-check-big'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { workflowStatusOf } from '../../song/model/workflowStatus.ts'
import { StatusDot } from '../../song/page/StatusDot.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import type { SongListRow as Row } from '../model/songListRow.ts'
import { CycleWorkflowStatus } from './CycleWorkflowStatus.tsx'
import { SongActions } from './SongActions.tsx'
import css from './SongListRow.module.css'
import { TrashedSongActions } from './TrashedSongActions.tsx'
import { useSongList } from './useSongList.ts'

type Props = {
  song: Row
  /** Opens the song, or ticks it. */
  onPress(id: string): void
}

export function SongListRow({ song, onPress }: Props) {
  const { songSelection, songListEditMode } = useSongList()
  const { selectedSongId } = useSongScreen()
  const selection = useValue(songSelection)
  const isOpen = useValue(selectedSongId) === song.id
  const isTicked = selection?.ids.has(song.id)
  const isInTrash = song.shelf === 'trash'
  const withActions = useValue(songListEditMode) && !selection && !isInTrash
  const withStatus = usePreference('workflowStatusFeatureEnabled')
  // The actions show the rating and the status by themselves.
  const shown = withActions ? { ...song, rating: 0, workflowStatus: 0 } : song
  return (
    <div data-song={song.id}>
      <ListRow
        title={<Title song={shown} />}
        detail={<Detail song={shown} />}
        leading={selection && (isTicked ? <SquareCheckBig className={css.ticked} /> : <Square />)}
        selected={selection ? isTicked : isOpen}
        onPress={() => onPress(song.id)}
        trailing={
          isInTrash
            ? !selection && <TrashedSongActions song={song} />
            : withActions && withStatus && <CycleWorkflowStatus song={song} />
        }
      />
      {withActions && <SongActions song={song} />}
    </div>
  )
}

function Title({ song }: { song: Row }) {
  const t = useMessages()
  const status = usePreference('workflowStatusFeatureEnabled') ? workflowStatusOf(song.workflowStatus) : null
  const isAfter = usePreference('workflowStatusAfterTitle')
  const dot = status && <StatusDot status={status} />
  return (
    <span className={css.title}>
      {!isAfter && dot}
      <bdi className={css.name}>{song.title}</bdi>
      {isAfter && dot}
      {song.isSheet && <span className={css.kind}>{t('Sheet', 'sheet songs')}</span>}
    </span>
  )
}

function Detail({ song }: { song: Row }) {
  return song.key === '' && !song.isSheet ? <WithDetectedKey song={song} /> : <Facts song={song} />
}

/** Chords take a moment to read, so this is asked for the songs in view only. */
function WithDetectedKey({ song }: { song: Row }) {
  const key = useValue(useCore().library.detectedKey, song.id)
  return <Facts song={key ? { ...song, key } : song} />
}

function Facts({ song: { artist, key, album, rating } }: { song: Row }) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const facts = [artist, chordNameInNamingSystem(key, notation), album].filter((fact) => fact !== '')
  return (
    <span className={css.detail}>
      <bdi className={css.facts}>{facts.join(' • ')}</bdi>
      {rating > 0 && (
        <span role="img" aria-label={t('{count} of 5 stars', { count: rating })} className={css.stars}>
          {'★'.repeat(rating)}
        </span>
      )}
    </span>
  )
}
