/*
 * Goes through the PDF files one by one, shows a dialog for each with a preview, and collects the
 * answers by path.
 */
import { fileKindOf } from '../model/fileKind.ts'
import type { PdfChoice, PdfChoices } from '../model/planFileImport.ts'
import { type PdfAnswer, PdfChoiceDialog } from './PdfChoiceDialog.tsx'
import type { ImportScreen } from './reportImport.tsx'
import type { SongFiles } from './songFiles.ts'

/** Asks what each PDF file shall become, until one answer holds for the rest. Nothing when the musician leaves. */
export async function choosePdfKinds(
  { core, dialogs }: ImportScreen,
  { paths, send }: SongFiles,
): Promise<PdfChoices | undefined> {
  // The index is the place among all files, since send takes a range of that list: a PDF second in
  // the list is sent as 1 to 2.
  const pdfs = paths.flatMap((path, index) => (fileKindOf(path) === 'pdf' ? { path, index } : []))
  const choices: Record<string, PdfChoice> = {}
  let last: PdfAnswer | undefined
  for (const [position, { path, index }] of pdfs.entries()) {
    if (!last?.isForAll) {
      // Not awaited, so the dialog opens while the preview is still being made.
      const preview = send(core, index, index + 1).then(core.songImport.previewPdf)
      last = await dialogs.show<PdfAnswer>((answer) => (
        <PdfChoiceDialog
          path={path}
          position={position}
          preview={preview}
          total={pdfs.length}
          onAnswer={answer}
        />
      ))
    }
    if (!last) return undefined
    choices[path] = last.choice
  }
  return choices
}
