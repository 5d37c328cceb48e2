/*
 * Shows the settings of a whole book in collapsible sections. It keeps no state: each control
 * draws a value from `options` and reports a change through `onChange`, so it shows the new value
 * only once the parent passes new options down. Some rows depend on a switch and are drawn only
 * while that is on. The header and footer fields are left to a component that gets the same two
 * props and is told that it serves a book.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { bookOrders, type PrintExportOptions, type PrintOptionChanges } from '../model/printExportOptions.ts'
import { HeaderFooterOptions } from './HeaderFooterOptions.tsx'

type Props = {
  options: PrintExportOptions
  /**
   * Carries just the field that changed, such as `{ tocColumnCount: 2 }`, so the receiver has to
   * keep the others.
   */
  onChange(changes: PrintOptionChanges): void
}

/**
 * The options that `toggle` may be used for. Each has to be a yes-or-no field of the print
 * options, because its value goes straight into `checked`; a further switch needs its name here
 * first.
 */
type SwitchedOption =
  | 'includeCoverPage'
  | 'coverIncludeEventInfo'
  | 'includeTableOfContents'
  | 'tocShowArtist'
  | 'tocShowKey'
  | 'includeAlphabeticalIndex'
  | 'newPagePerSong'
  | 'evenPageRule'

/** What holds for the whole book. */
export function BookOptions({ options, onChange }: Props) {
  const t = useMessages()
  // A plain function and not a component: it uses no hooks, so it can be called behind a
  // condition, as the dependent rows below do. The name becomes the key of the change: switching
  // 'tocShowKey' on reports `{ tocShowKey: true }`.
  const toggle = (name: SwitchedOption, label: string, help: string) => (
    <SwitchRow
      label={label}
      help={help}
      checked={options[name]}
      onChange={(on) => onChange({ [name]: on })}
    />
  )
  // Looked up by the values of `bookOrders`, which also sets the order of the choices. An order
  // added there needs a label here, or its choice would have no text.
  const orderLabels = {
    setlist: t('Setlist order'),
    alphabeticalByTitle: t('Alphabetical (title)'),
    alphabeticalByArtist: t('Alphabetical (artist)'),
    groupedByKey: t('Grouped by key'),
  }
  // Switching a parent option off hides the rows that depend on it but reports no change for them.
  // With the cover page off, for instance, `coverIncludeEventInfo` is not reset from here, and the
  // row shows whatever value it holds when the cover comes back. The even-page rule hangs on
  // `newPagePerSong` in the same way.
  return (
    <>
      <CollapsibleSection title={t('Cover')}>
        {toggle('includeCoverPage', t('Cover page'), t('Setlist title + event info'))}
        {options.includeCoverPage &&
          toggle(
            'coverIncludeEventInfo',
            t('Include event date & location'),
            t('Print the event date and location on the cover page.'),
          )}
      </CollapsibleSection>
      <CollapsibleSection title={t('Table of contents')} closedAtFirst>
        {toggle(
          'includeTableOfContents',
          t('Table of contents'),
          t('Listed in setlist order with page numbers'),
        )}
        {options.includeTableOfContents && (
          <>
            {toggle(
              'tocShowArtist',
              t('Show artist in contents'),
              t("Show each song's artist in the table of contents."),
            )}
            {toggle(
              'tocShowKey',
              t('Show key in contents'),
              t("Show each song's key in the table of contents."),
            )}
            <SettingRow label={t('Contents columns')} help={t('Number of columns in the table of contents.')}>
              <Select
                label={t('Contents columns')}
                value={options.tocColumnCount}
                options={[1, 2].map((value) => ({ value, label: String(value) }))}
                onChange={(tocColumnCount) => onChange({ tocColumnCount })}
              />
            </SettingRow>
          </>
        )}
      </CollapsibleSection>
      <CollapsibleSection title={t('Index')} closedAtFirst>
        {toggle(
          'includeAlphabeticalIndex',
          t('Alphabetical index'),
          t('Title → page, at the back of the book'),
        )}
      </CollapsibleSection>
      <CollapsibleSection title={t('Header / Footer')} closedAtFirst>
        <HeaderFooterOptions isBook options={options} onChange={onChange} />
      </CollapsibleSection>
      <CollapsibleSection title={t('Page order')} closedAtFirst>
        <SettingRow
          label={t('Song order')}
          help={t('Order songs by setlist position, title, artist, or key.')}
        >
          <Select
            label={t('Song order')}
            value={options.songOrder}
            options={bookOrders.map((value) => ({ value, label: orderLabels[value] }))}
            onChange={(songOrder) => onChange({ songOrder })}
          />
        </SettingRow>
        {toggle('newPagePerSong', t('Each song on a new page'), t('Off = songs flow into one another'))}
        {options.newPagePerSong &&
          toggle(
            'evenPageRule',
            t('Even-page rule (duplex print)'),
            t('Push each song onto the left side of a spread'),
          )}
      </CollapsibleSection>
    </>
  )
}
