/*
 * Turns what a member plays into a small group of pictures, one for each instrument guessed from
 * the text.
 */
import Music from 'lucide-react/icons/music'
import User from 'lucide-react/icons/user'
import { Fragment } from 'react'
import type { BandMemberRow } from '../model/bandRow.ts'
import { guessMemberInstruments } from '../model/instrument.ts'
import css from './BandMemberList.module.css'
import { instrumentPictures } from './instrumentPictures.tsx'

/** What somebody plays, as far as the band's words for it tell. */
export function InstrumentIcons({ member }: { member: BandMemberRow }) {
  // With no instrument found, one icon stands in: a person for a member tied to an artist or an
  // account, otherwise a note. Each instrument is its own React key, so the guess mustn't name one
  // twice.
  const instruments = guessMemberInstruments(member.plays)
  return (
    <span className={css.icons}>
      {instruments.length === 0 && (member.artistId || member.userId ? <User /> : <Music />)}
      {instruments.map((instrument) => (
        <Fragment key={instrument}>{instrumentPictures[instrument]}</Fragment>
      ))}
    </span>
  )
}
