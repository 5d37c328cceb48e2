/*
 * Lists the files of an import that gave no song, each with its reason, and can save the same
 * outcomes as a text log. The outcomes come from the caller and are not changed here; they feed
 * the title's count, the rows and the log. Saving leaves the dialog open and reports its result in
 * a snack bar, so only the Close button calls onClose from this code.
 */
import Save from 'lucide-react/icons/save'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import { type CSSProperties, useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { useSnackBars } from '../../ui/page/SnackBarHost.tsx'
import { VirtualList } from '../../ui/page/VirtualList.tsx'
import { buildImportErrorLog } from '../model/buildImportErrorLog.ts'
import { fileNameOf } from '../model/fileKind.ts'
import { type ImportOutcome, importProblemMessage } from '../model/importProblem.ts'
import css from './ImportFailuresDialog.module.css'
import { saveFile } from './saveFile.ts'

type Props = {
  outcomes: readonly ImportOutcome[]
  onClose(): void
}

/**
 * Limits the height, not the content: 4 outcomes give 4 rows, 40 give 6, and the list still
 * receives all 40.
 */
const mostRows = 6

/** Names each file that gave no song, and why. */
export function ImportFailuresDialog({ outcomes, onClose }: Props) {
  const t = useMessages()
  const { showAppSnackBar } = useSnackBars()
  const title = t('{count} files could not be imported', { count: outcomes.length })
  const closeButton = useRef<HTMLButtonElement>(null)

  async function saveImportErrorLog() {
    // toISOString prints UTC, so the time is shifted first to make it show the local clock. Two
    // hours ahead of UTC the offset is -120 minutes, and subtracting it adds two hours.
    const localTime = new Date(Date.now() - new Date().getTimezoneOffset() * 60_000)
    // Turns "T14:30:05.123Z" into " 14:30:05.123"; the Z has to go because the shifted time is no
    // longer UTC.
    const time = localTime.toISOString().replace('T', ' ').slice(0, -1)
    const { name, text } = buildImportErrorLog(outcomes, time)
    const area = 'song_import'
    try {
      const isSaved = await saveFile(name, new Blob([text], { type: 'text/plain' }))
      // When saveFile answers false, nothing is announced.
      if (isSaved) showAppSnackBar({ area, message: t('Error log saved.'), milliseconds: 2000 })
    } catch (error) {
      const message = t('Could not save log: {error}', { error: userFacingErrorText(t, error) })
      showAppSnackBar({ area, message, tone: 'danger' })
    }
  }

  // The index serves as id because two outcomes may have the same path.
  const rows = outcomes.map((outcome, index) => ({ ...outcome, id: String(index) }))
  return (
    <Dialog
      title={title}
      initialFocus={closeButton}
      actions={
        <>
          <Button look="quiet" icon={Save} onClick={saveImportErrorLog}>
            {t('Save log…')}
          </Button>
          <Button ref={closeButton} look="quiet" onClick={onClose}>
            {t('Close')}
          </Button>
        </>
      }
    >
      <Banner tone="warning" icon={TriangleAlert}>
        {t('The following files were skipped. You can save a log to review them later.')}
      </Banner>
      <div className={css.list} style={{ '--rows': Math.min(outcomes.length, mostRows) } as CSSProperties}>
        <VirtualList label={title} items={rows}>
          {({ path, problem }) => (
            <div className={css.file}>
              <p className={css.name}>{fileNameOf(path)}</p>
              <p className={css.reason}>{importProblemMessage(t, problem)}</p>
            </div>
          )}
        </VirtualList>
      </div>
    </Dialog>
  )
}
