/*
 * Asks what becomes of a band's songs and setlists, and hands the answer to the caller without
 * carrying it out. The way of leaving, `exit`, picks title and button text from a table, and also
 * the button's look, the label for closing and the help under the second option. The choice lives
 * in local state and reaches `onAnswer` only when the form is submitted.
 */
import { useState } from 'react'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { OptionList } from '../../ui/page/OptionList.tsx'

/**
 * Both values double as option ids in the list, so renaming one means renaming it there too.
 */
export type BandContentChoice = 'keepAsOwn' | 'deleteAll'

/** `deleting`: she owns the band, and ends it for everybody. */
export type BandExit = 'leaving' | 'deleting' | 'deletedByOwner'

type Props = { bandName: string; exit: BandExit; onAnswer(choice: BandContentChoice): void }

/** What becomes of a band's songs for somebody who belongs to it no longer. */
export function BandContentChoiceDialog({ bandName, exit, onAnswer }: Props) {
  const t = useMessages()
  // Starts with the choice that loses no songs, so submitting without a selection deletes nothing.
  const [choice, setChoice] = useState<BandContentChoice>('keepAsOwn')
  // Used twice: as visible text and as the label of the option list.
  const question = t('What should happen to the songs and setlists this band contains?')
  return (
    <Dialog
      title={exits[exit].title(t, bandName)}
      onSubmit={() => onAnswer(choice)}
      leaveLabel={exit === 'deletedByOwner' ? t('Later') : t('Cancel')}
      actions={
        <Button look={exit === 'deleting' ? 'danger' : 'primary'} type="submit">
          {exits[exit].confirm(t)}
        </Button>
      }
    >
      {exit === 'deleting' && (
        <p>{t('Each member is asked the same, and you can restore the band later.')}</p>
      )}
      <p>{question}</p>
      <OptionList
        label={question}
        options={[
          {
            id: 'keepAsOwn',
            label: t('Keep as personal copies'),
            help: t(
              'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.',
            ),
          },
          {
            id: 'deleteAll',
            label: exit === 'deleting' ? t('Delete band content with the band') : t('Delete band content'),
            help:
              exit === 'deleting'
                ? t(
                    'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.',
                  )
                : t(
                    'All band songs and setlists are removed from this device immediately. This cannot be undone.',
                  ),
          },
        ]}
        selected={choice}
        onSelect={setChoice}
      />
    </Dialog>
  )
}

/**
 * Functions instead of finished strings, because the messages are known only while the dialog
 * renders.
 */
interface Exit {
  readonly title: (t: Messages, bandName: string) => string
  readonly confirm: (t: Messages) => string
}

/**
 * The record type demands an entry for each `BandExit`, so a new way of leaving does not compile
 * without its texts. It may stand below the component because it is read only on rendering, when
 * the module has been evaluated.
 */
const exits: Readonly<Record<BandExit, Exit>> = {
  leaving: {
    title: (t, bandName) => t("Leave band '{bandName}'?", { bandName }),
    confirm: (t) => t('Leave band'),
  },
  deleting: {
    title: (t, bandName) => t("Delete band '{bandName}'?", { bandName }),
    confirm: (t) => t('Delete band'),
  },
  deletedByOwner: {
    title: (t, bandName) => t("Band '{bandName}' was deleted by its owner", { bandName }),
    confirm: (t) => t('Continue'),
  },
}
