import { type ComponentProps, useEffect, useRef } from 'react'
import type { EntryRules } from '../model/entry.ts'
import { TextField } from './TextField.tsx'
import { Tooltip } from './Tooltip.tsx'
import { useEntry } from './useEntry.ts'
import { useKeepingAtRest } from './useKeepingAtRest.ts'
import { explainNow } from './watchTooltips.ts'

type Props<Value> = Pick<
  ComponentProps<typeof TextField>,
  | 'label'
  | 'labelHidden'
  | 'unit'
  | 'help'
  | 'digits'
  | 'placeholder'
  | 'inputMode'
  | 'maxLength'
  | 'disabled'
  | 'multiline'
  | 'type'
  | 'min'
  | 'max'
> & {
  value: Value
  /** How the value is written and read: `durationEntry`, `wholeNumberEntry({ … })`, `musicalKeyEntry` … */
  rules: EntryRules<Value>
  /** Called once for each entry, when Enter is pressed or the field is left; with several lines, at each rest too. */
  onCommit(value: NoInfer<Value>): void
  /** What is wrong with a text that the rules keep though they cannot read it. */
  refusal?: string
}

/** A field that speaks up when the person is done typing. */
export function EntryField<Value>({ value, rules, onCommit, refusal, ...field }: Props<Value>) {
  const entry = useEntry(value, rules, onCommit)
  useKeepingAtRest(entry.text, () => field.multiline && entry.keep())
  const input = useRef<HTMLInputElement>(null)

  useEffect(() => {
    if (entry.refused) explainNow(input.current!)
  }, [entry.refused])

  return (
    <Tooltip text={entry.refused ? refusal : undefined}>
      <TextField
        {...field}
        ref={input}
        aria-invalid={entry.refused || undefined}
        enterKeyHint={field.multiline ? 'enter' : 'done'}
        value={entry.text}
        onChange={entry.type}
        onBlur={entry.commit}
        onKeyDown={(event) => {
          if (event.key === 'Enter' && !field.multiline) entry.commit()
          if (event.key !== 'Escape') return
          // The first Escape leaves the field, the next one the dialog around it.
          event.stopPropagation()
          event.currentTarget.blur()
        }}
      />
    </Tooltip>
  )
}
