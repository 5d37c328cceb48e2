import type { Messages } from '../../l10n/model/messages.ts'
import type { NamedSectionType } from './sectionLabel.ts'

/** What the kinds of sections are called that have no name of their own. */
export const sectionNames = (t: Messages): Readonly<Record<NamedSectionType, string>> => ({
  verse: t('VERSE'),
  chorus: t('CHORUS'),
  preChorus: t('PRE-CHORUS'),
  bridge: t('BRIDGE'),
  intro: t('INTRO'),
  outro: t('OUTRO'),
  tab: t('TAB'),
  grid: t('GRID'),
  customBlock: t('BLOCK'),
})
