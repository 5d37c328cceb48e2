/*
 * Shows the switch for the header and footer and, while it is on, a field for the template of
 * each. Nothing is kept here: every edit goes out through `onChange` as a change of a single
 * option.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import type { PrintExportOptions, PrintOptionChanges } from '../model/printExportOptions.ts'

type Props = {
  options: PrintExportOptions
  onChange(changes: PrintOptionChanges): void
  /** The fields of a book's pages may name its setlist. */
  isBook?: boolean
}

/** The lines above and below every page. */
export function HeaderFooterOptions({ options, onChange, isBook }: Props) {
  const t = useMessages()
  const { showHeaderFooter, headerText, footerText } = options
  // Only a book offers `{setlist}`; a single song gets the list without it.
  const names = ['title', 'artist', 'key', ...(isBook ? ['setlist'] : [])]
  // Used only for the help text, which for a song begins with {title}, {artist}, {key}, {page}. A
  // name added here is shown to the musician, but that alone does not make it work in a template.
  const placeholders = [...names, 'page', 'total', 'date', 'time', 'datetime'].map((name) => `{${name}}`)
  // Switching off hides the two fields without reporting a change of their texts. The placeholders
  // are mere examples in an empty field and never become its value.
  return (
    <>
      <SwitchRow
        label={t('Header & footer')}
        help={t('Print a header and footer on every page.')}
        checked={showHeaderFooter}
        onChange={(on) => onChange({ showHeaderFooter: on })}
      />
      {showHeaderFooter && (
        <>
          <TextField
            label={t('Header template')}
            value={headerText}
            placeholder={isBook ? '{setlist} — {title}' : '{artist} — {title}'}
            onChange={(text) => onChange({ headerText: text })}
          />
          <TextField
            label={t('Footer template')}
            value={footerText}
            placeholder={isBook ? '{setlist} — {date}' : '{date}'}
            onChange={(text) => onChange({ footerText: text })}
            help={`${t('Placeholders:')} ${placeholders.join(', ')}`}
          />
        </>
      )}
    </>
  )
}
