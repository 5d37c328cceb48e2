/*
 * Asks for a layout name and hands it to onAnswer on submit. A name of nothing but spaces keeps
 * the button disabled and is not answered.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { longestLayoutName } from '../../look/model/layoutName.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'

/** Asks for the name of a layout to save. */
export function SavePrintLayoutDialog({ onAnswer }: { onAnswer(name: string): void }) {
  const t = useMessages()
  // Kept exactly as typed: trimming serves only the test for emptiness, so onAnswer receives any
  // surrounding spaces too.
  const [name, setName] = useState('')
  return (
    <Dialog
      title={t('Save layout')}
      leaveLabel={t('Cancel')}
      onSubmit={() => name.trim() && onAnswer(name)}
      actions={
        <Button type="submit" look="primary" disabled={!name.trim()}>
          {t('Save')}
        </Button>
      }
    >
      <TextField label={t('Name')} value={name} onChange={setName} maxLength={longestLayoutName} autoFocus />
    </Dialog>
  )
}
