import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { Color } from '../model/color.ts'
import css from './ColorOverrideRow.module.css'
import { ColorSwatchButton } from './ColorSwatchButton.tsx'
import { IconButton } from './IconButton.tsx'
import { SettingRow } from './SettingRow.tsx'

type Props = {
  label: string
  /** `null` as long as the default colour holds. */
  override: Color | null
  defaultColor: Color
  /** Called with `null` when the default colour shall hold again. */
  onChange(color: Color | null): void
}

/** A colour that stands in for a default one, until a press on the button beside it. */
export function ColorOverrideRow({ label, override, defaultColor, onChange }: Props) {
  const t = useMessages()
  return (
    <SettingRow label={label}>
      <div className={css.color}>
        <ColorSwatchButton label={label} color={override ?? defaultColor} onChange={onChange} />
        <span className={css.reset}>
          {override !== null && (
            <IconButton icon={RotateCcw} label={t('Reset', 'general')} onClick={() => onChange(null)} />
          )}
        </span>
      </div>
    </SettingRow>
  )
}
