/*
 * Lists font families as a searchable group of radio buttons, with the system default as one more
 * choice. Only the search text is state here; the chosen family belongs to the parent. A button
 * opens a further dialog for fonts, and a family picked there is reported through the same
 * `onChange` as one from the list.
 */
import { Radio } from '@base-ui/react/radio'
import { RadioGroup } from '@base-ui/react/radio-group'
import CaseSensitive from 'lucide-react/icons/case-sensitive'
import { useState } from 'react'
import { fontFamilyCss } from '../../chart/page/textStyleForBlockStyle.ts'
import type { FontChoice } from '../../fonts/model/fontFamily.ts'
import { useFontShelf } from '../../fonts/page/useFontShelf.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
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
  const { pickFontFamilyDialog } = useFontShelf()
  const usual = t('System default', 'font')
  // A query of blanks becomes empty, and as every text includes the empty one, the whole list
  // shows.
  const sought = query.trim().toLowerCase()
  // The empty family stands for the usual font, since null is turned into '' for the radio group
  // and '' back into null for `onChange`. That entry is searched and sorted by its translated
  // label like the others, so it need not come first.
  const choices = [{ family: '', label: usual }, ...fonts.map(({ name }) => ({ family: name, label: name }))]
    .filter(({ label }) => label.toLowerCase().includes(sought))
    .sort((a, b) => textOrder(t.locale)(a.label, b.label))
  return (
    <div className={css.fonts}>
      <div className={css.search}>
        <SearchField label={t('Search fonts…')} value={query} onChange={setQuery} />
        <IconButton
          icon={CaseSensitive}
          label={t('Browse Google Fonts and fonts from your computer to add more typefaces')}
          onClick={async () => {
            // Without a family in the answer, the present choice stays.
            const family = await pickFontFamilyDialog()
            if (family) onChange(family)
          }}
        />
      </div>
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
