import Plus from 'lucide-react/icons/plus'
import { type ReactNode, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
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
  const field = useRef<HTMLInputElement>(null)
  const tags = useRef<HTMLDivElement>(null)
  // With the focus in the field, the keyboard of a phone would cover the tags.
  const isTouched = useMediaQuery('(pointer: coarse)')
  const add = async () => {
    const text = typed
    setTyped('')
    field.current?.focus()
    if (text.trim()) await onAdd(text)
  }
  return (
    <Dialog title={title} leaveLabel={t('Close')} onSubmit={add} initialFocus={isTouched ? tags : field}>
      <p className={css.hint}>{hint}</p>
      <div ref={tags} tabIndex={-1} className={css.tags}>
        {children}
      </div>
      <TextField
        ref={field}
        label={t('Add tag…')}
        labelHidden
        placeholder={t('Add tag…')}
        enterKeyHint="done"
        value={typed}
        onChange={setTyped}
        trailing={<IconButton icon={Plus} label={t('Add tag…')} type="submit" busy={isBusy} />}
      />
    </Dialog>
  )
}
