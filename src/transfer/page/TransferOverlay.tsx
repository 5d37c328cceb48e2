/*
 * Joins the drop area with the displays for a running import and export, and sends each drop to
 * one of two imports.
 */
import { setlistFileExtension } from '../../setlists/model/setlistBundle.ts'
import { useSetlistImport } from '../../setlists/page/useSetlistImport.ts'
import { DropArea } from './DropArea.tsx'
import { ExportStatus } from './ExportStatus.tsx'
import { ImportStatus } from './ImportStatus.tsx'
import { useImporter } from './useImporter.ts'

/** Takes files that are dropped on the window, and shows how an import or export goes. */
export function TransferOverlay() {
  const { importDroppedFiles } = useImporter()
  const { runSetlistBundleImport } = useSetlistImport()
  const take = (dropped: DataTransfer) => {
    // The first file with the setlist ending decides for the whole drop, in capitals or not; other
    // files dropped with it are not imported.
    const setlist = Array.from(dropped.files).find(({ name }) =>
      name.toLowerCase().endsWith(setlistFileExtension),
    )
    if (setlist) runSetlistBundleImport(setlist)
    else importDroppedFiles(dropped)
  }
  return (
    <>
      <DropArea onDrop={take} />
      <ImportStatus />
      <ExportStatus />
    </>
  )
}
