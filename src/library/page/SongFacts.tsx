/*
 * Renders the two text lines of a song. `SongTitle` puts the name together with the status dot, a
 * mark for sheet music and a lock for band songs that may not be edited. `SongDetail` joins
 * artist, key and album, and asks for a detected key when the song names none. Band names and
 * rights come from one lookup that both lines share.
 */
import Lock from 'lucide-react/icons/lock'
import Users from 'lucide-react/icons/users'
import type { ReactNode } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { workflowStatusOf } from '../../song/model/workflowStatus.ts'
import { StatusDot } from '../../song/page/StatusDot.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import type { SongListRow as Row } from '../model/songListRow.ts'
import css from './SongFacts.module.css'

/**
 * `number` and `bandId` are optional, so a title can be drawn from less than a full row; without a
 * band there is no lock. The lock is considered only for a band song whose number is below 0.
 */
type TitleProps = {
  song: Pick<Row, 'title' | 'workflowStatus' | 'isSheet'> & Partial<Pick<Row, 'number' | 'bandId'>>
  /** Another mark. */
  children?: ReactNode
}

/** The name of a song with its status. */
export function SongTitle({ song, children }: TitleProps) {
  const t = useMessages()
  // With the feature switched off this is `null`, so no dot is drawn on either side of the title.
  const status = usePreference('workflowStatusFeatureEnabled') ? workflowStatusOf(song.workflowStatus) : null
  const isAfter = usePreference('workflowStatusAfterTitle')
  const dot = status && <StatusDot status={status} />
  return (
    <span className={css.title}>
      {!isAfter && dot}
      <bdi className={css.name}>{song.title}</bdi>
      {isAfter && dot}
      {song.isSheet && <span className={css.kind}>{t('Sheet', 'sheet songs')}</span>}
      {song.bandId && song.number! < 0 && <LockedMark bandId={song.bandId} />}
      {children}
    </span>
  )
}

/**
 * Shows nothing while the band is unknown, so the lock appears only once it is certain that the
 * musician may not edit.
 */
function LockedMark({ bandId }: { bandId: string }) {
  const t = useMessages()
  const band = useBandOfSong(bandId)
  return band && !band.mayEdit && <Lock className={css.lock} aria-label={t('Read-only band song')} />
}

/**
 * Gives `undefined` while the choices are not there or when no band has this id, and both users
 * below and above allow for that.
 */
const useBandOfSong = (bandId: string) =>
  useValue(useCore().library.filterChoices)?.bands.find(({ id }) => id === bandId)

type DetailProps = {
  song: Row
  /** How far it is played above its text, where that is not up to the song. */
  steps?: number | undefined
}

/** The second line of a song: artist, key, album, rating. */
export function SongDetail({ song, steps }: DetailProps) {
  // A sheet without a key goes straight to `Facts`, because it is not asked for detected chords.
  return song.key === '' && !song.isSheet ? (
    <WithDetectedKey song={song} steps={steps} />
  ) : (
    <Facts song={song} />
  )
}

/** Chords take a moment to read, so this is asked for the songs in view only. */
function WithDetectedKey({ song, steps }: DetailProps) {
  // `steps` is part of the question, so the same song can get another key when it is played higher
  // or lower.
  const key = useValue(useCore().library.detectedKey, song.id, steps)
  // The key is put into a copy of the row, which leaves the shared row untouched. Until one is
  // found the line shows the other facts.
  return <Facts song={key ? { ...song, key } : song} />
}

function Facts({ song: { artist, key, album, rating, bandId } }: { song: Row }) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  // Empty facts are dropped before joining, so no stray dots appear: a song with artist and key
  // but no album reads "artist • key".
  const facts = [artist, chordNameInNamingSystem(key, notation), album].filter((fact) => fact !== '')
  return (
    <span className={css.detail}>
      <bdi className={css.facts}>{facts.join(' • ')}</bdi>
      {bandId !== null && <BandName bandId={bandId} />}
      {rating > 0 && (
        <span role="img" aria-label={t('{count} of 5 stars', { count: rating })} className={css.stars}>
          {'★'.repeat(rating)}
        </span>
      )}
    </span>
  )
}

/**
 * The icon is there at once, and the name follows when the band is found.
 */
function BandName({ bandId }: { bandId: string }) {
  const t = useMessages()
  return (
    <span className={css.band}>
      <Users aria-label={t('Band')} />
      <bdi className={css.facts}>{useBandOfSong(bandId)?.name}</bdi>
    </span>
  )
}
