import type { NamedSectionType } from '../../chart/model/sectionLabel.ts'
import type { Messages } from '../../l10n/model/messages.ts'

/** Paper has no capitals of its own, as the screen has: names stand there beside a musician's "Verse 2". */
export const printedSectionNames = (t: Messages): Readonly<Record<NamedSectionType, string>> => ({
  verse: t('Verse', 'section'),
  chorus: t('Chorus'),
  preChorus: t('Pre-Chorus'),
  bridge: t('Bridge'),
  intro: t('Intro'),
  outro: t('Outro'),
  tab: t('TAB'),
  grid: t('Grid'),
  customBlock: t('BLOCK'),
})
