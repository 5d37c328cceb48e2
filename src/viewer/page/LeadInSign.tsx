import { useReading, useValue } from '../../bridge/page/useValue.ts'
import { transportReadout } from '../model/formatPlayClock.ts'
import css from './LeadInSign.module.css'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/** Counts down to the song on stage, to be read from a metre away. */
export function LeadInSign() {
  const { theaterMode } = useTheater()
  const { playbackTransport } = useTransport()
  const countdown = useReading(playbackTransport, (state) =>
    state.phase === 'leadIn' ? transportReadout(state) : undefined,
  )
  return useValue(theaterMode) && countdown ? <output className={css.sign}>{countdown}</output> : null
}
