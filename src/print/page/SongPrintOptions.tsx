/*
 * Edits the print options that concern a song itself: what is visible, chord diagrams, columns,
 * scale and margins. Values come from options and go back through onChange, one field at a time.
 * Three small builders, for switches, margins and scales, give rows of one sort the same limits
 * and rounding. Whether the visibility section is folded is no print option and is kept as a page
 * preference instead.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { UnitSliderField } from '../../ui/page/UnitSliderField.tsx'
import {
  chordDiagramPositions,
  type PrintExportOptions,
  type PrintOptionChanges,
  roundToHalfPoint,
} from '../model/printExportOptions.ts'

type Props = {
  /** Of the song, or of most of a book. */
  instrument: string
  options: PrintExportOptions
  onChange(changes: PrintOptionChanges): void
}

/** What a song decides for itself, alone or in a book. */
export function SongPrintOptions({ instrument, options, onChange }: Props) {
  const t = useMessages()
  // The preference records the closed state and the section reports the open one, so the value is
  // inverted when it is saved.
  const isClosed = usePreference('printVisibilityCollapsed')
  const { changePreferences } = usePagePreferences()
  // Decides which diagram controls appear. 'topOfLine' brings the slider for chordDiagramScale,
  // every other place the one for chordChartScale, and 'off' hides both sliders and the frame
  // switch. Changing the place reports only the place, so each scale keeps its value while its
  // slider is hidden.
  const position = options.chordDiagramPosition

  // Uses the name both to read the value and as the key of the change, so switching the title off
  // reports { showTitle: false }.
  const toggle = (name: SwitchedOption, label: string, help: string) => (
    <SwitchRow
      label={label}
      help={help}
      checked={options[name]}
      onChange={(on) => onChange({ [name]: on })}
    />
  )
  // Margins run from 0 to 80 points and pass through roundToHalfPoint before they are reported, so
  // what the slider delivers is not stored as it comes.
  const inset = (name: InsetOption, label: string) => (
    <SettingRow label={label}>
      <UnitSliderField
        label={label}
        kind="points"
        minimum={0}
        maximum={80}
        value={options[name]}
        onChange={(value) => onChange({ [name]: roundToHalfPoint(value) })}
      />
    </SettingRow>
  )
  // The lower limit of 0.2 is shared, while the upper one is given by the caller: 3 for either
  // size of diagram, 2 for the song as a whole. Values are rounded to hundredths, so 1.234 is
  // reported as 1.23.
  const scale = (name: ScaleOption, label: string, maximum: number) => (
    <SettingRow label={label}>
      <UnitSliderField
        label={label}
        kind="percent"
        minimum={0.2}
        maximum={maximum}
        value={options[name]}
        onChange={(value) => onChange({ [name]: Math.round(value * 100) / 100 })}
      />
    </SettingRow>
  )
  // Needs a label for each entry of chordDiagramPositions, which also sets the order in the menu.
  // It is built while rendering because t comes from a hook and the wording depends on it.
  const positionLabels = {
    off: t('Off', 'print'),
    topOfLine: t('Inline'),
    topOfSong: t('Top of song'),
    topOfPage: t('Top of page'),
    bottomOfPage: t('Bottom of page'),
    bottomOfSong: t('Bottom of song'),
    leftOfPage: t('Left of page'),
    rightOfPage: t('Right of page'),
    leftOfFirstPage: t('Left of first page'),
    rightOfFirstPage: t('Right of first page'),
  }

  return (
    <>
      <CollapsibleSection
        title={t('Visibility')}
        closedAtFirst={isClosed}
        onOpenChange={(isOpen) => void changePreferences({ printVisibilityCollapsed: !isOpen })}
      >
        {toggle('showTitle', t('Title', 'general'), t('Print the song title at the top of the page.'))}
        {toggle('showArtist', t('Artist', 'field'), t('Print the artist below the title.'))}
        {toggle('showKeyCapo', t('Key/Capo'), t("Print the song's key and capo setting."))}
        {toggle('showMeta', t('Metadata'), t('Print extra details — composer, lyricist, album, copyright.'))}
        {toggle(
          'showHeaderSeparator',
          t('Header separator line'),
          t('Draw a line between the header and the song body.'),
        )}
        {toggle(
          'showSectionHeaders',
          t('Section headers'),
          t('Print section labels such as Verse and Chorus.'),
        )}
        {toggle('showChords', t('Chords'), t('Print the chords above the lyrics.'))}
        {toggle('showLyrics', t('Lyrics'), t('Print the lyric lines.'))}
        {toggle(
          'printMonochrome',
          t('Monochrome chords'),
          t('Print chords in black ink instead of the accent colour.'),
        )}
      </CollapsibleSection>
      <Section title={t('Layout', 'print')}>
        <SettingRow
          label={t('Chord diagrams', 'general')}
          help={
            instrument === 'piano'
              ? t('Piano chords are printed without diagrams.')
              : t('Choose where chord fingering diagrams appear, or turn them off.')
          }
        >
          <Select
            label={t('Chord diagrams', 'general')}
            value={position}
            options={chordDiagramPositions.map((value) => ({ value, label: positionLabels[value] }))}
            onChange={(chordDiagramPosition) => onChange({ chordDiagramPosition })}
          />
        </SettingRow>
        {position === 'topOfLine' && scale('chordDiagramScale', t('Size'), 3)}
        {position !== 'topOfLine' && position !== 'off' && scale('chordChartScale', t('Size'), 3)}
        {position !== 'off' &&
          toggle(
            'showChordDiagramFrame',
            t('Show diagram frame'),
            t('Draw a border around each chord diagram.'),
          )}
        <SettingRow label={t('Columns')} help={t('How many columns the song flows into on the page.')}>
          <Select
            label={t('Columns')}
            value={options.columnCount}
            options={[1, 2, 3, 4].map((value) => ({ value, label: String(value) }))}
            onChange={(columnCount) => onChange({ columnCount })}
          />
        </SettingRow>
        {scale('scale', t('Scale'), 2)}
      </Section>
      <Section title={t('Border settings')}>
        {inset('borderInsetLeft', t('Left'))}
        {inset('borderInsetRight', t('Right'))}
        {inset('borderInsetTop', t('Top'))}
        {inset('borderInsetBottom', t('Bottom'))}
      </Section>
    </>
  )
}

/**
 * Listed by hand, so a new switch has to be added here before toggle accepts its name. Each name
 * must belong to a boolean option, because its value goes straight into checked.
 */
type SwitchedOption =
  | 'showTitle'
  | 'showArtist'
  | 'showKeyCapo'
  | 'showMeta'
  | 'showHeaderSeparator'
  | 'showSectionHeaders'
  | 'showChords'
  | 'showLyrics'
  | 'printMonochrome'
  | 'showChordDiagramFrame'
/**
 * Options measured in points, as inset presents them.
 */
type InsetOption = 'borderInsetLeft' | 'borderInsetRight' | 'borderInsetTop' | 'borderInsetBottom'
/**
 * Options stored as factors and shown as percentages, so 1 stands for 100 %.
 */
type ScaleOption = 'scale' | 'chordDiagramScale' | 'chordChartScale'
