/*
 * Asks for a folder of songs and hands its files to onAnswer in one of two ways. A folder picked
 * in the browser is turned into song files on the page, while a typed path is passed to scanFolder
 * when the dialog is submitted. Both ways end in the same SongFiles, so the caller need not know
 * which was used.
 */
import FolderOpen from 'lucide-react/icons/folder-open'
import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { fileErrorReason } from '../model/fileErrorReason.ts'
import { chooseFiles } from './chooseFiles.ts'
import { type SongFiles, songFilesOfPage } from './songFiles.ts'

type Props = {
  /** The one that was read last. */
  lastFolder(): Promise<string>
  /** Reads a folder of the core's computer. */
  scanFolder(folder: string): Promise<SongFiles>
  onAnswer(files: SongFiles): void
}

/** A folder chosen in the browser travels to the core; one that is named by its path is read there. */
export function ImportFolderDialog({ lastFolder, scanFolder, onAnswer }: Props) {
  const t = useMessages()
  const [folder, setFolder] = useState('')
  const [error, setError] = useState('')
  const [busy, setBusy] = useState(false)
  useEffect(() => {
    // The last folder arrives late, so it fills the field only if nothing has been typed by then.
    const suggest = (last: string) => setFolder((typed) => typed || last)
    // Without a last folder the field just stays empty; a failure here is not worth a message.
    lastFolder().then(suggest, () => {})
  }, [lastFolder])

  async function readNamedFolder() {
    setBusy(true)
    try {
      // As onAnswer is called inside the try, an error that it throws at once is shown at the
      // field too.
      onAnswer(await scanFolder(folder))
    } catch (error) {
      setError(t('Could not read folder: {error}', { error: fileErrorReason(error) }))
    }
    setBusy(false)
  }

  async function chooseFolder() {
    const files = await chooseFiles('folder')
    // With no files chosen the dialog stays as it was.
    if (files.length) onAnswer(await songFilesOfPage(files))
  }

  return (
    <Dialog
      title={t('Import songs', 'general')}
      onSubmit={readNamedFolder}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={busy} disabled={!folder.trim()}>
          {t('Import')}
        </Button>
      }
    >
      <p>{t('Choose a folder to import every song file it contains, including sub-folders.')}</p>
      <Button icon={FolderOpen} onClick={chooseFolder}>
        {t('Choose folder…')}
      </Button>
      <TextField
        label={t('Folder on this computer')}
        value={folder}
        error={error}
        onChange={(text) => {
          setFolder(text)
          // The message was about the former path, so it goes with the first change.
          setError('')
        }}
      />
    </Dialog>
  )
}
