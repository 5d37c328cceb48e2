/*
 * Shows the title of a setlist with a short summary, and on request the fields for its date,
 * place, description, band and notes. Each field hands over only its own change, and the stored
 * values come back with the setlist row. The band goes through a function of its own, which
 * receives the whole row. Without the right to edit, the fields are locked and a line says why.
 */
import ChevronDown from 'lucide-react/icons/chevron-down'
import ChevronUp from 'lucide-react/icons/chevron-up'
import Lock from 'lucide-react/icons/lock'
import { useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SetlistNotes } from '../../notes/page/SetlistNotes.tsx'
import { textEntry } from '../../ui/model/textEntry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { TitleField } from '../../ui/page/TitleField.tsx'
import type { SetlistRow } from '../model/setlistRow.ts'
import { dayOfField, eventDay, secondsOfDay } from './eventDay.ts'
import css from './SetlistHeader.module.css'
import { useSetlists } from './useSetlists.ts'

/** The title, and on request what else is known of the evening. */
export function SetlistHeader({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const [isOpen, setOpen] = useState(false)
  const { eventDate, eventLocation, bandName, mayEdit } = setlist
  // The date is compared with null, so a date stored as 0 would still show. Without a date and a
  // band name, the location "Club" makes up the whole summary, with no bullet around it.
  const about = [eventDate === null ? '' : eventDay(t, eventDate), eventLocation, bandName].filter(
    (fact) => fact !== '',
  )
  // The summary gives way to the open details, which show the same facts as fields.
  return (
    <header className={css.header}>
      <div className={css.line}>
        <SetlistTitle setlist={setlist} />
        <IconButton
          icon={isOpen ? ChevronUp : ChevronDown}
          label={t('Details')}
          selected={isOpen}
          onClick={() => setOpen(!isOpen)}
        />
      </div>
      {!isOpen && about.length > 0 && <bdi className={css.about}>{about.join(' • ')}</bdi>}
      {isOpen && <Details setlist={setlist} />}
      {!mayEdit && (
        <p className={css.locked}>
          <Lock />
          {t("This band setlist is read-only for you. Only the band's owner or admin can change it.")}
        </p>
      )}
    </header>
  )
}

function SetlistTitle({ setlist: { id, title, mayEdit } }: { setlist: SetlistRow }) {
  const t = useMessages()
  // The pending id names the setlist whose title should take the focus.
  const { editSetlistDetails, pendingSetlistRenameId } = useSetlists()
  return (
    <TitleField
      label={t('Title', 'field')}
      value={title}
      readOnly={!mayEdit}
      takesFocus={useValue(pendingSetlistRenameId) === id}
      onFocus={() => {
        // Clearing the mark once the focus has arrived makes it a single request, so a later draw
        // does not ask for the focus again.
        pendingSetlistRenameId.value = undefined
      }}
      onCommit={(title) => editSetlistDetails(id, { title })}
    />
  )
}

function Details({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const { editSetlistDetails } = useSetlists()
  // The date is converted on its way into the field and back again on commit, so dayOfField and
  // secondsOfDay have to match each other.
  const { id, eventDate, eventLocation, description, mayEdit } = setlist
  // The limits of the date move with the current year: in 2030 they run from the first day of 2025
  // to the first day of 2040.
  const year = new Date().getFullYear()
  return (
    <div className={css.details}>
      <EntryField
        label={t('Event date', 'field')}
        type="date"
        min={`${year - 5}-01-01`}
        max={`${year + 10}-01-01`}
        disabled={!mayEdit}
        value={dayOfField(eventDate)}
        rules={textEntry}
        onCommit={(day) => editSetlistDetails(id, { eventDate: secondsOfDay(day) })}
      />
      <EntryField
        label={t('Location')}
        disabled={!mayEdit}
        value={eventLocation}
        rules={textEntry}
        onCommit={(eventLocation) => editSetlistDetails(id, { eventLocation })}
      />
      <div className={css.wide}>
        <EntryField
          label={t('Description', 'setlist')}
          multiline
          disabled={!mayEdit}
          value={description}
          rules={textEntry}
          onCommit={(description) => editSetlistDetails(id, { description })}
        />
      </div>
      <BandChooser setlist={setlist} />
      <div className={css.wide}>
        <SetlistNotes setlistId={id} entryId={null} mayEdit={mayEdit} />
      </div>
    </div>
  )
}

/**
 * Stands for a band id of null among the options. BandChooser puts it in for null when it sets the
 * value and turns it back into null when a choice is made.
 */
const noBand = ''

/** Whose setlist it is. One that she may not change stands there all the same. */
function BandChooser({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const { setlistBands, assignSetlistToBand } = useSetlists()
  const { bandId, bandName, mayEdit } = setlist
  // Only bands she may edit are offered as a new home for the setlist.
  const writable = useValue(setlistBands).filter((band) => band.mayEdit)
  // With no band set and none to choose, the row would offer nothing, so it is left out.
  if (bandId === null && writable.length === 0) return null
  // The current band may be one she cannot edit and so be missing from the choices. It is then
  // added, or the field would have no option for its value: with band "c" set and "a" and "b"
  // writable, the list is no band, c, a, b.
  const isKnown = bandId === null || writable.some(({ id }) => id === bandId)
  return (
    <div className={css.wide}>
      <SettingRow label={t('Band')}>
        <Select
          label={t('Band')}
          disabled={!mayEdit}
          options={[
            { value: noBand, label: t('No band') },
            ...(isKnown ? [] : [{ value: bandId, label: bandName || '—' }]),
            ...writable.map(({ id, name }) => ({ value: id, label: name })),
          ]}
          value={bandId ?? noBand}
          onChange={(next) => assignSetlistToBand(setlist, next || null)}
        />
      </SettingRow>
    </div>
  )
}
