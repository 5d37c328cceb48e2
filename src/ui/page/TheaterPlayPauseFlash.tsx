import type { LucideIcon } from 'lucide-react'
import css from './TheaterPlayPauseFlash.module.css'

/** Answers a tap on the song with a large sign. Further taps go through it to the song. */
export function TheaterPlayPauseFlash({ icon: Icon }: { icon: LucideIcon }) {
  return (
    <div className={css.flash} aria-hidden>
      <Icon />
    </div>
  )
}
