import type { Color } from '../model/color.ts'
import { ColorField } from './ColorField.tsx'
import css from './ColorOverrideRow.module.css'
import { SettingRow } from './SettingRow.tsx'

type Props = {
  label: string
  /** `null` as long as the default colour holds. */
  override: Color | null
  defaultColor: Color
  onChange(color: Color): void
}

/** A colour that stands in for a default one. A dot tells the two apart. */
export function ColorOverrideRow({ label, override, defaultColor, onChange }: Props) {
  return (
    <SettingRow label={label}>
      <div className={css.color}>
        <ColorField label={label} color={override ?? defaultColor} onChange={onChange} />
        <span className={css.mark} data-set={override !== null || undefined} />
      </div>
    </SettingRow>
  )
}
