/*
 * Lets a musician type an invite code and join the band it belongs to. The code is checked for its
 * form first, then redeemed through `attempt`, and only a success reaches `onJoined` with the
 * band's id. Refusals and failed requests end up in the same `failure`, shown at the field.
 */
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { isWholeInviteCode } from '../model/inviteCode.ts'
import { useBands } from './useBands.ts'

export function JoinBandDialog({ onJoined }: { onJoined(bandId: string): void }) {
  const t = useMessages()
  const { redeemInvite } = useBands()
  const isLocal = useValue(useCore().account.state)?.isLocal
  const { isBusy, failure, attempt, refuse } = useAttempt()
  const [code, setCode] = useState('')

  const join = async () => {
    // The button is disabled for a blank code, but the form's submit is guarded here as well.
    if (!code.trim()) return
    // A code of the wrong form is refused at once, without a request.
    if (!isWholeInviteCode(code)) return refuse(t('An invite code has six characters. Please check it.'))
    // The wrapper object is tested and not the id inside it; without one the dialog stays open and
    // keeps the typed code for another try.
    const joined = await attempt(() => redeemInvite(code))
    if (joined) onJoined(joined.result)
  }
  return (
    <Dialog
      title={t('Join a band with an invite code')}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={join}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!code.trim()}>
          {t('Join a band')}
        </Button>
      }
    >
      {isLocal && (
        <p>{t('Your account lives on this computer: you can join only the bands of its other accounts.')}</p>
      )}
      <TextField
        label={t('Invite code')}
        help={t('Six characters, case-insensitive. Dashes are ignored.')}
        placeholder="XXX-XXX"
        autoFocus
        autoCapitalize="characters"
        spellCheck={false}
        disabled={isBusy}
        value={code}
        onChange={setCode}
        error={failure}
      />
    </Dialog>
  )
}
