/*
 * Draws the heading of a song section, either with the text it carries or with a translated name
 * and its number.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SectionLabel as Label, NamedSectionType } from '../model/sectionLabel.ts'
import css from './SectionLabel.module.css'

/** Stays on one page with the line below it, if there is one. */
export function SectionLabel({ label, isAlone }: { label: Label; isAlone: boolean }) {
  const t = useMessages()
  // A missing number joins as an empty string, so "VERSE " has to be trimmed to "VERSE"; with a
  // number it is "VERSE 2".
  return (
    <h3 className={css.label} data-line={isAlone ? '' : 'label'} dir="auto">
      {'text' in label ? label.text : [sectionName(label.type, t), label.number].join(' ').trimEnd()}
    </h3>
  )
}

function sectionName(type: NamedSectionType, t: Messages): string {
  // There is no default, so a new section type without a case shows up as a type error instead of
  // an empty heading.
  switch (type) {
    case 'verse':
      return t('VERSE')
    case 'chorus':
      return t('CHORUS')
    case 'preChorus':
      return t('PRE-CHORUS')
    case 'bridge':
      return t('BRIDGE')
    case 'intro':
      return t('INTRO')
    case 'outro':
      return t('OUTRO')
    case 'tab':
      return t('TAB')
    case 'grid':
      return t('GRID')
    case 'customBlock':
      return t('BLOCK')
  }
}
