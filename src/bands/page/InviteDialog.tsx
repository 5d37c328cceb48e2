/*
 * Makes invite codes for a band and shows them. The dialog has two faces, told apart by whether
 * `invite` is set: first a form for role and validity, then the finished code with its expiry. The
 * same submit runs `create` on both, through `attempt`, which supplies the busy state and the
 * failure text.
 */
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { formatCodeExpiry } from '../../people/model/connectCode.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CopyableTextBlock } from '../../ui/page/CopyableTextBlock.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { OptionList } from '../../ui/page/OptionList.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { givenRoles } from '../model/bandRole.ts'
import { formatInviteCode, inviteValidities } from '../model/inviteCode.ts'
import css from './BandDialogs.module.css'
import { roleLabels, roleRights } from './roleTexts.ts'
import { useBands } from './useBands.ts'

type Props = { bandId: string; bandName: string }

/** Each code lets one musician in; the next one is a press away. */
export function InviteDialog({ bandId, bandName }: Props) {
  const t = useMessages()
  const { createInvite } = useBands()
  const isLocal = useValue(useCore().account.state)?.isLocal
  const { isBusy, failure, attempt } = useAttempt()
  const [role, setRole] = useState<(typeof givenRoles)[number]>('member')
  // In hours, and matched by value against the options of the `Select`: 168 is 7 × 24, so '7 days'
  // is chosen at first.
  const [hours, setHours] = useState<number>(168)
  // Undefined until the first code is made. Nothing sets it back, so the form doesn't return while
  // the dialog is open, and each further code has the role and validity of the first.
  const [invite, setInvite] = useState<{ readonly code: string; readonly expiresAt: number }>()

  // `attempt` gives back an object with the `result`, or something falsy when there is none. In
  // that case `invite` isn't touched: a code already on show stays, with the failure beneath it.
  const create = async () => {
    const made = await attempt(() => createInvite(bandId, role, hours))
    if (made) setInvite(made.result)
  }
  // While a request runs the dialog can't be dismissed, so a code that is just being made isn't
  // lost unseen. Afterwards Escape closes it.
  return (
    <Dialog
      title={`${t('Invite to band')}: ${bandName}`}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={create}
      leaveLabel={invite ? t('Close') : t('Cancel')}
      actions={
        <Button look={invite ? 'plain' : 'primary'} type="submit" busy={isBusy}>
          {invite ? t('Another code') : t('Create invite')}
        </Button>
      }
    >
      {isLocal && (
        <p>
          {t('Your account lives on this computer: only other accounts of this computer can use the code.')}
        </p>
      )}
      {invite ? (
        <>
          <p>{t('{role}: one musician can join with this code.', { role: roleLabels[role](t) })}</p>
          <CopyableTextBlock text={formatInviteCode(invite.code)} copyLabel={t('Copy code')} large />
          <p className={css.note}>{t('Expires {when}', { when: formatCodeExpiry(invite.expiresAt) })}</p>
          <p className={css.note}>
            {t('Share this code via any channel you trust. Anyone who has it can redeem it.')}
          </p>
        </>
      ) : (
        <fieldset disabled={isBusy}>
          <OptionList
            label={t('Role for the invitee')}
            options={givenRoles.map((id) => ({ id, label: roleLabels[id](t), help: roleRights[id](t) }))}
            selected={role}
            onSelect={setRole}
          />
          <SettingRow label={t('Validity')}>
            <Select
              label={t('Validity')}
              options={inviteValidities.map((value) => ({ value, label: validityLabels[value](t) }))}
              value={hours}
              onChange={setHours}
            />
          </SettingRow>
        </fieldset>
      )}
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
    </Dialog>
  )
}

/**
 * Keyed by the hours of `inviteValidities`, so a new validity needs its label here: 720 is 30 ×
 * 24, hence '30 days'. The labels are functions because `t` comes from a hook and exists only
 * while a component renders.
 */
const validityLabels: Readonly<Record<(typeof inviteValidities)[number], (t: Messages) => string>> = {
  1: (t) => t('1 hour'),
  24: (t) => t('24 hours'),
  168: (t) => t('7 days'),
  720: (t) => t('30 days'),
}
