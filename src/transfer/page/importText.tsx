import type { TextPreview } from '../model/textPreview.ts'
import { createTextImportForm, type TextSource } from './createTextImportForm.ts'
import { type ImportScreen, reportImportedText } from './reportImport.tsx'
import { TextImportDialog } from './TextImportDialog.tsx'

/** Brings in a song from a web page or a pasted text, which the musician sees before it is in the library. */
export async function importText(screen: ImportScreen, source: TextSource): Promise<void> {
  const { core, dialogs, messages, asActions } = screen
  const { fetchSongFromWeb, convertPastedText, saveImportedSong } = core.textImport
  let added: TextPreview | undefined
  const form = createTextImportForm({
    source,
    ...asActions({
      fetchSong: fetchSongFromWeb,
      convertText: (text: string, page: string) =>
        convertPastedText(text, messages.peek()('Untitled song'), page),
      addSong: (song: TextPreview) => {
        added = song
        return saveImportedSong(song)
      },
    }),
  })
  const id = await dialogs.show<string>((answer) => <TextImportDialog form={form} onAnswer={answer} />)
  if (id && added) reportImportedText(screen, id, added)
}
