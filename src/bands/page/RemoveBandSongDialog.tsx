/*
 * Asks before a song is taken out of a band and reports the answer; the removal itself is left to
 * whoever handles `onAnswer`. With manual sync there is a second button that also sends the
 * change, and a box to silence the reminder.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export interface SongRemoval {
  /** The others hear of it now. */
  readonly syncsNow: boolean
  /**
   * The reverse of the checkbox, which asks for no more reminders.
   */
  readonly remindsAgain: boolean
}

type Props = {
  title: string
  bandName: string
  /** Nothing is sent unless she asks for it. */
  isManual: boolean
  onAnswer(removal: SongRemoval): void
}

export function RemoveBandSongDialog({ title, bandName, isManual, onAnswer }: Props) {
  const t = useMessages()
  const [isEnough, setEnough] = useState(false)
  // Returns a click handler, so both buttons share it and differ only in `syncsNow`. Without
  // manual sync the box isn't shown, `isEnough` stays false and the answer is `{ syncsNow: false,
  // remindsAgain: true }`.
  const remove = (syncsNow: boolean) => () => onAnswer({ syncsNow, remindsAgain: !isEnough })
  return (
    <Dialog
      title={t('Remove from band?')}
      leaveLabel={t('Cancel')}
      actions={
        <>
          <Button look={isManual ? 'quiet' : 'danger'} onClick={remove(false)}>
            {t('Remove', 'song')}
          </Button>
          {isManual && (
            <Button look="danger" onClick={remove(true)}>
              {t('Remove & sync now')}
            </Button>
          )}
        </>
      }
    >
      <p>
        {t(
          '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.',
          { title, bandName },
        )}
      </p>
      {isManual && (
        <>
          <p>
            {t(
              'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.',
            )}
          </p>
          <CheckboxRow label={t('Don’t remind me again')} checked={isEnough} onChange={setEnough} />
        </>
      )}
    </Dialog>
  )
}
