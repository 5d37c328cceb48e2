/*
 * Edits how a setlist is printed as a list: its size, numbers or bullets, and which details
 * appear. The panel holds no state. Each control shows a value from options and reports a change
 * with only its own field, which the owner merges and passes back.
 */
import List from 'lucide-react/icons/list'
import ListOrdered from 'lucide-react/icons/list-ordered'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { UnitSliderField } from '../../ui/page/UnitSliderField.tsx'
import { runSheetScales, type SetlistPrintOptions } from '../model/setlistPrintOptions.ts'

type Props = {
  options: SetlistPrintOptions
  onChange(changes: Partial<SetlistPrintOptions>): void
}

/**
 * Keeps the names of the boolean options only: each such field maps to its own name, the others to
 * never, and the lookup at the end joins the results into a union. showKey stays, for example,
 * while scale and positionStyle drop out. A new boolean option is included without a change here.
 */
type SwitchedOption = {
  [Name in keyof SetlistPrintOptions]: SetlistPrintOptions[Name] extends boolean ? Name : never
}[keyof SetlistPrintOptions]

export function RunSheetOptionsPanel({ options, onChange }: Props) {
  const t = useMessages()
  // Builds one switch row. The name serves both for reading the value and as the key of the
  // change, so toggling showKey on reports { showKey: true }. The type of name is what guarantees
  // that checked receives a boolean.
  const toggle = (name: SwitchedOption, label: string, help: string, disabled = false) => (
    <SwitchRow
      label={label}
      help={help}
      disabled={disabled}
      checked={options[name]}
      onChange={(on) => onChange({ [name]: on })}
    />
  )
  // The scale is rounded to hundredths before it is reported, so 1.234 becomes 1.23. The switch
  // for the artist's own line is disabled while the artist is not printed, but its value is left
  // as it is and applies again once the artist returns.
  return (
    <>
      <SettingRow label={t('Scale')} help={t('Scales the whole list up or down.')}>
        <UnitSliderField
          label={t('Scale')}
          kind="percent"
          {...runSheetScales}
          value={options.scale}
          onChange={(value) => onChange({ scale: Math.round(value * 100) / 100 })}
        />
      </SettingRow>
      <SettingRow label={t('Position', 'run sheet')}>
        <SegmentedChoice
          label={t('Position', 'run sheet')}
          value={options.positionStyle}
          options={[
            { value: 'number' as const, label: t('Numbers'), icon: ListOrdered },
            { value: 'bullet' as const, label: t('Bullets'), icon: List },
          ]}
          onChange={(positionStyle) => onChange({ positionStyle })}
        />
      </SettingRow>
      {toggle(
        'showDescription',
        t('Description', 'setlist'),
        t("Print the setlist's description under the title."),
      )}
      {toggle(
        'showBandName',
        t('Band name', 'run sheet'),
        t("Print the band's name in the header (band setlists only)."),
      )}
      {toggle(
        'showEventDate',
        t('Event date', 'run sheet'),
        t("Print the setlist's event date in the header."),
      )}
      {toggle(
        'showEventLocation',
        t('Event location'),
        t("Print the setlist's event location in the header."),
      )}
      {toggle(
        'showStickyNotes',
        t('Sticky notes', 'general'),
        t(
          "Print the setlist's sticky notes — board notes in the header, song-pinned notes under their song.",
        ),
      )}
      {toggle('showElementNotes', t('Song notes'), t("Print the note you added to each song's slot."))}
      {toggle('showPlaytime', t('Playtime', 'run sheet'), t("Print each song's length next to its title."))}
      {toggle('showKey', t('Key', 'general'), t('Print the key each song is played in.'))}
      {toggle('showArtist', t('Artist', 'field'), t('Print the artist next to each song title.'))}
      {toggle(
        'artistOnSecondLine',
        t('Artist on its own line'),
        t(
          'The artist flows beneath the song title instead of following it on the same line. Matches the songbook contents page.',
        ),
        !options.showArtist,
      )}
    </>
  )
}
