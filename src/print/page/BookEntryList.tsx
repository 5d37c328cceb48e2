import { type KeyboardEvent, useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import css from './BookEntryList.module.css'

type Props = {
  entries: readonly SetlistEntry[]
  current: SetlistEntry
  /** By the id of the entry. */
  withOwnLayout: ReadonlyMap<string, unknown>
  onPick(id: string): void
}

/** The songs of the book. The arrow keys go from one to the next. */
export function BookEntryList({ entries, current, withOwnLayout, onPick }: Props) {
  const t = useMessages()
  const list = useRef<HTMLOListElement>(null)
  const step = (event: KeyboardEvent) => {
    const by = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (!by) return
    event.preventDefault()
    const index = entries.indexOf(current) + by
    if (!entries[index]) return
    onPick(entries[index].id)
    list.current?.querySelectorAll('button')[index]?.focus()
  }
  return (
    <ol ref={list} className={css.list} aria-label={t('Setlist entries', 'general')} onKeyDown={step}>
      {entries.map(({ id, title }, index) => (
        <li key={id}>
          <button
            type="button"
            className={css.entry}
            aria-current={id === current.id || undefined}
            tabIndex={id === current.id ? 0 : -1}
            onClick={() => onPick(id)}
          >
            <span className={css.number}>{index + 1}</span>
            <bdi className={css.title}>{title || '(untitled)'}</bdi>
            {withOwnLayout.has(id) && <span className={css.mark} role="img" aria-label={t('Customised')} />}
          </button>
        </li>
      ))}
    </ol>
  )
}
