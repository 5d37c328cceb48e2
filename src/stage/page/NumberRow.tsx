import type { EntryRules } from '../../ui/model/entry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'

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
