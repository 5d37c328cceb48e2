import { DropArea } from './DropArea.tsx'
import { ExportStatus } from './ExportStatus.tsx'
import { ImportStatus } from './ImportStatus.tsx'
import { useImporter } from './useImporter.ts'

/** Takes files that are dropped on the window, and shows how an import or export goes. */
export function TransferOverlay() {
  const { importDroppedFiles } = useImporter()
  return (
    <>
      <DropArea onDrop={importDroppedFiles} />
      <ImportStatus />
      <ExportStatus />
    </>
  )
}
