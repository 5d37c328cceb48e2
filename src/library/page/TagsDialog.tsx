import Plus from 'lucide-react/icons/plus'
import { type ReactNode, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import css from './TagsDialog.module.css'

type Props = {
  title: string
  hint: string
  isBusy?: boolean
  /** Hears what was typed: one name, or several with commas between them. */
  onAdd(text: string): Promise<unknown>
  /** The tags. */
  children: ReactNode
}

/** Tags to press, and a field for new ones. */
export function TagsDialog({ title, hint, isBusy, onAdd, children }: Props) {
  const t = useMessages()
  const [typed, setTyped] = useState('')
  const form = useRef<HTMLDivElement>(null)
  const tags = useRef<HTMLDivElement>(null)
  const add = async () => {
    const text = typed
    setTyped('')
    form.current?.querySelector('input')?.focus()
    if (text.trim()) await onAdd(text)
  }
  return (
    // With the focus in the field, the keyboard of a phone would cover the tags.
    <Dialog title={title} leaveLabel={t('Close')} onSubmit={add} initialFocus={tags}>
      <p className={css.hint}>{hint}</p>
      <div ref={tags} tabIndex={-1} className={css.tags}>
        {children}
      </div>
      <div ref={form}>
        <TextField
          label={t('Add tag…')}
          labelHidden
          placeholder={t('Add tag…')}
          enterKeyHint="done"
          value={typed}
          onChange={setTyped}
          trailing={<IconButton icon={Plus} label={t('Add tag…')} type="submit" busy={isBusy} />}
        />
      </div>
    </Dialog>
  )
}
