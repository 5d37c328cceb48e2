import type { LucideIcon } from 'lucide-react'
import FileMusic from 'lucide-react/icons/file-music'
import Headphones from 'lucide-react/icons/headphones'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { audioFilter, sheetFilter } from '../model/songFilter.ts'
import { tagKey } from '../model/tagNames.ts'

export interface TagChoice {
  readonly key: string
  readonly label: string
  readonly icon?: LucideIcon
}

/** Imported sheets carry this tag; in a filter the choice of all sheets stands for it. */
const sheetTag = 'sheet'

/** The tags, and before them what a song can hold, as far as there are such songs. */
export function useTagChoices(): readonly TagChoice[] {
  const t = useMessages()
  const { library } = useCore()
  const tags = useValue(library.tags)
  const choices = useValue(library.filterChoices)
  if (!tags || !choices) return []
  return [
    ...(choices.hasAudio ? [{ key: audioFilter, label: t('Audio'), icon: Headphones }] : []),
    ...(choices.hasSheets ? [{ key: sheetFilter, label: t('Sheet', 'sheet songs'), icon: FileMusic }] : []),
    ...tags
      .filter(({ name }) => !(choices.hasSheets && tagKey(name) === sheetTag))
      .map(({ id, name }) => ({ key: id, label: name })),
  ]
}
