/*
 * Shows the import dialog, hands the text of the chosen file to the core, and reports the result
 * in a snack bar.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { ImportShapesDialog } from './ImportShapesDialog.tsx'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars'>

/** Adds the guitar shapes of a file, once the musician has read what will happen. */
export async function confirmAndImportChordShapes({
  core,
  messages,
  dialogs,
  snackBars,
}: Needs): Promise<void> {
  const file = await dialogs.show<File>((answer) => <ImportShapesDialog onAnswer={answer} />)
  if (!file) return
  const t = messages.peek()
  // The two counts differ in use: found decides whether the file held anything valid, added is the
  // number reported.
  const { found, added } = await core.chords.importChordShapes(await file.text())
  const message =
    found === 0
      ? t('No valid chord definitions found in the selected file.')
      : t('Imported {count} chord fingerings successfully.', { count: added })
  snackBars.showAppSnackBar({ area: 'import_chord', message, replace: true })
}
