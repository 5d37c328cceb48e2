import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences } from '../../state/page/usePreference.ts'
import { encodePrintExportOptions, parsePrintExportOptions, samePrintOptions } from '../model/printOptions.ts'
import { DocumentPreview } from './DocumentPreview.tsx'
import { HeaderFooterOptions } from './HeaderFooterOptions.tsx'
import { PaperOptions } from './PaperOptions.tsx'
import { PrintDialog } from './PrintDialog.tsx'
import { PrintLayoutPicker } from './PrintLayoutPicker.tsx'
import { SongPrintOptions } from './SongPrintOptions.tsx'
import { usePrinting } from './usePrinting.ts'

/** Prints, saves or shares the open song. */
export function SongPrintDialog() {
  const t = useMessages()
  const printing = usePrinting()
  const { changePrintOptions, applyPrintOptions, setActivePrintLayout, songDocument } = printing
  const song = useValue(printing.songToPrint)
  const options = useValue(printing.printOptions)
  const active = useValue(useCore().print.activePrintLayouts)?.song
  const preferences = useValue(usePagePreferences().uiPreferences)
  const encoded = encodePrintExportOptions(options)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the core prints by the preferences of now
  const document = useMemo(
    () => song && songDocument(song, encoded),
    [songDocument, song, encoded, preferences],
  )
  if (!song || !document) return undefined

  const isActive = active && samePrintOptions(parsePrintExportOptions(active.options), options)
  return (
    <PrintDialog
      title={`${t('Print / Export PDF')} — ${song.title}`}
      document={document}
      preview={<DocumentPreview document={document} />}
      tools={
        <>
          <PaperOptions options={options} onChange={changePrintOptions} />
          <PrintLayoutPicker
            kind="song"
            options={options}
            label={t('Print layouts')}
            selected={isActive ? active.name : null}
            onSelect={(name, next) => {
              if (next) void applyPrintOptions(next)
              const chosen = encodePrintExportOptions(next ?? options)
              void setActivePrintLayout('song', name === null ? null : { name, options: chosen })
            }}
          />
        </>
      }
      options={
        <>
          <SongPrintOptions options={options} onChange={changePrintOptions} />
          <HeaderFooterOptions options={options} onChange={changePrintOptions} />
        </>
      }
    />
  )
}
