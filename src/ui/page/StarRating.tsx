import Star from 'lucide-react/icons/star'
import type { KeyboardEvent } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { clamp } from '../model/clamp.ts'
import css from './StarRating.module.css'

type Props = {
  /** 1 to 5, or 0 for a song that has none. */
  rating: number
  /** Called with the star that was pressed, also when the song has that rating already. Without it, the stars only show. */
  onChange?(rating: number): void
}

const stars = [1, 2, 3, 4, 5]
const steps: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }
const ends: Readonly<Record<string, number>> = { Home: 0, End: 5 }

export function StarRating({ rating, onChange }: Props) {
  const t = useMessages()
  const shown = clamp(rating, 0, 5)
  const words = t('{count} of 5 stars', { count: shown })
  const row = stars.map((star) => (
    <span key={star} className={css.star} data-filled={star <= shown || undefined} data-star={star}>
      <Star />
    </span>
  ))
  if (!onChange) {
    return (
      <span role="img" aria-label={words} className={css.stars}>
        {row}
      </span>
    )
  }

  const step = (event: KeyboardEvent) => {
    const next = ends[event.key] ?? shown + (steps[event.key] ?? Number.NaN)
    if (Number.isNaN(next)) return
    // At the last star, too, or the same key would lead on to the next song.
    event.preventDefault()
    if (next !== shown && next >= 0 && next <= 5) onChange(next)
  }
  return (
    <span
      role="slider"
      tabIndex={0}
      aria-label={t('Rating')}
      data-tooltip={shown === 0 ? t('Rating') : words}
      aria-valuemin={0}
      aria-valuemax={5}
      aria-valuenow={shown}
      aria-valuetext={words}
      className={css.stars}
      onKeyDown={step}
      onClick={({ target }) => {
        const star = (target as Element).closest<HTMLElement>('[data-star]')
        if (star) onChange(Number(star.dataset.star))
      }}
    >
      {row}
    </span>
  )
}
