/*
 * Frames a list of mappings with a title, an Add button and a hint for when it is empty, and
 * leaves the drawing of a row to the caller.
 */
import Plus from 'lucide-react/icons/plus'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import css from './MappingList.module.css'

type Props<Row> = {
  title: string
  /** What to do while there are none. */
  hint: string
  rows: readonly Row[]
  /**
   * Disables adding only; rows that exist are still drawn and can be changed.
   */
  isOff?: boolean
  onAdd(): void
  /**
   * The results are placed in the list directly, so the returned element must carry its own key.
   */
  children: (row: Row, ids: readonly string[]) => ReactNode
}

/** The rows of one direction. Where two fit, the upper one counts. */
export function MappingList<Row extends { readonly id: string }>(props: Props<Row>) {
  const { title, hint, rows, isOff, onAdd, children } = props
  const t = useMessages()
  // The order shown is the order passed on, which lets an item turn itself into a position when
  // something is dropped on it.
  const ids = rows.map(({ id }) => id)
  return (
    <Section
      title={title}
      actions={
        <Button icon={Plus} disabled={isOff} onClick={onAdd}>
          {t('Add')}
        </Button>
      }
    >
      {rows.length === 0 ? (
        <p className={css.hint}>{hint}</p>
      ) : (
        <ul className={css.rows} aria-label={title}>
          {rows.map((row) => children(row, ids))}
        </ul>
      )}
    </Section>
  )
}
