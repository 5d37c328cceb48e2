/*
 * Sets the same chord symbols and digits in each text style, so that the styles can be compared.
 */
import css from './Type.module.css'

const styles = [
  'display',
  'heading',
  'title',
  'body',
  'label',
  'small',
  'caption',
  'overline',
  'code',
  'number',
] as const

export function Type() {
  return styles.map((style) => (
    <p key={style} className={css[style]}>
      {style}: B♭ F♯ A♮ G₇ C₁₃ — 0123456789
    </p>
  ))
}
