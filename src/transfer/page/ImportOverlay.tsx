import { DropArea } from './DropArea.tsx'
import { ImportStatus } from './ImportStatus.tsx'
import { useImporter } from './useImporter.ts'

/** Takes files that are dropped on the window, and shows how an import goes. */
export function ImportOverlay() {
  const { importDroppedFiles } = useImporter()
  return (
    <>
      <DropArea onDrop={importDroppedFiles} />
      <ImportStatus />
    </>
  )
}
