import { useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import { Dialog } from './Dialog.tsx'
import type { Dialogs } from './dialogs.ts'

type Question = {
  title: string
  message?: string
  /** The verb of the thing: "Delete", not "OK". */
  confirmLabel: string
  destructive?: boolean
}

/** `if (await showConfirmDialog(dialogs, { … }))`: anything but the confirm button means no. */
export async function showConfirmDialog(dialogs: Dialogs, question: Question): Promise<boolean> {
  return (await dialogs.show<boolean>((answer) => <ConfirmDialog {...question} onAnswer={answer} />)) ?? false
}

function ConfirmDialog(props: Question & { onAnswer(confirmed: true): void }) {
  const { title, message, confirmLabel, destructive, onAnswer } = props
  const t = useMessages()
  const confirm = useRef<HTMLButtonElement>(null)
  return (
    <Dialog
      title={title}
      initialFocus={confirm}
      leaveLabel={t('Cancel')}
      actions={
        <Button
          ref={confirm}
          look={destructive ? 'danger' : 'primary'}
          // An Enter that is still held from opening the question must not answer it.
          onKeyDown={(event) => event.repeat && event.preventDefault()}
          onClick={() => onAnswer(true)}
        >
          {confirmLabel}
        </Button>
      }
    >
      {message}
    </Dialog>
  )
}
