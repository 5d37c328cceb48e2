/*
 * Asks for a name and whether instrument and tuning belong to the layout, then hands both to
 * onAnswer without saving anything itself. Existing names are offered as suggestions, and a name
 * already in use is allowed, with a note that the old layout will be replaced. Only a name that
 * layoutName reduces to nothing blocks saving.
 */
import { useId, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { findLayoutByName, layoutName, longestLayoutName } from '../model/layoutName.ts'

export interface NewLayout {
  readonly name: string
  readonly includesMusical: boolean
}

type Props = { suggestion: string; onAnswer(layout: NewLayout): void }

/** Asks under which name a look shall be kept. */
export function SaveLayoutDialog({ suggestion, onAnswer }: Props) {
  const t = useMessages()
  // Ties the text field to its datalist by an id that stays unique on the page.
  const names = useId()
  const layouts = useValue(useCore().displayLayouts.displayLayouts) ?? []
  const [name, setName] = useState(suggestion)
  const [includesMusical, setIncludesMusical] = useState(false)
  const existing = findLayoutByName(layouts, layoutName(name))

  const change = (text: string) => {
    setName(text)
    // Typing or picking the exact name of a saved layout sets the checkbox to what that layout
    // has, so replacing it starts from its own setting. For any other text the checkbox stays as
    // it is.
    const chosen = layouts.find((layout) => layout.name === text)
    if (chosen) setIncludesMusical(parseSongDisplayStyle(chosen.settingsJson).layoutIncludesMusical)
  }
  return (
    <Dialog
      title={t('Save layout')}
      leaveLabel={t('Cancel')}
      onSubmit={() => layoutName(name) && onAnswer({ name, includesMusical })}
      actions={
        <Button type="submit" look="primary" disabled={!layoutName(name)}>
          {t('Save')}
        </Button>
      }
    >
      <TextField
        label={t('Name')}
        value={name}
        onChange={change}
        maxLength={longestLayoutName}
        list={names}
        help={existing && t('This replaces the layout that has this name.')}
        onFocus={(event) => event.target.select()}
        autoFocus
      />
      <datalist id={names}>
        {layouts.map(({ id, name }) => (
          <option key={id} value={name} />
        ))}
      </datalist>
      <CheckboxRow
        label={t('Include instrument & tuning')}
        checked={includesMusical}
        onChange={setIncludesMusical}
      />
    </Dialog>
  )
}
