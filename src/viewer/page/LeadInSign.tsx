import { useValue } from '../../bridge/page/useValue.ts'
import { transportReadout } from '../model/formatPlayClock.ts'
import css from './LeadInSign.module.css'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/** Counts down to the song on stage, to be read from a metre away. */
export function LeadInSign() {
  const { theaterMode } = useTheater()
  const { playbackTransport } = useTransport()
  const state = useValue(playbackTransport)
  if (!useValue(theaterMode) || state.phase !== 'leadIn') return null
  return <output className={css.sign}>{transportReadout(state)}</output>
}
