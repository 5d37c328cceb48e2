/*
 * Asks for one of several options in a dialog and hands back its id. `showChooseOneDialog` gives
 * the component to `dialogs.show`, which supplies the `answer` callback. A pick in the list only
 * changes local state; submitting the dialog passes the current pick to that callback.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import { Dialog } from './Dialog.tsx'
import type { Dialogs } from './dialogs.ts'
import { OptionList } from './OptionList.tsx'

type Choice<Id extends string | number> = {
  title: string
  description?: string
  options: readonly { readonly id: Id; readonly label: string; readonly help?: string }[]
  /** What is chosen at first. */
  selected: Id
  confirmLabel: string
}

/** Gives the id of the chosen option, or `undefined` when the dialog was left. */
export function showChooseOneDialog<Id extends string | number>(dialogs: Dialogs, choice: Choice<Id>) {
  return dialogs.show<Id>((answer) => <ChooseOneDialog {...choice} onAnswer={answer} />)
}

type Props<Id extends string | number> = Choice<Id> & { onAnswer(id: Id): void }

function ChooseOneDialog<Id extends string | number>(props: Props<Id>) {
  const { title, description, options, confirmLabel, onAnswer } = props
  const t = useMessages()
  // The prop counts only on the first render, so changing it later does not move the choice.
  // Confirming without a pick answers with this first id.
  const [selected, setSelected] = useState(props.selected)
  return (
    <Dialog
      title={title}
      onSubmit={() => onAnswer(selected)}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit">
          {confirmLabel}
        </Button>
      }
    >
      {description && <p>{description}</p>}
      <OptionList label={title} options={options} selected={selected} onSelect={setSelected} />
    </Dialog>
  )
}
