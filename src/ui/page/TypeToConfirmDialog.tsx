import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import { Dialog } from './Dialog.tsx'
import type { Dialogs } from './dialogs.ts'
import { TextField } from './TextField.tsx'

type Question = {
  title: string
  /** Says what is lost for good, and what to type. */
  explanation: string
  /** What must be typed. Capitals and surrounding blanks do not matter. */
  confirmName: string
  fieldLabel: string
  confirmLabel: string
}

/** For what cannot be undone: the name of the thing must be typed. */
export async function showTypeToConfirmDialog(dialogs: Dialogs, question: Question): Promise<boolean> {
  return (
    (await dialogs.show<boolean>((answer) => <TypeToConfirmDialog {...question} onAnswer={answer} />)) ??
    false
  )
}

function TypeToConfirmDialog(props: Question & { onAnswer(confirmed: true): void }) {
  const { title, explanation, confirmName, fieldLabel, confirmLabel, onAnswer } = props
  const t = useMessages()
  const [typed, setTyped] = useState('')
  const matches = plain(typed) === plain(confirmName)
  return (
    <Dialog
      title={title}
      onSubmit={() => matches && onAnswer(true)}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="danger" type="submit" disabled={!matches}>
          {confirmLabel}
        </Button>
      }
    >
      <p>{explanation}</p>
      <TextField
        label={fieldLabel}
        value={typed}
        onChange={setTyped}
        autoCapitalize="none"
        spellCheck={false}
      />
    </Dialog>
  )
}

function plain(name: string): string {
  return name.trim().toLowerCase()
}
