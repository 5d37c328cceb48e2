/*
 * Asks for a new name and answers with it on submit, or with undefined on dismissal. The typed
 * text is the only state, and whether it can be used is worked out again on each render.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { findLayoutByName, layoutName, longestLayoutName } from '../model/layoutName.ts'

type Props = {
  name: string
  others: readonly { readonly name: string }[]
  /** Undefined when the name shall stay. */
  onAnswer(name: string | undefined): void
}

export function RenameLayoutDialog({ name: before, others, onAnswer }: Props) {
  const t = useMessages()
  const [name, setName] = useState(before)
  // The caller leaves the renamed layout out of others, so its own unchanged name does not count
  // as taken.
  const isTaken = findLayoutByName(others, layoutName(name)) !== undefined
  // Governs both the button and the submit handler. The answer carries the text as typed;
  // layoutName serves only for the checks.
  const isUsable = layoutName(name) !== '' && !isTaken
  return (
    <Dialog
      open
      title={t('Rename layout')}
      leaveLabel={t('Cancel')}
      onDismiss={() => onAnswer(undefined)}
      onSubmit={() => isUsable && onAnswer(name)}
      actions={
        <Button type="submit" look="primary" disabled={!isUsable}>
          {t('Save')}
        </Button>
      }
    >
      <TextField
        label={t('Name')}
        value={name}
        onChange={setName}
        maxLength={longestLayoutName}
        error={isTaken ? t('Another layout has this name.') : null}
        autoFocus
      />
    </Dialog>
  )
}
