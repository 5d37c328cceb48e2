/*
 * Asks what goes into a backup before it is made. The counts and the audio size that come in
 * decide which of the two checkboxes appear, local state holds their values, and submitting hands
 * both to onAnswer in one object. Cancelling does not call onAnswer from here.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { BackupOptions } from '../core/backupFiles.ts'
import type { LibraryCounts } from '../core/libraryCounts.ts'
import { formatStorageSize } from '../model/formatStorageSize.ts'
import css from './BackupOptionsDialog.module.css'
import { LibrarySummary } from './LibrarySummary.tsx'

type Props = {
  /**
   * The counts feed the summary and the deleted songs' checkbox, audioBytes the other one; a zero
   * hides the checkbox concerned.
   */
  content: LibraryCounts & { readonly audioBytes: number }
  onAnswer(options: BackupOptions): void
}

/** What a backup will hold, and what may stay out of it. */
export function BackupOptionsDialog({ content, onAnswer }: Props) {
  const t = useMessages()
  // Both choices start as true and keep that value when their checkbox is hidden. A library
  // without deleted songs or audio is therefore answered with true for both, which means "leave
  // nothing out" and not that there is such content.
  const [keepDeletedSongs, setKeepDeletedSongs] = useState(true)
  const [includeAudio, setIncludeAudio] = useState(true)
  // Renamed because the message takes its number as {count}; the same value decides whether the
  // question is put at all.
  const { deletedSongCount: count, audioBytes } = content
  return (
    <Dialog
      title={t('Create backup?')}
      leaveLabel={t('Cancel')}
      onSubmit={() => onAnswer({ keepDeletedSongs, includeAudio })}
      actions={
        <Button look="primary" type="submit">
          {t('Create backup')}
        </Button>
      }
    >
      <LibrarySummary heading={t('Library contents')} counts={content} />
      {count > 0 && (
        <div className={css.choice}>
          <CheckboxRow
            label={t('Include {count} deleted songs', { count })}
            checked={keepDeletedSongs}
            onChange={setKeepDeletedSongs}
          />
          <p>
            {t(
              "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.",
            )}
          </p>
        </div>
      )}
      {audioBytes > 0 && (
        <div className={css.choice}>
          <CheckboxRow
            label={t('Include audio files ({size})', { size: formatStorageSize(audioBytes) })}
            checked={includeAudio}
            onChange={setIncludeAudio}
          />
          <p>
            {t(
              'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.',
            )}
          </p>
        </div>
      )}
    </Dialog>
  )
}
