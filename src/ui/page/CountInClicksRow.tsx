/*
 * Joins a switch for the count-in with a field for the number of clicks. Both values belong to the
 * owner, and switching off disables the field but leaves `clicks` as it is.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { wholeNumberEntry } from '../model/wholeNumber.ts'
import css from './CountInClicksRow.module.css'
import { EntryField } from './EntryField.tsx'
import { SwitchRow } from './SwitchRow.tsx'

type Props = {
  enabled: boolean
  clicks: number
  onEnabledChange(enabled: boolean): void
  onClicksChange(clicks: number): void
}

/**
 * Typing 0 gives 1 and typing 40 gives 16. There is no `whenEmpty`, so an emptied field reads as
 * `undefined`.
 */
const clicksEntry = wholeNumberEntry({ minimum: 1, maximum: 16 })

export function CountInClicksRow({ enabled, clicks, onEnabledChange, onClicksChange }: Props) {
  const t = useMessages()
  return (
    <div className={css.row}>
      <SwitchRow
        label={t('Count-in click')}
        help={t("Play count-in clicks at the song's tempo before the audio starts.")}
        checked={enabled}
        onChange={onEnabledChange}
      />
      <EntryField
        label={t('Clicks')}
        value={clicks}
        rules={clicksEntry}
        onCommit={onClicksChange}
        digits={2}
        inputMode="numeric"
        disabled={!enabled}
      />
    </div>
  )
}
