/*
 * Explains what an import of chord shapes takes and adds, with a sample of the format to copy, and
 * lets the musician choose a text file. It does not read the file itself but hands it to onAnswer.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { chooseFile } from '../../transfer/page/chooseFile.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { CopyableTextBlock } from '../../ui/page/CopyableTextBlock.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

/**
 * Shown and copied exactly as it stands, so the lines must not be indented to match the code. In
 * the Am7 line, x mutes the first string, 0 leaves the second open and 2 is a fret; the D after G7
 * marks a default.
 */
const sample = `# Comments start with #
{define Am7 |x:0:2:2:0:0#x:x:x:x:x#01}
{define C |x:3:2:0:1:0#x:x:x:x:x#01}
{define G7 |3:2:0:0:0:1#3:2:0:0:0:1#01}D`

/** Says what comes from the file, and lets the musician choose it. */
export function ImportShapesDialog({ onAnswer }: { onAnswer(file: File): void }) {
  const t = useMessages()
  const choose = async () => {
    const file = await chooseFile('.txt,text/plain')
    // Without a file nothing is answered, and the dialog stays open for another try.
    if (file) onAnswer(file)
  }
  return (
    <Dialog
      title={t('Import chord fingerings')}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" onClick={choose}>
          {t('Choose file…', 'chord shapes')}
        </Button>
      }
    >
      <p>
        {t(
          'Add guitar chord shapes from a Gripnote .txt export. New fingerings are stored in your library (standard tuning). Shapes you already have are skipped.',
        )}
      </p>
      <CollapsibleSection title={t('Format help')} closedAtFirst>
        <p>
          {t(
            'Each chord is one line in this form. Positions use x for muted, 0 for open, or a fret number. Optional D marks the default voicing.',
          )}
        </p>
        <CopyableTextBlock text={sample} copyLabel={t('Copy code')} />
      </CollapsibleSection>
    </Dialog>
  )
}
