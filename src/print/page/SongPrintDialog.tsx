/*
 * Joins the open song, the print options and the saved layouts in one print dialog. Controls write
 * through usePrinting, and the new options come back through its signals, as does the document
 * that is previewed and printed. The layout in use is stored as a name with its encoded options.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  encodePrintExportOptions,
  parsePrintExportOptions,
  samePrintOptions,
} from '../model/printExportOptions.ts'
import { HeaderFooterOptions } from './HeaderFooterOptions.tsx'
import { PaperOptions } from './PaperOptions.tsx'
import { PrintDialog } from './PrintDialog.tsx'
import { PrintLayoutPicker } from './PrintLayoutPicker.tsx'
import { PrintPreviewPane } from './PrintPreviewPane.tsx'
import { SongPrintOptions } from './SongPrintOptions.tsx'
import { usePrinting } from './usePrinting.ts'

/** Prints, saves or shares the open song. */
export function SongPrintDialog() {
  const t = useMessages()
  const printing = usePrinting()
  const { changePrintOptions, applyPrintOptions, setActivePrintLayout, songDocument } = printing
  const song = useValue(printing.songToPrint)
  const options = useValue(printing.printExportOptions)
  const active = useValue(useCore().print.activePrintLayouts)?.song
  if (!song) return undefined

  // Stored options are parsed before the comparison so that both sides have the same form. As soon
  // as one option differs from the layout, its name gives way to the general label, without the
  // stored layout being cleared here.
  const isActive = active && samePrintOptions(parsePrintExportOptions(active.options), options)
  return (
    <PrintDialog
      title={`${t('Print / Export PDF')} — ${song.title}`}
      document={songDocument}
      preview={<PrintPreviewPane document={songDocument} />}
      tools={
        <>
          <PaperOptions options={options} onChange={changePrintOptions} />
          <PrintLayoutPicker
            kind="song"
            options={options}
            label={t('Print layouts')}
            selected={isActive ? active.name : null}
            onSelect={(name, next) => {
              // Options come along only when a layout was picked from the menu. After saving they
              // are already in use, and after a deletion they stay as they are.
              if (next) void applyPrintOptions(next)
              // For a newly saved layout next is undefined, so the options in use are recorded as
              // its own.
              const chosen = encodePrintExportOptions(next ?? options)
              void setActivePrintLayout('song', name === null ? null : { name, options: chosen })
            }}
          />
        </>
      }
      options={
        <>
          <SongPrintOptions
            instrument={parseSongDisplayStyle(song.style).instrument}
            options={options}
            onChange={changePrintOptions}
          />
          <HeaderFooterOptions options={options} onChange={changePrintOptions} />
        </>
      }
    />
  )
}
