import css from './PercentBadge.module.css'

/** Shows the size while two fingers change it. */
export function PercentBadge({ percent }: { percent: number }) {
  return <output className={css.badge}>{percent}%</output>
}
