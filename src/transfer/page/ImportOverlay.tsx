import { useEffect, useMemo } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { wantedImport } from '../../library/page/startSongImport.ts'
import { useDialogs } from '../../ui/page/DialogHost.tsx'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { chooseFiles, droppedFiles } from './chooseFiles.ts'
import { DropArea } from './DropArea.tsx'
import { ImportFolderDialog } from './ImportFolderDialog.tsx'
import { ImportStatus } from './ImportStatus.tsx'
import { importSongs, isImporting } from './importSongs.tsx'
import type { ImportScreen } from './reportImport.tsx'
import { type SongFiles, songFilesOfPage } from './songFiles.ts'

/** Takes up every wish to import songs, also that of files dropped on the window, and shows how it goes. */
export function ImportOverlay() {
  const t = useMessages()
  const dialogs = useDialogs()
  const snackBars = useSnackBars()
  const screen = useMemo(() => ({ t, dialogs, snackBars }), [t, dialogs, snackBars])

  useEffect(
    () =>
      wantedImport.subscribe((source) => {
        if (!source) return
        wantedImport.value = undefined
        if (!isImporting.peek()) void (source === 'file' ? importPickedFiles(screen) : importFolder(screen))
      }),
    [screen],
  )

  return (
    <>
      <DropArea onDrop={(dropped) => void importDroppedFiles(dropped, screen)} />
      <ImportStatus />
    </>
  )
}

async function importPickedFiles(screen: ImportScreen): Promise<void> {
  const files = await chooseFiles('file')
  if (files.length) await importSongs(() => songFilesOfPage(files), screen)
}

async function importDroppedFiles(dropped: DataTransfer, screen: ImportScreen): Promise<void> {
  const files = droppedFiles(dropped)
  await importSongs(async () => {
    const found = await files
    return found && songFilesOfPage(found)
  }, screen)
}

async function importFolder(screen: ImportScreen): Promise<void> {
  const files = await screen.dialogs.show<SongFiles>((answer) => <ImportFolderDialog onAnswer={answer} />)
  if (files) await importSongs(async () => files, screen)
}
