/*
 * Lets the user settle, before an import, what happens to each kind of file among the given paths.
 * The rows edit a draft of the preferences that starts from the defaults, and only submitting
 * hands it to onAnswer, together with the wish to keep it. Import is disabled while the draft
 * would skip every kind that is present.
 */
import { useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { ImportPreferences } from '../model/importPreferences.ts'
import { countFilesByKind, isImported } from '../model/planFileImport.ts'
import { ImportKindRow } from './ImportKindRow.tsx'

export interface ImportPlanDecision {
  readonly preferences: ImportPreferences
  /**
   * Nothing is stored here; the receiver of the answer has to do it.
   */
  readonly saveAsDefaults: boolean
}

type Props = {
  paths: readonly string[]
  defaults: ImportPreferences
  onAnswer(decision: ImportPlanDecision): void
}

/** Says what an import will do with the files of each kind, before it does anything. */
export function ImportPlanDialog({ paths, defaults, onAnswer }: Props) {
  const t = useMessages()
  // Taken over once: defaults that change while the dialog is open do not overwrite the draft.
  const [preferences, setPreferences] = useState(defaults)
  const [saveAsDefaults, setSaveAsDefaults] = useState(false)
  const importButton = useRef<HTMLButtonElement>(null)
  // Counted on the first render only, so choosing in a row does not go through all paths again.
  const [counts] = useState(() => countFilesByKind(paths))
  // Only kinds that occur matter: with nothing but PDF files, skipping PDFs disables the button,
  // whatever is set for images.
  const importsAny = [...counts.keys()].some((kind) => isImported(kind, preferences))

  return (
    <Dialog
      title={t('Import {count} files', { count: paths.length })}
      dismissible="escape"
      initialFocus={importButton}
      onSubmit={() => onAnswer({ preferences, saveAsDefaults })}
      leaveLabel={t('Cancel')}
      actions={
        <Button ref={importButton} look="primary" type="submit" disabled={!importsAny}>
          {t('Import')}
        </Button>
      }
    >
      {[...counts].map(([kind, count]) => (
        <ImportKindRow
          key={kind}
          kind={kind}
          count={count}
          preferences={preferences}
          onChange={setPreferences}
        />
      ))}
      {!importsAny && <Banner tone="warning">{t('Nothing will be imported with these settings.')}</Banner>}
      <CheckboxRow
        label={t('Save these choices as my defaults')}
        checked={saveAsDefaults}
        onChange={setSaveAsDefaults}
      />
    </Dialog>
  )
}
