import { useEffect, useRef } from 'react'
import { neededTextEntry } from '../model/textEntry.ts'
import css from './TitleField.module.css'
import { useEntry } from './useEntry.ts'

type Props = {
  /** What it is the name of: read aloud, and not shown. */
  label: string
  value: string
  readOnly?: boolean
  /** It waits for another name, as something new does: the cursor goes there, and `onFocus` is called. */
  takesFocus: boolean
  onFocus(): void
  onCommit(name: string): void
}

/** The name of a thing at the head of its screen, changed where it stands. An emptied one takes the old name back. */
export function TitleField({ label, value, readOnly, takesFocus, onFocus, onCommit }: Props) {
  const field = useRef<HTMLInputElement>(null)
  const entry = useEntry(value, neededTextEntry, onCommit)

  useEffect(() => {
    if (!takesFocus) return
    field.current?.focus()
    field.current?.select()
    onFocus()
  }, [takesFocus, onFocus])

  return (
    <input
      ref={field}
      className={css.title}
      aria-label={label}
      dir="auto"
      autoComplete="off"
      enterKeyHint="done"
      readOnly={readOnly}
      value={entry.text}
      onChange={(event) => entry.type(event.target.value)}
      onBlur={entry.commit}
      onKeyDown={({ key, currentTarget }) => {
        if (key === 'Enter' || key === 'Escape') currentTarget.blur()
      }}
    />
  )
}
