/*
 * Adds a member to a band or edits one, depending on whether `member` is given. The fields start
 * from the member, while the connection is worked out on each render from the choice made, the
 * member and the known artists. Saving takes one of three paths: an existing member is updated, a
 * chosen connection is added with its account, and a bare name becomes a plain roster entry.
 * `onDone` is called only after the attempt has succeeded.
 */
import { useState } from 'react'
import { useAttempt } from '../../account/page/useAttempt.ts'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import type { BandMemberRow, KnownArtist } from '../model/bandRow.ts'
import css from './BandDialogs.module.css'
import { useBands } from './useBands.ts'

type Props = {
  bandId: string
  /** Without one, somebody new is added. */
  member: BandMemberRow | undefined
  /** `id` where a new row can be taken back. */
  onDone(member: { readonly name: string; readonly id?: string | undefined }): void
}

/**
 * Stands for 'no connection' in the `Select`; `save` turns it into null before anything is sent.
 */
const nobody = ''

export function MemberDialog({ bandId, member, onDone }: Props) {
  const t = useMessages()
  const { addMember, addAccount, saveMember } = useBands()
  const core = useCore()
  const artists = useValue(core.bands.artists) ?? []
  const members = useValue(core.bands.members, bandId) ?? []
  // Used only when somebody is added, to leave out connections whose account is already in the
  // band.
  const isInBand = ({ userId }: KnownArtist) => members.some((other) => other.userId === userId)
  const { isBusy, failure, attempt } = useAttempt()
  const [name, setName] = useState(member?.name ?? '')
  const [plays, setPlays] = useState(member?.plays ?? '')
  // Undefined means that no choice was made. Choosing 'no connection' is a choice too: `nobody`
  // isn't nullish, so the `??` below keeps it and doesn't fall back to the member's account.
  const [chosenId, setChosenId] = useState(member?.artistId ?? undefined)
  // The roster may know an account before anybody has said whose connection it is.
  const ownOf = (userId: string) => artists.find((artist) => artist.userId === userId)?.id
  // First the choice, then the connection with the member's account, then nobody. Because this
  // isn't stored in state, artists that arrive after the first render are still matched.
  const artistId = chosenId ?? (member?.userId && ownOf(member.userId)) ?? nobody
  const artist = artists.find(({ id }) => id === artistId)
  // Undefined until the field is edited, and until then the artist's own address is shown. An
  // emptied field is an edit and is saved as such.
  const [email, setEmail] = useState<string>()
  // An id is set but the known artists don't include it; the choices then need an extra entry for
  // it, or the `Select` would have no option for its value.
  const isUnknown = artistId !== nobody && !artist
  // If only 'no connection' is left, the whole setting is hidden below.
  const choices = [
    { value: nobody, label: t('(no connection)') },
    // Of another account's connections: it stays as long as nobody chooses another one.
    ...(isUnknown ? [{ value: artistId, label: member?.name || '—' }] : []),
    ...artists
      .filter((artist) => member || !isInBand(artist))
      .map(({ id, name }) => ({ value: id, label: name })),
  ]

  const save = async () => {
    if (!name.trim()) return
    const details = { name, plays, artistId: artistId || null }
    if (member) {
      // The address is sent only for a known artist and only if it was edited, so saving a new
      // name leaves the contact alone.
      const contact = artist && email !== undefined ? { artistId, email } : undefined
      if (await attempt(() => saveMember(member.id, details, contact))) onDone({ name })
    } else if (artist) {
      // The account's id comes from the connection, while name and instrument are those typed here
      // and may differ from it.
      const account = { ...details, userId: artist.userId }
      if (await attempt(() => addAccount(bandId, account))) onDone({ name: name.trim() })
    } else {
      // Only this path reports an `id`, that of the new row, which lets the caller take it back.
      const added = await attempt(() => addMember(bandId, details))
      if (added) onDone({ name: name.trim(), id: added.result })
    }
  }
  return (
    <Dialog
      title={member ? t('Edit member') : t('Add member')}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={save}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!name.trim()}>
          {t('Save')}
        </Button>
      }
    >
      <TextField
        label={t('Display name')}
        help={t('Required — the name shown in this band')}
        autoFocus={!member}
        maxLength={100}
        value={name}
        onChange={setName}
      />
      <TextField
        label={t('Role / instrument')}
        placeholder={t('e.g. Vocals, Bass, Keys')}
        maxLength={200}
        value={plays}
        onChange={setPlays}
      />
      {choices.length > 1 && (
        <SettingRow
          label={t('Connection (optional)')}
          help={
            !member && artist && t('{name} joins the band with her account at once.', { name: artist.name })
          }
        >
          <Select
            label={t('Connection (optional)')}
            options={choices}
            value={artistId}
            onChange={(next) => {
              setChosenId(next)
              // Drops an edited address, which belonged to the connection before and would
              // otherwise be saved to the new one.
              setEmail(undefined)
              const chosen = artists.find(({ id }) => id === next)
              // Fills in the name only where none was typed: with 'Annie' in the field, choosing a
              // connection leaves 'Annie'.
              if (chosen && !name.trim()) setName(chosen.name)
            }}
          />
        </SettingRow>
      )}
      {member?.userId && artist && (
        <TextField
          label={t('Contact email')}
          type="email"
          maxLength={200}
          value={email ?? artist.email}
          onChange={setEmail}
        />
      )}
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
    </Dialog>
  )
}
