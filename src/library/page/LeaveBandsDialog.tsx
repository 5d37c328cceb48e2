/*
 * Asks whether deleted songs shall also leave their bands, and hands the choice to its caller
 * without deleting anything itself.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

/**
 * Leaving by Cancel is no third value: neither button is pressed, and `onAnswer` is not called
 * from here.
 */
export type BandsOfDeletedSongs = 'keep' | 'remove'

type Props = {
  /** Of a single song. */
  title: string | undefined
  /**
   * Used only without a title, in the sentence about several songs.
   */
  count: number
  /**
   * Already one text, however many bands it names; it is put into the sentence as it is.
   */
  bandNames: string
  /**
   * Called with the button's choice; closing the dialog is not done here.
   */
  onAnswer(choice: BandsOfDeletedSongs): void
}

/** Asks what becomes of songs in their bands when their musician deletes them. */
export function LeaveBandsDialog({ title, count, bandNames, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Also remove from band?')}
      leaveLabel={t('Cancel')}
      actions={
        <>
          <Button onClick={() => onAnswer('keep')}>{t('Keep in band')}</Button>
          <Button look="danger" onClick={() => onAnswer('remove')}>
            {t('Remove from band', 'library')}
          </Button>
        </>
      }
    >
      {title === undefined
        ? t(
            '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.',
            { count, bandNames },
          )
        : t(
            '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.',
            { title, bandName: bandNames },
          )}
    </Dialog>
  )
}
