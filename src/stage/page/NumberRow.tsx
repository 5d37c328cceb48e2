/*
 * Puts a numeric entry field into a labelled settings row; the row shows the label, while the
 * field only carries it hidden. The limits for a fade, 0 up to longestFade, are kept here for rows
 * that edit one.
 */
import type { EntryRules } from '../../ui/model/entry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { longestFade } from '../model/dmxOutput.ts'

/** In milliseconds. */
export const fadeEntry = wholeNumberEntry({ minimum: 0, maximum: longestFade })

type Props = {
  label: string
  help?: string
  rules: EntryRules<number>
  value: number
  onCommit(value: number): void
}

export function NumberRow({ label, help, ...entry }: Props) {
  return (
    <SettingRow label={label} help={help}>
      <EntryField {...entry} label={label} labelHidden inputMode="numeric" digits={6} />
    </SettingRow>
  )
}
