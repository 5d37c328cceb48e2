/*
 * Lets the musician tick connections and sends them a song or a setlist. The ticks are kept as
 * user ids, and the recipients are worked out from them and the current connections at each
 * render. Sending ends in one of three ways: a failure from attempt, a refusal because somebody is
 * no longer connected, or success, which alone calls onSent.
 */
import UserPlus from 'lucide-react/icons/user-plus'
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './ConnectDialog.module.css'
import type { Shareable } from './createPeopleActions.tsx'
import { usePeople } from './usePeople.ts'

type Props = {
  thing: Shareable
  onSent(sent: { readonly recipients: number; readonly missingSheets: number }): void
}

/** Who gets a song or a setlist. */
export function ShareDialog({ thing, onSent }: Props) {
  const t = useMessages()
  const { connect, sendShare } = usePeople()
  const people = useValue(useCore().people.connections)
  const { isBusy, failure, attempt, refuse } = useAttempt()
  const [chosen, setChosen] = useState<readonly string[]>([])
  // Connections can change while the dialog is open. If two people are ticked and one of them
  // drops out of the connections, chosen still holds both ids but recipients only one, so nobody
  // without a row is sent anything. Should that person come back, the tick is there again.
  const recipients = chosen.filter((userId) => people?.some((person) => person.userId === userId))
  const toggle = (userId: string, isChosen: boolean) =>
    setChosen(isChosen ? [...chosen, userId] : chosen.filter((other) => other !== userId))
  const { kind, title: name } = thing

  const send = async () => {
    if (recipients.length === 0) return
    // A failed attempt leaves nothing to read here; its text shows in the dialog, and the ticks
    // stay for another try.
    const outcome = (await attempt(() => sendShare(thing, recipients)))?.result
    if (!outcome) return
    // The field tells the outcomes apart: missingSheets is there only when the share went out.
    // With three recipients and missingSheets 2, onSent gets both numbers in one object.
    if ('missingSheets' in outcome) return onSent({ recipients: recipients.length, ...outcome })
    // Hides the outer name, which is the title of the thing: from here on it is a person. It may
    // be empty, and then the text speaks of one of the contacts.
    const { notConnected: name } = outcome
    // This outcome comes as an ordinary answer and not as a failure, so it is made one by hand to
    // show in the same place.
    refuse(
      name
        ? t('{name} is no longer connected with you. The share was not sent.', { name })
        : t('One of the selected contacts is no longer connected with you. The share was not sent.'),
    )
  }
  // Connections that are missing differ from an empty list: the first draws nothing, the second
  // gets the hint to connect.
  if (!people) return null
  return (
    <Dialog
      title={kind === 'song' ? t('Share "{name}"', { name }) : t('Share setlist "{name}"', { name })}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={send}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={recipients.length === 0}>
          {t('Send', 'share')}
        </Button>
      }
    >
      {people.length === 0 ? (
        <p>{t('No connections yet. Tap Connect to add a musician.')}</p>
      ) : (
        <fieldset disabled={isBusy}>
          {people.map(({ userId, name, email }) => (
            <CheckboxRow
              key={userId}
              label={
                <>
                  {name}
                  {email?.trim() && <span className={css.detail}>{email}</span>}
                </>
              }
              checked={chosen.includes(userId)}
              onChange={(isChosen) => toggle(userId, isChosen)}
            />
          ))}
        </fieldset>
      )}
      <Button look="quiet" icon={UserPlus} disabled={isBusy} onClick={connect}>
        {t('Connect')}
      </Button>
      <p className={css.note}>
        {t(
          'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.',
        )}
      </p>
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
    </Dialog>
  )
}
