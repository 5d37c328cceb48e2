/*
 * Shows one PDF of an import both as extracted text and as a rendered page, and answers with the
 * form that was chosen. The preview comes as a promise, and until it settles both boxes show a
 * spinner. If it reports a problem, the two choices give way to a warning and a single button to
 * go on. With more than one PDF the answer can also be meant for the rest.
 */
import FileImage from 'lucide-react/icons/file-image'
import FileText from 'lucide-react/icons/file-text'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import { type ReactNode, useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import type { PdfToChoose } from '../core/songImport.ts'
import { fileNameOf } from '../model/fileKind.ts'
import { importProblemMessage } from '../model/importProblem.ts'
import type { PdfChoice } from '../model/planFileImport.ts'
import css from './PdfChoiceDialog.module.css'

export interface PdfAnswer {
  /**
   * Also filled in when the PDF has a problem and nothing was really chosen; it is "sheet" then.
   */
  readonly choice: PdfChoice
  /** The PDF files that follow become the same. */
  readonly isForAll: boolean
}

type Props = {
  path: string
  /** From 0. */
  position: number
  total: number
  /**
   * Needs to be the same promise across renders, since a new one makes the effect below subscribe
   * again.
   */
  preview: Promise<PdfToChoose>
  onAnswer(answer: PdfAnswer): void
}

/** Shows what a PDF file would become as a text and as a sheet, so that nobody has to try. */
export function PdfChoiceDialog({ path, position, total, preview, onAnswer }: Props) {
  const t = useMessages()
  const [isForAll, setIsForAll] = useState(false)
  // Undefined means that the preview is still being made, which differs from a preview that turned
  // out empty.
  const [shown, setShown] = useState<PdfToChoose>()
  useEffect(() => {
    // A rejected preview counts as an empty one without a problem. Both boxes then say that they
    // have nothing to show, but the file can still be imported either way.
    preview.then(setShown, () => setShown({ problem: undefined, text: '', page: undefined }))
  }, [preview])

  // Also undefined while waiting, so the choices are there from the start and can be used before
  // the preview is ready.
  const problem = shown?.problem
  return (
    <Dialog
      title={fileNameOf(path)}
      size="window"
      dismissible="escape"
      leaveLabel={t('Cancel')}
      actions={
        problem && (
          // The import names the file among those that gave no song.
          <Button look="primary" onClick={() => onAnswer({ choice: 'sheet', isForAll: false })}>
            {t('Continue')}
          </Button>
        )
      }
    >
      <div className={css.form}>
        {total > 1 && <p>{t('PDF {number} of {total}', { number: position + 1, total })}</p>}
        {problem ? (
          <Banner tone="warning" icon={TriangleAlert}>
            {importProblemMessage(t, problem)}
          </Banner>
        ) : (
          <>
            <div className={css.choices}>
              <section className={css.choice}>
                <h3>{t('Extracted text')}</h3>
                <Button
                  icon={FileText}
                  look="primary"
                  onClick={() => onAnswer({ choice: 'extractText', isForAll })}
                >
                  {t('Import as text')}
                </Button>
                <PreviewBox
                  isReady={shown !== undefined}
                  missing={t('Could not extract any text from this PDF.')}
                  content={shown?.text.trim() && <pre>{shown.text}</pre>}
                />
              </section>
              <section className={css.choice}>
                <h3>{t('Sheet preview')}</h3>
                <Button
                  icon={FileImage}
                  look="primary"
                  onClick={() => onAnswer({ choice: 'sheet', isForAll })}
                >
                  {t('Import as sheet')}
                </Button>
                <PreviewBox
                  isReady={shown !== undefined}
                  missing={t('Could not render a preview of this PDF.')}
                  content={shown?.page && <img src={shown.page} alt={t('Sheet preview')} />}
                />
              </section>
            </div>
            {total > 1 && (
              <CheckboxRow
                label={t('Remember my choice and import the rest the same way')}
                checked={isForAll}
                onChange={setIsForAll}
              />
            )}
          </>
        )}
      </div>
    </Dialog>
  )
}

/**
 * Tells three states apart: a spinner while waiting, the content once it is there, and the missing
 * text when the wait ended with nothing.
 */
function PreviewBox({
  isReady,
  content,
  missing,
}: {
  isReady: boolean
  /**
   * Anything falsy counts as nothing, such as the empty string that is left of a text made only of
   * spaces.
   */
  content: ReactNode
  missing: string
}) {
  // The attribute is set while waiting too, as there is no content yet; undefined removes it
  // altogether once there is some.
  return (
    <div className={css.preview} data-empty={!content || undefined}>
      {isReady ? content || missing : <Spinner />}
    </div>
  )
}
