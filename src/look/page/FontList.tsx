import { Radio } from '@base-ui/react/radio'
import { RadioGroup } from '@base-ui/react/radio-group'
import { useState } from 'react'
import type { FontChoice } from '../../fonts/model/fontFamily.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { fontFamilyCss } from '../../viewer/page/textStyleForBlockStyle.ts'
import css from './FontList.module.css'

type Props = {
  fonts: readonly FontChoice[]
  /** Null for the usual font. */
  value: string | null
  onChange(family: string | null): void
}

/** The families to choose from, each in its own letters. */
export function FontList({ fonts, value, onChange }: Props) {
  const t = useMessages()
  const [query, setQuery] = useState('')
  const usual = t('System default', 'font')
  const sought = query.trim().toLowerCase()
  const choices = [{ family: '', label: usual }, ...fonts.map(({ name }) => ({ family: name, label: name }))]
    .filter(({ label }) => label.toLowerCase().includes(sought))
    .sort((a, b) => a.label.localeCompare(b.label, t.locale.replace('_', '-')))
  return (
    <div className={css.fonts}>
      <SearchField label={t('Search fonts…')} value={query} onChange={setQuery} />
      {choices.length === 0 && <p className={css.none}>{t('No fonts found')}</p>}
      <RadioGroup
        className={css.list}
        aria-label={t('Font', 'section style')}
        value={value ?? ''}
        onValueChange={(family) => onChange((family as string) || null)}
      >
        {choices.map(({ family, label }) => (
          <Radio.Root
            key={family}
            value={family}
            className={css.font}
            style={{ fontFamily: fontFamilyCss(family) }}
          >
            {label}
          </Radio.Root>
        ))}
      </RadioGroup>
    </div>
  )
}
