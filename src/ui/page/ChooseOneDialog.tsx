import { Radio } from '@base-ui/react/radio'
import { RadioGroup } from '@base-ui/react/radio-group'
import Circle from 'lucide-react/icons/circle'
import CircleDot from 'lucide-react/icons/circle-dot'
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from './Button.tsx'
import css from './ChooseOneDialog.module.css'
import { Dialog } from './Dialog.tsx'
import type { Dialogs } from './dialogs.ts'

type Choice<Id extends string | number> = {
  title: string
  description?: string
  options: readonly { readonly id: Id; readonly label: string }[]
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
      <RadioGroup aria-label={title} value={selected} onValueChange={(id) => setSelected(id as Id)}>
        {options.map(({ id, label }) => (
          <Radio.Root key={id} value={id} className={css.option}>
            {id === selected ? <CircleDot /> : <Circle />}
            {label}
          </Radio.Root>
        ))}
      </RadioGroup>
    </Dialog>
  )
}
