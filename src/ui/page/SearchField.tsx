import Search from 'lucide-react/icons/search'
import X from 'lucide-react/icons/x'
import { type Ref, useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from './IconButton.tsx'
import css from './SearchField.module.css'

type Props = {
  /** What is searched: "Search songs". Shown while the field is empty. */
  label: string
  value: string
  onChange(value: string): void
  ref?: Ref<HTMLInputElement>
}

export function SearchField({ label, value, onChange, ref }: Props) {
  const t = useMessages()
  const frame = useRef<HTMLDivElement>(null)
  const clear = () => {
    onChange('')
    frame.current?.querySelector('input')?.focus()
  }
  return (
    <div ref={frame} className={css.frame}>
      <Search />
      <input
        ref={ref}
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
          if (event.key !== 'Escape' || value === '') return
          event.stopPropagation()
          onChange('')
        }}
      />
      {value !== '' && <IconButton icon={X} label={t('Clear search')} onClick={clear} />}
    </div>
  )
}
