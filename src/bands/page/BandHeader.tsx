/*
 * Shows a band's name and description, editable in place when `mayEdit` is set and as plain text
 * otherwise. Each field passes its committed value with the band's id to the actions from
 * `useBands`. An empty description is left out for readers, while editors still get the field with
 * its placeholder.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { textEntry } from '../../ui/model/textEntry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { TitleField } from '../../ui/page/TitleField.tsx'
import type { BandRow } from '../model/bandRow.ts'
import css from './BandHeader.module.css'
import { useBands } from './useBands.ts'

/** What the band is called. Its owner and the admins change it where it stands. */
export function BandHeader({ band: { id, name, description, mayEdit } }: { band: BandRow }) {
  const t = useMessages()
  const { renameBand, describeBand, pendingBandRenameId } = useBands()
  return (
    <header className={css.header}>
      <TitleField
        label={t('Band name', 'band')}
        value={name}
        readOnly={!mayEdit}
        takesFocus={useValue(pendingBandRenameId) === id}
        onFocus={() => {
          // The request for focus counts once: left standing, it would keep asking for focus on
          // this band's title.
          pendingBandRenameId.value = undefined
        }}
        onCommit={(name) => renameBand(id, name)}
      />
      {mayEdit ? (
        <EntryField
          label={t('Description', 'band')}
          labelHidden
          placeholder={t('Description', 'band')}
          value={description}
          rules={textEntry}
          maxLength={1000}
          onCommit={(description) => describeBand(id, description)}
        />
      ) : (
        description && <p className={css.about}>{description}</p>
      )}
    </header>
  )
}
