/*
 * A search box whose text lives with the owner: typing, the clear button and Escape all report
 * through onChange, and nothing is kept here but a reference to the input.
 */
import Search from 'lucide-react/icons/search'
import X from 'lucide-react/icons/x'
import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from './IconButton.tsx'
import css from './SearchField.module.css'

type Props = {
  /** What is searched: "Search songs". Shown while the field is empty. */
  label: string
  value: string
  onChange(value: string): void
}

export function SearchField({ label, value, onChange }: Props) {
  const t = useMessages()
  const input = useRef<HTMLInputElement>(null)
  const clear = () => {
    onChange('')
    // The clear button goes away once the value is empty, and the focus would go with it, so it
    // returns to the input.
    input.current?.focus()
  }
  return (
    <div className={css.frame}>
      <Search />
      <input
        ref={input}
        className={css.input}
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        spellCheck={false}
        aria-label={label}
        placeholder={label}
        value={value}
        onChange={(event) => onChange(event.target.value)}
        onKeyDown={(event) => {
          // With text in it, Escape empties the field and goes no further up; with none, the key
          // passes on to whatever surrounds the field.
          if (event.key !== 'Escape' || value === '') return
          event.stopPropagation()
          onChange('')
        }}
      />
      {value !== '' && <IconButton icon={X} label={t('Clear search')} onClick={clear} />}
    </div>
  )
}
