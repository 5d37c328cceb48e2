import type { LucideIcon } from 'lucide-react'
import type { ComponentProps, ReactNode } from 'react'
import css from './ListRow.module.css'

type Props = Omit<ComponentProps<'div'>, 'className' | 'title' | 'children'> & {
  title: ReactNode
  /** The second line. */
  detail?: ReactNode
  icon?: LucideIcon
  /** Stands before the text in place of an icon: a number, a status, a checkbox. */
  leading?: ReactNode
  /** Buttons and marks at the end. They work for themselves and don't press the row. */
  trailing?: ReactNode
  selected?: boolean
  /** Given while rows are being ticked, in place of `selected`. */
  ticked?: boolean | undefined
  disabled?: boolean
  /** Without it, the row only shows. */
  onPress?(): void
}

export function ListRow(props: Props) {
  const { title, detail, icon: Icon, leading, trailing, selected, ticked, disabled, onPress, ...rest } = props
  const content = (
    <>
      {leading ?? (Icon && <Icon />)}
      <span className={css.text}>
        <span className={css.title}>{title}</span>
        {detail && <span className={css.detail}>{detail}</span>}
      </span>
    </>
  )
  return (
    <div {...rest} className={css.row} data-selected={(ticked ?? selected) || undefined}>
      {onPress ? (
        <button
          type="button"
          className={css.main}
          onClick={onPress}
          disabled={disabled}
          aria-current={(ticked === undefined && selected) || undefined}
          aria-pressed={ticked}
        >
          {content}
        </button>
      ) : (
        <div className={css.main}>{content}</div>
      )}
      {trailing && <div className={css.trailing}>{trailing}</div>}
    </div>
  )
}
