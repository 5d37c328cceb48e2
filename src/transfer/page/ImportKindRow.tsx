/*
 * Draws one row of the import plan: a kind of file, how many there are, and a select with the
 * choices that importChoices allows for that kind. It keeps no state; a change goes up as a whole
 * new preferences object and comes back through the props.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import type { FileKind } from '../model/fileKind.ts'
import { type ImportPreferences, importChoices } from '../model/importPreferences.ts'

/**
 * Functions instead of finished texts, since the messages are known only while rendering. The
 * Record type makes a new FileKind without a label a type error.
 */
const importKindLabels: Readonly<Record<FileKind, (t: Messages) => string>> = {
  chordPro: (t) => t('ChordPro'),
  plainText: (t) => t('Plain text'),
  wordOdt: (t) => t('Word / OpenDocument'),
  pdf: (t) => t('PDF'),
  image: (t) => t('Images'),
  unsupported: (t) => t('Unsupported'),
}

/**
 * Shared by all kinds, so each value that importChoices offers needs its label here.
 */
const choiceLabels = {
  import: (t: Messages) => t('Import'),
  autodetect: (t: Messages) => t('Autodetect ChordPro'),
  chordsOverLyrics: (t: Messages) => t('Chords over lyrics'),
  askEachTime: (t: Messages) => t('Ask each time'),
  extractText: (t: Messages) => t('Extract text'),
  sheet: (t: Messages) => t('Sheet', 'sheet songs'),
  skip: (t: Messages) => t('Skip'),
}

type Props = {
  kind: FileKind
  count: number
  preferences: ImportPreferences
  /**
   * Receives a copy in which only this row's kind differs.
   */
  onChange(preferences: ImportPreferences): void
}

/** How many files there are of one kind, and what shall be done with them. */
export function ImportKindRow({ kind, count, preferences, onChange }: Props) {
  const t = useMessages()
  const label = importKindLabels[kind](t)
  return (
    <SettingRow label={label} help={t('{count} files', { count })}>
      {kind === 'unsupported' ? (
        <span>{t('Skip')}</span>
      ) : (
        <Select
          label={label}
          options={importChoices[kind].map((value) => ({ value, label: choiceLabels[value](t) }))}
          value={preferences[kind]}
          onChange={(choice) => onChange({ ...preferences, [kind]: choice })}
        />
      )}
    </SettingRow>
  )
}
