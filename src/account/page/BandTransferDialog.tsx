/*
 * Asks for a next owner for each band and hands all choices over at once. The choices live in the
 * dialog as a map from band id to user id, which each select changes, and they reach the caller
 * only when Continue is pressed.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import type { BandNeedingTransfer, BandTransfers } from '../model/accountDeletion.ts'

type Props = { bands: readonly BandNeedingTransfer[]; onAnswer(transfers: BandTransfers): void }

/** Who goes on with the bands of somebody who leaves. */
export function BandTransferDialog({ bands, onAnswer }: Props) {
  const t = useMessages()
  // Starts with the proposed owners, so Continue pressed right away already names one for each of
  // these bands. The initial value counts for the first render only: later changes of the bands do
  // not reset what was picked.
  const [owners, setOwners] = useState<BandTransfers>(
    Object.fromEntries(bands.map(({ bandId, defaultNewOwner }) => [bandId, defaultNewOwner])),
  )
  return (
    <Dialog
      title={t('Transfer band ownership')}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" onClick={() => onAnswer(owners)}>
          {t('Continue')}
        </Button>
      }
    >
      <p>
        {t(
          'You own these bands together with other members. Pick a new owner for each before continuing — bands you solely own are deleted with your account.',
        )}
      </p>
      {bands.map(({ bandId, bandName, candidates }) => (
        <SettingRow key={bandId} label={bandName}>
          <Select
            label={bandName}
            options={candidates.map(({ userId, label }) => ({ value: userId, label }))}
            value={owners[bandId]!}
            onChange={(owner) => setOwners({ ...owners, [bandId]: owner })}
          />
        </SettingRow>
      ))}
    </Dialog>
  )
}
