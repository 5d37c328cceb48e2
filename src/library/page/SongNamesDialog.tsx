/*
 * Asks for a song's title and artist and hands both over together on submit. What is typed lives
 * in the dialog's own state until then, so the song passed in is never changed here.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import type { SongListRow } from '../model/songListRow.ts'

export type SongNames = Pick<SongListRow, 'title' | 'artist'>

type Props = {
  song: SongNames
  onAnswer(names: SongNames): void
}

export function SongNamesDialog({ song, onAnswer }: Props) {
  const t = useMessages()
  // The song only gives the first value of each field; another `song` passed to an open dialog
  // would not replace what is typed.
  const [title, setTitle] = useState(song.title)
  const [artist, setArtist] = useState(song.artist)
  return (
    <Dialog
      title={t("Edit this song's title and artist")}
      onSubmit={() => onAnswer({ title, artist })}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit">
          {t('Save')}
        </Button>
      }
    >
      <TextField
        label={t('Title', 'field')}
        value={title}
        onChange={setTitle}
        onFocus={({ target }) => target.select()}
      />
      <TextField
        label={t('Artist', 'field')}
        value={artist}
        onChange={setArtist}
        onFocus={({ target }) => target.select()}
      />
    </Dialog>
  )
}
